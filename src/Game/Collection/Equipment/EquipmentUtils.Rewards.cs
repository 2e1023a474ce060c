namespace Vitrail.Collection;

public static partial class EquipmentUtils
{
    /// <summary>Looks that are never drawn.</summary>
    private static readonly int[] Unfinished = [110, 111, 112, 113, 114, 115, 120, 121, 210, 211, 310, 311, 410, 411, 501, 601];

    /// <summary>The slot that a reward is for; one for any slot draws it.</summary>
    public static EquipmentType ToEquipmentType(this EquipmentRewardType type) =>
        type switch
        {
            <= EquipmentRewardType.Ring => (EquipmentType)type,
            EquipmentRewardType.All or EquipmentRewardType.AllNew => (EquipmentType)
                SharedRandom.Range(0, Enum.GetValues<EquipmentType>().Length),
            EquipmentRewardType.Wing => EquipmentType.Wing,
            _ => throw new ArgumentException($"Undefined {type}"),
        };

    /// <summary>Draws one of the three where any will do, like the next.</summary>
    public static EquipmentEssenceType ToEquipmentEssenceType(this EssenceRewardType type) =>
        type switch
        {
            EssenceRewardType.Atk => EquipmentEssenceType.Atk,
            EssenceRewardType.Hp => EquipmentEssenceType.Hp,
            EssenceRewardType.Def => EquipmentEssenceType.Def,
            EssenceRewardType.All or EssenceRewardType.AllNew => (EquipmentEssenceType)SharedRandom.Range(1, 4),
            _ => throw new ArgumentException($"Undefined {type}"),
        };

    /// <summary>Both materials number their kinds alike.</summary>
    public static EquipmentCatalystType ToEquipmentCatalystType(this CatalystRewardType type) =>
        (EquipmentCatalystType)((EssenceRewardType)type).ToEquipmentEssenceType();

    /// <summary>The piece that a reward describes. A random slot is drawn once, so that the visual matches it.</summary>
    public static EquipmentConfigId ToEquipmentConfigId(
        this EquipmentRewardInfo reward,
        ConfigManager configManager,
        CharacterId characterId
    )
    {
        var type = reward.RewardType.ToEquipmentType();
        return new(type, reward.Rarity, PickVisualId(reward, type, configManager, characterId));
    }

    public static int PickVisualId(EquipmentRewardInfo reward, EquipmentType type, ConfigManager configManager, CharacterId characterId)
    {
        if (reward.VisualId != -1)
            return reward.VisualId;
        var looks = LooksToDraw(type, configManager);
        return Draw(reward.SubType == 0 ? looks : FilterEquipmentByPlayStyle(looks, reward.SubType, configManager, characterId));
    }

    /// <summary>A random visual of a slot, unless one is specified.</summary>
    public static int OldPickVisualId(EquipmentType type, int preferVisualId, ConfigManager configManager) =>
        preferVisualId != -1 ? preferVisualId : Draw(LooksToDraw(type, configManager));

    public static EquipmentFragmentID ToEquipmentFragmentId(this FragmentRewardInfo reward, ConfigManager configManager)
    {
        var type = reward.RewardType.ToEquipmentType();
        return new(type, reward.Rarity, OldPickVisualId(type, reward.VisualId, configManager));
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

    private static List<int> LooksToDraw(EquipmentType type, ConfigManager configManager)
    {
        var looks = new List<int>(configManager.GetConfig<EquipmentVisualConfig>().GetAllVisualIdForType(type));
        IgnoreNewEquipmentPage(looks);
        return looks;
    }

    private static int Draw(List<int> looks) => looks[SharedRandom.Range(0, looks.Count)];
}
