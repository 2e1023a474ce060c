namespace Vitrail.Modes;

public static partial class NewArenaUtils
{
    public const int MAX_TIER = 5;

    private const int HardPoints = 40,
        NormalPoints = 20;

    private static readonly string[] TierNames = ["V", "IV", "III", "II", "I"];

    /// <summary>The player's rank without its tier.</summary>
    public static string GetRankForMetric() => $"{MainCharacterInfo.rankName}";

    public static string GetRankName(ArenaRankName rank) => LocalizationText.GetString($"{rank}".ToUpperInvariant());

    /// <summary>Empty for a tier that doesn't exist.</summary>
    public static string GetFullRankName(ArenaRankName rank, int tier) =>
        tier is >= 1 and <= MAX_TIER ? $"{GetRankName(rank)} {TierNames[tier - 1]}" : "";

    public static string GetTierName(ArenaRankName rank, int tier) =>
        rank == ArenaRankName.GrandChampion ? TierNames[^1] : TierNames.ElementAtOrDefault(tier - 1) ?? "";

    /// <summary>The next step of the ladder. The last rank has only the highest tier.</summary>
    public static (ArenaRankName Rank, int Tier) GetNextRank(ArenaRankName rank, int tier) =>
        tier < MAX_TIER || rank == ArenaRankName.GrandChampion
            ? (rank, tier + 1)
            : (rank + 1, rank == ArenaRankName.Champion ? MAX_TIER : 1);

    public static string GetModeName(ArenaOpponentMode mode) => LocalizationText.GetString($"{mode}".ToUpperInvariant());

    public static ArenaOpponentMode GetOpponentMode(int bonusPoint) =>
        bonusPoint switch
        {
            HardPoints => ArenaOpponentMode.Hard,
            NormalPoints => ArenaOpponentMode.Normal,
            _ => ArenaOpponentMode.Easy,
        };

    public static List<AbsRewardLogic> GetRewards(ArenaRewardType type, ArenaRankName rank, int tier, ConfigManager configManager) =>
        GetRewards(configManager.GetConfig<NewArenaConfig>().GetArenaReward(type, rank, tier).rewards, configManager);

    /// <summary>The same as the server would send them.</summary>
    public static RecurringEventRewardData[] DescribeRewards(ArenaRewardType type, ArenaRankData rank, ConfigManager configManager)
    {
        var table = configManager.GetConfig<NewArenaConfig>();
        return Array.ConvertAll(table.GetArenaReward(type, rank.ArenaRankName, rank.rankTier).rewards, id => Describe(table.GetReward(id)));
    }

    public static RecurringEventRewardData Describe(NewArenaConfig.ArenaBasicReward goods)
    {
        // In the table, the value of these kinds is an id of the reward table; for the others it multiplies the quantity.
        var isById =
            goods.ItemType is ItemType.Obscure or ItemType.RandomEquipment or ItemType.EquipmentEssence or ItemType.EquipmentCatalyst;
        return new()
        {
            type = isById ? nameof(ItemType.Obscure) : goods.itemType,
            variant = isById ? goods.value : 1,
            amount = isById ? goods.quantity : goods.value * goods.quantity,
        };
    }

    /// <param name="ids">Of the arena's own reward table.</param>
    public static List<AbsRewardLogic> GetRewards(int[] ids, ConfigManager configManager) =>
        [
            .. ids.Select(configManager.GetConfig<NewArenaConfig>().GetReward)
                .Select(row => RewardUtils.ParseToRewardInfo(row.ItemType, row.value, row.quantity, configManager))
                .OfType<AbsRewardLogic>(),
        ];
}
