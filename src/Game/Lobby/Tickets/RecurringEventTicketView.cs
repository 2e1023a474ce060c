/*
 * Shows the count as the base class does, and swaps in the icon of the selected event once its
 * name is known.
 */
namespace Vitrail.Lobby;

/// <summary>A counter of the open event, with that event's icon.</summary>
public sealed class RecurringEventTicketView(TicketKind kind) : TicketView(kind)
{
    protected override void OnFrame()
    {
        base.OnFrame();
        var icon =
            Kind == TicketKind.RecurringEventToken
                ? RecurringEventUtils.SelectedTokenEventIconName
                : RecurringEventUtils.SelectedSpinTicketIconName;
        // An empty name keeps the current icon; an equal one is not set again in each frame.
        if (icon != "" && icon != sp_ticket.SpriteName)
            sp_ticket.Show(AtlasNames.ATLAS_ELEMENT, icon);
    }
}
