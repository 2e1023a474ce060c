namespace Vitrail.Foundation;

/// <summary>Searches in arrays, and copies with something left out.</summary>
public static class ArrayExtension
{
    /// <summary>-1 if not found.</summary>
    public static int IndexOf<T>(this T[] array, T item) => Array.IndexOf(array, item);

    public static bool Contains<T>(this T[] array, T item) => array.IndexOf(item) >= 0;

    /// <summary>Null elements are always dropped.</summary>
    public static T[] Filter<T>(this T[] array, Predicate<T> isWanted) => Array.FindAll(array, item => item != null && isWanted(item));

    /// <summary>The same array when there is no such place in it.</summary>
    public static T[] RemoveAt<T>(this T[] array, int index) =>
        index < 0 || index >= array.Length ? array : [.. array[..index], .. array[(index + 1)..]];

    /// <summary>Added one by one in single precision.</summary>
    public static float Sum(this float[] numbers) => numbers.Aggregate(0f, (sum, number) => sum + number);
}
