namespace Vitrail.Modes;

// Which levels and difficulties are open.
public static partial class NewBossModeUtils
{
    public const int BossesOfSeason = MAX_LEVEL / LevelsOfBoss;
    private const int BossesOfBlock = 2;

    /// <summary>The block of five levels at which a boss can appear, by its index in the table. The last block takes the rest.</summary>
    public static int BlockOf(int bossIndex) => Math.Min(bossIndex / BossesOfBlock, BossesOfSeason - 1);

    public static bool IsNodeLocked(MainCharacterData hero, DungeonId node) =>
        hero.worldMapData.GetNodeProgress(node).GetNodeStatus() == NodeStatus.Lock;

    public static string UnlockText(DungeonId node) =>
        string.Format(LocalizationText.UNLOCK_AT_FORMAT, $"{node.MapId}-{node.NodeId} {node.Difficulty.ToLocalizeName()}");

    /// <summary>The hardest difficulty that the hero can play; null before any level has a record.</summary>
    public static Difficulty? FindDefaultDifficulty(MainCharacterData hero, NewBossModeConfig config)
    {
        var trial = hero.newBossModeData;
        foreach (var difficulty in Enum.GetValues<Difficulty>().OrderDescending())
        {
            if (trial.GetProgress(1, difficulty) == null || IsLocked(difficulty))
                continue;
            var isFinished = difficulty < Difficulty.Nightmare && trial.GetProgress(MAX_LEVEL, difficulty) is { isClear: true };
            return isFinished && !IsLocked(difficulty + 1) ? difficulty + 1 : difficulty;
        }
        return null;

        bool IsLocked(Difficulty difficulty) => IsNodeLocked(hero, config.UnlockDifficulty(difficulty));
    }

    /// <summary>A first clear opens the next level, after the last one that of the next difficulty.</summary>
    public static void ClearLevel(BossModeData trial, BossModeData.Progress progress)
    {
        if (progress.isClear)
            return;
        if (progress is { level: MAX_LEVEL, diffuculty: < Difficulty.Nightmare })
            trial.NewProgress(1, progress.diffuculty + 1);
        else
            trial.NewProgress(progress.level + 1, progress.diffuculty);
        progress.SetClear();
    }
}
