/*
 * Handles a won boss battle according to where the dungeon was entered from. A win in the
 * selection dungeon only leads back to the selector, while a win in a real trial clears the level,
 * reports it, shows the win screen and saves. A battle without a record skips the clearing and the
 * report but still gets the rest.
 */
namespace Vitrail.Modes;

public sealed class OnBossModeWinSignal : Signal<DungeonId>;

/// <summary>Opens the next level and hands the level's rewards to the win screen.</summary>
public sealed class OnBossModeWinCmd : AbsBossModeCmd
{
    [Inject]
    private GlobalData GlobalData { get; set; }

    [Inject]
    private DungeonLogicBehaviour Driver { get; set; }

    [Inject]
    private DungeonDataManager DungeonDataManager { get; set; }

    [Inject]
    private PlayDungeonWinEffectSignal PlayDungeonWinEffectSignal { get; set; }

    [Inject]
    private AddRecurringEventResourcesSignal AddRecurringEventResourcesSignal { get; set; }

    public override void Execute()
    {
        // Other origins match neither branch, so the signal then changes nothing.
        if (GlobalData.GetEnterDungeonFrom() == EnterDungeonFrom.BossModeSelection)
            Driver.BackToBossModeSelector();
        else if (GlobalData.GetEnterDungeonFrom() == EnterDungeonFrom.BossMode)
            Win();
    }

    private void Win()
    {
        if (Entered is { } progress)
        {
            DLog.Log($"progress: {progress.level}, {progress.diffuculty}, {progress.isClear}");
            // Runs on the record that Entered found by last level and difficulty, so those two
            // fields must still name the battle that was just won.
            NewBossModeUtils.ClearLevel(Trial, progress);
            Report(progress);
        }
        // The hero stays in the scene while the win effect plays; without its collider it takes
        // part in no more collisions. Each step may be null, and then nothing is switched off.
        Driver.LiveHero?.GetComponent<EntitySceneObjectComponent>()?.SceneObject?.Get<Collider>()?.Enabled = false;
        AddRecurringEventResourcesSignal.Dispatch(new(QuickPathName.Boss, CHALLENGE_TYPE.normal, isShowReward: false, quantity: 1));
        PlayDungeonWinEffectSignal.Dispatch(DungeonDataManager.GetBossModeWinParameter(Trial.lastLevelEnter, Trial.lastDifficultyEnter));
        var style = Driver.LiveHero?.GetComponent<CustomizeVisualComponent>()?.GetWeaponStyleThatIsCurrentlyInUse();
        AchievementLogic?.UpdateMetric(
            MetricName.CLEAR_A_BOSSMODE,
            1,
            new(CookieName.Number, $"{NewBossModeUtils.LevelCurrent}"),
            new(CookieName.WeaponStyle, $"{style}")
        );
        // Saved last, so that the cleared level and the achievement progress made above go into
        // the same save.
        SaveAndLoadController.Save();
    }

    private void Report(BossModeData.Progress progress) =>
        Metrics.NewBossMode.SendBossModeWin(
            Hero,
            ConfigManager,
            NewBossModeStaticDataManager.SeasonId,
            NewBossModeStaticDataManager.PickedTrial,
            NewBossModeUtils.GetDifficultyForTracking(),
            progress.tryCount,
            progress.loseCount,
            Driver.BattleSeconds,
            RevivalsIn(Driver)
        );
}
