/*
 * Holds two bounds for a random draw, scales or negates them together, and reads them from JSON as
 * a number or a pair.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Vitrail.Engine;

/// <summary>A random range; data writes one number or [min, max].</summary>
[JsonConverter(typeof(Converter))]
public readonly record struct FloatRange(float Min, float Max)
{
    public static implicit operator FloatRange(float value) => new(value, value);

    public static FloatRange operator *(FloatRange range, float k) => new(range.Min * k, range.Max * k);

    /// <summary>
    /// Bounds keep their places, so 2 to 5 becomes -2 to -5; RandomSource.Range interpolates
    /// between them in either order.
    /// </summary>
    public static FloatRange operator -(FloatRange range) => new(-range.Min, -range.Max);

    /// <summary>
    /// Equal bounds take no draw, so a fixed value leaves the generator's sequence where it was.
    /// </summary>
    public float NextRandom(RandomSource random) => Min == Max ? Min : random.Range(Min, Max);

    private sealed class Converter : JsonConverter<FloatRange>
    {
        public override FloatRange Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            if (reader.TokenType == JsonTokenType.Number)
                return reader.GetSingle();
            // An array of any length but two is rejected; the order of its numbers is not checked.
            return JsonSerializer.Deserialize<float[]>(ref reader, options) is [var min, var max]
                ? new(min, max)
                : throw new JsonException("A range is one number or [least, most]");
        }

        public override void Write(Utf8JsonWriter writer, FloatRange value, JsonSerializerOptions options) =>
            JsonSerializer.Serialize(writer, new[] { value.Min, value.Max }, options);
    }
}
