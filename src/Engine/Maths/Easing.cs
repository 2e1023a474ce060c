/*
 * Turns a fraction of time into a fraction of the way, by a curve chosen from an enum. Evaluate
 * clamps the time and picks a private curve. Those curves are written in their ease-in form, and
 * Out and InOut derive the other two forms by mirroring them. A new family therefore needs one
 * function that goes from 0 at 0 to 1 at 1.
 */
namespace Vitrail.Engine;

/// <summary>How a value goes from its start to its end. Data may name a value by its number.</summary>
public enum Easing
{
    /// <summary>
    /// Numbers follow from position, counting from 0: Linear is 21 and EaseInBack2 is 32. Inserting
    /// or reordering members would change what stored numbers mean, so add new ones at the end.
    /// </summary>
    EaseInQuad,
    EaseOutQuad,
    EaseInOutQuad,
    EaseInCubic,
    EaseOutCubic,
    EaseInOutCubic,
    EaseInQuart,
    EaseOutQuart,
    EaseInOutQuart,
    EaseInQuint,
    EaseOutQuint,
    EaseInOutQuint,
    EaseInSine,
    EaseOutSine,
    EaseInOutSine,
    EaseInExpo,
    EaseOutExpo,
    EaseInOutExpo,
    EaseInCirc,
    EaseOutCirc,
    EaseInOutCirc,
    Linear,
    Spring,
    EaseInBounce,
    EaseOutBounce,
    EaseInOutBounce,
    EaseInBack,
    EaseOutBack,
    EaseInOutBack,
    EaseInElastic,
    EaseOutElastic,
    EaseInOutElastic,
    EaseInBack2,
}

public static class EasingExtensions
{
    /// <summary>
    /// With this value Back dips to about -0.1 near t = 0.42 before it rises to 1.
    /// </summary>
    private const float Overshoot = 1.70158f;

    /// <summary>The eased share of the way for a fraction of the time from 0 to 1.</summary>
    public static float Evaluate(this Easing easing, float t)
    {
        // Time past either end holds the end value, and Circle needs t at most 1 for its square
        // root.
        t = Math.Clamp(t, 0, 1);
        // Spring, Back and Elastic curves leave 0 to 1 on the way. A number without a member moves
        // linearly.
        return easing switch
        {
            Easing.Linear => t,
            Easing.Spring => 1 - MathF.Cos(t * MathF.PI * (0.2f + 2.5f * t * t * t)) * MathF.Pow(1 - t, 2.2f),
            Easing.EaseInQuad => Power(t, 2),
            Easing.EaseOutQuad => Out(t, x => Power(x, 2)),
            Easing.EaseInOutQuad => InOut(t, x => Power(x, 2)),
            Easing.EaseInCubic => Power(t, 3),
            Easing.EaseOutCubic => Out(t, x => Power(x, 3)),
            Easing.EaseInOutCubic => InOut(t, x => Power(x, 3)),
            Easing.EaseInQuart => Power(t, 4),
            Easing.EaseOutQuart => Out(t, x => Power(x, 4)),
            Easing.EaseInOutQuart => InOut(t, x => Power(x, 4)),
            Easing.EaseInQuint => Power(t, 5),
            Easing.EaseOutQuint => Out(t, x => Power(x, 5)),
            Easing.EaseInOutQuint => InOut(t, x => Power(x, 5)),
            Easing.EaseInSine => Sine(t),
            Easing.EaseOutSine => Out(t, Sine),
            Easing.EaseInOutSine => InOut(t, Sine),
            Easing.EaseInExpo => Exponential(t),
            Easing.EaseOutExpo => Out(t, Exponential),
            Easing.EaseInOutExpo => InOut(t, Exponential),
            Easing.EaseInCirc => Circle(t),
            Easing.EaseOutCirc => Out(t, Circle),
            Easing.EaseInOutCirc => InOut(t, Circle),
            Easing.EaseInBounce => Bounce(t),
            Easing.EaseOutBounce => Out(t, Bounce),
            Easing.EaseInOutBounce => InOut(t, Bounce),
            Easing.EaseInBack => Back(t, Overshoot),
            Easing.EaseOutBack => Out(t, x => Back(x, Overshoot)),
            Easing.EaseInOutBack => InOut(t, x => Back(x, Overshoot * 1.525f)),
            Easing.EaseInElastic => Elastic(t),
            Easing.EaseOutElastic => Out(t, Elastic),
            Easing.EaseInOutElastic => InOut(t, Elastic),
            Easing.EaseInBack2 => Back(t, Overshoot * 2),
            _ => t,
        };
    }

    /// <summary>
    /// Runs the curve backwards and upside down: quadratic at 0.25 gives 1 - 0.75² = 0.4375.
    /// </summary>
    private static float Out(float t, Func<float, float> ease) => 1 - ease(1 - t);

    /// <summary>
    /// Each half is the curve at half size, the second one mirrored, so they meet at 0.5. Quadratic
    /// gives 0.125 at 0.25 and 0.875 at 0.75.
    /// </summary>
    private static float InOut(float t, Func<float, float> ease) => t < 0.5f ? ease(2 * t) / 2 : 1 - ease(2 - 2 * t) / 2;

    private static float Power(float t, int power) => MathF.Pow(t, power);

    private static float Sine(float t) => t == 1 ? 1 : 1 - MathF.Cos(t * MathF.PI / 2);

    /// <summary>
    /// The power alone would start at 2^-10, about 0.001, so 0 is returned directly.
    /// </summary>
    private static float Exponential(float t) => t == 0 ? 0 : MathF.Pow(2, 10 * (t - 1));

    private static float Circle(float t) => 1 - MathF.Sqrt(1 - t * t);

    private static float Back(float t, float overshoot) => t * t * ((overshoot + 1) * t - overshoot);

    /// <summary>
    /// The formula does not reach exactly 0 at the start, so both ends are returned as they are.
    /// </summary>
    private static float Elastic(float t) => t is 0 or 1 ? t : -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * 2 * MathF.PI / 0.3f);

    private static float Bounce(float t)
    {
        // This is span squared, which makes neighbouring arcs meet at the floor.
        const float strength = 7.5625f;
        const float span = 2.75f;
        // The arcs below describe a bounce at the end; reversing time here and subtracting from 1
        // makes it the ease-in form.
        t = 1 - t;
        if (t < 1 / span)
            return 1 - strength * t * t;
        if (t < 2 / span)
            return 1 - (strength * Power(t - 1.5f / span, 2) + 0.75f);
        if (t < 2.5f / span)
            return 1 - (strength * Power(t - 2.25f / span, 2) + 0.9375f);
        return 1 - (strength * Power(t - 2.625f / span, 2) + 0.984375f);
    }
}
