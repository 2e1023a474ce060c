namespace Vitrail.Lobby;

/// <summary>The adventure's dimensions, and the rules for stars, unlocking and counters.</summary>
public static partial class WorldMapUtils
{
    public const int MAP_START = 4;
    public const int MAP_HIGHEST = 7;
    public const int NUM_OF_NODE_IN_MAP = 20;
    public const int NUM_OF_CHAPTER_IN_MAP = 2;
    public const int NUM_OF_NODE_IN_CHAPTER = NUM_OF_NODE_IN_MAP / NUM_OF_CHAPTER_IN_MAP;
    public const int BOSS_MODE_MAP_START = (int)MapId.Boss;
    public const int BOSS_MODE_NUM_OF_NODE_IN_DIFFICULTY = 9;
    public const int MAX_BOSS_IN_BOSS_MODE = 10;

    /// <summary>The battle in which a hero or a costume is tried out.</summary>
    public static readonly DungeonId TRY_DUNGEON_ID = new(0, 3, Difficulty.Normal);

    public static Difficulty GetHighestDifficultyPlayable() => Difficulty.Nightmare;

    /// <summary>Records the stars of a win. Returns the battle that it unlocks, if any.</summary>
    public static DungeonId? UpdateNodeProgress(MainCharacterData hero, ConfigManager configManager, DungeonId id, int stars)
    {
        UpdateNodeStatus(hero.worldMapData.GetNodeProgress(id), stars);
        return UnlockNext(hero, configManager, id);
    }

    /// <summary>Keeps the best result.</summary>
    public static void UpdateNodeStatus(NodeProgress node, int stars)
    {
        if (stars is >= 1 and <= 3 && (int)node.status < stars)
            node.SetNodeStatus((NodeStatus)stars);
    }

    /// <summary>Unlocks the battle after a won one; null if it is already unlocked.</summary>
    public static DungeonId? UnlockNext(MainCharacterData hero, ConfigManager configManager, DungeonId id)
    {
        if (hero.worldMapData.GetNodeProgress(id).status < NodeStatus.OneStar)
            return null;
        if (GetNextDungeonCanUnlock(id, hero, configManager) is not { } next)
            return null;
        var node = hero.worldMapData.GetNodeProgress(next);
        if (node.status != NodeStatus.Lock)
            return null;
        node.SetNodeStatus(NodeStatus.Unlocked);
        return next;
    }

    /// <summary>The next battle on the path; null after the last playable one.</summary>
    public static DungeonId? GetNextDungeonCanUnlock(DungeonId id, MainCharacterData hero, ConfigManager configManager)
    {
        var next =
            id.NodeId == NUM_OF_NODE_IN_MAP ? new DungeonId(id.MapId + 1, 1, id.Difficulty) : new(id.MapId, id.NodeId + 1, id.Difficulty);
        if (id.IsLastNodeOfDifficulty())
        {
            if (
                id.Difficulty >= GetHighestDifficultyPlayable()
                || !FeatureUtils.IsUnlockFeature(FeatureName.HardHellMode, hero, configManager)
            )
                return null;
            next = new(MAP_START, 1, id.Difficulty + 1);
        }
        return next.IsTrulyBiggerThan(configManager.GetConfig<GameConfigConstant>().constant.HighestMapPlayable) ? null : next;
    }

    /// <summary>The next battle on the path if it is open and not yet won.</summary>
    public static DungeonId? GetNewNodeAfter(DungeonId id, MainCharacterData hero, ConfigManager configManager) =>
        GetNextDungeonCanUnlock(id, hero, configManager) is { } next
        && hero.worldMapData.GetNodeProgress(next).status == NodeStatus.Unlocked
            ? next
            : null;

    /// <summary>Null for battles outside the adventure and the tower, and for a tower room that was never opened.</summary>
    public static NodeProgress? GetNodeProgress(MainCharacterData hero, DungeonId id)
    {
        if (id.IsAdventureMode())
            return hero.worldMapData.GetNodeProgress(id);
        return id.IsBloodTowerMode() && hero.newBloodTowerData.IsExistNodeProgress(id) ? hero.newBloodTowerData.GetNodeProgress(id) : null;
    }

    public static void AddTryCount(DungeonId id, MainCharacterData hero) => GetNodeProgress(hero, id)?.nodeCombatLogInfo.AddTryCount(1);

    public static void AddDeathCount(DungeonId id, MainCharacterData hero) => GetNodeProgress(hero, id)?.nodeCombatLogInfo.AddDeathCount(1);

    public static void AddLoseCount(DungeonId id, MainCharacterData hero) => GetNodeProgress(hero, id)?.nodeCombatLogInfo.AddLoseCount(1);

    public static void AddPlayTime(DungeonId id, int seconds, MainCharacterData hero) =>
        GetNodeProgress(hero, id)?.nodeCombatLogInfo.AddTotalTime(seconds);

    public static void UpdateBestRunInfo(DungeonId id, int battleTime, int damageTaken, int combo, MainCharacterData hero) =>
        GetNodeProgress(hero, id)?.nodeBestRunInfo.UpdateInfo(battleTime, damageTaken, combo);

    /// <summary>Stores which rules a win met, unless an earlier win had more stars.</summary>
    public static void UpdateNodeStarRulesStatus(MainCharacterData hero, DungeonId id, IDungeonGetStarRule[] rules, int stars)
    {
        if (GetNodeProgress(hero, id) is not { } node || (int)node.status > stars)
            return;
        node.SetStarRuleStatusByWinDungeon();
        foreach (var (index, rule) in rules.Index())
            node.SetStarStatus(index, rule.IsComplete());
    }

    public static DungeonId ToDungeonId(DungeonConfig.Node node) => new(node.mapId, node.nodeId, node.ShowDifficulty());

    public static List<DungeonId> GetBossModeListNode(ConfigManager configManager, Difficulty difficulty) =>
        [
            .. configManager
                .GetConfig<DungeonConfig>()
                .dungeons.Values.Select(ToDungeonId)
                .Where(id => id.IsBossMode() && id.Difficulty == difficulty),
        ];

    public static bool CanMovePreviousRegion(int mapId, int chapter) => mapId >= MAP_START && (mapId, chapter) != (MAP_START, 1);

    public static bool CanMoveNextRegion(int mapId, int chapter) =>
        mapId <= MAP_HIGHEST && (mapId, chapter) != (MAP_HIGHEST, NUM_OF_CHAPTER_IN_MAP);
}
