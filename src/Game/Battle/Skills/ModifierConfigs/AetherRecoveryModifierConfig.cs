namespace Vitrail.Battle.ModifierConfigs;

/// <summary>The carrier gains aether over time.</summary>
public class AetherRecoveryModifierConfig() : BaseModifierConfig(ModifierType.AetherRecovery)
{
    public float duration = 5;
    public int amount = 5;
    public float period = 2;
}
