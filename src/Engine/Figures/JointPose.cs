using System.Text.Json;
using System.Text.Json.Serialization;

namespace Vitrail.Engine;

/// <summary>
/// Where a clip puts a joint, measured from the joint's rest. Files write an angle, or [angle, x, y, width, height]; omitted values stay at
/// rest.
/// </summary>
[JsonConverter(typeof(Converter))]
public record struct JointPose(float Angle, float X = 0, float Y = 0, float Width = 1, float Height = 1)
{
    public static JointPose Rest => new(0);

    /// <summary>The weight, 0 to 1, of clips that animate the joint; limbs reach for animated joints.</summary>
    internal float Moved { get; set; }

    /// <summary>Turns the shorter way round.</summary>
    internal static JointPose Blend(in JointPose from, in JointPose to, float share) =>
        new(
            from.Angle + Angles.Difference(from.Angle, to.Angle) * share,
            from.X + (to.X - from.X) * share,
            from.Y + (to.Y - from.Y) * share,
            from.Width + (to.Width - from.Width) * share,
            from.Height + (to.Height - from.Height) * share
        )
        {
            Moved = from.Moved + (to.Moved - from.Moved) * share,
        };

    private sealed class Converter : JsonConverter<JointPose>
    {
        public override JointPose Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            if (reader.TokenType == JsonTokenType.Number)
                return new(reader.GetSingle());
            return JsonSerializer.Deserialize<float[]>(ref reader, options) switch
            {
                [var angle] => new(angle),
                [var angle, var x, var y] => new(angle, x, y),
                [var angle, var x, var y, var size] => new(angle, x, y, size, size),
                [var angle, var x, var y, var width, var height] => new(angle, x, y, width, height),
                _ => throw new JsonException(
                    "A joint's pose is an angle, or [angle, x, y], [angle, x, y, size] or [angle, x, y, width, height]"
                ),
            };
        }

        public override void Write(Utf8JsonWriter writer, JointPose pose, JsonSerializerOptions options)
        {
            if (pose is { X: 0, Y: 0, Width: 1, Height: 1 })
                JsonSerializer.Serialize(writer, pose.Angle, options);
            else
                JsonSerializer.Serialize(writer, new[] { pose.Angle, pose.X, pose.Y, pose.Width, pose.Height }, options);
        }
    }
}
