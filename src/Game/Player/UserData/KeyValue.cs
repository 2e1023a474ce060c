/*
 * Stores a value of one of five types as text beside its key and a type tag. The public
 * constructors format the value and set the tag, and the typed properties parse the text again on
 * each read. The extension methods treat a list of entries as a small map, searched from the front
 * by key.
 */
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Text.Json.Serialization;

namespace Vitrail.Player;

/// <summary>One free entry of a save: features keep flags, counters and times in these.</summary>
public sealed class KeyValue
{
    public string key;
    public string value;
    public Type typeValue;

    public KeyValue() { }

    public KeyValue(string key, bool value)
        : this(key, value.ToString(), Type.Boolean) { }

    /// <summary>
    /// The invariant culture here and in the getters keeps a save readable on a device with another
    /// language: 1.5 is always "1.5", not "1,5".
    /// </summary>
    public KeyValue(string key, int value)
        : this(key, value.ToString(CultureInfo.InvariantCulture), Type.Int) { }

    public KeyValue(string key, float value)
        : this(key, value.ToString(CultureInfo.InvariantCulture), Type.Float) { }

    public KeyValue(string key, double value)
        : this(key, value.ToString(CultureInfo.InvariantCulture), Type.Double) { }

    public KeyValue(string key, string value)
        : this(key, value, Type.String) { }

    private KeyValue(string key, string value, Type typeValue)
    {
        this.key = key;
        this.value = value;
        this.typeValue = typeValue;
    }

    public enum Type
    {
        Boolean = 0,
        Int = 1,
        Float = 2,
        Double = 3,
        String = 10,
    }

    /// <summary>
    /// The getters don't look at typeValue. The text "5" reads as an int or a float, but throws a
    /// FormatException here.
    /// </summary>
    [JsonIgnore]
    public bool BooleanValue => bool.Parse(value);

    [JsonIgnore]
    public int IntValue => int.Parse(value, CultureInfo.InvariantCulture);

    [JsonIgnore]
    public float FloatValue => float.Parse(value, CultureInfo.InvariantCulture);

    [JsonIgnore]
    public double DoubleValue => double.Parse(value, CultureInfo.InvariantCulture);

    [JsonIgnore]
    public string StringValue => value;

    public override string ToString() => $"{key}_{value}";
}

public static class KeyValueMethods
{
    public static bool FindByKey(this List<KeyValue> list, string key, [NotNullWhen(true)] out KeyValue? entry)
    {
        entry = list.Find(known => known.key == key);
        return entry != null;
    }

    /// <summary>Replaces the entry of the same key, or appends.</summary>
    public static void SetKeyValue(this List<KeyValue> list, KeyValue entry)
    {
        // The whole entry is replaced in its place, so a key can also change its type.
        var index = list.FindIndex(known => known.key == entry.key);
        if (index < 0)
            list.Add(entry);
        else
            list[index] = entry;
    }
}
