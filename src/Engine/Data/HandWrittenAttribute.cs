/*
 * Changes the JSON contract of types that carry the attribute. Apply edits the contract in place,
 * so it must run before the serializer's first use locks it. Point properties get converters
 * there, and the one for arrays hands each element to the one for single points.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Vitrail.Engine;

/// <summary>
/// A record of content that people write: keys begin with a small letter, unknown ones are an error instead of a
/// silent typo, and points are written [x, y].
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct)]
public sealed class HandWrittenAttribute : Attribute
{
    internal static void Apply(JsonTypeInfo info)
    {
        // The mark is not inherited: a derived class needs its own, or its contract stays as it
        // was.
        if (info.Kind != JsonTypeInfoKind.Object || !info.Type.IsDefined(typeof(HandWrittenAttribute), false))
            return;
        info.UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow;
        foreach (var property in info.Properties)
        {
            // Only the first letter changes: "HalfSize" becomes "halfSize", but "URL" becomes
            // "uRL".
            property.Name = char.ToLowerInvariant(property.Name[0]) + property.Name[1..];
            if (property.PropertyType == typeof(Vector2))
                property.CustomConverter = new PointConverter();
            else if (property.PropertyType == typeof(Vector2[]))
                property.CustomConverter = new PointsConverter();
        }
    }

    private sealed class PointConverter : JsonConverter<Vector2>
    {
        /// <summary>
        /// The pattern matches exactly two numbers, so [1], [1, 2, 3] and null all throw.
        /// </summary>
        public override Vector2 Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            JsonSerializer.Deserialize<float[]>(ref reader, options) is [var x, var y]
                ? new(x, y)
                : throw new JsonException("A point is written [x, y]");

        public override void Write(Utf8JsonWriter writer, Vector2 value, JsonSerializerOptions options) =>
            JsonSerializer.Serialize(writer, new[] { value.X, value.Y }, options);
    }

    private sealed class PointsConverter : JsonConverter<Vector2[]>
    {
        private static readonly PointConverter Point = new();

        public override Vector2[] Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            var points = new List<Vector2>();
            // Reading a point stops on that point's own closing bracket, so an EndArray seen here
            // closes the outer list. For [[1, 2], [3, 4]] the loop runs twice; for [] not at all.
            while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
                points.Add(Point.Read(ref reader, typeof(Vector2), options));
            return [.. points];
        }

        public override void Write(Utf8JsonWriter writer, Vector2[] value, JsonSerializerOptions options)
        {
            writer.WriteStartArray();
            foreach (var point in value)
                Point.Write(writer, point, options);
            writer.WriteEndArray();
        }
    }
}
