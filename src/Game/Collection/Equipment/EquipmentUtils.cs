namespace Vitrail.Collection;

/// <summary>The rules of equipment.</summary>
public static partial class EquipmentUtils
{
    /// <summary>Heroes 2 to 5 have tables of their own.</summary>
    public static EquipmentGenerationConfig GetEquipmentGenerationConfig(CharacterId characterId, ConfigManager configManager) => characterId.GroupId switch
    {
        2 => configManager.GetConfig<EquipmentGenerationConfigChar2>(),
        3 => configManager.GetConfig<EquipmentGenerationConfigChar3>(),
        4 => configManager.GetConfig<EquipmentGenerationConfigChar4>(),
        5 => configManager.GetConfig<EquipmentGenerationConfigChar5>(),
        _ => configManager.GetConfig<EquipmentGenerationConfig>(),
    };

    public static StatType GetMainStatType(EquipmentType type, ConfigManager configManager) => configManager.GetConfig<EquipmentUniversalConfig>().GetMainStatType(type);

    /// <summary>The slot that a reward is for; one for any slot draws it.</summary>
    public static EquipmentType ToEquipmentType(this EquipmentRewardType type) => type switch
    {
        <= EquipmentRewardType.Ring => (EquipmentType)type,
        EquipmentRewardType.All or EquipmentRewardType.AllNew => (EquipmentType)SharedRandom.Range(0, Enum.GetValues<EquipmentType>().Length),
        EquipmentRewardType.Wing => EquipmentType.Wing,
        _ => throw new ArgumentException($"Undefined {type}"),
    };
}
