using System.Globalization;
using Vitrail.Engine;

namespace Orvik;

/// <summary>Reports when an interval has passed; a long step counts as several intervals, one for each call.</summary>
public sealed class Timer(TimeSpan delay)
{
    private readonly long delayTicks = delay.Ticks;

    public long AccumulatedTicks { get; set; }

    public bool IsReached(long deltaTicks)
    {
        AccumulatedTicks += deltaTicks;
        if (AccumulatedTicks < delayTicks)
            return false;
        AccumulatedTicks -= delayTicks;
        return true;
    }

    public void Reset() => AccumulatedTicks = 0;
}

/// <summary>The wall clock without a time zone lookup per call. It does not jump when daylight saving time changes.</summary>
public static class FastDateTime
{
    private static readonly RunState<TimeSpan> Offset = new(() => Clock.UtcNow.DateTime - Clock.LocalNow.DateTime);

    /// <summary>UTC minus local time, as of the first call.</summary>
    public static TimeSpan LocalUtcOffset => Offset.Value;

    public static DateTime Now => Clock.UtcNow.DateTime - LocalUtcOffset;

    public static string ToString(TimeSpan time) =>
        string.Create(CultureInfo.InvariantCulture, $"{time.Hours:00}:{time.Minutes:00}:{time.Seconds:00}.{time.Milliseconds * 0.1:00}");

    public static new string ToString() => Now.ToString("HH:mm:ss.ffffff", CultureInfo.InvariantCulture);

    public static double GetMicroSeconds(long ticks) => ticks * 0.1;

    public static double GetNanoSeconds(long ticks) => ticks * 100.0;
}
