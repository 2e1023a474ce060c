namespace Vitrail.Lobby;

/// <summary>One page of the world map: a chapter at a difficulty.</summary>
/// <param name="Chapter">1 or 2.</param>
public sealed record Region(int MapId, int Chapter, Difficulty Difficulty)
{
    public Region Previous => Chapter == 1 ? new(MapId - 1, 2, Difficulty) : this with { Chapter = 1 };

    public Region Next => Chapter == 1 ? this with { Chapter = 2 } : new(MapId + 1, 1, Difficulty);

    public IEnumerable<DungeonId> Nodes =>
        Enumerable
            .Range((Chapter - 1) * WorldMapUtils.NUM_OF_NODE_IN_CHAPTER + 1, WorldMapUtils.NUM_OF_NODE_IN_CHAPTER)
            .Select(node => new DungeonId(MapId, node, Difficulty));

    public static Region Of(DungeonId id) => new(id.MapId, id.GetChapter(), id.Difficulty);

    /// <summary>The generated method would recurse through <see cref="Previous"/> and <see cref="Next"/>.</summary>
    public override string ToString() => $"{MapId}.{Chapter} {Difficulty}";
}
