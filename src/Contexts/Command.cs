namespace Vitrail.Contexts;

/// <summary>
/// The action that a signal triggers. Every dispatch creates a new command, injects the signal's values and the context's bindings, and
/// calls <see cref="Execute"/>; callbacks may use the command long after that.
/// </summary>
public abstract class Command
{
    private CommandSequence? run;
    private State state;

    private enum State
    {
        Running,
        Held,
        Ended,
    }

    [Inject]
    protected InjectionBinder InjectionBinder { get; private set; } = null!;

    public abstract void Execute();

    /// <summary>Holds the sequence until <see cref="Release"/>.</summary>
    protected void Retain()
    {
        if (state == State.Running)
            state = State.Held;
    }

    /// <summary>Resumes the sequence: the following commands run inside this call, unless their context has ended.</summary>
    protected void Release()
    {
        if (state != State.Held)
            return;
        state = State.Ended;
        if (!InjectionBinder.IsClosed)
            run?.Continue();
    }

    /// <summary>Ends the sequence; the commands that follow don't run.</summary>
    protected void Fail()
    {
        state = State.Ended;
        run?.End();
    }

    /// <summary>Returns whether the next command may run immediately.</summary>
    internal bool ExecuteIn(CommandSequence sequence)
    {
        run = sequence;
        Execute();
        if (state != State.Running)
            return false;
        state = State.Ended;
        return true;
    }
}
