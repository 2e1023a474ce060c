namespace Vitrail.Battle;

/// <summary>By how much several bonuses together change a duration: the product of their ratios.</summary>
public sealed class DurationRatio
{
    private readonly List<float> ratios = [];

    public float Value { get; private set; } = 1;

    /// <returns>Takes the ratio back.</returns>
    public Action Add(float ratio)
    {
        ratio = Math.Max(0, ratio);
        ratios.Add(ratio);
        Update();
        return () =>
        {
            ratios.Remove(ratio);
            Update();
        };
    }

    // Dividing would leave rounding errors behind, and cannot undo a ratio of 0.
    private void Update() => Value = ratios.Aggregate(1f, (product, ratio) => product * ratio);
}
