namespace Vitrail.Battle;

public static class BattleCookies
{
    /// <summary>
    /// For a healing or a revival. The map is in the dungeon cookie and the node in the map cookie, the reverse of the win metrics.
    /// </summary>
    public static Cookie[] OfAction(DungeonId id) =>
        [
            new(CookieName.Count, "1"),
            new(CookieName.DungeonId, $"{id.MapId}"),
            new(CookieName.MapId, $"{id.NodeId}"),
            new(CookieName.Difficulty, $"{id.Difficulty}"),
        ];
}
