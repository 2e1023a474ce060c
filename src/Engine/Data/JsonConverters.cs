/*
 * Converts enumerations, floats, doubles and colours for the serialiser; Json puts these
 * converters into both its reading and its writing options. EnumConverterFactory builds a
 * converter for each enum type, while SingleConverter and DoubleConverter leave the spelling of
 * numbers to FloatText. ColorConverter hands its parts back to the serialiser with the same
 * options, so they pass through SingleConverter too.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Vitrail.Engine;

/// <summary>Writes enumerations as numbers and reads them as numbers or exact names.</summary>
internal sealed class EnumConverterFactory : JsonConverterFactory
{
    public override bool CanConvert(Type type) => type.IsEnum;

    public override JsonConverter CreateConverter(Type type, JsonSerializerOptions options) =>
        (JsonConverter)Activator.CreateInstance(typeof(EnumConverter<>).MakeGenericType(type))!;

    private sealed class EnumConverter<T> : JsonConverter<T>
        where T : struct, Enum
    {
        /// <summary>
        /// Enum.ToObject doesn't check that a member has this number: 99 can give a value without a
        /// name instead of an error.
        /// </summary>
        public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            reader.TokenType == JsonTokenType.String ? Parse(reader.GetString()!) : (T)Enum.ToObject(typeof(T), reader.GetInt64());

        /// <summary>
        /// Values are stored by number, so renumbering the members changes what existing files
        /// mean.
        /// </summary>
        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) =>
            writer.WriteNumberValue(Convert.ToInt64(value, CultureInfo.InvariantCulture));

        public override T ReadAsPropertyName(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            Parse(reader.GetString()!);

        /// <summary>
        /// JSON keys must be text, so here the name is written, and renaming a member breaks files
        /// that use it as a key. A value without a name gives its digits, such as "7", which Parse
        /// accepts as well.
        /// </summary>
        public override void WriteAsPropertyName(Utf8JsonWriter writer, T value, JsonSerializerOptions options) =>
            writer.WritePropertyName(value.ToString());

        /// <summary>
        /// Case matters here, and an unknown name fails instead of becoming the default value.
        /// </summary>
        private static T Parse(string name) =>
            Enum.TryParse<T>(name, out var value) ? value : throw new JsonException($"\"{name}\" is no {typeof(T).Name}");
    }
}

/// <summary>Writes whole floats with a decimal point, so that readers can distinguish them from integers.</summary>
internal sealed class SingleConverter : JsonConverter<float>
{
    public override float Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        reader.TokenType == JsonTokenType.String ? (float)FloatText.Read(reader.GetString()!) : reader.GetSingle();

    /// <summary>
    /// The text is made before the float widens to double: 0.1f gives "0.1", whereas the widened
    /// value would give "0.10000000149011612".
    /// </summary>
    public override void Write(Utf8JsonWriter writer, float value, JsonSerializerOptions options) =>
        FloatText.Write(writer, value, value.ToString("R", CultureInfo.InvariantCulture));
}

internal sealed class DoubleConverter : JsonConverter<double>
{
    public override double Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        reader.TokenType == JsonTokenType.String ? FloatText.Read(reader.GetString()!) : reader.GetDouble();

    public override void Write(Utf8JsonWriter writer, double value, JsonSerializerOptions options) =>
        FloatText.Write(writer, value, value.ToString("R", CultureInfo.InvariantCulture));
}

/// <summary>People write colours as "RRGGBB" or "RRGGBBAA", records as their four parts; both can be read.</summary>
internal sealed class ColorConverter : JsonConverter<Color>
{
    /// <summary>
    /// Write pairs these names with the values by position, so both must keep the same order.
    /// </summary>
    private static readonly string[] Parts = ["r", "g", "b", "a"];

    public override Color Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        if (reader.TokenType == JsonTokenType.String)
            return Color.TryParse(reader.GetString(), out var color)
                ? color
                : throw new JsonException($"\"{reader.GetString()}\" is no colour");
        var parts =
            JsonSerializer.Deserialize<Dictionary<string, float>>(ref reader, options) ?? throw new JsonException("null is no colour");
        // Absent parts become 0, alpha included: {"r": 1} is read as red with alpha 0.
        return new(parts.GetValueOrDefault("r"), parts.GetValueOrDefault("g"), parts.GetValueOrDefault("b"), parts.GetValueOrDefault("a"));
    }

    public override void Write(Utf8JsonWriter writer, Color value, JsonSerializerOptions options)
    {
        float[] parts = [value.R, value.G, value.B, value.A];
        JsonSerializer.Serialize(writer, Parts.Zip(parts).ToDictionary(part => part.First, part => part.Second), options);
    }
}

internal static class FloatText
{
    /// <summary>JSON has no number for infinity and NaN; they are written as names.</summary>
    public static double Read(string text) =>
        text switch
        {
            "Infinity" => double.PositiveInfinity,
            "-Infinity" => double.NegativeInfinity,
            "NaN" => double.NaN,
            _ => throw new JsonException($"\"{text}\" is no number"),
        };

    /// <summary>
    /// Expects the round-trip text of the value. 3 arrives as "3" and becomes "3.0", while "0.5"
    /// and "1E+20" already show that they are no integers. The raw write is needed because
    /// WriteNumberValue would drop the ".0" again.
    /// </summary>
    public static void Write(Utf8JsonWriter writer, double value, string text)
    {
        if (!double.IsFinite(value))
            writer.WriteStringValue(text.Replace("∞", "Infinity"));
        else
            writer.WriteRawValue(text.AsSpan().IndexOfAny('.', 'E') < 0 ? text + ".0" : text);
    }
}
