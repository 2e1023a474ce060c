/*
 * Checks the frame-rate counter, its live view and the nested time report against time that the
 * tests control. The frame tests advance simulated seconds through Play, which calls Run.Step,
 * while the report test moves only the Watch that the base class receives as its TimeProvider. The
 * expected numbers therefore follow from step sizes and not from the speed of the machine.
 */
namespace Vitrail.Game.Tests;

public sealed class DiagnosticsTests : ContentRun
{
    private readonly Watch watch = new();

    public DiagnosticsTests() => _ = Run;

    protected override TimeProvider TimeProvider => watch;

    [Fact]
    public void A_battle_ends_with_its_frame_rates()
    {
        var counter = SceneObject.Create("FPS").Add<FPSCounter>();
        Assert.Equal(default, counter.GetEndGameStatistics());
        Play(20);
        Assert.Equal(new(20, 20, 20), counter.GetEndGameStatistics());
        Clock.Scale = 0;
        Play(30);
        Clock.Scale = 1;
        for (var second = 0; second < 6; second++)
            Play(50);
        // One second at 20 and six at 50 have a plain mean of 320 / 7, about 45.7, which the range
        // for the average has to admit.
        Assert.Equal((20, 50), (counter.LowestFPS, counter.HighestFPS));
        Assert.InRange(counter.AverageFPS, 40, 49);
    }

    [Fact]
    public void The_frame_rate_is_shown_live()
    {
        var labels = new[] { "lb_currentFPS", "lb_minFPS", "lb_maxFPS", "lb_averageFPS" }
            .Select(name => new SceneObject(name, new Label()))
            .ToArray();
        // The interval is just under a second, so rounding in the sum of 45 steps of 1/45 cannot
        // delay an update into the next round.
        var view = new SceneObject("view", new FPSCounterMainScene { UpdateInterval = 0.999f });
        foreach (var label in labels)
            label.Parent = view;
        Scenes.Add(view);
        foreach (var average in new[] { "52", "48", "46", "45" })
        {
            Play(45);
            Assert.Equal(["45", "45", "45", average], labels.Select(label => label.Get<Label>()!.Text));
        }
    }

    [Fact]
    public void Work_is_measured_step_by_step()
    {
        var report = new TimeReport();
        var main = report.Start("load");
        var first = report.StartSubOperation(main, "read");
        watch.Milliseconds += 50;
        report.Stop(first);
        // This part is not stopped by itself: stopping "load" closes it at 200, which gives it 150
        // of 200, or 75%.
        report.StartSubOperation(main, "build");
        watch.Milliseconds += 150;
        Assert.Equal(
            "Time report for 'load': 200 millis\n\t'read': 50 millis (25%)\n\t'build': 150 millis (75%)\n",
            report.Stop(main).ToString()
        );
    }

    private void Play(int frames)
    {
        for (var i = 0; i < frames; i++)
            Run.Step(1.0 / frames);
    }

    private sealed class Watch : TimeProvider
    {
        public long Milliseconds;
        public override long TimestampFrequency => 1000;

        public override long GetTimestamp() => Milliseconds;
    }
}
