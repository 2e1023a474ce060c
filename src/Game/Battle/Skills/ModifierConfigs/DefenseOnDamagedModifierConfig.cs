namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Some hits hurt the carrier less.</summary>
public class DefenseOnDamagedModifierConfig() : BaseModifierConfig(ModifierType.DefenseOnDamaged)
{
    /// <summary>How probable that is, from 0 to 1.</summary>
    public float rate = 0.1f;

    /// <summary>The fraction of the damage that is removed.</summary>
    public float percent;
    public float duration;
}
