namespace Vitrail.Backend;

/// <summary>The fortnight in which a hero last visited an event, so that its round can be settled once the next one runs.</summary>
internal sealed class LatestRound
{
    public int Number { get; set; }

    /// <summary>Notes the running fortnight, and returns the number of the one before it once, at the first visit after its end.</summary>
    public static int? TakeEnded(StateFile state, StateSection<LatestRound> section, string userId, Calendar calendar)
    {
        var (latest, running) = (state.Of(section, userId), calendar.Of(userId, Cycle.Events).Number);
        var ended = latest.Number == 0 ? running - 1 : latest.Number;
        latest.Number = running;
        return ended == running ? null : ended;
    }
}
