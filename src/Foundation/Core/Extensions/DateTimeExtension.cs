namespace Vitrail.Foundation;

public static class DateTimeExtension
{
    /// <summary>Midnight of the latest such day, which may be the day itself.</summary>
    public static DateTime StartOfWeek(this DateTime time, DayOfWeek startOfWeek) =>
        time.Date.AddDays(-((7 + time.DayOfWeek - startOfWeek) % 7));
}
