namespace Vitrail.Engine;

/// <summary>A calendar that begins on the same day for every tour and goes with its frames.</summary>
public sealed class TourClock : TimeProvider
{
    private DateTimeOffset now = new(2026, 5, 4, 10, 0, 0, TimeSpan.Zero);

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override DateTimeOffset GetUtcNow() => now;

    public void Advance(TimeSpan time) => now += time;
}
