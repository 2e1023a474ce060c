namespace Vitrail.Events;

/// <summary>Shows while a quest of a running festival is ready to be claimed, or one of the first week may be.</summary>
public sealed class EventsIconNotify : AbsIconNotify
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    protected override bool IsNotify() =>
        (StaticDataRunTime.EnableNotifyEvent && Event7DayUtils.IsValidNotificationEvent(Hero)) || HasFestivalQuest();

    private bool HasFestivalQuest()
    {
        var now = TimeUtils.CurrentUtcTimeInSecond();
        return Hero.GetRecurringEventLocalData()
            .listEventProgressData.Values.Where(progress => now < progress.eventEndAt)
            .Any(progress =>
                progress.listChallengDataConfig?.Any(quest =>
                    RecurringEventUtils.IsClaimable(quest, TimeSpan.FromSeconds(now - progress.eventStartAt).Days + 1)
                ) == true
            );
    }
}
