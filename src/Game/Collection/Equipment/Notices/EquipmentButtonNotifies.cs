/*
 * Decides when the buttons for enhancing, evolving and ascending show their red dot. Each
 * constructor hands its static Check to the base class, and InventoryEquipmentViewNotify calls the
 * same checks for a whole slot, so a change here affects both.
 */
namespace Vitrail.Collection;

public sealed class EquipmentButtonUpgradeNotify() : AbsEquipmentButtonNotify(Check)
{
    public static bool Check(MainCharacterData hero, ConfigManager configManager, EquipmentCollectData piece) =>
        !EquipmentUtils.IsMaxEnhanceLevel(piece, configManager)
        && hero.GetBlood() >= EquipmentUtils.GetEnhancePrice(piece, hero.CharacterId(), configManager).Price;
}

public sealed class EquipmentButtonEvolveNotify() : AbsEquipmentButtonNotify(Check)
{
    /// <summary>
    /// Without a due evolve step the pattern fails and the dot stays off; a hero exactly at the
    /// required level passes.
    /// </summary>
    public static bool Check(MainCharacterData hero, ConfigManager configManager, EquipmentCollectData piece) =>
        EquipmentUtils.GetDueEvolveInfo(piece, configManager) is { } step
        && hero.level >= step.LevelHeroRequire
        && EquipmentUtils.IsEnoughMaterialEvolve(piece, hero, configManager);
}

public sealed class EquipmentButtonAscendNotify() : AbsEquipmentButtonNotify(Check)
{
    public static bool Check(MainCharacterData hero, ConfigManager configManager, EquipmentCollectData piece) =>
        SubStatsUtils.CanPayUpgrade(piece.equipmentConfigId, hero, configManager);
}
