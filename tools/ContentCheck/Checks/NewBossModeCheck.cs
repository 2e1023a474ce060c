namespace Vitrail.ContentChecks;

/// <summary>Every level of the boss mode opens some time, has a boss and pays.</summary>
public sealed class NewBossModeCheck : IContentCheck
{
    private const string File = "NewBossModeConfig";
    private const int Levels = 20,
        LevelsOfBoss = 5;

    private ContentCheck check;
    private NewBossModeConfig maps;

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        maps = check.Tables.GetConfig<NewBossModeConfig>();
        check.Try(File, "levelInfos", maps.ValidateReward);
        foreach (var difficulty in Enum.GetValues<Difficulty>())
            for (var level = 1; level <= Levels; level++)
                check.Try(
                    File,
                    $"{difficulty}_{level}",
                    () => DungeonCheck.Expect(check, File, $"{difficulty}_{level}", maps.GetLevelInfo(level, difficulty).unlockAt)
                );
        foreach (var trial in maps.GetTrials())
        {
            var key = $"trial {trial.TrialId}";
            check.Try(File, key, () => maps.GetTrialInfo(trial.TrialId));
            check.ExpectText(trial.LocalizeName, File, key);
            check.ExpectResource($"Pictures/AtlasElement/{trial.BigImage}", File, key);
            foreach (var reward in trial.TrialRewards)
                RewardCheck.ExpectPrize(check, File, key, $"{reward.ItemType}", reward.Value);
        }
        foreach (var (key, row) in check.Rows(File, "spawnInfos"))
            CheckBoss(maps.GetSpawn((string)row["monsterId"]!), key);
        check.Try(File, "purchases", () => check.Expect(maps.GetPrice(0) > 0, File, "purchases", "the first key costs nothing"));
        check.Try(
            File,
            "buffPool",
            () =>
            {
                foreach (var buff in maps.Buffs())
                    BuffCheck.Expect(check, File, "buffPool", buff);
            }
        );
    }

    private void CheckBoss(NewBossModeConfig.SpawnInfo boss, string key)
    {
        DungeonCheck.Expect(check, File, key, boss.dungeonId);
        foreach (var difficulty in Enum.GetValues<Difficulty>())
            for (var level = 1; level <= LevelsOfBoss; level++)
                check.Expect(
                    check
                        .Tables.GetConfig<HeroAndMonsterConfig>()
                        .FindLevelBasedStats(DungeonMode.BossMode, difficulty, new(boss.monsterId), level, out _),
                    File,
                    key,
                    $"MonsterConfig has no level {level} of the boss for the trial"
                );
    }
}
