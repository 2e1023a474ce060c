namespace Vitrail.Events;

/// <summary>For developers of a server that can skip a day; the local backend can't.</summary>
public sealed class HackSaleOffEventNextDaySignal : Signal<ShowRecurringEventPopupParameter, Action<ShowRecurringEventPopupParameter>>;

public sealed class HackSaleOffEventNextDayCmd : ShowSaleOffEventPopupCmd
{
    protected override Task<string> Fetch(string eventId) => RecurringEventAPI.HackNextDaySaleOffEvent(Hero, UserData, eventId);
}
