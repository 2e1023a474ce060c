namespace Vitrail.Engine;

/// <summary>When a frame runs a task: before clips move the joints, after that, or once for each fixed step of game time.</summary>
public enum Segment
{
    Update,
    Late,
    Fixed,
}

/// <summary>What a routine waits for before it continues.</summary>
public readonly struct Wait
{
    internal enum Kind
    {
        Frame,
        GameSeconds,
        RealSeconds,
        Task,
        Condition,
    }

    private Wait(Kind kind, double seconds = 0, TaskHandle? task = null, Func<bool>? condition = null) =>
        (What, Length, After, Condition) = (kind, seconds, task, condition);

    internal Kind What { get; }
    internal double Length { get; }
    internal TaskHandle? After { get; }
    internal Func<bool>? Condition { get; }

    /// <summary>Until the next run of the task's segment.</summary>
    public static Wait Frame => default;

    /// <summary>Game seconds: longer in slow motion, endless while the game is paused.</summary>
    public static Wait Seconds(double seconds) => new(Kind.GameSeconds, seconds);

    /// <summary>Seconds of <see cref="Clock.ActiveTime"/>, whatever the time scale.</summary>
    public static Wait RealSeconds(double seconds) => new(Kind.RealSeconds, seconds);

    /// <summary>Until another task has ended or was stopped.</summary>
    public static Wait For(TaskHandle task) => new(Kind.Task, task: task);

    /// <summary>Tested once a frame.</summary>
    public static Wait Until(Func<bool> condition) => new(Kind.Condition, condition: condition);

    public static Wait For(Promise promise) => Until(() => !promise.IsPending);
}
