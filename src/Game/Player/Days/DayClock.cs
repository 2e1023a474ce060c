namespace Vitrail.Player;

/// <summary>Whose midnight a feature follows. <see cref="OnThroughNewDayLogic"/> names the clock of each.</summary>
public enum DayClock
{
    /// <summary>The player's own midnight, for what the game alone keeps.</summary>
    Player,

    /// <summary>00:00 UTC, for what the server books.</summary>
    Server,
}

public static class DayClockMethod
{
    /// <summary>Counted from 1970.</summary>
    public static int Today(this DayClock clock) =>
        DayOf(clock == DayClock.Player ? TimeUtils.CurrentTimeInSecond() : TimeUtils.CurrentUtcTimeInSecond());

    /// <summary>The day at a time that the server names, in UTC seconds since 1970.</summary>
    public static int DayAt(this DayClock clock, long time) =>
        DayOf(clock == DayClock.Player ? time + (long)Clock.LocalOffsetAt(DateTimeOffset.FromUnixTimeSeconds(time)).TotalSeconds : time);

    private static int DayOf(long seconds) => (int)(seconds / TimeSpan.SecondsPerDay);
}
