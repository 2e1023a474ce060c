namespace Vitrail.Game.Tests;

public sealed class BattleDrawTests : ContentRun
{
    private readonly Noon clock = new();

    protected override TimeProvider TimeProvider => clock;

    private sealed class Noon : TimeProvider
    {
        public int Day;
        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

        public override DateTimeOffset GetUtcNow() => new(2024, 1, Day, 12, 0, 0, TimeSpan.Zero);
    }

    /// <summary>The first of January was a Monday.</summary>
    [Theory]
    [InlineData(1, 43_200)]
    [InlineData(3, 216_000)]
    [InlineData(7, 561_600)]
    public void Each_draw_follows_from_the_second_of_the_week_and_its_number(int day, int second)
    {
        clock.Day = day;
        Run.Step();
        BattleUtils.InitSeed();
        for (var draw = 1; draw <= 3; draw++)
        {
            SharedRandom.Range(0, 100);
            var drawn = BattleUtils.RandomRange(0f, 1f);
            SharedRandom.Seed(second + draw);
            Assert.Equal(SharedRandom.Range(0f, 1f), drawn);
        }
    }
}
