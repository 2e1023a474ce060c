namespace Vitrail.Events;

/// <summary>Carries the event's id.</summary>
public sealed class ShowCheckInEventPopupSignal : Signal<string>;
