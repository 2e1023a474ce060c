/*
 * Checks version comparison and the static state that is kept while a run lasts, such as the user
 * id, the location and the opening times of popups.
 */
namespace Vitrail.Game.Tests;

public class RunTimeDataTests : ContentRun
{
    /// <summary>
    /// Parts are compared as numbers: 10 is above 9, though as text it would sort below.
    /// </summary>
    [Theory]
    [InlineData("1.10.0", "1.9.5", 1)]
    [InlineData("2.0.1", "2.0.1", 0)]
    [InlineData("1.2.3", "1.3.0", -1)]
    public void Versions_are_compared_part_by_part(string one, string other, int order) =>
        Assert.Equal(order, new VersionChecker(one).CompareTo(new(other)));

    [Fact]
    public void Incomparable_versions_are_reported()
    {
        // A missing part is not read as zero: 1.2 and 1.2.0 throw instead of being equal.
        Assert.Equal(
            "Different length, cannot compare",
            Assert.ThrowsAny<Exception>(() => new VersionChecker("1.2").CompareTo(new("1.2.0"))).Message
        );
        // A part that is not a number fails in the constructor, before any comparison.
        Assert.Throws<FormatException>(() => new VersionChecker("1.x"));
    }

    [Fact]
    public void Run_state_lasts_until_the_run_ends()
    {
        Run.Step();
        Assert.False(StaticDataRunTime.HasUserId());
        // An unknown key gives the time 0 rather than an error.
        Assert.Equal((0, true), (StaticDataRunTime.GetTimeWithKey("never"), StaticDataRunTime.EnableNotifyEvent));
        StaticDataRunTime.SetUserID("somebody");
        StaticDataRunTime.SetTimeOpenPopup(typeof(RunTimeDataTests));
        StaticDataRunTime.SetLocation(LocationSendMetric.adventure);
        Run.Step();
        // The popup was noted before the last step, so its time is the present one less one delta.
        Assert.Equal((float)(Clock.Time - Clock.Delta), StaticDataRunTime.GetTimeOpenPopup(typeof(RunTimeDataTests)), 5);
        Assert.Equal(("somebody", "adventure"), (StaticDataRunTime.GetUserId(), StaticDataRunTime.GetLocation()));
    }
}
