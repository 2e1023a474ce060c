/*
 * Chooses how a single spin is paid for and sends the request for it. OnShow derives buttonStatus
 * from the player's progress, and OnClick acts on that stored status, so OnShow has to run again
 * after each change of the progress.
 */
namespace Vitrail.Events;

/// <summary>Pays with the day's free spin, then with the day's video, then with tickets.</summary>
public sealed class SpinX1RequestButtonView() : AbsSpinButtonView(1)
{
    [Child]
    private readonly SceneObject notifyIcon;

    [Child]
    private readonly SceneObject freeState;

    [Child]
    private readonly SceneObject watchAdsState;

    [Child("price")]
    private readonly SceneObject consumeTicketState;

    public SPIN_X1_BUTTON_STATUS buttonStatus { get; private set; }

    [Inject]
    private ShowAdsRewardSignal ShowAdsRewardSignal { get; set; }

    public override void OnShow(RecurringEventProgressServer progress)
    {
        base.OnShow(progress);
        // The first match wins: with one free spin and one video left, the free spin goes first.
        // Tickets count only when both are at 0.
        buttonStatus = progress switch
        {
            { freeLuckySpinsCurrentDay: > 0 } => SPIN_X1_BUTTON_STATUS.DAILY_FREE,
            { adsLuckySpinsCurrentDay: > 0 } => SPIN_X1_BUTTON_STATUS.DAILY_ADS,
            _ => HasTickets ? SPIN_X1_BUTTON_STATUS.NORMAL : SPIN_X1_BUTTON_STATUS.CAN_NOT_REQUEST,
        };
        freeState.Active = buttonStatus == SPIN_X1_BUTTON_STATUS.DAILY_FREE;
        watchAdsState.Active = buttonStatus == SPIN_X1_BUTTON_STATUS.DAILY_ADS;
        // Exactly one of the three states is visible; the ticket price also stays when tickets are
        // lacking.
        notifyIcon.Active = freeState.Active || watchAdsState.Active;
        consumeTicketState.Active = !notifyIcon.Active;
    }

    protected override void OnClick()
    {
        if (buttonStatus == SPIN_X1_BUTTON_STATUS.DAILY_FREE)
            SpinRequest(buttonStatus, "x1_free");
        else if (buttonStatus == SPIN_X1_BUTTON_STATUS.DAILY_ADS)
            ShowAdsRewardSignal.Dispatch(new((isWatched, _) => OnVideoEnded(isWatched)));
        else
            base.OnClick();
    }

    /// <summary>
    /// Names DAILY_ADS itself, since buttonStatus may have changed while the video ran. An
    /// unfinished video requests nothing.
    /// </summary>
    private void OnVideoEnded(bool isWatched)
    {
        if (isWatched)
            SpinRequest(SPIN_X1_BUTTON_STATUS.DAILY_ADS, "x1_ads");
    }
}
