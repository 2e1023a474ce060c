namespace Vitrail.Foundation;

/// <summary>Works for every enumeration, and for those whose values are bits to be combined.</summary>
public static class EnumExtension
{
    /// <summary>The value of that name or number; <see cref="StringExtension.Parse{T}(string)"/> remembers what it has read.</summary>
    public static T Parse<T>(string text)
        where T : struct, Enum => Enum.Parse<T>(text);

    /// <summary>From the lowest number to the highest.</summary>
    public static T[] GetAll<T>()
        where T : struct, Enum => Table<T>.enumArray.ToArray();

    public static bool Has<T>(this T value, T flag)
        where T : struct, Enum => value.HasFlag(flag);

    public static bool Is<T>(this T value, T flag)
        where T : struct, Enum => value.Equals(flag);

    public static T Add<T>(this T value, T flag)
        where T : struct, Enum => FromBits<T>(Bits(value) | Bits(flag));

    public static T Remove<T>(this T value, T flag)
        where T : struct, Enum => FromBits<T>(Bits(value) & ~Bits(flag));

    public static string ToStringValueGeneric<T>(this T value)
        where T : struct, Enum => Table<T>.stringArray[Array.IndexOf(Table<T>.enumArray, value)];

    public static T FromStringValueGeneric<T>(this T _, string text)
        where T : struct, Enum => Table<T>.enumArray[Array.IndexOf(Table<T>.stringArray, text)];

    /// <summary>What the player reads of a failure, with its number: "No connection(90)".</summary>
    public static string ToLocalize(this ErrorCode code) =>
        $"{LocalizationText.GetString(code.ToString().ToUpperInvariant(), returnKeyIfEmpty: true)}({(int)code})";

    private static long Bits<T>(T value)
        where T : struct, Enum => Convert.ToInt64(value);

    private static T FromBits<T>(long bits)
        where T : struct, Enum => (T)Enum.ToObject(typeof(T), bits);

    /// <summary>All values of one enumeration, and their names in the same order.</summary>
    private static class Table<T>
        where T : struct, Enum
    {
        public static readonly T[] enumArray = [.. Enum.GetValues<T>().Order()];
        public static readonly string[] stringArray = Array.ConvertAll(enumArray, value => value.ToString());
    }
}
