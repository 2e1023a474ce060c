namespace Vitrail.Lobby;

/// <summary>What a win of the node pays: currency, and what may be found. An instant clear pays no shards, so they are listed apart.</summary>
public sealed class NodeDropsView : View
{
    [Child]
    private readonly List<ItemView> table_obtainable;

    [Child]
    private readonly List<ItemView> table_battle;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public void Show(DungeonConfig.Node node)
    {
        table_obtainable.ShowRewards(
            [
                new BloodRewardLogic(ClearEarnings.GetBlood(Hero, node, ConfigManager)),
                .. Drops(node.essenseId, node.maxEssenseDrop),
                // Certain pieces come before random ones.
                .. Drops(node.equipmentId, node.maxEquipmentDrop).OrderBy(drop => drop is RandomRewardLogic),
            ],
            Hero,
            ConfigManager
        );
        table_battle.ShowRewards([.. Drops(node.fragmentId, node.maxFragmentDrop)], Hero, ConfigManager);
    }

    private IEnumerable<AbsRewardLogic> Drops(List<int> ids, List<int> maxCounts) =>
        ids.Zip(maxCounts, (id, count) => RewardUtils.FindReward(id, count, ConfigManager)).OfType<AbsRewardLogic>();
}
