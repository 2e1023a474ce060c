/*
 * Lets the player pick a difficulty and a level of the picked trial, and starts the battle for a
 * key. OnCreated builds the rows and listeners once, and OnShowPopup refreshes everything for the
 * current season. Choosing a difficulty redraws the rows and selects a level, and ShowLevel then
 * fills in the boss, rewards and recommended power. The fields levelSelect and difficulty carry
 * the choice to StartLevel, which spends the key before the battle begins.
 */
namespace Vitrail.Modes;

/// <summary>The levels of a difficulty, beside the boss, the rewards and the season's rules of the selected one.</summary>
public sealed class NewBossModeSelectLevelPopup : AbsPopup
{
    [Child("resourceBar")]
    private readonly UserResourcesView userResourcesView;

    [Child]
    private readonly Sprite spBossIcon;

    [Child]
    private readonly Label lbBossName;

    [Child]
    private readonly Label lbTrialName;

    [Child]
    private readonly ScrollView scLevelSelect;

    [Child]
    private readonly SceneObject tbLevelSelect;

    [Child]
    private readonly List<ItemView> tbConsumable;

    [Child]
    private readonly DifficultyBossModeSelectionView difficultyView;

    [Child]
    private readonly Label lbTimeRemaining;

    /// <summary>
    /// Sits on the same scene object as the label above, hence the explicit name.
    /// </summary>
    [Child("lbTimeRemaining")]
    private readonly Countdown countdown;

    [Child]
    private readonly NewBossModeBuffContainer buffContainer;

    [Child]
    private readonly NewBossModeBuffContainer debuffContainer;

    [Child]
    private readonly TrialRewardsView tbReward;

    [Child]
    private readonly Button btnStart;

    [Child]
    private readonly Label lbRecommendedCP;

    /// <summary>
    /// In order of level without gaps, so level n is at index n - 1. The scrolling in
    /// SelectDifficulty relies on that.
    /// </summary>
    private readonly List<NewBossModeLevelSelectView> levelViews = [];
    /// <summary>
    /// Written by ShowLevel alone, so that the highlight, the details and the battle to start stay
    /// on the same level.
    /// </summary>
    private int levelSelect = 1;
    private Difficulty difficulty;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowPotionEquipPopupSignal ShowPotionEquipPopupSignal { get; set; }

    [Inject]
    private LoadMainSceneSignal LoadMainSceneSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    [Inject]
    private ConsumeBossModeTicketSignal ConsumeBossModeTicketSignal { get; set; }

    [Inject]
    private ShowBuyBossModeEntryKeyPopupSignal ShowBuyBossModeEntryKeyPopupSignal { get; set; }

    [Inject]
    private NewStartBossModeSignal NewStartBossModeSignal { get; set; }

    protected override bool EnableBack => true;
    protected override bool CheckInternet => true;

    private NewBossModeConfig Config => ConfigManager.GetConfig<NewBossModeConfig>();

    public void ShowConsumable() => WorldMapUtils.ShowConsumable(tbConsumable, Hero, ConfigManager);

    protected override void OnCreated()
    {
        base.OnCreated();
        userResourcesView.AddListenerWhenBack(() => BackPopup());
        WorldMapUtils.LetChoosePotions(tbConsumable, ShowPotionEquipPopupSignal);
        // Rows are made once and reused; a change of difficulty only calls Show on them again.
        levelViews.AddRange(Enumerable.Range(1, NewBossModeUtils.MAX_LEVEL).Select(CreateRow));
        difficultyView.ListenOnSelectDifficulty(SelectDifficulty);
        btnStart.Clicked += StartLevel;
        countdown.Display = ShowRemainingTime;
    }

    protected override void OnShowPopup(AbsShowPopupParameter parameter)
    {
        userResourcesView.EnableBossEntryKey();
        lbTrialName.Text = LocalizationText.GetString(Config.GetTrialInfo(NewBossModeStaticDataManager.PickedTrial).LocalizeName);
        // With no default found it falls back to Normal, where level 1 is open even without a
        // record.
        var first = NewBossModeUtils.FindDefaultDifficulty(Hero, Config) ?? Difficulty.Normal;
        difficultyView.Init(first, Difficulty.Normal);
        difficultyView.ActiveTableDifficulty(false);
        ShowConsumable();
        SelectDifficulty(first);
        buffContainer.ShowBuff();
        debuffContainer.ShowDebuff(NewBossModeUtils.GetBossTraitForDungeon());
        // Takes the seconds that are left, so an end at 5000 with the clock at 4400 counts down
        // from 600. When time is up, the player is taken to the main scene, since the season shown
        // here is over.
        countdown.Start(NewBossModeStaticDataManager.EndTime - TimeUtils.CurrentUtcTimeInSecond(), () => LoadMainSceneSignal.Dispatch());
        Focus.Enter(btnStart.Owner);
    }

    private NewBossModeLevelSelectView CreateRow(int level)
    {
        var row = TemplateUtils
            .InstantiateTemplate(tbLevelSelect, AssetPaths.NEW_BOSS_MODE_LEVEL_SELECT)!
            .Get<NewBossModeLevelSelectView>()!;
        row.Owner.Name = $"level{level}";
        row.Level = level;
        // Captures the row and not its lock state, so a click sees the flags from the latest Show.
        row.Get<Button>()!.Clicked += () => SelectLevel(row);
        return row;
    }

    private void SelectDifficulty(Difficulty chosen)
    {
        DLog.Log($"select diff: {chosen}");
        // Set before ShowLevel, which reads the field for the rewards and the recommended power.
        difficulty = chosen;
        levelViews.ForEach(row => row.Show(chosen, Hero, Config));
        // Relies on the lock flags that Show has just set. With levels 1 to 7 open it picks 7;
        // with all of them locked it falls back to the first row.
        var highest = levelViews.FindLast(row => !row.LockStatus) ?? levelViews[0];
        ShowLevel(highest.Level);
        scLevelSelect.ResetPosition();
        // Aims three rows past the selected one, so that the next levels are in view too. Level 7
        // gives index 9, which is level 10; with twenty rows, level 19 gives 21, cut to the last
        // index, 19.
        scLevelSelect.ScrollIntoView(levelViews[Math.Min(highest.Level + 2, levelViews.Count - 1)].Owner);
    }

    private void SelectLevel(NewBossModeLevelSelectView row)
    {
        DLog.Log($"select level: {row.Level}");
        // Comes before the progress check, so a row locked for both reasons names the adventure
        // node that is needed.
        if (row.LockByAdventure)
            ShowTooltipPopupSignal.Dispatch(new(NewBossModeUtils.UnlockText(row.DungeonIdUnlock)));
        else if (row.LockByProgress)
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("CLEAR_TO_UNLOCK_FLOOR")));
        else
            ShowLevel(row.Level);
    }

    /// <summary>
    /// Selects a level without checking its lock; SelectLevel does that for clicks, and
    /// SelectDifficulty picks the row itself.
    /// </summary>
    private void ShowLevel(int level)
    {
        levelSelect = level;
        levelViews.ForEach(row => row.Highlight(row.Level == level));
        var trial = NewBossModeStaticDataManager.PickedTrial;
        tbReward.Show(trial, NewBossModeUtils.GetRewardsForLevelAtTrial(level, difficulty, trial, ConfigManager, preCalculate: false));
        // One id serves as the sprite name and as part of the text key, so a new boss needs an
        // entry under the same id in both.
        var boss = NewBossModeUtils.BossOf(level).StringValue;
        spBossIcon.Show(AtlasNames.ICON_ATLAS, boss);
        lbBossName.Text = LocalizationText.GetString($"CHARACTER_{boss}_NAME");
        StatUtils.SetRecommendedCP(Config.GetLevelInfo(level, difficulty).recommendedCP, lbRecommendedCP, Hero, ConfigManager);
    }

    private void StartLevel()
    {
        // Checked here to offer keys for sale; ConsumeBossModeTicketCmd checks again but answers
        // with a toast only.
        if (!NewBossModeUtils.CanEnter(Hero))
        {
            ShowBuyBossModeEntryKeyPopupSignal.Dispatch();
            return;
        }
        // Fixed before the server is asked, so a selection changed while waiting cannot alter
        // which battle the key pays for.
        var start = new NewStartBossModeParameter(levelSelect, difficulty, NewBossModeUtils.BossOf(levelSelect));
        // The battle starts inside the callback, which runs only after the key is spent; a refusal
        // leaves the player in this popup.
        ConsumeBossModeTicketSignal.Dispatch(() => NewStartBossModeSignal.Dispatch(start), ConsumeReason.InDungeon);
    }

    /// <summary>
    /// Called by the countdown for its display; zero and below count as expired.
    /// </summary>
    private void ShowRemainingTime(long seconds) =>
        lbTimeRemaining.Text =
            seconds > 0
                ? $"{LocalizationText.GetString("BOSSMODE_SEASON_ENDS_IN")}: {TimeUtils.TimeToDayFormat(seconds)}"
                : LocalizationText.GetString("EVENT_EXPIRED");
}
