namespace Vitrail.Engine;

/// <summary>
/// One run of the game and its frame loop. It needs no window: the run's owner feeds <see cref="Input"/>, calls <see cref="Step"/> once a
/// frame and draws what <see cref="Drawing"/> collected.
/// </summary>
public sealed class EngineRun : IDisposable
{
    private static EngineRun? current;
    private readonly EngineSettings settings;
    private readonly SynchronizationContext? outerContext;
    private readonly FrameContext frameContext = new();
    private bool ended;

    private EngineRun(EngineSettings settings)
    {
        this.settings = settings;
        outerContext = SynchronizationContext.Current;
    }

    /// <summary>Counts the runs of this process; states of an older run are stale.</summary>
    internal static int Number { get; private set; }

    public static bool IsStarted => current != null;

    public static EngineSettings Settings =>
        current?.settings ?? throw new InvalidOperationException("No run of the game has been started");

    public static EngineRun Start(EngineSettings settings)
    {
        if (current != null)
            throw new InvalidOperationException("One process runs one game at a time");
        Directory.CreateDirectory(settings.DataFolder);
        Number++;
        current = new(settings);
        SynchronizationContext.SetSynchronizationContext(current.frameContext);
        Log.Open();
        MainThread.Open();
        AtomicFile.FinishGroup();
        Resources.Open(settings.ContentFolder);
        Templates.AddSource(Figures.Template);
        Templates.AddSource(EffectFiles.Build);
        Templates.AddSource(PlaceFiles.Build);
        Resources.AddLoader(SoundClip.Read, SoundClip.Extensions);
        TaskScheduler.UnobservedTaskException += LogLostFailure;
        return current;
    }

    /// <summary>Plays one frame that took the given number of real seconds.</summary>
    public void Step(double realSeconds = 1 / 60.0)
    {
        if (ended)
            return;
        // A host such as a test runner may have put its own context in place since the last frame.
        SynchronizationContext.SetSynchronizationContext(frameContext);
        Clock.Advance(realSeconds);
        if (!Application.IsPaused)
            Sounds.Advance(realSeconds);
        Input.BeginFrame();
        Application.RaisePending();
        Interface.BeforeFrame();
        frameContext.RunPosted();
        MainThread.RunQueued();

        Scenes.StartNewComponents();
        Tasks.RunFixedSteps();
        Scenes.RunFrames();
        Tasks.RunSegment(Segment.Update);

        JointAnimator.AdvanceAll(Clock.Delta);

        Scenes.RunLateFrames();
        Tasks.RunSegment(Segment.Late);
        Scenes.RunPoseFrames();

        Scenes.EndFrame();
        Interface.AfterFrame();
        Input.EndFrame();
        Application.RaiseFrameEnd();
        Preferences.SaveUnlessWaiting();
    }

    /// <summary>Ends the run: destroys every object, with its callbacks, and resets all run state.</summary>
    public void Dispose()
    {
        if (ended)
            return;
        Application.RaiseQuit();
        Scenes.Clear();
        Preferences.Save();
        FileWriteQueue.Flush();
        ended = true;
        TaskScheduler.UnobservedTaskException -= LogLostFailure;
        Log.Close();
        SynchronizationContext.SetSynchronizationContext(outerContext);
        Number++;
        current = null;
    }

    /// <summary>Logs an unobserved task exception.</summary>
    private static void LogLostFailure(object? sender, UnobservedTaskExceptionEventArgs failure)
    {
        failure.SetObserved();
        MainThread.Enqueue(() => Log.Error(failure.Exception.GetBaseException()));
    }
}
