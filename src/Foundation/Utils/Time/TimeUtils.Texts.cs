namespace Vitrail.Foundation;

/// <summary>Dates, days and the texts of durations.</summary>
public static partial class TimeUtils
{
    /// <summary>A clock that is further behind counts as corrected, as in the backend; any other was turned back.</summary>
    private const long MaxSecondsBehind = 7 * TimeSpan.SecondsPerDay;

    public static DateTime ParseToDateTime(long seconds) => epoch.AddSeconds(seconds);

    public static double GetTotalDay(DateTime time) => (time - epoch).TotalDays;

    /// <summary>
    /// A time that was noted on the same clock, or 0 if it lies so far ahead that the clock must have been wrong then. Otherwise
    /// what was claimed on a wrong date would stay closed until that date.
    /// </summary>
    public static long Trust(long noted, long currentTime) => noted - currentTime > MaxSecondsBehind ? 0 : noted;

    /// <summary>Seconds until a period is over that began at a noted time; 0 or less afterwards.</summary>
    public static int SecondsLeft(long noted, int period)
    {
        var now = CurrentTimeInSecond();
        return Numbers.ToInt((double)Trust(noted, now) + period - now);
    }

    /// <summary>Seconds until a noted end, in UTC; 0 or less afterwards.</summary>
    public static int SecondsUntil(long noted)
    {
        var now = CurrentUtcTimeInSecond();
        return (int)(Trust(noted, now) - now);
    }

    /// <summary>Whether midnight has passed since a time that was noted on the same clock.</summary>
    public static bool IsThroughNewDay(long fromTimeInSecond, long currentTime) =>
        DayOf(currentTime) > DayOf(Trust(fromTimeInSecond, currentTime));

    /// <summary>The start of the day.</summary>
    public static DateTime GetDateTimeByFormat(DateTime time) => DateTime.SpecifyKind(time.Date, DateTimeKind.Unspecified);

    public static DateTime GetCurrentDateTimeByFormat() => GetDateTimeByFormat(CurrentTime());

    public static string GetDateTimeFormatToSendMetric(long seconds) => $"{ParseToDateTime(seconds):yyyy-MM-dd}";

    /// <summary>The device's hour, day, month and year, as saves keep them: "21_5_3_2024".</summary>
    public static string FullTime()
    {
        var now = Clock.LocalNow;
        return $"{now.Hour}_{now.Day}_{now.Month}_{now.Year}";
    }

    public static TimeSpan GetTimeSpan(long seconds) => new(seconds * TimeSpan.TicksPerSecond);

    /// <summary>"02:05"; minutes continue past 99.</summary>
    public static string TimeToString(int seconds) => $"{seconds / 60:d2}:{seconds % 60:d2}";

    /// <summary>"01:02:05"; whole days are left out.</summary>
    public static string TimeToStringHms(int seconds) => $"{GetTimeSpan(seconds):hh\\:mm\\:ss}";

    /// <summary>"1h2m", "2m5s" or, if that is wanted, "45s".</summary>
    public static string TimeToStringHmFormat(int seconds, bool changeToSecondFormat)
    {
        var (hours, minutes, rest) = Parts(seconds);
        if (changeToSecondFormat && seconds <= 59)
            return $"{rest}s";
        return seconds < 3600 ? $"{minutes}m{rest}s" : $"{hours}h{minutes}m";
    }

    /// <summary>"0h2m5s".</summary>
    public static string TimeToStringHmsFormat(int seconds)
    {
        var (hours, minutes, rest) = Parts(seconds);
        return $"{hours}h{minutes}m{rest}s";
    }

    /// <summary>"1h 30m", "5m" or, if hours are always wanted, "00h5m".</summary>
    public static string TimeToHoursFormat(int seconds, bool prefixHour)
    {
        var (hours, minutes, _) = Parts(seconds);
        return hours >= 1 ? $"{hours}h {minutes}m" : $"{(prefixHour ? "00h" : "")}{minutes}m";
    }

    /// <summary>"1d 1h 1m", "1d 0h", "1h" or "45s".</summary>
    public static string TimeToDayFormat(long seconds) => DayText(seconds, showsNoMinutes: false);

    /// <summary>The same, but with "0m" after whole hours.</summary>
    public static string TimeToDayFormatDecimal(long seconds) => DayText(seconds, showsNoMinutes: true);

    private static string DayText(long seconds, bool showsNoMinutes)
    {
        if (seconds < 60)
            return $"{seconds}s";
        var time = GetTimeSpan(seconds);
        var parts = new List<string>();
        if (time.Days > 0)
            parts.Add($"{time.Days}d");
        if (time.Hours > 0 || parts.Count > 0)
            parts.Add($"{time.Hours}h");
        if (time.Minutes > 0 || showsNoMinutes && parts.Count > 0)
            parts.Add($"{time.Minutes}m");
        return string.Join(' ', parts);
    }

    private static (int Hours, int Minutes, int Seconds) Parts(int seconds) => (seconds / 3600, seconds % 3600 / 60, seconds % 60);

    private static int DayOf(long seconds) => (int)GetTotalDay(ParseToDateTime(seconds));
}
