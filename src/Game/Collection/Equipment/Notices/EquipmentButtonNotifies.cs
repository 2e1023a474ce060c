namespace Vitrail.Collection;

public sealed class EquipmentButtonUpgradeNotify() : AbsEquipmentButtonNotify(Check)
{
    public static bool Check(MainCharacterData hero, ConfigManager configManager, EquipmentCollectData piece) =>
        !EquipmentUtils.IsMaxEnhanceLevel(piece, configManager)
        && hero.GetBlood() >= EquipmentUtils.GetEnhancePrice(piece, hero.CharacterId(), configManager).Price;
}

public sealed class EquipmentButtonEvolveNotify() : AbsEquipmentButtonNotify(Check)
{
    /// <summary>Tests the hero's level and the first material only.</summary>
    public static bool Check(MainCharacterData hero, ConfigManager configManager, EquipmentCollectData piece) =>
        EquipmentUtils.GetDueEvolveInfo(piece, configManager) is { } step
        && hero.level >= step.LevelHeroRequire
        && step.GetMaterials() is [var essence, ..]
        && EquipmentUtils.GetMaterialRemain(piece, essence, hero, configManager) >= essence.Quantity;
}

public sealed class EquipmentButtonAscendNotify() : AbsEquipmentButtonNotify(Check)
{
    public static bool Check(MainCharacterData hero, ConfigManager configManager, EquipmentCollectData piece) =>
        SubStatsUtils.CanPayUpgrade(piece.equipmentConfigId, hero, configManager);
}
