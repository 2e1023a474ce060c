namespace Vitrail.Lobby;

public sealed class InventoryMergeNotify : AbsHeroIconNotify
{
    private const int PiecesOfMerge = 3;

    /// <summary>Whether the hero owns enough identical pieces below the highest rarity.</summary>
    /// <param name="type">Null for any type.</param>
    public static bool Merge(MainCharacterData hero, EquipmentType? type = null) =>
        hero
            .inventoryData.equipmentCollectDatas.Values.Select(piece => piece.equipmentConfigId)
            .Where(id => id.rarity != Rarity.Ultimate && (type == null || id.equipmentType == type))
            .CountBy(id => ((int)id.equipmentType, (int)id.rarity, id.visualId))
            .Any(group => group.Value >= PiecesOfMerge);

    protected override bool IsNotify() => Merge(Hero);
}
