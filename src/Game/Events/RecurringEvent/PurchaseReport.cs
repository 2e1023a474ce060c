namespace Vitrail.Events;

/// <summary>What the reports of paid bundles and packs share.</summary>
public static class PurchaseReport
{
    /// <summary>A report that the lobby repeats runs in the background, without overlay or error.</summary>
    public static ServerRequest Request =>
        GameContext.Latest.InjectionBinder.Find<RecurringEventPopup>().IfAlive() is { IsActive: true }
            ? ServerRequest.Claim
            : ServerRequest.Background;

    /// <summary>While the call runs, the calendar below the event doesn't watch the connection.</summary>
    public static async Task<string> SuspendCalendarWatch(Task<string> call)
    {
        if (GameContext.Latest.InjectionBinder.Find<DailyLoginPopup>().IfAlive() is not { IsActive: true } calendar)
            return await call;
        InternetManager.UnCheckInternet(calendar);
        try
        {
            return await call;
        }
        finally
        {
            if (calendar is { IsAlive: true, IsActive: true })
                InternetManager.CheckInternet(calendar);
        }
    }
}
