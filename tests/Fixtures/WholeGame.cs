/*
 * Starts the game over a temporary data folder and drives it frame by frame, by stepping until a
 * condition holds and pressing buttons by name. A test calls Start or StartAtTitle first, since
 * Game is null until then. Starting again disposes the current run but keeps the folder and the
 * clock, so the next run opens the same data folder at a later time.
 */
using Vitrail.Backend;

namespace Vitrail.Game.Tests;

/// <summary>The game as players start it, but without a window.</summary>
public abstract class WholeGame : IDisposable
{
    protected static readonly string Shipped = GameFolders.FindContent();

    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("vitrail");
    private GameRun? game;

    protected string Folder => folder.FullName;
    protected GameRun Game => game!;

    /// <summary>It goes on when the game is closed.</summary>
    protected TourClock DeviceClock { get; } = new();

    /// <summary>The log of all runs; warnings and errors begin with "!".</summary>
    protected List<string> Lines { get; } = [];

    public void Dispose()
    {
        game?.Dispose();
        folder.Delete(recursive: true);
        GC.SuppressFinalize(this);
    }

    protected static T Shared<T>() => GameContext.First.InjectionBinder.GetInstance<T>();

    /// <summary>Ends any current run first, like a player who returns later.</summary>
    protected void StartAtTitle()
    {
        Start(LocalServices.Create());
        StepUntilTitle();
    }

    protected void StepUntilTitle() => StepUntil(() => Scenes.FindFirst<TitleSceneView>() != null);

    protected void Start(PlatformServices services, string? content = null)
    {
        // The old run has to end before a new one opens the same data folder.
        game?.Dispose();
        game = GameRun.Start(
            new()
            {
                ContentFolder = content ?? Shipped,
                DataFolder = Path.Combine(Folder, "data"),
                TimeProvider = DeviceClock,
                Server = new LocalFunctions(),
                Services = services,
                LogToConsole = false,
            }
        );
        Log.Written += entry => Lines.Add(entry.Level > LogLevel.Info ? $"! {entry.Text}" : entry.Text);
    }

    protected void StepUntil(Func<bool> isReached)
    {
        // Gives up after 3000 frames. The condition is asked before each step, so one that already
        // holds costs no frame, and it is asked once more for the assertion, so it must bear
        // repeated calls.
        for (var frame = 0; frame < 3000 && !isReached(); frame++)
            Game.Step();
        Assert.True(isReached(), string.Join('\n', Lines.TakeLast(20)));
    }

    protected void Press(string button)
    {
        // The press must land on the named button itself; if another object or none comes back,
        // the names differ and the test fails.
        Assert.Equal(button, Interface.Press(Scenes.Find(button)!)?.Name);
        Game.Step();
    }

    /// <summary>Until the view is active and no loading screen covers it.</summary>
    protected T StepUntilShown<T>()
        where T : Component
    {
        StepUntil(() => Scenes.FindFirst<T>() != null && !Shared<SceneLoader>().IsLoading);
        Game.Step();
        return Scenes.FindFirst<T>()!;
    }

    protected void SkipStory()
    {
        // Without a storyboard there is nothing to skip, so callers need not know whether one is
        // showing.
        if (Scenes.FindFirst<StoryboardPopup>() == null)
            return;
        StepUntil(() => Scenes.Find("buttonSkip") is { ActiveInScene: true });
        Press("buttonSkip");
    }

    protected string StepUntilAsked()
    {
        StepUntil(() => Scenes.Find("btn_retry") is { ActiveInScene: true });
        Game.Step();
        return Scenes.Find("lb_problem")!.Get<Label>()!.Text;
    }

    /// <summary>The tables alone; nothing else is needed to fail.</summary>
    protected string CopyOfContent()
    {
        var copy = Path.Combine(Folder, "content");
        foreach (var name in new[] { "Config", "Texts", "Fonts" })
        {
            foreach (var file in Directory.EnumerateFiles(Path.Combine(Shipped, name), "*", SearchOption.AllDirectories))
            {
                // The path relative to the shipped folder is kept, so Config/a.txt lands in
                // content/Config/a.txt. File.Copy does not overwrite, so a second call in the same
                // test would throw.
                var target = Path.Combine(copy, Path.GetRelativePath(Shipped, file));
                Directory.CreateDirectory(Path.GetDirectoryName(target)!);
                File.Copy(file, target);
            }
        }
        return copy;
    }
}
