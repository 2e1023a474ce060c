namespace Vitrail.Battle;

/// <summary>The map id alone determines the battle mode.</summary>
public static class MapIdExtensionMethods
{
    /// <summary>Maps 4 to 7, and map 0, where heroes and costumes are tried out.</summary>
    public static bool IsAdventure(this int mapId) => mapId is 0 or >= 4 and <= 7;

    public static bool IsPvP(this int mapId) => mapId == (int)MapId.Pvp;

    public static bool IsBoss(this int mapId) => mapId == (int)MapId.Boss;

    public static bool IsBloodTower(this int mapId) => mapId == (int)MapId.BloodTower;

    public static int ShowLowestAdventureMapId() => (int)MapId.Four;

    public static int ShowHighestAdventureMapId() => (int)MapId.Seven;

    public static int ShowLowestBossMapId() => (int)MapId.Boss;

    public static int ShowHighestBossMapId() => (int)MapId.Boss;

    /// <summary>The number in the paths of a map's assets.</summary>
    public static int GetPathToConfigMapId(this int mapId) => mapId;
}
