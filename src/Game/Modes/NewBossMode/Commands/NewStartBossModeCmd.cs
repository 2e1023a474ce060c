/*
 * Starts a boss battle once its key is spent: it finds or creates the level's record, counts the
 * try, enters the dungeon and reports the start.
 */
namespace Vitrail.Modes;

public sealed class NewStartBossModeSignal : Signal<NewStartBossModeParameter>;

/// <param name="CharacterId">The boss.</param>
public sealed record NewStartBossModeParameter(int Level, Difficulty Difficulty, CharacterId CharacterId);

/// <summary>Counts a try and enters its battle.</summary>
public sealed class NewStartBossModeCmd : AbsBossModeCmd
{
    [Inject]
    private NewStartBossModeParameter Parameter { get; set; }

    public override void Execute()
    {
        var (level, difficulty, boss) = Parameter;
        // A level that was never tried or opened has no record yet, such as level 1 on Normal in a
        // new season.
        var progress = Trial.GetProgress(level, difficulty) ?? Trial.NewProgress(level, difficulty);
        // Counted ahead of the report, so a first try is sent as 1 and not 0.
        progress.AddTryCount();
        NewBossModeUtils.EnterDungeon(difficulty, level, boss, Hero, ConfigManager);
        Metrics.NewBossMode.SendStartBossMode(
            Hero,
            ConfigManager,
            NewBossModeStaticDataManager.SeasonId,
            NewBossModeStaticDataManager.PickedTrial,
            NewBossModeUtils.GetDifficultyForTracking(),
            progress.tryCount,
            progress.loseCount
        );
    }
}
