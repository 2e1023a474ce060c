namespace Vitrail.Collection;

public static partial class EquipmentUtils
{
    public static EquipmentCollectData? GetMainWeapon(MainCharacterData? hero) => GetMainEquipment(hero, EquipmentType.Weapon);

    public static EquipmentCollectData? GetSubWeapon(MainCharacterData? hero) =>
        hero?.inventoryData.GetEquipment(new(hero.pvePresetData.GetSubWeaponCollectId()));

    /// <summary>The styles of the two weapons, the main one first; the hero's own style without any.</summary>
    public static List<int> GetWeaponStyle(MainCharacterData hero, ConfigManager configManager)
    {
        var id = hero.CharacterId();
        if (GetMainWeapon(hero) == null)
            return [GetDefautlStyle(id.GroupId, configManager)];
        return
        [
            .. from weapon in new[] { GetMainWeapon(hero), GetSubWeapon(hero) }
            where weapon != null
            select GetWeaponStyle(weapon.equipmentConfigId, id, configManager),
        ];
    }

    /// <summary>Whether the piece in a slot has the visual id; either weapon counts.</summary>
    public static bool IsEquippedWithEquipment(MainCharacterData hero, EquipmentType type, int visualId) =>
        GetEquippedEquipment(hero, type)?.equipmentConfigId.visualId == visualId
        || type == EquipmentType.Weapon && GetSubWeapon(hero)?.equipmentConfigId.visualId == visualId;
}
