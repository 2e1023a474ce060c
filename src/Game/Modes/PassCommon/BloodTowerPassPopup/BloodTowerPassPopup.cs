/*
 * Shows the tower's pass with a reward tab and a quest tab, of which one is visible at a time.
 * Open switches between them and calls Refresh, which redraws the level, the visible tab and the
 * marks on both tabs. The numbers come from BloodTowerPass, which works on the hero's own data. A
 * countdown to the end of the season closes the popup.
 */
namespace Vitrail.Modes;

/// <summary>The level, the rewards and the daily quests of the tower's pass. Leaving it returns to the tower.</summary>
public sealed class BloodTowerPassPopup : AbsPopup
{
    [Child]
    private readonly UserResourcesView resourceBar;

    [Child("contentView")]
    private readonly BloodTowerPassViewController controller;

    [Child("questView")]
    private readonly BloodTowerPassQuestView quest;

    [Child("rewardTab")]
    private readonly BloodTowerPassTabView tabFeature;

    [Child("questTab")]
    private readonly BloodTowerPassTabView tabQuest;

    [Child("btnPurchase")]
    private readonly Button btnPurchaseLevel;

    [Child]
    private readonly Label lbLevel;

    [Child]
    private readonly Label lbProgress;

    [Child]
    private readonly ProgressBar spProgress;

    [Child]
    private readonly Countdown seasonCountdown;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private InjectionBinder InjectionBinder { get; set; }

    [Inject]
    private ShowChallengeModePopupSignal ShowChallengeModePopupSignal { get; set; }

    protected override bool EnableBack => true;
    protected override bool CheckInternet => true;

    /// <summary>
    /// A new wrapper at each read; it holds no state of its own beyond the hero and the config, so
    /// changes to the pass show at once.
    /// </summary>
    private BloodTowerPass Pass => new(Hero, ConfigManager);

    /// <summary>
    /// Call it after a change to the pass. The hidden tab is not redrawn, which is enough because
    /// Open refreshes when it is switched to.
    /// </summary>
    public void Refresh()
    {
        UpdateLevel();
        if (quest.Owner.Active)
            quest.Show();
        else
            controller.Show();
        tabFeature.SetNotify(Pass.HasRewardToClaim);
        tabQuest.SetNotify(Pass.HasQuestToClaim);
    }

    /// <summary>
    /// The tower popup may be gone by now, so it is shown again only if it is still alive.
    /// </summary>
    public override void BackPopup(SceneObject? clicked = null)
    {
        base.BackPopup(clicked);
        InjectionBinder.Find<NewBloodTowerPopup>().IfAlive()?.ReShow();
    }

    public override void OnNewDay() => Refresh();

    protected override void OnCreated()
    {
        base.OnCreated();
        resourceBar.AddListenerWhenBack(() => BackPopup());
        resourceBar.EnableForBloodTower();
        tabFeature.Get<PressArea>()!.Clicked += () => Open(showsQuests: false);
        tabQuest.Get<PressArea>()!.Clicked += () => Open(showsQuests: true);
        btnPurchaseLevel.Clicked += () =>
            ShowPopupUtils.Show<BuyLevelBloodTowerPassPopup>(AssetPaths.PURCHASE_LEVEL_BLOOD_TOWER_PASS_POPUP, CameraGroup.UI_3);
    }

    protected override void OnShowPopup(AbsShowPopupParameter parameter)
    {
        Focus.Enter(tabFeature.Owner);
        Open(showsQuests: false);
        // The time left is counted from the server's clock, not the device's.
        ServerClock.Read(now => seasonCountdown.Start(Hero.newBloodTowerData.endSeasonTime - now, CloseSeason));
    }

    private void Open(bool showsQuests)
    {
        (showsQuests ? tabQuest : tabFeature).Select();
        (quest.Owner.Active, controller.Owner.Active) = (showsQuests, !showsQuests);
        // The refresh comes before the focus, so that the claim button is judged by its state
        // after the redraw. If it is inactive, the focus stays where it was.
        Refresh();
        if ((showsQuests ? quest.btnClaimAll : controller.btnClaimAll).Owner is { Active: true } claim)
            Focus.Enter(claim);
    }

    /// <summary>
    /// Points count from the start of the level: if level 3 starts at 100, level 4 at 250 and the
    /// hero has 160, the label reads 60/150 and the bar stands at 0.4. At the last level the label
    /// shows the points between the previous level and this one, the bar is full and the purchase
    /// button disappears.
    /// </summary>
    private void UpdateLevel()
    {
        var (level, table, unit) = (Pass.Level, Pass.Table, LocalizationText.GetString("EXP"));
        var isLast = level >= Pass.MaxLevel;
        var start = table.GetExpRequire(level);
        var (gained, needed) = (Pass.Data.Point - start, table.GetExpRequire(level + 1) - start);
        lbLevel.Text = $"{LocalizationText.LEVEL} {level}";
        lbProgress.Text = isLast ? $"{start - table.GetExpRequire(level - 1)} {unit}" : $"{gained}/{needed} {unit}";
        // Without the cast the integer division would give 0 until the level is full.
        spProgress.Value = isLast ? 1 : (float)gained / needed;
        btnPurchaseLevel.Owner.Active = !isLast;
    }

    /// <summary>
    /// Uses Hide instead of BackPopup, which would show the tower again; the end of the season
    /// leads to the challenge modes.
    /// </summary>
    private void CloseSeason()
    {
        Hide();
        ShowChallengeModePopupSignal.Dispatch();
    }
}
