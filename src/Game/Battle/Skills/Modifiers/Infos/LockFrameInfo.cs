/*
 * Converts the frame counts for caster, target and others to seconds. Only the target's duration
 * follows the power scale, and TotalDuration is computed from it on each read. LockFrameModifier
 * reads TotalDuration when it is constructed, so a power scale has to be set before that to count
 * in its lifetime.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>All times are seconds.</summary>
public class LockFrameInfo(LockFrameModifierConfig config) : ModifierInfo<LockFrameModifierConfig>(config)
{
    /// <summary>
    /// Kept unscaled, so a second SetPowerScale replaces the first instead of multiplying with it.
    /// </summary>
    private readonly float durationForTarget = Seconds(config.durationInFramesForTarget);
    private float powerScale = 1;

    public float DelayForCaster { get; } = Seconds(config.delayInFramesForCaster);
    public float DelayForTarget { get; } = Seconds(config.delayInFramesForTarget);
    public float DelayForGlobal { get; } = Seconds(config.delayInFramesForGlobal);
    public float DurationForCaster { get; } = Seconds(config.durationInFramesForCaster);
    /// <summary>
    /// A base of 0.2 seconds and a power scale of 1.5 give 0.3.
    /// </summary>
    public float DurationForTarget => durationForTarget * powerScale;
    public float DurationForGlobal { get; } = Seconds(config.durationInFramesForGlobal);

    public bool LockGlobally { get; } = config.lockGlobally;

    /// <summary>When the last lock ends.</summary>
    public float TotalDuration =>
        Math.Max(Math.Max(DelayForCaster + DurationForCaster, DelayForTarget + DurationForTarget), DelayForGlobal + DurationForGlobal);

    public override string ShowIcon() => BaseModifierConfig.NO_ICON;

    /// <summary>Holds the target for a longer or shorter time.</summary>
    public void SetPowerScale(float value) => powerScale = value;
}

/// <summary>
/// Inherits all lock times and adds only the cancel flag.
/// </summary>
public sealed class FreezeInfo(FreezeModifierConfig config) : LockFrameInfo(config)
{
    public bool CancelByHitTarget { get; } = config.cancelByHitTarget;
}
