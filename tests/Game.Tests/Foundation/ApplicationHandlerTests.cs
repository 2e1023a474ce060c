/*
 * Checks how ApplicationHandler passes keys, pauses, errors and the end of the game to its
 * listeners, and how the singletons and Service find shared objects. The listeners write into one
 * list, which Take reads and empties, so that each stage of a test sees its own events alone.
 */
namespace Vitrail.Game.Tests;

public sealed class ApplicationHandlerTests : ContentRun
{
    private readonly List<string> received = [];

    private string Take()
    {
        var all = string.Join(", ", received);
        received.Clear();
        return all;
    }

    /// <summary>
    /// Pressing and releasing get a step each; without the second, the next press of the same key
    /// would not be a new one.
    /// </summary>
    private void Press(Key key)
    {
        Input.Feed(key, true);
        Run.Step();
        Input.Feed(key, false);
        Run.Step();
    }

    [Fact]
    public void Listeners_receive_pause_resume_and_quit_even_if_others_fail()
    {
        Run.Step();
        var application = ApplicationHandler.instance;
        SceneObject.Create("another").Add<ApplicationHandler>();
        Assert.Same(application, ApplicationHandler.instance);
        Run.Step();

        Action back = () => received.Add("back");
        application.ListenOnBack(back);
        // Listening twice means being called twice. Escape gives two calls, one removal leaves a
        // single listener, and one of the two pad buttons counts as back: 2 + 1 = 3.
        application.ListenOnBack(back);
        Press(Key.Escape);
        application.UnListenOnBack(back);
        Press(Key.PadEast);
        Press(Key.PadSelect);
        Assert.Equal("back, back, back", Take());

        application.ListenToResume(null);
        application.ListenOnPause(() => received.Add("pause"));
        application.ListenToResume(() => received.Add("resume"));
        // Pausing a paused game is no change, so the second true must not be heard.
        foreach (var paused in new[] { true, true, false })
        {
            Application.SetPaused(paused);
            Run.Step();
        }
        Assert.Equal("pause, resume", Take());

        // Three errors, one heard: the first comes before catching is switched on, and the second
        // goes through DLog as one already dealt with.
        application.ListenException(error => received.Add(error.condition));
        Log.Error(new InvalidOperationException("unheard"));
        application.EnableCatchException(true);
        DLog.LogException(new InvalidOperationException("dealt with"));
        Log.Error(new InvalidOperationException("broken"));
        Assert.Equal("InvalidOperationException: broken", Take());
        application.EnableCatchException(false);

        // Fails before the listener that saves, which must be called all the same. The failure
        // itself ends up among the problems.
        application.ListenOnQuit(() => throw new InvalidOperationException("no disk"));
        application.ListenOnQuit(() => received.Add("saved"));
        Run.Dispose();
        Assert.Equal("saved", Take());
        Assert.Contains(Problems, problem => problem.Contains("no disk"));
    }

    private sealed class Local : LocalSingleton<Local>;

    private sealed class Persistent : PersistentSingleton<Persistent>;

    private sealed class Humble : PersistentHumbleSingleton<Humble>;

    [Fact]
    public void Shared_objects_are_found_by_their_class()
    {
        Run.Step();
        var (first, second) = (SceneObject.Create("1").Add<Local>(), SceneObject.Create("2").Add<Local>());
        Assert.Same(first, Local.Instance);
        first.Owner.DestroyNow();
        Assert.Same(second, Local.Instance);
        second.Owner.DestroyNow();
        // With both objects gone, the first access creates a new one and the second must find it
        // again.
        Assert.Same(Local.Instance, Local.Instance);
        Assert.Single(Scenes.FindAll<Local>());

        var (stays, leaves) = (Persistent.Instance, SceneObject.Create("late").Add<Persistent>());
        var old = Humble.Instance;
        Run.Step();
        var young = SceneObject.Create("young").Add<Humble>();
        Run.Step();
        // The two kinds settle a conflict in opposite ways: Persistent keeps the older object,
        // Humble the younger.
        Assert.Equal((true, false, false, true), (stays.IsAlive, leaves.IsAlive, old.IsAlive, young.IsAlive));
        Assert.Same(young, Humble.Instance);

        Service.Set(young);
        // Set refuses a place that is taken and names the type, whereas Reset below replaces the
        // value. Destroying the object frees its place.
        Assert.EndsWith(typeof(Humble).FullName!, Assert.Throws<InvalidOperationException>(() => Service.Set(young)).Message);
        young.Owner.DestroyNow();
        Assert.False(Service.IsSet<Humble>());
        Service.Set("one");
        Service.Reset("two");
        Assert.Equal("two", Service.Get<string>());
        Service.Unset<string>();
        Assert.Null(Service.Get<string>());
    }
}
