namespace Vitrail.Collection;

/// <summary>Pieces that are neither worn nor locked. The two lists are read at every test, so the caller may go on changing them.</summary>
public sealed class GetAllEquipmentCanSellRule(MainCharacterData hero, List<EquipmentCombinedType> categories, List<Rarity> rarities)
    : IGetCollectDataRule
{
    public bool IsSuitableConditions(ICollectData item) =>
        item is EquipmentCollectData { equipmentConfigId: var id } piece
        && !EquipmentUtils.IsEquipEquipment(piece, hero)
        && !EquipmentUtils.IsLocked(piece, hero)
        && categories.Contains((EquipmentCombinedType)id.equipmentType.ToEquipmentCategory())
        && rarities.Contains(id.rarity);
}
