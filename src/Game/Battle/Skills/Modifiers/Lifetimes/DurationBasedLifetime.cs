namespace Vitrail.Battle;

/// <summary>Ends after a number of seconds.</summary>
/// <param name="manuallyControlEnd">The duration only serves status timers; the modifier ends the lifetime itself.</param>
public sealed class DurationBasedLifetime(float duration, bool manuallyControlEnd = false) : Lifetime
{
    private float totalDuration = duration;
    private double elapsed;

    /// <summary>Seconds on top of the duration, for kinds that follow a stat. May be negative.</summary>
    public float DynamicExtraDuration { get; set; }

    public override LifetimeType ShowType() => LifetimeType.Duration;

    public override void Update(float dt)
    {
        if (IsEnd)
            return;
        elapsed += dt;
        if (!manuallyControlEnd && elapsed >= CalculateDuration())
            End();
    }

    /// <summary>Adds the delay to the total.</summary>
    public void SetDelay(float delay) => totalDuration += delay;

    /// <summary>Scales the delay as well.</summary>
    public void ScaleDurationBy(float factor) => totalDuration *= factor;

    public float CalculateDuration() => totalDuration + DynamicExtraDuration;

    /// <summary>Negative once a manually ended lifetime has run over.</summary>
    public float ShowRemainingDuration() => CalculateDuration() - (float)elapsed;
}
