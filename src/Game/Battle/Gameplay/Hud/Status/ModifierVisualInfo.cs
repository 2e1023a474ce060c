namespace Vitrail.Battle;

/// <summary>What the status bar shows of a modifier.</summary>
public readonly struct ModifierVisualInfo(Modifier modifier)
{
    /// <summary>Seconds from which on an effect shows no time.</summary>
    public const float UNLIMITED_DURATION = 9999;

    public string IconName => modifier.ShowIcon();
    public bool IsAvailableShowIcon => IconName is not (null or "" or ModifierConfigs.BaseModifierConfig.NO_ICON);
    public float TimeRemaining => MathF.Max(0, FindDuration()?.ShowRemainingDuration() ?? 0);
    public bool IsAvailableShowTime => FindDuration()?.CalculateDuration() < UNLIMITED_DURATION;

    private DurationBasedLifetime? FindDuration() => modifier.ShowLifetimes().OfType<DurationBasedLifetime>().FirstOrDefault();
}
