namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Heals the carrier by the damage that it does.</summary>
public class LifeStealModifierConfig() : BaseModifierConfig(ModifierType.LifeSteal)
{
    /// <summary>A part of the damage, or, if <see cref="specific"/>, whole points for each hit.</summary>
    public float percent = 0.1f;
    public bool specific;
    public float duration = 5;
}
