namespace Vitrail.Events;

/// <summary>NotBuilt.Yet(): the lobby's event buttons.</summary>
public sealed class EventContainer : View
{
    public void Show() { }
}
