namespace Vitrail.Battle;

/// <summary>A health bar of several layers, each emptied in turn over the full layer below.</summary>
public sealed class MultiBarView : Component
{
    private const int MinShownWidth = 5;

    /// <summary>From the last layer upwards; further layers repeat them.</summary>
    private static readonly BarForm[] Materials =
    [
        .. new[] { Tone.Red, Tone.Amber, Tone.Blue, Tone.Violet }.Select(tone => new BarForm(Look.Bright(tone))),
    ];

    [Child]
    private readonly Shape fg_bar;

    [Child]
    private readonly Shape bg_bar;

    private int numOfBar = 1;
    private int step = 1;

    /// <param name="layer">From 1.</param>
    public static BarForm GetMaterial(int layer) => Materials[(layer - 1) % Materials.Length];

    public void Init(int layers) => (numOfBar, step) = (Math.Max(1, layers), 1);

    /// <param name="fraction">Of the whole health.</param>
    public void SetValue(float fraction)
    {
        if (fraction < 0)
            return;

        step = Math.Min((int)(fraction * numOfBar) + 1, numOfBar);
        fg_bar.Form = GetMaterial(step);
        fg_bar.Fill = fraction * numOfBar - (step - 1);
        fg_bar.Owner.Active = fg_bar.Fill * fg_bar.Width > MinShownWidth;
        bg_bar.Owner.Active = step > 1;
        if (step > 1)
            bg_bar.Form = GetMaterial(step - 1);
    }

    public int GetCurrentStep() => step;

    /// <summary>The fill of the current layer.</summary>
    public float GetCurrentValue() => fg_bar.Fill;
}
