namespace Vitrail.Backend;

/// <summary>
/// The backend's time, in UTC seconds since 1970. Turning the device's clock back doesn't bring a day twice, but a clock
/// that is far behind counts as corrected: compare days and seasons with <c>!=</c>.
/// </summary>
public sealed class Calendar(StateFile state) : IFunctionFamily
{
    public const int SecondsPerDay = (int)TimeSpan.SecondsPerDay,
        DaysPerSeason = 28,
        DaysPerFortnight = 14;

    private const int MaxSecondsBehind = 7 * SecondsPerDay;

    /// <summary>Monday 2024-01-01, when season 1 and fortnight 1 began.</summary>
    private const int FirstDay = 19_723;

    /// <summary>A time that was answered, and the engine's real time at that moment.</summary>
    private (long Time, double RealTime)? anchor;

    public Dictionary<string, Handler> Functions => new() { ["getCurrentTimestamp"] = _ => (long)Now };

    public int Now
    {
        get
        {
            var record = state.Of<Record>("calendar");
            var (time, since) = anchor ??= (record.Latest, Clock.RealTime);
            var device = Clock.UtcNow.ToUnixTimeSeconds();
            var now = time + (long)(Clock.RealTime - since);
            if (device > now || now - device > MaxSecondsBehind)
                anchor = (now = device, Clock.RealTime);
            return record.Latest = (int)now;
        }
    }

    /// <summary>Days since 1970; they turn at 00:00 UTC.</summary>
    public int Day => Now / SecondsPerDay;

    public Period Season => PeriodOf(DaysPerSeason);

    /// <summary>One round of the events.</summary>
    public Period Fortnight => PeriodOf(DaysPerFortnight);

    public int NextDayAt => (Day + 1) * SecondsPerDay;

    private Period PeriodOf(int days)
    {
        var index = (int)Math.Floor((Day - FirstDay) / (double)days);
        var start = (FirstDay + index * days) * SecondsPerDay;
        return new(index + 1, start, start + days * SecondsPerDay);
    }

    private sealed class Record
    {
        public int Latest { get; set; }
    }
}
