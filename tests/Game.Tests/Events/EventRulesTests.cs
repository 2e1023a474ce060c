/*
 * Checks three rules of the recurring event as plain calls, with no game started: how versions
 * compare, where points sit on the chest bar and which cookies a quest keeps.
 */
namespace Vitrail.Game.Tests;

public sealed class EventRulesTests
{
    [Theory]
    [InlineData("1.2.3", "1.2.10", false)]
    [InlineData("1.3", "1.2.9", true)]
    [InlineData("1.2", "1.2.0", true)]
    [InlineData("1.2", "1.2.1", false)]
    [InlineData("1.2.1", "1.2", true)]
    public void Versions_are_compared_by_their_numbers(string own, string required, bool isEnough) =>
        Assert.Equal(isEnough, RecurringEventTabView.CheckVersion(own, required));

    /// <summary>
    /// The chests split the bar of 600 into three lengths of 200. 200 points are halfway between
    /// the chests at 100 and 300, so they land at 200 + 100 = 300; points past the last chest stay
    /// at 600.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(50, 100)]
    [InlineData(200, 300)]
    [InlineData(450, 500)]
    [InlineData(700, 600)]
    public void The_point_bar_gives_each_chest_the_same_length(int points, float place) =>
        Assert.Equal(place, ChallengePointBar.CalculateVirtualPoint([100, 300, 600], points), tolerance: 0.01);

    [Fact]
    public void Cookie_values_are_named_by_their_position_and_only_for_quests_counted_here()
    {
        var quest = new RecurringEventChallengeServerData
        {
            type = nameof(CHALLENGE_TYPE.client_progress),
            metricId = (int)MetricName.CLEAR_A_DUNGEON,
            cookies = ["", "5", null],
        };
        var daily = quest with { type = nameof(CHALLENGE_TYPE.daily) };

        // The empty and the null value are skipped, yet "5" still takes its name from index 1.
        new RecurringEventServerData { challenges = [quest, daily] }.FilterQuest();

        Assert.Equal([new Cookie(CookieName.MapId, "5")], quest.finalCookies);
        Assert.Equal([], daily.finalCookies);
    }
}
