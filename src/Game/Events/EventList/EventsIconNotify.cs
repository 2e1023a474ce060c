namespace Vitrail.Events;

/// <summary>Calls a new hero to the first week, until its screen has found no quest to claim.</summary>
public sealed class EventsIconNotify : AbsIconNotify
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    protected override float delay => 3;

    protected override bool IsNotify() => StaticDataRunTime.EnableNotifyEvent && Event7DayUtils.IsValidNotificationEvent(Hero);
}
