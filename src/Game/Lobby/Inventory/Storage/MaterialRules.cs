namespace Vitrail.Lobby;

/// <summary>Stacks of essence that are not used up, of one rarity or of all.</summary>
public sealed class GetEssenceByRarityRule(EquipmentRarityFilter rarityFilter) : IGetCollectDataRule
{
    public bool IsSuitableConditions(ICollectData item) =>
        item is EquipmentEssenceCollectData { Quantity: > 0 } essence && rarityFilter.Takes(essence.essenceId.rarity);
}

/// <summary>The same for fragments.</summary>
public sealed class GetFragmentByRarityRule(EquipmentRarityFilter rarityFilter) : IGetCollectDataRule
{
    public bool IsSuitableConditions(ICollectData item) =>
        item is EquipmentFragmentCollectData { Quantity: > 0 } fragment && rarityFilter.Takes(fragment.fragmentId.rarity);
}

public static class RarityFilterMethod
{
    public static bool Takes(this EquipmentRarityFilter filter, Rarity rarity) =>
        filter == EquipmentRarityFilter.All || filter.ToRarity() == rarity;
}
