namespace Vitrail.Collection;

public static partial class EquipmentUtils
{
    /// <summary>Looks that are never drawn.</summary>
    private static readonly int[] Unfinished = [110, 111, 112, 113, 114, 115, 120, 121, 210, 211, 310, 311, 410, 411, 501, 601];

    /// <summary>The slot that a reward is for; null for any, like the next two.</summary>
    public static EquipmentType? ToEquipmentType(this EquipmentRewardType type) =>
        type switch
        {
            <= EquipmentRewardType.Ring => (EquipmentType)type,
            EquipmentRewardType.Wing => EquipmentType.Wing,
            _ => null,
        };

    public static EquipmentEssenceType? ToEquipmentEssenceType(this EssenceRewardType type) =>
        type switch
        {
            EssenceRewardType.Atk => EquipmentEssenceType.Atk,
            EssenceRewardType.Hp => EquipmentEssenceType.Hp,
            EssenceRewardType.Def => EquipmentEssenceType.Def,
            _ => null,
        };

    /// <summary>Both materials number their kinds alike.</summary>
    public static EquipmentCatalystType? ToEquipmentCatalystType(this CatalystRewardType type) =>
        (EquipmentCatalystType?)((EssenceRewardType)type).ToEquipmentEssenceType();

    /// <summary>The visuals that a random piece of a slot may have.</summary>
    /// <param name="playStyle">Of a weapon; 0 for any.</param>
    public static List<int> LooksToDraw(EquipmentType type, int playStyle, CharacterId characterId, ConfigManager configManager)
    {
        var looks = new List<int>(configManager.GetConfig<EquipmentVisualConfig>().GetAllVisualIdForType(type));
        IgnoreNewEquipmentPage(looks);
        return playStyle == 0 ? looks : FilterEquipmentByPlayStyle(looks, playStyle, configManager, characterId);
    }

    public static void IgnoreNewEquipmentPage(List<int> visualIds) => visualIds.RemoveAll(Unfinished.Contains);

    /// <summary>The weapons of one style of a hero.</summary>
    public static List<int> FilterEquipmentByPlayStyle(
        List<int> visualIds,
        int playStyle,
        ConfigManager configManager,
        CharacterId characterId
    )
    {
        var pieces = GetEquipmentGenerationConfig(characterId, configManager);
        return visualIds.FindAll(id => pieces.GetEquipmentStatInfo(EquipmentType.Weapon, id).WeaponStyle == playStyle);
    }

    public static EquipmentFragmentID GetEquipmentFragmentId(EquipmentConfigId id) => new(id.equipmentType, id.rarity, id.visualId);

    /// <summary>The slot that a costume covers.</summary>
    public static EquipmentType ConvertToEquipmentType(CostumeType type) =>
        type switch
        {
            CostumeType.Head => EquipmentType.Helmet,
            CostumeType.Body => EquipmentType.ChestArmor,
            _ => EquipmentType.Weapon,
        };
}
