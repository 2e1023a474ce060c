/*
 * Shows one day of the check-in calendar and lets the player claim it. The popup calls Show on
 * opening and again after a booked claim, so the method sets all parts anew. A click dispatches
 * the claim signal with a callback, which the claim command runs once the server has booked; only
 * then does Report send the metrics.
 */
namespace Vitrail.Events;

public sealed class CheckInEventDayRewardView : View
{
    private const string tokenSource = "EventCheckin";
    private const int tokenRequire = 1;

    [Child]
    private readonly Label lbDay;

    [Child]
    private readonly Button btnCheckIn;

    [Child]
    private readonly SceneObject claimedObj;

    [Child]
    private readonly List<ItemView> listItemView;

    public SceneObject ClaimButton => btnCheckIn.Owner;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private ClaimCheckInEventRewardSignal ClaimCheckInEventRewardSignal { get; set; }

    public void Show(CheckInRewardDayData day, CheckInEventServerData calendar)
    {
        var rewards = RecurringEventUtils.GenerateListRewardLogic(ConfigManager, Hero, day.items);
        lbDay.Text = string.Format(LocalizationText.GetString("DAILY_LOGIN_DAY"), day.day);
        listItemView.ShowRewards(rewards, Hero, ConfigManager);
        claimedObj.Active = day.isClaimed;
        // A claimed day shows the mark and no button, even if it is still flagged claimable; a day
        // that is neither shows neither.
        btnCheckIn.Owner.Active = day is { isClaimable: true, isClaimed: false };
        // The handler captures this call's day and calendar, so a later Show has to put its own in
        // place.
        btnCheckIn.Clicked.Set(() => ClaimCheckInEventRewardSignal.Dispatch(new(calendar.eventId, day, () => Report(rewards, calendar))));
    }

    private void Report(List<AbsRewardLogic> rewards, CheckInEventServerData calendar)
    {
        var (name, days) = (
            RecurringEventUtils.GetEventNameToSendMetric(calendar.name, calendar.startedAt),
            calendar.checkInRewards.Length
        );
        // One pair of token in and token out for each reward: a day with two gifts in a calendar
        // of seven days sends two pairs, each with 7 as days.
        foreach (var reward in rewards)
        {
            Metrics.Resource.SendTokenIn(Hero, ConfigManager, tokenSource, tokenRequire, calendar.eventId, name);
            Metrics.Resource.SendTokenOut(
                Hero,
                ConfigManager,
                reward.NameText(Hero.CharacterId(), ConfigManager),
                days,
                tokenRequire,
                days,
                calendar.eventId,
                name
            );
        }
    }
}
