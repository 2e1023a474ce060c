namespace Vitrail.Engine;

/// <summary>Approaches that look the same at any frame rate.</summary>
public static class Springs
{
    /// <summary>The next value on the way to a target; a strength of 10 covers two thirds in a tenth of a second.</summary>
    public static float Approach(float from, float to, float strength, float seconds) =>
        from + (to - from) * (1 - MathF.Exp(-strength * seconds));

    public static Vector3 Approach(Vector3 from, Vector3 to, float strength, float seconds) =>
        from + (to - from) * (1 - MathF.Exp(-strength * seconds));
}
