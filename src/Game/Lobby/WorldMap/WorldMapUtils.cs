namespace Vitrail.Lobby;

/// <summary>The extent of the adventure.</summary>
public static class WorldMapUtils
{
    public const int MAP_START = 4;
    public const int MAP_HIGHEST = 7;
    public const int NUM_OF_NODE_IN_MAP = 20;
    public const int BOSS_MODE_NUM_OF_NODE_IN_DIFFICULTY = 9;

    public static Difficulty GetHighestDifficultyPlayable() => Difficulty.Nightmare;
}
