/*
 * Offers one Vantle ticket for a video and then makes the hero wait for a cooldown. Show picks
 * between the button and the countdown from the time saved in the hero's vendor data. A click goes
 * through Claim, which checks time and limit before it starts the video; OnVideoWatched restarts
 * the cooldown, grants the ticket and calls Show again.
 */
namespace Vitrail.Economy;

/// <summary>A ticket for a video, every few hours.</summary>
public sealed class VendorFreeTicketView : View
{
    [Child]
    private readonly ItemView itemView;

    [Child]
    private readonly ButtonWithPrice2 btnFreeTicket;

    [Child]
    private readonly Countdown ticketTimer;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private AdsCounter AdCounter { get; set; }

    [Inject]
    private WatchVideoSignal WatchVideoSignal { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    [Inject]
    private ShowVantleTicketFullPopUpSignal ShowVantleTicketFullPopUpSignal { get; set; }

    public void Show()
    {
        // At 0 seconds or less the button is shown; from 1 second on the timer takes its place and
        // calls Show at its end, which brings the button back.
        var seconds = ShopUtils.SecondsToFreeTicket(Hero, ConfigManager);
        itemView.ShowWithTooltip(new VantleTicketRewardLogic(1), Hero, ConfigManager);
        btnFreeTicket.ShowAdPrice(Hero);
        (btnFreeTicket.Owner.Active, ticketTimer.Owner.Active) = (seconds <= 0, seconds > 0);
        if (seconds > 0)
            ticketTimer.Start(seconds, Show);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnFreeTicket.Button.Clicked += Claim;
    }

    private void Claim()
    {
        if (ShopUtils.SecondsToFreeTicket(Hero, ConfigManager) > 0)
            return;
        // Checked before the video, so that nobody watches one for a ticket that would not fit.
        if (ShopUtils.ExceedsTokenLimit(new VantleTicketRewardLogic(1), Hero))
        {
            ShowVantleTicketFullPopUpSignal.Dispatch(new(Owner, LocalizationText.GetString("VANTLE_TICKET_FULL")));
            return;
        }
        WatchVideoSignal.Dispatch(new(AdRewardReason.CaravanFreeVantleToken, OnVideoWatched));
    }

    private void OnVideoWatched()
    {
        // Set before Show below, which reads this time to decide that the countdown must now be
        // visible.
        Hero.shopVendorData.UpdateFreeTokenTimer(TimeUtils.CurrentTimeInSecond());
        AddRewardFromItemInfoSignal.Dispatch(new(new VantleTicketRewardLogic(1), () => { }, showPopup: true, AddReason.AdsWinDungeon));
        AdCounter.OnWatchAds(AdRewardReason.VantleTicket);
        Show();
    }
}
