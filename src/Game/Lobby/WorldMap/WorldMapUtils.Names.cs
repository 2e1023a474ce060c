/*
 * Turns dungeon ids into what the player reads and sees: short and long names, place names and
 * boss icons. Boss mode has its own branch in each, because its map number means nothing to the
 * player: the names use a localized prefix or a boss's own name, and the icons a separate list.
 */
namespace Vitrail.Lobby;

// The names and boss icons of maps and nodes.
public static partial class WorldMapUtils
{
    /// <summary>
    /// In node order: node 1 takes the first entry. A node outside 1 to 9 finds none, and
    /// GetMapIcon then returns an empty string.
    /// </summary>
    private static readonly string[] BossModeIcons = ["410", "48", "45", "54", "57", "510", "66", "614", "620"];

    /// <summary>"4-6".</summary>
    public static string GetShortName(DungeonId id) => $"{(id.IsBossMode() ? GetMapName(id) : $"{id.MapId}")}-{id.NodeId}";

    /// <summary>"Map 4-6".</summary>
    public static string GetNodeName(int mapId, int nodeId) => $"{GetMapName(mapId)}-{nodeId}";

    public static string GetMapName(DungeonId id) => GetMapName(id.MapId);

    /// <summary>"Map 4".</summary>
    public static string GetMapName(int mapId) =>
        mapId.IsBoss() ? LocalizationText.GetString("BOSS_NODE_PREFIX") : $"{LocalizationText.GetString("MAP")} {mapId}";

    public static string GetMapNameLocalization(DungeonId id) => GetMapNameLocalization(id.MapId, id.NodeId);

    /// <summary>The name of the place.</summary>
    public static string GetMapNameLocalization(int mapId, int nodeId)
    {
        // Boss names repeat after ten nodes. Node 10 gives (10 + 9) % 10 + 1 = 10, and node 11
        // gives 20 % 10 + 1 = 1; a plain % 10 would turn node 10 into 0.
        if (mapId.IsBoss())
            return LocalizationText.GetString($"BOSS_MODE_MAP_{(nodeId + MAX_BOSS_IN_BOSS_MODE - 1) % MAX_BOSS_IN_BOSS_MODE + 1}_NAME");
        if (mapId.IsBloodTower())
            return LocalizationText.GetString("BLOOD_TOWER");
        return mapId is >= MAP_START and <= MAP_HIGHEST ? LocalizationText.GetString($"MAP_{mapId}_NAME") : $"{GetMapName(mapId)}_NAME";
    }

    public static string GetBossModeMapLevelName(MainCharacterData hero) =>
        $"{LocalizationText.LEVEL} {hero.newBossModeData.lastLevelEnter}";

    /// <summary>The sprite name of the node's boss; empty for a node without one.</summary>
    public static string GetMapIcon(DungeonId id) => FindBossIcon(id) is { } boss ? $"icon_boss{boss}" : "";

    /// <summary>
    /// On map 4 the bosses of nodes 6 and 20 change places above Normal, so the difficulty matters
    /// there; elsewhere the node alone decides.
    /// </summary>
    private static string? FindBossIcon(DungeonId id) =>
        (id.MapId, id.NodeId) switch
        {
            (4, 6) => id.Difficulty == Difficulty.Normal ? "410" : "45",
            (4, 13) => "48",
            (4, 20) => id.Difficulty == Difficulty.Normal ? "45" : "410",
            (5, 7) => "54",
            (5, 14) => "57",
            (5, 20) => "510",
            (6, 8) => "66",
            (6, 14) => "614",
            (6, 20) => "620",
            (7, 6) => "76",
            (7, 13) => "710",
            (7, 20) => "720",
            (BOSS_MODE_MAP_START, var node) => BossModeIcons.ElementAtOrDefault(node - 1),
            _ => null,
        };
}
