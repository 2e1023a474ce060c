/*
 * Finds each named property by reflection, converts its word to the property's type and writes it
 * into the given object, which Fill then returns. Pairs are applied in order, so a repeated name
 * keeps its last value, and an error midway leaves the earlier pairs set. Odd word counts, unknown
 * names and unreadable numbers raise a DescriptionException.
 */
using System.Globalization;
using System.Reflection;

namespace Vitrail.Audio;

/// <summary>Fills the properties of a record from words in pairs: the property's name and its value.</summary>
public static class Settings
{
    public static T Fill<T>(T record, ReadOnlySpan<string> words)
        where T : notnull
    {
        if (words.Length % 2 != 0)
            throw new DescriptionException($"\"{words[^1]}\" has no value");
        for (var i = 0; i < words.Length; i += 2)
            Set(record, words[i], words[i + 1]);
        return record;
    }

    /// <summary>
    /// The invariant culture reads "0.5" alike on every machine; a thousands separator, as in
    /// "1,000", is refused.
    /// </summary>
    public static double Number(string word) =>
        double.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new DescriptionException($"\"{word}\" is not a number");

    private static void Set(object record, string name, string value)
    {
        var property = record.GetType().GetProperty(name, BindingFlags.Public | BindingFlags.Instance | BindingFlags.IgnoreCase);
        if (property is not { CanWrite: true })
            throw new DescriptionException($"\"{name}\" is unknown here; known are {string.Join(", ", Names(record))}");
        // Unwrapping the nullable type lets Value treat an int? like an int.
        property.SetValue(record, Value(value, Nullable.GetUnderlyingType(property.PropertyType) ?? property.PropertyType));
    }

    /// <summary>
    /// An int is cut, not rounded: "2.9" gives 2. A property of a further type needs its own
    /// branch, since the last one yields a double.
    /// </summary>
    private static object Value(string word, Type type) =>
        type == typeof(Glide) ? Glide.Read(word)
        : type == typeof(int) ? (int)Number(word)
        : type == typeof(string) ? word
        : Number(word);

    private static IEnumerable<string> Names(object record) =>
        from property in record.GetType().GetProperties()
        where property.CanWrite
        select property.Name.ToLowerInvariant();
}
