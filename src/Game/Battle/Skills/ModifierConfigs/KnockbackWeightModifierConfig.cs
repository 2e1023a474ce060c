namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Sets how hard the carrier is to be pushed.</summary>
public class KnockbackWeightModifierConfig() : BaseModifierConfig(ModifierType.KnockbackWeight)
{
    public float duration;
    public string weight = nameof(WeightLevel.Light);

    public WeightLevel ShowWeightLevel() => weight.Parse<WeightLevel>();
}
