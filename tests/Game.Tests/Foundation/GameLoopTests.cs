/*
 * Drives the simulation loop and the view clock by hand and checks which observers they call, in
 * what order and with what time. Observers append to the shared list calls; Step and Pass empty
 * it, advance the run and join what was heard into one string. An expected text therefore covers
 * one advance only, and "" means that nobody was called. Run and Problems come from the base
 * class.
 */
namespace Vitrail.Game.Tests;

public sealed class GameLoopTests : ContentRun
{
    private readonly List<string> calls = [];

    private sealed class Observer(string name, List<string> calls, Action? act = null)
        : SimTimeObserver,
            ViewPhysicsTimeObserver,
            ViewFrameTimeObserver,
            ClockTimeObserver
    {
        public void OnSimTime(float dt)
        {
            // The name is noted before the action runs, so an observer that throws or shuts the
            // loop down still shows up.
            calls.Add(name);
            act?.Invoke();
        }

        public void OnViewPhysicsTime(float dt) => calls.Add($"physics {dt:0.000}");

        public void OnViewFrameTime(float dt) => calls.Add($"frame {dt:0.000}");

        public void OnViewClockTime(float dt) => calls.Add($"{name} at {Clock.Time:0.00}");
    }

    private string Step(double seconds)
    {
        calls.Clear();
        Run.Step(seconds);
        return string.Join(" ", calls);
    }

    [Fact]
    public void Observers_may_be_added_and_removed_during_a_call()
    {
        Run.Step();
        var loop = new GameLoop("test", 60);
        var late = new Observer("late", calls);
        var gone = new Observer("gone", calls);
        // Declared before it is assigned because the lambda captures the variable and reads it
        // only when called.
        Observer? once = null;
        once = new("once", calls, () => loop.UnRegisterSimTimeObserver(once));
        Observer[] all =
        [
            once,
            new("adds", calls, () => loop.RegisterSimTimeObserver(late)),
            new("throws", calls, () => throw new InvalidOperationException("broken")),
            new("removes", calls, () => loop.UnRegisterSimTimeObserver(gone)),
            gone,
            new("last", calls),
        ];
        foreach (var observer in all)
            loop.RegisterSimTimeObserver(observer);
        // A second registration and a null are both ignored: "last" is heard once per step.
        loop.RegisterSimTimeObserver(all[^1]);
        loop.RegisterSimTimeObserver(null);
        loop.Start();

        // "gone" is removed before its turn and is skipped at once, while "late", added during the
        // same call, waits for the next step. The exception of "throws" goes to Problems and does
        // not stop those behind it.
        Assert.Equal("once adds throws removes last", Step(1 / 60.0));
        Assert.Equal("adds throws removes last late", Step(1 / 60.0));
        Assert.Contains(Problems, problem => problem.StartsWith("broken\n ") && problem.Contains(nameof(GameLoopTests)));
        Assert.Equal(3, loop.Tick);

        loop.RegisterSimTimeObserver(new Observer("ends", calls, loop.ShutDown));
        loop.RegisterSimTimeObserver(new Observer("never", calls));
        // 0.05 s would be three steps at 60 per second, but the shutdown in the first one silences
        // both "never" and the two steps left.
        Assert.Equal("adds throws removes last late ends", Step(0.05));
        Assert.Equal("", Step(0.05));
    }

    [Fact]
    public void The_simulation_catches_up_in_equal_steps_but_not_after_a_pause()
    {
        Run.Step();
        var loop = new GameLoop("test", 60);
        loop.RegisterSimTimeObserver(new Observer("s", calls));
        loop.Start();
        // 0.04 s is 2.4 steps and is rounded up to three calls. The next 0.005 s makes 2.7, which
        // those three still cover, so nothing runs.
        Assert.Equal("s s s", Step(0.04));
        Assert.Equal("", Step(0.005));
        for (var i = 0; i < 600; i++)
            Assert.Equal("s", Step(1 / 60.0));

        loop.Scale(0);
        Assert.Equal("", Step(0.1));
        loop.Scale(2);
        // The 0.1 s spent at scale 0 is not made up for: only two calls follow.
        Assert.Equal("s s", Step(0.05));
        Clock.Scale = 0;
        Assert.Equal("", Step(0.1));
    }

    [Fact]
    public void The_view_clock_bounds_its_physics_and_ticks_at_whole_multiples()
    {
        Run.Step(0.08);
        var clock = new ViewTimeEngine(0.033f);
        var observer = new Observer("half", calls);
        clock.RegisterPhysicsTimeObserver(observer);
        clock.RegisterFrameTimeObserver(observer);
        Assert.Equal("physics 0.033 physics 0.017 frame 0.050", Pass(1));
        // Five clock steps before one OnUpdate look like one frame of 0.25 s. Physics stops after
        // five slices of 0.033 s and drops the remainder, while the frame observer gets the full
        // time.
        Assert.Equal("physics 0.033 physics 0.033 physics 0.033 physics 0.033 physics 0.033 frame 0.250", Pass(5));

        clock.UnregisterPhysicsTimeObserver(observer);
        clock.UnregisterFrameTimeObserver(observer);
        clock.RegisterClockTimeObserver(observer, 0.5f);
        Assert.Equal("", Pass(1));
        clock.RegisterClockTimeObserver(new Observer("other", calls), 0.5f);
        // Ticks fall on multiples of the interval on the clock, not counted from registration:
        // "half" joined at 0.38 and "other" at 0.43, yet both hear the first frames past 0.5 and
        // 1.0.
        Assert.Equal(
            "half at 0.53 other at 0.53 half at 1.03 other at 1.03",
            string.Join(" ", Enumerable.Range(0, 14).Select(_ => Pass(1)).Where(seen => seen != ""))
        );
        Assert.Throws<ArgumentOutOfRangeException>(() => clock.RegisterClockTimeObserver(observer, 0));

        string Pass(int frames)
        {
            calls.Clear();
            for (var i = 0; i < frames; i++)
                Run.Step(0.05);
            clock.OnUpdate();
            return string.Join(" ", calls);
        }
    }
}
