namespace Vitrail.Modes;

/// <summary>The "type" of a server call that buys tickets for the arena, the tower or the trial.</summary>
public static class TicketPayment
{
    public const string Soul = "normal",
        Video = "ads";
}
