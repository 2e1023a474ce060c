/*
 * Checks in which order UpdateGameLoop calls its observers and the late update within a frame.
 * Both write into one shared list, whose joined text is compared after Steps has driven the
 * frames.
 */
namespace Vitrail.Game.Tests;

public class UpdateGameLoopTests : BattleRun
{
    private readonly UpdateGameLoop loop = new("Dungeon", 60);
    private readonly List<string> calls = [];

    [Fact]
    public void Observers_run_in_order_and_one_added_meanwhile_waits_for_the_next_frame()
    {
        var (second, late) = (Observer("b"), Observer("c"));
        loop.Start();
        loop.RegisterSimTimeObserver(Observer("a", () => loop.RegisterSimTimeObserver(late)));
        loop.RegisterSimTimeObserver(second);
        loop.RegisterSimTimeObserver(second);
        loop.StartLateUpdate(() => calls.Add("|"));

        Steps(2);
        Clock.Scale = 0;
        Steps(2);
        Clock.Scale = 1;
        loop.Stop();
        Steps(2);

        // Frame one gives a, b and the bar; c joins in frame two. Registering b twice still runs
        // it once a frame, and nothing runs at clock scale zero or after Stop.
        Assert.Equal("ab|abc|", string.Concat(calls));
    }

    [Fact]
    public void An_error_ends_the_frame_but_not_the_loop()
    {
        loop.Start();
        loop.RegisterSimTimeObserver(Observer("a", () => throw new InvalidOperationException()));
        loop.RegisterSimTimeObserver(Observer("b"));
        loop.StartLateUpdate(() => throw new InvalidOperationException());

        Steps(2);

        // The throwing a keeps b from running, but the late update still runs and throws too: 2
        // errors in each of 2 frames make 4.
        Assert.Equal(("aa", 4), (string.Concat(calls), Errors.Count));
    }

    private PreWorldUpdatePhase Observer(string name, Action? action = null)
    {
        var phase = new PreWorldUpdatePhase();
        phase.listeners += _ =>
        {
            calls.Add(name);
            action?.Invoke();
        };
        return phase;
    }
}
