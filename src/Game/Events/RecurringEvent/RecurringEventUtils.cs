namespace Vitrail.Events;

/// <summary>The rules of the recurring events.</summary>
public static class RecurringEventUtils
{
    /// <summary>Counts a metric for the challenges of all running events. The server is told when the event is next opened.</summary>
    public static void UpdateChallengeProgress(MainCharacterData hero, int metricId, int value, Cookie[] cookies)
    {
        var store = hero.GetRecurringEventLocalData();
        store.LockEndedEvents();
        foreach (var progress in store.listEventProgressData.Values.Where(progress => !progress.IsLockAddResouces))
        foreach (var challenge in progress.listChallengDataConfig ?? [])
        {
            if (challenge.metricId != metricId || !(challenge.finalCookies ?? []).TrueForAll(cookies.Contains))
                continue;
            challenge.currentProgress += value;
            progress.hasChangeEventChallenge = true;
        }
    }
}
