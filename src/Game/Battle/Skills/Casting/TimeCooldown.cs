namespace Vitrail.Battle;

/// <summary>A timer that runs down.</summary>
/// <param name="scale">Divides the time that passes.</param>
public sealed class TimeCooldown(float duration, float scale = 1)
{
    private float ratio = 1;

    /// <summary>Seconds; ends at or a little below 0.</summary>
    public float Remaining { get; private set; }
    public float Duration => duration * ratio;
    public bool IsComplete => Remaining <= 0;

    /// <summary>The part that is left, from 1 to 0. Above 1 when the length was cut meanwhile.</summary>
    public float RemainingPercentage => Remaining / Duration;

    public void Start() => Remaining = Duration;

    public void Update(float dt)
    {
        if (Remaining > 0)
            Remaining -= dt / scale;
    }

    /// <summary>Counts from the next start on.</summary>
    public void AdjustDurationWithRatio(float value) => ratio = Math.Max(0, value);

    public void AdjustRemainingWithRatio(float value) => Remaining *= Math.Clamp(value, 0, 1);

    public void ReduceRemainingTimeBy(float value) => Remaining -= value;
}
