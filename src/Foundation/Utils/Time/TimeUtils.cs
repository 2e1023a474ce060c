namespace Vitrail.Foundation;

/// <summary>
/// The game's clocks, in seconds since 1970. Each follows the device until a reference time arrives, and from then on
/// that reference and the real time since. Whatever the server dates or counts by day is compared with the server's time.
/// </summary>
public static partial class TimeUtils
{
    public static readonly DateTime epoch = DateTime.UnixEpoch;

    private static readonly RunState<References> Current = new(() => new());

    private static References Known => Current.Value;

    /// <summary>The server's time has arrived in this run.</summary>
    public static bool HasCheckedWithServer => Known.hasCheckedWithServer;

    /// <summary>The clock of days, shops, quests and events: the time at the player's place.</summary>
    public static DateTime CurrentTime() => Known.timeStamp < 1 ? Clock.LocalNow.DateTime : GameTime();

    /// <summary>The server's time, as soon as it is known.</summary>
    public static DateTime CurrentUtcTime() => Known.serverTimestamp < 1 && Known.timeStamp >= 1 ? GameTime() : CurrentServerTime();

    /// <summary>
    /// The device's clock until the server has answered. Each reply sets it right. In between, turning the device's clock back doesn't move
    /// it, and turning that clock on moves it no further than to the device's time.
    /// </summary>
    public static DateTime CurrentServerTime()
    {
        var device = Clock.UtcNow.UtcDateTime;
        if (Known.serverTimestamp < 1)
            return device;
        var running = Later(Known.serverTimestamp, Known.timeGetServerTimestamp);
        // While the computer sleeps, only the device's clock goes on.
        var slept = epoch.AddSeconds(Known.serverTimestamp) + (Clock.UtcNow - Known.deviceTimeAtServerTimestamp);
        var woken = slept < device ? slept : device;
        return woken > running ? woken : running;
    }

    public static int CurrentTimeInSecond() => (int)SecondsOf(CurrentTime());

    public static int CurrentUtcTimeInSecond() => (int)SecondsOf(CurrentUtcTime());

    public static int CurrentServerTimeInSeconds() => (int)SecondsOf(CurrentServerTime());

    /// <summary>The low half of the count, which is all that a seed needs.</summary>
    public static int CurrentTimeInMilisecond() => unchecked((int)((CurrentTime() - epoch).Ticks / TimeSpan.TicksPerMillisecond));

    /// <summary>Starts the game's clock at a local time; 0 returns to the device's clock.</summary>
    public static void SetTimeStamp(int seconds) => (Known.timeStamp, Known.timeGetTimeStamp) = (seconds, Clock.RealTime);

    public static void SetServerTimeStamp(long seconds) =>
        (Known.hasCheckedWithServer, Known.serverTimestamp, Known.timeGetServerTimestamp, Known.deviceTimeAtServerTimestamp) = (
            true,
            seconds,
            Clock.RealTime,
            Clock.UtcNow
        );

    private static DateTime GameTime() => Later(Known.timeStamp, Known.timeGetTimeStamp);

    private static DateTime Later(long reference, double since) => epoch.AddSeconds(reference).AddSeconds(Clock.RealTime - since);

    private static long SecondsOf(DateTime time) => (time - epoch).Ticks / TimeSpan.TicksPerSecond;

    /// <summary>What has arrived in this run, and when by the engine's real time.</summary>
    private sealed class References
    {
        public int timeStamp;
        public double timeGetTimeStamp;
        public long serverTimestamp;
        public double timeGetServerTimestamp;
        public DateTimeOffset deviceTimeAtServerTimestamp;
        public bool hasCheckedWithServer;
    }
}
