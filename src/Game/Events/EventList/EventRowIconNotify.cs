namespace Vitrail.Events;

/// <summary>Tells which of the running events has lit the lobby's dot.</summary>
public sealed class EventRowIconNotify : AbsIconNotify
{
    public EventType? Type { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override bool IsNotify() => EventsIconNotify.CanClaim(Type, Hero, ConfigManager);
}
