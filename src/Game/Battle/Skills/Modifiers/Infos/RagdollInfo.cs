using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

public sealed class RagdollInfo(RagdollModifierConfig config, float projectileAge) : ModifierInfo<RagdollModifierConfig>(config)
{
    /// <summary>How old the projectile was when it hit, in seconds.</summary>
    public float ProjectileAge { get; } = projectileAge;
}
