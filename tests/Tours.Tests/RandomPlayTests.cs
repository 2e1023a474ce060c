using Vitrail.RandomPlay;

namespace Vitrail.Tests;

public sealed class RandomPlayTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_short_random_run_finds_no_fault(bool isLate)
    {
        using var run = new RandomRun(seed: 1, isLate);
        run.Play(frames: 4000);

        Assert.True(run.Faults.Count == 0, string.Join("\n\n", run.Faults.Values));
        Assert.True(run.Screens.Count > 5);
    }
}
