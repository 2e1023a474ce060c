namespace Vitrail.Lobby;

/// <summary>Shows what the first win of a node pays, on the map and in the node popup.</summary>
public static class FirstClearRewards
{
    /// <param name="index">Among the node's rewards; the view is hidden if there is no such entry.</param>
    public static void ShowFirstClearReward(this ItemView view, NodeProgress node, int index, MainCharacterData hero, ConfigManager config)
    {
        view.Hide();
        view.ShowTaken(node.wasReceivedFirstTimeReward);
        var rewards = config.GetConfig<DungeonFirstTimeRewardConfig>().GetFirstTimeReward(node.dungeonId);
        if (rewards == null || index < 0 || index >= rewards.Value.Count)
            return;

        var (type, value, quantity) = (rewards.RewardType[index].ToItemType(), rewards.Value[index], rewards.Quantity[index]);
        if (RewardUtils.ParseToRewardInfo(type, value, quantity, config) is { } reward)
            view.ShowWithTooltip(reward, hero, config);
    }
}
