namespace Vitrail.Battle;

internal static class CurveMethods
{
    /// <summary>The value at a moment of a duration over which the curve runs once; nothing for an empty curve, which drives nothing.</summary>
    public static float? Over(this Curve curve, float seconds, float duration) =>
        curve.Keys.Count == 0
            ? null
            : curve.Sample(
                duration > 0 ? seconds / duration
                : seconds > 0 ? 1
                : 0
            );
}
