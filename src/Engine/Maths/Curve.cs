/*
 * Evaluates a value over time by cubic Hermite interpolation between neighbouring keys. Sample
 * first lets Wrapped map the time as the wrap mode asks, then finds the segment and blends its two
 * values and slopes. The keys must be in ascending order of time; nothing here sorts or checks
 * them.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Engine;

/// <summary>One point of a curve with the slopes on its two sides.</summary>
public struct CurveKey(float time, float value, float inSlope = 0, float outSlope = 0)
{
    [JsonPropertyName("time")]
    public float Time = time;

    [JsonPropertyName("value")]
    public float Value = value;

    [JsonPropertyName("inTangent")]
    public float InSlope = inSlope;

    [JsonPropertyName("outTangent")]
    public float OutSlope = outSlope;
}

/// <summary>How a curve is evaluated outside its keys.</summary>
public enum CurveWrap
{
    Clamp,
    Loop,
    PingPong,
}

/// <summary>A smooth curve through keys in order of time.</summary>
public sealed class Curve
{
    [JsonPropertyName("keys")]
    public List<CurveKey> Keys = [];

    [JsonPropertyName("wrap")]
    public CurveWrap Wrap;

    public Curve() { }

    public Curve(params CurveKey[] keys) => Keys.AddRange(keys);

    /// <summary>A straight line between two points.</summary>
    public static Curve Line(float startTime, float start, float endTime, float end)
    {
        var slope = endTime == startTime ? 0 : (end - start) / (endTime - startTime);
        return new(new CurveKey(startTime, start, slope, slope), new CurveKey(endTime, end, slope, slope));
    }

    public static Curve Constant(float value) => new(new CurveKey(0, value));

    /// <summary>Seconds from the first key to the last.</summary>
    [JsonIgnore]
    public float Length => Keys.Count == 0 ? 0 : Keys[^1].Time - Keys[0].Time;

    public float Sample(float time)
    {
        if (Keys.Count == 0)
            return 0;
        time = Wrapped(time);
        if (time <= Keys[0].Time)
            return Keys[0].Value;
        if (time >= Keys[^1].Time)
            return Keys[^1].Value;

        // The last key lies after the time, so the search ends inside the list. A time exactly on
        // an inner key falls in the segment before it.
        var next = 1;
        while (Keys[next].Time < time)
            next++;
        var a = Keys[next - 1];
        var b = Keys[next];
        var span = b.Time - a.Time;
        if (span <= 0)
            return b.Value;
        // An infinite slope makes a step: the earlier value holds up to the later key.
        if (float.IsInfinity(a.OutSlope) || float.IsInfinity(b.InSlope))
            return a.Value;

        var t = (time - a.Time) / span;
        var t2 = t * t;
        var t3 = t2 * t;
        // Slopes are per unit of time while t runs from 0 to 1, hence the factor span.
        return (2 * t3 - 3 * t2 + 1) * a.Value
            + (t3 - 2 * t2 + t) * span * a.OutSlope
            + (-2 * t3 + 3 * t2) * b.Value
            + (t3 - t2) * span * b.InSlope;
    }

    private float Wrapped(float time)
    {
        var length = Length;
        if (Wrap == CurveWrap.Clamp || length <= 0)
            return time;
        var start = Keys[0].Time;
        var turns = (time - start) / length;
        // Floor also serves times before the start. With keys from 0 to 2, time -0.5 gives -0.25
        // turns, whole -1 and rest 0.75: Loop samples at 1.5, PingPong mirrors to 0.25 and samples
        // at 0.5.
        var whole = MathF.Floor(turns);
        var rest = turns - whole;
        if (Wrap == CurveWrap.PingPong && (long)whole % 2 != 0)
            rest = 1 - rest;
        return start + rest * length;
    }
}
