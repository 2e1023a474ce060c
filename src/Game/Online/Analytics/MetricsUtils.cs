using Vitrail.Online.Analytics;
using static Vitrail.Online.Analytics.ParameterBlocks;

namespace Vitrail.Online;

public static class MetricsUtils
{
    public const int NoLevel = -1;
    private const int MaxLevel = 100;

    public static void AddDefaultParam(Data data, DefaultDataType type, MainCharacterData hero, ConfigManager configManager)
    {
        data.AddRange([UserId(), .. ShortHero(hero), HighestNodeValue(hero), PlayMinutes(hero)]);
        if (type >= DefaultDataType.Type2)
            data.AddRange(Wallet(hero));
        if (type >= DefaultDataType.Type3)
            data.AddRange(Stats(hero, configManager));
    }

    /// <summary>Difficulty first, as in "1_4_9" for the ninth battle of map 4 on Hard.</summary>
    public static string FormatNodeValue(DungeonId id) => $"{(int)id.Difficulty}_{id.MapId}_{id.NodeId}";

    /// <summary>
    /// Numbers the first hundred adventure battles from 1 for the marketing events; <see cref="NoLevel"/> for all others.
    /// </summary>
    public static int ConvertNodeValueToLevel(DungeonId id)
    {
        if (id.MapId is < WorldMapUtils.MAP_START or > WorldMapUtils.MAP_HIGHEST)
            return NoLevel;
        const int mapsPerDifficulty = WorldMapUtils.MAP_HIGHEST - WorldMapUtils.MAP_START + 1;
        var mapsBefore = (int)id.Difficulty * mapsPerDifficulty + id.MapId - WorldMapUtils.MAP_START;
        var level = mapsBefore * WorldMapUtils.NUM_OF_NODE_IN_MAP + id.NodeId;
        return level <= MaxLevel ? level : NoLevel;
    }
}
