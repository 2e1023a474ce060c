namespace Vitrail.Collection;

/// <summary>The rules of equipment.</summary>
public static partial class EquipmentUtils
{
    /// <summary>Heroes 2 to 5 have tables of their own.</summary>
    public static EquipmentGenerationConfig GetEquipmentGenerationConfig(CharacterId characterId, ConfigManager configManager) =>
        characterId.GroupId switch
        {
            2 => configManager.GetConfig<EquipmentGenerationConfigChar2>(),
            3 => configManager.GetConfig<EquipmentGenerationConfigChar3>(),
            4 => configManager.GetConfig<EquipmentGenerationConfigChar4>(),
            5 => configManager.GetConfig<EquipmentGenerationConfigChar5>(),
            _ => configManager.GetConfig<EquipmentGenerationConfig>(),
        };

    public static StatType GetMainStatType(EquipmentType type, ConfigManager configManager) =>
        configManager.GetConfig<EquipmentUniversalConfig>().GetMainStatType(type);
}
