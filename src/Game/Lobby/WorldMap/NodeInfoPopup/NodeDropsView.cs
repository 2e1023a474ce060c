/*
 * Fills two reward tables for a node: one with what an instant clear pays too, one with what takes
 * a battle. Show splits the blood between them, while Essences and Drops turn the node's parallel
 * lists of ids and counts into rewards.
 */
namespace Vitrail.Lobby;

/// <summary>What a win of the node pays: currency, and what may be found. What an instant clear doesn't pay is listed apart.</summary>
public sealed class NodeDropsView : View
{
    /// <summary>
    /// Stands in for a row of type All, which becomes three entries with the row's full count each.
    /// Their order on screen comes from the sorting in Essences, not from this array.
    /// </summary>
    private static readonly EssenceRewardType[] EssenceTypes = [EssenceRewardType.Atk, EssenceRewardType.Hp, EssenceRewardType.Def];

    [Child]
    private readonly List<ItemView> table_obtainable;

    [Child]
    private readonly List<ItemView> table_battle;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    private RewardConfig Rewards => ConfigManager.GetConfig<RewardConfig>();

    public void Show(DungeonConfig.Node node)
    {
        // Splits the blood of a win so that both tables add up to it. With 120 for a win and 100
        // for an instant clear, 20 go to the battle table; with 90 and 100 the difference is held
        // at 0 and the first table shows 90.
        var (blood, plain) = (ClearEarnings.GetBlood(Hero, node, ConfigManager), new BloodRewardLogic(node.blood));
        var cleared = node.blood + RewardUtils.GetEquipmentBonus(plain, AddReason.InstantClear, Hero, ConfigManager);
        // The bonus of recommended equipment.
        var more = Math.Max(0, blood - cleared);
        table_obtainable.ShowRewards(
            [
                new BloodRewardLogic(blood - more),
                .. Essences(node),
                // Certain pieces come before random ones.
                .. Drops(node.equipmentId, node.maxEquipmentDrop).OrderBy(drop => drop is RandomRewardLogic),
            ],
            Hero,
            ConfigManager
        );
        table_battle.ShowRewards(
            [.. Drops(node.fragmentId, node.maxFragmentDrop), .. more > 0 ? [new BloodRewardLogic(more)] : (AbsRewardLogic[])[]],
            Hero,
            ConfigManager
        );
    }

    /// <summary>The rarest first. A row of all types stands for each of them.</summary>
    private IEnumerable<AbsRewardLogic> Essences(DungeonConfig.Node node) =>
        from row in node.essenseId.Zip(node.maxEssenseDrop, (id, count) => (Info: Rewards.GetObscureEssenceInfo(id), Count: count))
        where row.Info != null
        from type in row.Info.RewardType == EssenceRewardType.All ? EssenceTypes : [row.Info.RewardType]
        orderby row.Info.Rarity descending, type
        select type.ToEquipmentEssenceType() is { } certain
            ? (AbsRewardLogic)new EquipmentEssenceRewardLogic(new(certain, row.Info.Rarity), row.Count)
            : new RandomEssenceRewardLogic(row.Info.Rarity, row.Count);

    /// <summary>
    /// Pairs ids and counts by position, so surplus entries of the longer list are dropped, as are
    /// ids for which no reward is found.
    /// </summary>
    private IEnumerable<AbsRewardLogic> Drops(List<int> ids, List<int> maxCounts) =>
        ids.Zip(maxCounts, (id, count) => RewardUtils.FindReward(id, count, ConfigManager)).OfType<AbsRewardLogic>();
}
