/*
 * Checks how a stat combines its modifiers, using float and integer stats with values that tell
 * the possible orders of calculation apart.
 */
namespace Vitrail.Game.Tests;

public sealed class StatsTests
{
    [Fact]
    public void Percentages_apply_to_the_base_and_the_cap_applies_only_to_reading()
    {
        var stat = Stats.FloatStatsWithMaxValue(StatsType.Atk, 100, max: 200);
        stat.AddModifier(StatsModifierOperator.Addition, 20);
        stat.AddModifier(StatsModifierOperator.Percentage, 0.15f);
        var excess = stat.AddModifier(StatsModifierOperator.Percentage, 3);
        // The full sum is 100 + 20 + 315 = 435, read as 200. Removing the excess gives 135, so the
        // cap never altered the stored sum.
        Assert.Equal(200, stat.BakedFloatValue);
        Assert.True(stat.RemoveModifier(excess));
        Assert.Equal(135, stat.BakedFloatValue, 0.001f);
    }

    /// <summary>
    /// 10 + 2 + 2 = 14, as 2.9 and 2.5 each lose their fraction. For -2.7, truncation gives 8 where
    /// rounding down would give 7.
    /// </summary>
    [Theory]
    [InlineData(2.9f, 0.25f, 14)]
    [InlineData(-2.7f, 0, 8)]
    public void Integer_stats_truncate_each_term(float addition, float percentage, int expected)
    {
        var stat = Stats.IntStats(StatsType.Aether, 10);
        stat.AddModifier(StatsModifierOperator.Addition, addition);
        stat.AddModifier(StatsModifierOperator.Percentage, percentage);
        Assert.Equal(expected, stat.BakedIntValue);
        Assert.Equal("Int mode", Assert.Throws<InvalidOperationException>(() => stat.BakedFloatValue).Message);
    }
}
