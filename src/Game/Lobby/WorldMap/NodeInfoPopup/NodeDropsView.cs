namespace Vitrail.Lobby;

/// <summary>What a battle can pay: currency, then what its foes may drop, as far as there is room.</summary>
public sealed class NodeDropsView : View
{
    [Child]
    private readonly List<ItemView> table_obtainable;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public void Show(DungeonConfig.Node node) =>
        table_obtainable.ShowRewards(
            [
                new BloodRewardLogic(node.blood),
                .. Drops(node.essenseId, node.maxEssenseDrop),
                // Certain pieces come before random ones.
                .. Drops(node.equipmentId, node.maxEquipmentDrop).OrderBy(drop => drop is RandomRewardLogic),
                .. Drops(node.fragmentId, node.maxFragmentDrop),
            ],
            Hero,
            ConfigManager
        );

    private IEnumerable<AbsRewardLogic> Drops(List<int> ids, List<int> maxCounts) =>
        ids.Zip(maxCounts, (id, count) => RewardUtils.FindReward(id, count, ConfigManager)).OfType<AbsRewardLogic>();
}
