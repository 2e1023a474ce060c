namespace Vitrail.Battle;

/// <summary>The order of battles, and queries on their ids.</summary>
public static class DungeonExtensions
{
    private const int FirstOrderKey = 1_000_101;
    private const int FirstNodeOfSecondChapter = 11;

    /// <summary>Grows along the way through the game: difficulty first, then map, then node.</summary>
    public static int ToIntValue(this DungeonId id) => id.Order + FirstOrderKey;

    /// <summary>Equal battles count as smaller, and as bigger too.</summary>
    public static bool IsSmallerThan(this DungeonId id, DungeonId other) => id.Order <= other.Order;

    public static bool IsBiggerThan(this DungeonId id, DungeonId other) => id.Order >= other.Order;

    public static bool IsTrulyBiggerThan(this DungeonId id, DungeonId other) => id.Order > other.Order;

    public static bool IsDifferent(this DungeonId id, DungeonId other) => id.Order != other.Order;

    public static bool IsEqual(this DungeonId? id, DungeonId? other) => id != null && id.Equals(other);

    public static int GetChapter(this DungeonId id) => id.NodeId < FirstNodeOfSecondChapter ? 1 : 2;

    public static bool IsLastNodeOfDifficulty(this DungeonId id) =>
        id.IsBossMode()
            ? id.NodeId == WorldMapUtils.BOSS_MODE_NUM_OF_NODE_IN_DIFFICULTY
            : id is { MapId: WorldMapUtils.MAP_HIGHEST, NodeId: WorldMapUtils.NUM_OF_NODE_IN_MAP };

    public static bool IsBossMode(this DungeonId id) => id.MapId.IsBoss();

    public static bool IsPvpMode(this DungeonId id) => id.MapId.IsPvP();

    public static bool IsBloodTowerMode(this DungeonId id) => id.MapId.IsBloodTower();

    public static bool IsAdventureMode(this DungeonId id) => id.MapId.IsAdventure();

    /// <summary>Maps that belong to no mode count as adventure.</summary>
    public static DungeonMode GetDungeonMode(this DungeonId id)
    {
        if (id.IsPvpMode())
            return DungeonMode.PvpMode;
        if (id.IsBossMode())
            return DungeonMode.BossMode;
        return id.IsBloodTowerMode() ? DungeonMode.BloodTowerMode : DungeonMode.Adventure;
    }

    /// <summary>How reports name the battle.</summary>
    public static string GetMatchValue(this DungeonId id) => $"node_{id.MapId}_{id.NodeId}_{id.Difficulty}";
}
