namespace Vitrail.Engine;

/// <summary>One started routine. Every call on an ended one is harmless.</summary>
public sealed class TaskHandle
{
    internal readonly IEnumerator<Wait> Routine;
    internal readonly Segment Segment;
    private readonly object? owner;
    private Wait wait;
    private double due,
        pausedAt;
    private bool inside;

    internal TaskHandle(IEnumerator<Wait> routine, Segment segment, object? owner, string? tag)
    {
        Routine = routine;
        Segment = segment;
        this.owner = owner;
        Tag = tag;
        IsRunning = true;
    }

    public string? Tag { get; }
    public bool IsRunning { get; private set; }

    /// <summary>A paused task keeps what is left of its wait.</summary>
    public bool IsPaused { get; private set; }

    public void Pause()
    {
        if (IsPaused || !IsRunning)
            return;
        IsPaused = true;
        pausedAt = Now;
    }

    public void Resume()
    {
        if (!IsPaused)
            return;
        IsPaused = false;
        due += Now - pausedAt;
    }

    /// <summary>Ends the routine at whichever step or wait it is; its <c>finally</c> blocks run.</summary>
    public void Stop()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        if (!inside)
            Leave();
    }

    /// <summary>Continues when the wait is over.</summary>
    internal void Run()
    {
        if (!IsRunning || IsPaused)
            return;
        if (owner is SceneObject { IsAlive: false } or Component { IsAlive: false })
        {
            Stop();
            return;
        }
        try
        {
            if (!IsOver())
                return;
        }
        catch (Exception error)
        {
            Log.Error("A task's condition", error);
            Stop();
            return;
        }
        Advance();
    }

    internal void Advance()
    {
        // A wait that follows a timed one counts from when that was due, so that short steps keep their pace.
        // Lateness beyond one frame is forgotten, or a long pause would be followed by a burst.
        var timed = wait.What is Wait.Kind.GameSeconds or Wait.Kind.RealSeconds && due > 0;
        var frame = wait.What == Wait.Kind.RealSeconds ? Clock.RealDelta : Clock.Delta;
        var from = timed ? Math.Max(due, Now - frame) : -1;
        var kind = wait.What;

        inside = true;
        var more = false;
        try
        {
            more = Routine.MoveNext();
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
        inside = false;

        if (!more || !IsRunning)
        {
            IsRunning = false;
            Leave();
            return;
        }
        wait = Routine.Current;
        due = (wait.What == kind && from >= 0 ? from : Now) + wait.Length;
    }

    private double Now => wait.What == Wait.Kind.RealSeconds ? Clock.ActiveTime : Clock.Time;

    /// <summary>Runs the routine's <c>finally</c> blocks.</summary>
    private void Leave()
    {
        try
        {
            Routine.Dispose();
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
    }

    private bool IsOver() =>
        wait.What switch
        {
            // A small tolerance, so that sums of sixtieths do not slip by a frame.
            Wait.Kind.GameSeconds or Wait.Kind.RealSeconds => Now >= due - 1e-6,
            Wait.Kind.Task => wait.After is not { IsRunning: true },
            Wait.Kind.Condition => wait.Condition!(),
            _ => true,
        };
}
