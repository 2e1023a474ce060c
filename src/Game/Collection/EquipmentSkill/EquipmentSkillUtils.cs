namespace Vitrail.Collection;

/// <summary>The rules of the skills that equipment lends.</summary>
public static partial class EquipmentSkillUtils
{
    /// <summary>A skill's level and the rarity that brings it have the same number.</summary>
    public static Rarity GetRarityBySkillLevel(int level) =>
        level is >= 0 and <= 6 ? (Rarity)level : throw new ArgumentException($"Error find rarity with skill level : {level}");

    /// <summary>How far the skill in a slot of a piece has come; 0 is still closed.</summary>
    public static int GetSkillLevel(ConfigManager configManager, EquipmentCollectData piece, int slot)
    {
        var id = piece.equipmentConfigId;
        return configManager.GetConfig<EquipmentEnhanceConfig>().GetUnlockEquipment(id.equipmentType, id.rarity, piece.enhanceLevel)[slot];
    }
}
