namespace Vitrail.Engine;

/// <summary>A clock that starts on the same date for every tour and advances with its frames.</summary>
public sealed class TourClock : TimeProvider
{
    private DateTimeOffset now = new(2026, 5, 4, 10, 0, 0, TimeSpan.Zero);

    public override TimeZoneInfo LocalTimeZone => Place;

    /// <summary>The time zone of the player, who may travel.</summary>
    public TimeZoneInfo Place { get; set; } = TimeZoneInfo.Utc;

    public override DateTimeOffset GetUtcNow() => now;

    public void Advance(TimeSpan time) => now += time;

    /// <summary>Moves the player to a place so many hours ahead of UTC.</summary>
    public void Travel(double hours) =>
        Place = TimeZoneInfo.CreateCustomTimeZone($"UTC{hours:+0.##;-0.##}", TimeSpan.FromHours(hours), null, null);
}
