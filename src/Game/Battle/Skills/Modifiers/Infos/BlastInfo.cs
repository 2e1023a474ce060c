using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

public sealed class BlastInfo(BlastModifierConfig config) : ThrowInfo<BlastModifierConfig>(config)
{
    public BlastModifierConfig.AnimationProfile AnimationProfile { get; } = config.ShowAnimationProfile();

    /// <summary>Seconds in which the target gets up. Some skills give it more time.</summary>
    public float LieToIdleDuration { get; set; } = config.lieToIdleDuration;
}
