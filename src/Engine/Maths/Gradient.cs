using System.Text.Json.Serialization;

namespace Vitrail.Engine;

/// <summary>One colour of a gradient.</summary>
public struct GradientKey(float time, Color color)
{
    [JsonPropertyName("time")]
    public float Time = time;

    [JsonPropertyName("color")]
    public Color Color = color;
}

/// <summary>Colours in order of time, usually 0 to 1, and everything between them.</summary>
public sealed class Gradient
{
    [JsonPropertyName("keys")]
    public List<GradientKey> Keys = [];

    public Gradient() { }

    public Gradient(params GradientKey[] keys) => Keys.AddRange(keys);

    /// <summary>The colour at a time; white while there are no keys.</summary>
    public Color Sample(float time)
    {
        if (Keys.Count == 0)
            return Color.White;
        if (time <= Keys[0].Time)
            return Keys[0].Color;
        for (var i = 1; i < Keys.Count; i++)
        {
            var (before, after) = (Keys[i - 1], Keys[i]);
            if (time > after.Time)
                continue;
            var span = after.Time - before.Time;
            return span <= 0 ? after.Color : Color.Lerp(before.Color, after.Color, (time - before.Time) / span);
        }
        return Keys[^1].Color;
    }
}
