namespace Vitrail.Lobby;

/// <summary>A hero's adventure progress.</summary>
public sealed class WorldMapData
{
    /// <summary>By the text of the dungeon id.</summary>
    public Dictionary<string, NodeProgress> nodeProgresses = [];

    public WorldMapData() { }

    /// <summary>For a new hero: the nodes before the start node count as cleared with one star.</summary>
    public WorldMapData(ConfigManager configManager)
    {
        var constant = configManager.GetConfig<GameConfigConstant>().constant;
        var start = constant.MapUnlockWhenInit;
        var last = Math.Min(start.Order, constant.HighestMapPlayable.Order);
        for (var difficulty = Difficulty.Normal; difficulty <= start.Difficulty; difficulty++)
        for (var map = WorldMapUtils.MAP_START; map <= start.MapId; map++)
        for (var node = 1; node <= WorldMapUtils.NUM_OF_NODE_IN_MAP; node++)
        {
            var id = new DungeonId(map, node, difficulty);
            if (map.IsAdventure() && id.Order <= last)
                GetNodeProgress(id).SetNodeStatus(id.Equals(start) ? NodeStatus.Unlocked : NodeStatus.OneStar);
        }
    }

    /// <summary>A node without a record gets one, locked.</summary>
    public NodeProgress GetNodeProgress(DungeonId id)
    {
        var key = $"{id.MapId}_{id.NodeId}_{id.Difficulty}";
        if (!nodeProgresses.TryGetValue(key, out var progress))
            nodeProgresses[key] = progress = new(id);
        return progress;
    }

    public NodeProgress? GetHighestPlayableNode(Difficulty difficulty) =>
        Playable().Where(node => node.dungeonId.Difficulty == difficulty).MaxBy(node => node.dungeonId.Order);

    /// <summary>Of all difficulties; the difficulty counts first.</summary>
    public NodeProgress? GetHighestNodePlayable() => Playable().MaxBy(node => node.dungeonId.Order);

    public NodeProgress[] GetAllNode() => [.. nodeProgresses.Values];

    private IEnumerable<NodeProgress> Playable() =>
        nodeProgresses.Values.Where(node => node.status != NodeStatus.Lock && node.dungeonId.MapId.IsAdventure());
}
