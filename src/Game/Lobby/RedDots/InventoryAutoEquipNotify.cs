namespace Vitrail.Lobby;

public sealed class InventoryAutoEquipNotify : AbsHeroIconNotify
{
    /// <summary>Whether the hero owns a piece for an empty slot, or a rarer one than it wears.</summary>
    public static bool Check(MainCharacterData hero) =>
        EquipmentUtils.EquipmentTypes.Any(type =>
        {
            var worn = EquipmentUtils.GetEquippedEquipment(hero, type)?.equipmentConfigId;
            return hero.inventoryData.equipmentCollectDatas.Values.Any(piece =>
                piece.equipmentConfigId.equipmentType == type && (worn == null || piece.equipmentConfigId.rarity > worn.rarity)
            );
        });

    protected override bool IsNotify() => Check(Hero);
}
