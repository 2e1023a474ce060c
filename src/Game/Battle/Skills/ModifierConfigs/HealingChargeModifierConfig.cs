namespace Vitrail.Battle.ModifierConfigs;

/// <summary>More charges of the healing skills.</summary>
public class HealingChargeModifierConfig() : BaseModifierConfig(ModifierType.HealingCharge)
{
    public float duration = 5;
    public int value = 100;
}
