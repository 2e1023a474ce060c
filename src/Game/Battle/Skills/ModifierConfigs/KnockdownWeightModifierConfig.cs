namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Sets how hard the carrier is to be thrown.</summary>
public class KnockdownWeightModifierConfig() : BaseModifierConfig(ModifierType.KnockdownWeight)
{
    public float duration;
    public string weight = nameof(WeightLevel.Light);

    public WeightLevel ShowWeightLevel() => weight.Parse<WeightLevel>();
}
