namespace Vitrail.Lobby;

/// <summary>A hero's way through the adventure.</summary>
public sealed class WorldMapData
{
    /// <summary>By the text of the dungeon id.</summary>
    public Dictionary<string, NodeProgress> nodeProgresses = [];

    /// <summary>A node without a record gets one, locked.</summary>
    public NodeProgress GetNodeProgress(DungeonId id)
    {
        var key = $"{id.MapId}_{id.NodeId}_{id.Difficulty}";
        if (!nodeProgresses.TryGetValue(key, out var progress)) nodeProgresses[key] = progress = new(id);
        return progress;
    }

    public NodeProgress? GetHighestPlayableNode(Difficulty difficulty) => Playable().Where(node => node.dungeonId.Difficulty == difficulty).MaxBy(node => node.dungeonId.Order);

    /// <summary>Of all difficulties; the difficulty counts first.</summary>
    public NodeProgress? GetHighestNodePlayable() => Playable().MaxBy(node => node.dungeonId.Order);

    public NodeProgress[] GetAllNode() => [.. nodeProgresses.Values];

    private IEnumerable<NodeProgress> Playable() =>
        nodeProgresses.Values.Where(node => node.status != NodeStatus.Lock && node.dungeonId.MapId.IsAdventure());
}
