namespace Vitrail.Collection;

public static partial class EquipmentUtils
{
    public static EquipmentCollectData? GetMainWeapon(MainCharacterData? hero) => Find(hero, hero?.pvePresetData.GetEquippedEquipmentCollectId(EquipmentType.Weapon));

    public static EquipmentCollectData? GetSubWeapon(MainCharacterData? hero) => Find(hero, hero?.pvePresetData.GetSubWeaponCollectId());

    /// <summary>The styles of the two weapons, the main one first; the hero's own style without any.</summary>
    public static List<int> GetWeaponStyle(MainCharacterData hero, ConfigManager configManager)
    {
        var table = GetEquipmentGenerationConfig(hero.CharacterId(), configManager);
        List<int> styles =
        [
            .. from weapon in new[] { GetMainWeapon(hero), GetSubWeapon(hero) }
               where weapon != null
               select table.GetEquipmentStatInfo(EquipmentType.Weapon, weapon.equipmentConfigId.visualId).WeaponStyle,
        ];
        return styles.Count > 0 ? styles : [configManager.GetConfig<HeroAndMonsterConfig>().FindBasicStats(hero.CharacterId()).defaultPlayStyle];
    }

    private static EquipmentCollectData? Find(MainCharacterData? hero, int? collectId) => collectId is { } id ? hero!.inventoryData.GetEquipment(new(id)) : null;
}
