/*
 * Copies object graphs by reflection, without help from the copied classes. The public Copy starts
 * an empty map from originals to copies, and the private one walks the graph recursively with it.
 * Dictionaries and hash sets are rebuilt by CopyHashed; other objects are cloned shallowly, after
 * which their array elements or fields are replaced by copies.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Vitrail.Engine;

/// <summary>
/// Deep-copies a record. Shared references stay shared within the copy; strings are not copied and delegates are dropped.
/// </summary>
public static class ObjectGraph
{
    private const BindingFlags DeclaredMembers =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// MemberwiseClone is protected, so it is bound once as a delegate that takes the object as its
    /// argument. No constructor runs for the clone.
    /// </summary>
    internal static readonly Func<object, object> ShallowCopy = typeof(object)
        .GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!
        .CreateDelegate<Func<object, object>>();

    private static readonly ConcurrentDictionary<Type, FieldInfo[]> Fields = new();

    public static T Copy<T>(T original) => (T)Copy(original, new(ReferenceEqualityComparer.Instance))!;

    private static object? Copy(object? original, Dictionary<object, object> copies)
    {
        if (original is null or Delegate)
            return null;
        var type = original.GetType();
        if (IsPlain(type))
            return original;
        if (copies.TryGetValue(original, out var known))
            return known;
        if (IsHashed(type))
            return CopyHashed(original, type, copies);

        var copy = ShallowCopy(original);
        // Registered before its contents are copied, so that a cycle leads back to this copy
        // instead of recursing forever.
        copies[original] = copy;
        if (copy is Array array)
        {
            // Plain elements already came along with the clone.
            if (array.Rank == 1 && !IsPlain(type.GetElementType()!))
                for (var i = 0; i < array.Length; i++)
                    array.SetValue(Copy(array.GetValue(i), copies), i);
            return copy;
        }
        // The clone's fields still point to the original's objects until they are replaced here. A
        // boxed struct is changed within its box.
        foreach (var field in Fields.GetOrAdd(type, FieldsToCopy))
            field.SetValue(copy, Copy(field.GetValue(copy), copies));
        return copy;
    }

    /// <summary>Refilled, because the hash positions depend on object identity.</summary>
    private static object CopyHashed(object original, Type type, Dictionary<object, object> copies)
    {
        // The comparer itself is shared with the original, not copied.
        var copy = Activator.CreateInstance(type, type.GetProperty("Comparer")!.GetValue(original))!;
        copies[original] = copy;
        // Both kinds have this interface; a dictionary's items are key-value pairs, whose key and
        // value are copied as fields.
        var collection = type.GetInterfaces().First(each => each.IsGenericType && each.GetGenericTypeDefinition() == typeof(ICollection<>));
        var add = collection.GetMethod("Add")!;
        foreach (var item in (IEnumerable)original)
            add.Invoke(copy, [Copy(item, copies)]);
        return copy;
    }

    private static bool IsPlain(Type type) =>
        type.IsPrimitive || type.IsEnum || type == typeof(string) || type == typeof(decimal) || typeof(Type).IsAssignableFrom(type);

    private static bool IsHashed(Type type) =>
        type.IsGenericType && type.GetGenericTypeDefinition() is var kind && (kind == typeof(Dictionary<,>) || kind == typeof(HashSet<>));

    private static FieldInfo[] FieldsToCopy(Type type)
    {
        var fields = new List<FieldInfo>();
        // Reflection doesn't list the private fields of base classes for a derived type, so each
        // level is asked for its own.
        for (var each = type; each != null; each = each.BaseType)
            fields.AddRange(each.GetFields(DeclaredMembers).Where(field => !IsPlain(field.FieldType)));
        return [.. fields];
    }
}
