namespace Vitrail.Backend;

/// <summary>
/// The backend's time, in UTC seconds since 1970. Turning the device's clock back doesn't bring a day twice, but a clock
/// that is far behind counts as corrected: compare days and seasons with <c>!=</c>.
/// </summary>
public sealed class Calendar(StateFile state) : IFunctionFamily
{
    private static readonly StateSection<Record> Section = new("calendar");

    private static readonly StateSection<HeroRecord> HeroSection = new("cycles");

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
            var record = state.Of(Section);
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

    public int NextDayAt => (Day + 1) * SecondsPerDay;

    /// <summary>
    /// The running season or fortnight. Each hero has his own: the first one begins when he first meets the thing, so that he
    /// can win all that it shows. Further calls change nothing.
    /// </summary>
    public Period Begin(string userId, Cycle cycle)
    {
        FirstDaysOf(userId).TryAdd($"{cycle}", Day);
        return Of(userId, cycle);
    }

    /// <summary>As <see cref="Begin"/>, but the first one does not begin by it: it would begin today.</summary>
    public Period Of(string userId, Cycle cycle)
    {
        var days = cycle == Cycle.Events ? DaysPerFortnight : DaysPerSeason;
        var first = FirstDaysOf(userId).GetValueOrDefault($"{cycle}", Day);
        var start = first + CountOf(days, since: first) * days;
        // Counted for all heroes from the same day, so that a hero whose record was lost meets no number again: the game locks
        // the id of an ended event for good.
        return new(1 + CountOf(days, since: FirstDay, until: start), start * SecondsPerDay, (start + days) * SecondsPerDay);
    }

    public bool HasBegun(string userId, Cycle cycle) => FirstDaysOf(userId).ContainsKey($"{cycle}");

    private int CountOf(int days, int since, int? until = null) => (int)Math.Floor(((until ?? Day) - since) / (double)days);

    /// <summary>Heroes who were played before each had his own calendar go on with the common one, as do all after a lost state.</summary>
    private Dictionary<string, int> FirstDaysOf(string userId)
    {
        var hero = state.Of(HeroSection, userId);
        return hero.FirstDays ??=
            state.LostAt > 0 || state.Knows(userId) ? Enum.GetValues<Cycle>().ToDictionary(cycle => $"{cycle}", _ => FirstDay) : [];
    }

    private sealed class Record
    {
        public int Latest { get; set; }
    }

    private sealed class HeroRecord
    {
        /// <summary>In days since 1970, by <see cref="Cycle"/>.</summary>
        public Dictionary<string, int>? FirstDays { get; set; }
    }
}
