/*
 * Pins the random numbers for given seeds and the edges of the range helpers.
 */
namespace Vitrail.Game.Tests;

public sealed class MathTests
{
    [Theory]
    [InlineData(0, 1559595546, 1755192844, 1649316166)]
    [InlineData(1, 534011718, 237820880, 1002897798)]
    [InlineData(-5, 726643700, 610783965, 564707973)]
    public void A_seed_gives_the_same_numbers_everywhere(int seed, params int[] numbers)
    {
        var random = new TEVKRandom(seed);
        Assert.Equal<int[]>(numbers, [random.NextInt(), random.NextInt(), random.NextInt()]);
    }

    [Fact]
    public void Draws_stay_in_their_range()
    {
        var random = new TEVKRandom(7);
        // The upper bound is excluded: 500 draws give each of 0 to 9 and no 10.
        Assert.Equal(Enumerable.Range(0, 10), Enumerable.Range(0, 500).Select(_ => random.Range(0, 10)).Distinct().Order());
        Assert.Equal(5, random.Range(5, 5));
        var wide = Enumerable.Range(0, 500).Select(_ => random.RangeFloat(-3e9f, 3e9f)).ToArray();
        Assert.All(wide, draw => Assert.InRange(draw, -3e9f, 3e9f));
        // The span of 6e9 is wider than an int can hold; a balanced share of negative draws shows
        // that it did not overflow.
        Assert.InRange(wide.Count(draw => draw < 0), 200, 300);
    }

    [Fact]
    public void Angles_and_values_are_carried_into_ranges()
    {
        // A full turn wraps to 0, so the upper end is excluded.
        Assert.Equal((MathUtils.TWO_PI - 0.5f, 0), (MathUtils.WrapAngle(-0.5f), MathUtils.WrapAngle(MathUtils.TWO_PI)));
        // The result is 6.2 - 2π = -0.083, not the difference of the two angles, which would be
        // -0.183.
        Assert.Equal(-0.083f, MathUtils.MinAngle(0.1f, 6.2f), 0.001f);
        Assert.Equal((14, -14), (MathUtils.IntMultSqrt2(10), MathUtils.IntMultSqrt2(-10)));
        // 5 is halfway through 0 to 10 and maps to 150; 190 is the excluded upper end and wraps to
        // -10.
        Assert.Equal((150, -10), (MathUtils.NormalizeRange(5, 0, 10, 100, 200), MathUtils.Normalize(190, -10, 190)));
    }
}
