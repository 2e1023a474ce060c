namespace Vitrail.Engine;

/// <summary>The clocks of a run: game time, which the time scale affects, and real time.</summary>
public static class Clock
{
    /// <summary>The maximum game time that one frame may add, however long it took.</summary>
    public const double MaxFrameSeconds = 0.1;

    private const double NominalFrame = 1 / 60.0;

    private static readonly RunState<State> Current = new(() => new());

    /// <summary>Game seconds since the run began.</summary>
    public static double Time => Current.Value.Time;

    /// <summary>Time for endless ambient animations; it wraps around before a float loses precision.</summary>
    internal static float SwayTime => (float)(Time % 10_000);

    /// <summary>Game seconds of this frame; 0 while the time scale is 0.</summary>
    public static float Delta => (float)Current.Value.Delta;

    /// <summary>Real seconds since the run began.</summary>
    public static double RealTime => Current.Value.RealTime;

    /// <summary>
    /// The sum of all <see cref="RealDelta"/>. Time-outs use it: a minimized window or one long frame, during which
    /// nothing could make progress, adds almost nothing.
    /// </summary>
    public static double ActiveTime => Current.Value.ActiveTime;

    /// <summary>Real seconds of this frame, at most <see cref="MaxFrameSeconds"/>.</summary>
    public static float RealDelta => (float)Current.Value.RealDelta;

    /// <summary>Game seconds since the last single scene load.</summary>
    public static double SinceSceneLoad => Time - Current.Value.SceneLoadedAt;

    /// <summary>How fast game time passes; 0 pauses the game, not the frames.</summary>
    public static float Scale
    {
        get => Current.Value.Scale;
        set => Current.Value.Scale = MathF.Max(0, value);
    }

    /// <summary>Game seconds between two runs of the fixed segment.</summary>
    public static double FixedStep
    {
        get => Current.Value.FixedStep;
        set => Current.Value.FixedStep = Math.Max(0.001, value);
    }

    public static int TargetFramesPerSecond
    {
        get => Current.Value.TargetFrames;
        set => Current.Value.TargetFrames = value;
    }

    /// <summary>Frames since the run began.</summary>
    public static long Frame => Current.Value.Frame;

    /// <summary>The player's local date and time.</summary>
    public static DateTimeOffset LocalNow => EngineRun.Settings.TimeProvider.GetLocalNow();

    public static DateTimeOffset UtcNow => EngineRun.Settings.TimeProvider.GetUtcNow();

    /// <summary>How far the player's place is ahead of UTC at a given time.</summary>
    public static TimeSpan LocalOffsetAt(DateTimeOffset time) => EngineRun.Settings.TimeProvider.LocalTimeZone.GetUtcOffset(time);

    internal static void Advance(double realSeconds)
    {
        var clock = Current.Value;
        clock.Frame++;
        clock.RealTime += realSeconds;
        // Displays refresh at 59.9 or 60.1 Hz; much of the game counts frames and needs them equally long.
        if (Math.Abs(realSeconds - NominalFrame) < 0.002)
            realSeconds = NominalFrame;
        clock.RealDelta = Math.Clamp(realSeconds, 0, MaxFrameSeconds);
        clock.ActiveTime += clock.RealDelta;
        clock.Delta = Math.Min(clock.RealDelta * clock.Scale, MaxFrameSeconds);
        clock.Time += clock.Delta;
    }

    internal static void SceneLoaded() => Current.Value.SceneLoadedAt = Time;

    private sealed class State
    {
        public double Time,
            Delta,
            RealTime,
            RealDelta,
            ActiveTime,
            SceneLoadedAt;
        public float Scale = 1;
        public double FixedStep = NominalFrame;
        public int TargetFrames = 60;
        public long Frame;
    }
}
