namespace Vitrail.Events;

/// <summary>Shows while the first week or a running festival has something to claim.</summary>
public sealed class EventsIconNotify : AbsIconNotify
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override bool IsNotify() =>
        Event7DayNews.CanClaim(Hero, ConfigManager)
        || LobbyAnnouncementsStaticData.HasNews(QuickPathName.RecurringEvent, Hero)
        || HasFinishedQuest();

    private bool HasFinishedQuest()
    {
        var now = TimeUtils.CurrentUtcTimeInSecond();
        return Hero.GetRecurringEventLocalData()
            .listEventProgressData.Values.Where(progress => now < Math.Max(progress.eventEndAt, progress.exchangeRewardDate))
            .Any(progress =>
                progress.listChallengDataConfig?.Any(quest =>
                    RecurringEventUtils.IsClaimable(quest, TimeSpan.FromSeconds(now - progress.eventStartAt).Days + 1)
                ) == true
            );
    }
}
