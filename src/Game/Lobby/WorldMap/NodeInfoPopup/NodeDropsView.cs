namespace Vitrail.Lobby;

/// <summary>What a win of the node pays: currency, and what may be found. What an instant clear doesn't pay is listed apart.</summary>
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
        var (blood, plain) = (ClearEarnings.GetBlood(Hero, node, ConfigManager), new BloodRewardLogic(node.blood));
        var cleared = node.blood + RewardUtils.GetEquipmentBonus(plain, AddReason.InstantClear, Hero, ConfigManager);
        // The bonus of recommended equipment.
        var more = Math.Max(0, blood - cleared);
        table_obtainable.ShowRewards(
            [
                new BloodRewardLogic(blood - more),
                .. Drops(node.essenseId, node.maxEssenseDrop),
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

    private IEnumerable<AbsRewardLogic> Drops(List<int> ids, List<int> maxCounts) =>
        ids.Zip(maxCounts, (id, count) => RewardUtils.FindReward(id, count, ConfigManager)).OfType<AbsRewardLogic>();
}
