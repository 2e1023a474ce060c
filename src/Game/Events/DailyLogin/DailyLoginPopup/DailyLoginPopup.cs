/*
 * Runs the calendar popup. OnShowPopup hides the menu and asks for the server's time; only
 * OnServerTime stores that time, resets the page, shows the menu and calls Refresh. After that,
 * Refresh redraws everything from the hero's data, the stored time and weekCountPreview, whether a
 * page was turned or a gift claimed. A failed or timed-out request closes the popup instead.
 */
namespace Vitrail.Events;

/// <summary>Shows one week of gifts at a time and offers today's, once the server has told its time.</summary>
public sealed class DailyLoginPopup : AbsPopup<ShowDailyLoginParameter>
{
    private readonly List<DailyLoginDayView> dayViews = [];

    [Child]
    private readonly UserResourcesView resourceBar;

    [Child]
    private readonly DailyLoginMenuTabView menu;

    [Child]
    private readonly SceneObject table;

    [Child]
    private readonly DailyLoginDayView bigDailyLoginDayView;

    [Child]
    private readonly Label lbTextWeek;

    [Child]
    private readonly SceneObject lb_tomorrow;

    [Child("btn_today")]
    private readonly Button btn_Claim;

    [Child]
    private readonly Button btnNextWeek;

    [Child]
    private readonly Button btnPreviousWeek;

    /// <summary>Pages away from today's.</summary>
    private int weekCountPreview;

    /// <summary>
    /// Whole seconds since TimeUtils.epoch, taken when the popup opens and not advanced while it
    /// stays open. Both CanClaim and the claim signal use it.
    /// </summary>
    private int timeSpanFromServer;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowDailyLoginClaimRewardSignal ShowDailyLoginClaimRewardSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    protected override bool EnableBack => true;

    protected override bool CheckInternet => true;

    protected override Action? CloseAction => OnClosed;

    /// <summary>
    /// Counted from 0 and capped by the config: day 7 gives (7 - 1) / 7 = 0, day 8 gives 1.
    /// </summary>
    private int CurrentWeek =>
        Math.Min(
            ConfigManager.GetConfig<DailyLoginConfig>().GetNumWeekAllow(),
            (DailyLoginUtils.Today(Hero) - 1) / DailyLoginUtils.DAY_OF_WEEK
        );

    public override void OnNewDay()
    {
        if (IsTopmost)
            ReShow();
    }

    public void Refresh()
    {
        // The preview is relative to the hero's week: current week 1 and preview -1 give week 0,
        // which skips no gifts and takes the first seven.
        var week = CurrentWeek + weekCountPreview;
        ShowDays([.. DailyLoginUtils.Gifts(ConfigManager).Skip(week * DailyLoginUtils.DAY_OF_WEEK).Take(DailyLoginUtils.DAY_OF_WEEK)]);
        lbTextWeek.Text = $"{LocalizationText.WEEK} {week + 1}";
        // The arrows are what keeps the week in range, since TurnPage adds without checking.
        btnPreviousWeek.Owner.Active = week > 0;
        btnNextWeek.Owner.Active = !DailyLoginUtils.IsLastWeek(week, ConfigManager);

        var canClaim = DailyLoginUtils.CanClaim(Hero, ConfigManager, timeSpanFromServer);
        btn_Claim.Owner.Active = canClaim;
        // Once the last allowed day is claimed, both the button and the promise of tomorrow are
        // hidden.
        lb_tomorrow.Active = !canClaim && !DailyLoginUtils.HasReachEndOfDailyLogin(Hero, ConfigManager);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        resourceBar.DisableBlood();
        resourceBar.AddListenerWhenBack(() => BackPopup());
        btnNextWeek.Clicked += () => TurnPage(1);
        btnPreviousWeek.Clicked += () => TurnPage(-1);
        // Read at the press. While a claim is open, the highest claimed day is one less than the
        // day now due.
        btn_Claim.Clicked += () =>
            ShowDailyLoginClaimRewardSignal.Dispatch(new(Hero.dailyLoginData2.HighestDayClaimedReward, timeSpanFromServer));
    }

    protected override void OnShowPopup(ShowDailyLoginParameter parameter)
    {
        menu.Owner.Active = false;
        SubscriptionUtils.GetTimeFromServer(OnServerTime, OnFailure, onTimeout: Hide);
    }

    private void OnServerTime(DateTime time)
    {
        // The reply may arrive after the popup was closed.
        if (!IsAlive || !IsActive)
            return;
        // Without a reply the player has seen nothing, and the lobby shows it again.
        PlayerPrefsX.SetBool(PlayerPrefsX.HAS_SHOW_DAILY_LOGIN, true);
        timeSpanFromServer = (int)(time - TimeUtils.epoch).TotalSeconds;
        weekCountPreview = 0;
        menu.Show();
        Refresh();
        // The focus returns here once the gift is claimed.
        Focus.Enter(resourceBar.btn_back.Owner);
        // The button may be off because nothing is due, or out of the scene because the menu
        // opened on the events.
        if (btn_Claim.Owner.ActiveInScene)
            Focus.Enter(btn_Claim.Owner);
    }

    private void OnFailure()
    {
        if (!IsAlive || !IsActive)
            return;
        Hide();
        ShowTooltipPopupSignal.Dispatch(new($"{LocalizationText.GetString("ERROR_CONNECTION")} {LocalizationText.GetString("UNKNOWN_F")}"));
    }

    private void OnClosed()
    {
        ((ShowDailyLoginParameter)parameter!).OnClose();
        Scenes.FindFirst<MainSceneDailyRewardIconNotify>()?.CheckIconNotify();
    }

    private void TurnPage(int pages)
    {
        weekCountPreview += pages;
        Refresh();
    }

    private void ShowDays(DailyLoginGift[] gifts)
    {
        // Six small cells and the big one. A last week of three gifts fills three small cells and
        // hides the big one.
        const int smallCells = DailyLoginUtils.DAY_OF_WEEK - 1;
        dayViews.Fill(table, AssetPaths.ITEM_DAILY_LOGIN_VIEW, gifts.Take(smallCells), (view, gift) => view.Show(gift));
        bigDailyLoginDayView.Owner.Active = gifts.Length > smallCells;
        if (gifts.Length > smallCells)
            bigDailyLoginDayView.Show(gifts[smallCells]);
    }
}
