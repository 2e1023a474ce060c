/*
 * Lets random input play whole screens or single fights and expects no recorded fault, with fixed
 * seeds so that a failure can be repeated.
 */
using Vitrail.RandomPlay;

namespace Vitrail.Tests;

public sealed class RandomPlayTests
{
    [Theory]
    [InlineData(SaveAge.New)]
    [InlineData(SaveAge.Late)]
    public void A_short_random_run_finds_no_fault(SaveAge age)
    {
        using var run = new RandomRun(seed: 1, age);
        run.Play(frames: 3600);

        Assert.True(run.Faults.Count == 0, string.Join("\n\n", run.Faults.Values));
        // A run that got stuck early would find no faults either, so it must also have seen more
        // than five screens.
        Assert.True(run.Screens.Count > 5);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void Random_keys_in_a_fight_get_nothing_free_and_no_endless_safety(int hero)
    {
        const float shareOfDashing = 0.5f;
        using var fight = new KeyFight(hero, seed: 2);
        fight.Play(battles: 5);

        Assert.Empty(fight.Faults);
        // Some immunity must occur, but it may not cover more than half.
        Assert.InRange(fight.ImmuneShare, 0.005f, shareOfDashing);
    }
}
