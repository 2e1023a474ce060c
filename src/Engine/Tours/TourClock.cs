namespace Vitrail.Engine;

/// <summary>A clock that starts on the same date for every tour and advances with its frames.</summary>
public sealed class TourClock : TimeProvider
{
    private DateTimeOffset now = new(2026, 5, 4, 10, 0, 0, TimeSpan.Zero);

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override DateTimeOffset GetUtcNow() => now;

    public void Advance(TimeSpan time) => now += time;
}
