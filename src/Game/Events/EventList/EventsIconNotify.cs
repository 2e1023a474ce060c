namespace Vitrail.Events;

/// <summary>Shows while the first week or a running festival has something to claim.</summary>
public sealed class EventsIconNotify : AbsIconNotify
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    /// <summary>Whether an event of this kind has something to claim.</summary>
    public static bool CanClaim(EventType? type, MainCharacterData hero, ConfigManager configManager) =>
        type switch
        {
            EventType.FIRST_SEVEN_DAYS => Event7DayNews.CanClaim(hero, configManager),
            EventType.RECURRING => LobbyAnnouncementsStaticData.HasNews(QuickPathName.RecurringEvent, hero) || HasFinishedQuest(hero),
            _ => false,
        };

    protected override bool IsNotify() =>
        CanClaim(EventType.FIRST_SEVEN_DAYS, Hero, ConfigManager) || CanClaim(EventType.RECURRING, Hero, ConfigManager);

    private static bool HasFinishedQuest(MainCharacterData hero)
    {
        var now = TimeUtils.CurrentUtcTimeInSecond();
        return hero.GetRecurringEventLocalData()
            .listEventProgressData.Values.Where(progress => now < Math.Max(progress.eventEndAt, progress.exchangeRewardDate))
            .Any(progress =>
                progress.listChallengDataConfig?.Any(quest =>
                    RecurringEventUtils.IsClaimable(quest, TimeSpan.FromSeconds(now - progress.eventStartAt).Days + 1)
                ) == true
            );
    }
}
