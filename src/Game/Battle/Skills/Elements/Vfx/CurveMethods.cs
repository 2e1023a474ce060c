namespace Vitrail.Battle;

internal static class CurveMethods
{
    /// <summary>Samples a curve stretched over a duration; null for an empty curve.</summary>
    public static float? Over(this Curve curve, float seconds, float duration) =>
        curve.Keys.Count == 0
            ? null
            : curve.Sample(
                duration > 0 ? seconds / duration
                : seconds > 0 ? 1
                : 0
            );
}
