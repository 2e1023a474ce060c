namespace Vitrail.Events;

/// <summary>The action receives the filled parameter if the reply comes after the time-out.</summary>
public sealed class ShowRecurringPopupSignal : Signal<ShowRecurringEventPopupParameter, Action<ShowRecurringEventPopupParameter>>;

/// <inheritdoc cref="ShowRecurringPopupSignal"/>
public sealed class ShowSaleOffEventPopupSignal : Signal<ShowRecurringEventPopupParameter, Action<ShowRecurringEventPopupParameter>>;

// NotBuilt.Yet(): the event as its popup reads it.
public sealed class ShowRecurringEventPopupParameter : AbsShowPopupParameter
{
    public string eventId = "";
}
