/*
 * Opens on a calendar fetched by the show command. OnShowPopup stores the data and creates a view
 * for each day before ShowDays pairs views and days by position. After a claim the mediator calls
 * OnClaimDayRewardSuccess, which swaps in the new days and refills the existing views. A new day
 * dispatches the show signal instead, so the calendar is fetched again.
 */
namespace Vitrail.Events;

/// <summary>The days of the check-in event below its picture.</summary>
public sealed class CheckInEventPopup : AbsPopup<ShowCheckInEventPopupParameter>
{
    [Child("lb_title")]
    private readonly Label lb_Name;

    [Child]
    private readonly Label lb_Description;

    [Child]
    private readonly EventTimer timer;

    [Child]
    private readonly SceneObject grid;

    [Child]
    private readonly TextureWidget background;

    [Child]
    private readonly TextureWidget characterPromo;

    [Child]
    private readonly ScrollView scrollView;

    [Child("btn_close")]
    private readonly Button btnClose;

    private readonly List<CheckInEventDayRewardView> listDayRewardView = [];
    private CheckInEventServerData data = new();

    [Inject]
    private ShowCheckInEventPopupSignal ShowCheckInEventPopupSignal { get; set; }

    protected override bool EnableBack => true;
    protected override bool CheckInternet => true;

    /// <summary>
    /// The views aren't rebuilt here, so each keeps the template it was created with, and the reply
    /// has to list the days in the same order as before.
    /// </summary>
    public void OnClaimDayRewardSuccess(ClaimCheckInEventSuccessResponse reply)
    {
        data.checkInRewards = reply.checkInRewards;
        ShowDays();
    }

    /// <summary>The day opens another gift, unless the event has ended.</summary>
    public override void OnNewDay()
    {
        // The comparison is strict: in the second of exchangeRewardDate itself nothing is fetched
        // any more.
        if (IsTopmost && TimeUtils.CurrentUtcTimeInSecond() < data.exchangeRewardDate)
            ShowCheckInEventPopupSignal.Dispatch(data.eventId);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btnClose);
    }

    protected override void OnShowPopup(ShowCheckInEventPopupParameter parameter)
    {
        data = parameter.Data;
        lb_Name.Text = LocalizationText.GetString(data.name);
        lb_Description.Text = LocalizationText.GetString(data.description);
        timer.Show(data.exchangeRewardDate);
        CreateDays();
        ShowDays();
        scrollView.ResetPosition();
        ShowArtwork();
    }

    /// <summary>
    /// The order of the cases matters: the current day wins over its tier, so a day of tier 2 gets
    /// the look of today while it is current and the big look otherwise.
    /// </summary>
    private static string TemplateOf(CheckInRewardDayData day) =>
        day switch
        {
            { isCurrentDay: true } => AssetPaths.TODAY_REWARD,
            { tier: CheckInRewardDayData.NormalTier } => AssetPaths.NORMAL_DAY_REWARD,
            _ => AssetPaths.BIG_DAY_REWARD,
        };

    private void CreateDays()
    {
        // The views of an earlier opening must leave the list first, or ShowDays would pair them
        // with the new days.
        foreach (var view in listDayRewardView)
        {
            view.Owner.Active = false;
            view.Owner.Destroy();
        }
        listDayRewardView.Clear();
        foreach (var day in data.checkInRewards)
            listDayRewardView.Add(TemplateUtils.InstantiateTemplate(grid, TemplateOf(day))!.Get<CheckInEventDayRewardView>()!);
    }

    private void ShowDays()
    {
        // Zip ends with the shorter side, so a surplus view or day is passed over without an
        // error.
        foreach (var (view, day) in listDayRewardView.Zip(data.checkInRewards))
            view.Show(day, data);
        // The close button takes the focus as a fallback; the first day with an active claim
        // button then takes it over.
        Focus.Enter(btnClose.Owner);
        if (listDayRewardView.Find(view => view.ClaimButton.Active) is { } open)
            Focus.Enter(open.ClaimButton);
        // Computed from the days, not the views: the lobby is notified as long as one claimable
        // day is unclaimed.
        LobbyAnnouncementsStaticData.SetNotifyLobbyButton(data.checkInRewards.Any(day => day is { isClaimable: true, isClaimed: false }));
    }

    private void ShowArtwork()
    {
        var tab = Array.Find(
            data.tabConfig,
            each => each.tabId.Equals(nameof(RecurringEventTabType.CHECK_IN), StringComparison.OrdinalIgnoreCase)
        );
        // A null picture leaves the present one in place; the character is hidden only if it has
        // no picture at all.
        background.Picture = RecurringEventUtils.LoadTexture(tab?.backgroundImage) ?? background.Picture;
        characterPromo.Picture = RecurringEventUtils.LoadTexture(tab?.foregroundImage) ?? characterPromo.Picture;
        characterPromo.Owner.Active = characterPromo.Picture != null;
    }
}
