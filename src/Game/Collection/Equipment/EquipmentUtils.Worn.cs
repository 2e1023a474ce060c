namespace Vitrail.Collection;

/// <summary>What a hero wears.</summary>
public static partial class EquipmentUtils
{
    /// <summary>-1 for an empty slot.</summary>
    public static int GetEquippedEquipmentCollectId(MainCharacterData hero, EquipmentType type) =>
        hero.pvePresetData.GetEquippedEquipmentCollectId(type);

    public static EquipmentCollectData? GetMainEquipment(MainCharacterData? hero, EquipmentType type) =>
        hero == null ? null : GetEquippedEquipment(hero, type);

    /// <summary>Worn in its slot or as the sub-weapon, judged by the collect id.</summary>
    public static bool IsEquipEquipment(EquipmentCollectData piece, MainCharacterData hero) =>
        piece.collectId != -1
        && (
            piece.collectId == hero.pvePresetData.GetSubWeaponCollectId()
            || piece.collectId == GetEquippedEquipmentCollectId(hero, piece.equipmentConfigId.equipmentType)
        );

    /// <summary>This very object is in its slot; the sub-weapon does not count.</summary>
    public static bool IsEquippedEquipment(MainCharacterData? hero, EquipmentCollectData? piece) =>
        piece != null && GetMainEquipment(hero, piece.equipmentConfigId.equipmentType) == piece;

    /// <summary>Puts a piece on. A weapon becomes the sub-weapon if a main weapon is worn and the second slot is free.</summary>
    public static void Wear(EquipmentCollectData piece, MainCharacterData hero)
    {
        if (piece.equipmentConfigId.equipmentType == EquipmentType.Weapon && GetMainWeapon(hero) != null && GetSubWeapon(hero) == null)
            hero.pvePresetData.EquipSubWeapon(piece);
        else
            hero.pvePresetData.EquipEquipment(piece);
    }

    /// <summary>Computes something as if the hero had changed what he wears, so that sets and companions count as they will.</summary>
    public static T TryOn<T>(MainCharacterData hero, Action change, Func<T> compute)
    {
        var worn = hero.pvePresetData;
        hero.pvePresetData = worn.Copy();
        try
        {
            change();
            return compute();
        }
        finally
        {
            hero.pvePresetData = worn;
        }
    }

    /// <summary>What putting the piece on would do to the hero's power; 0 if he wears it already or does not own it.</summary>
    public static int GetPowerGain(EquipmentCollectData piece, MainCharacterData hero, ConfigManager configManager) =>
        IsEquipEquipment(piece, hero) || !hero.inventoryData.Contains(piece)
            ? 0
            : TryOn(hero, () => Wear(piece, hero), () => StatUtils.GetPower(hero, configManager)) - StatUtils.GetPower(hero, configManager);

    /// <summary>The sub-weapon adds no stats, so improving it changes no power.</summary>
    public static bool ShouldShowStatChangeTooltip(EquipmentCollectData piece, MainCharacterData hero) =>
        IsEquipEquipment(piece, hero) && piece.collectId != hero.pvePresetData.GetSubWeaponCollectId();

    public static int GetDefautlStyle(int groupId, ConfigManager configManager) =>
        configManager.GetConfig<HeroAndMonsterConfig>().FindBasicStats(new(groupId, 1)).defaultPlayStyle;

    public static PlayStyle styleToPlayStyle(int style) =>
        style switch
        {
            3 => PlayStyle.WeaponStyle3,
            2 => PlayStyle.WeaponStyle2,
            _ => PlayStyle.WeaponStyle1,
        };

    /// <summary>The pieces in the slots, in the preset's order and without the sub-weapon.</summary>
    public static List<EquipmentCollectData> GetAllEquipped(MainCharacterData hero) =>
        [
            .. hero
                .pvePresetData.GetAllEquipEquipment()
                .Select(id => hero.inventoryData.GetEquipment(new(id)))
                .OfType<EquipmentCollectData>(),
        ];
}
