namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Hurts the carrier again and again.</summary>
public class DamageOverTimeModifierConfig() : BaseModifierConfig(ModifierType.DamageOverTime)
{
    public float duration;
    public float interval;
    public float damageScale;

    /// <summary>The damage is a fraction of the carrier's health, regardless of the caster's attack.</summary>
    public bool isHpPercent;
    public bool isBasedOnMaxHP;
    public string deathBehavior = nameof(CastProjectileAction.DeathBehavior.Neutral);

    public CastProjectileAction.DeathBehavior ShowDeathBehavior() => deathBehavior.Parse<CastProjectileAction.DeathBehavior>();
}
