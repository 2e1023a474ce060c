namespace Vitrail.Events;

/// <summary>The rules of the recurring events.</summary>
public static partial class RecurringEventUtils
{
    private static readonly RunState<string> SelectedEvent = new(() => "");
    private static readonly RunState<string> TokenIcon = new(() => "");
    private static readonly RunState<string> SpinIcon = new(() => "");

    /// <summary>Empty until an event is opened, as are the two icons.</summary>
    public static string LastSelectedEventId
    {
        get => SelectedEvent.Value;
        set => SelectedEvent.Value = value;
    }

    public static string SelectedTokenEventIconName
    {
        get => TokenIcon.Value;
        set => TokenIcon.Value = value;
    }

    public static string SelectedSpinTicketIconName
    {
        get => SpinIcon.Value;
        set => SpinIcon.Value = value;
    }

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
