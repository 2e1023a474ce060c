namespace Vitrail.Engine;

/// <summary>The shared runner. Its tasks end with the scene; those of other runners do not.</summary>
public static class Tasks
{
    private static readonly RunState<List<TaskRunner>> Runners = new(() => []);
    private static readonly RunState<TaskRunner> Default = new(() => SceneObject.Create("Tasks", survives: true).Add<TaskRunner>());
    private static readonly RunState<double> FixedTime = new(() => 0);

    /// <summary>Starts a routine; its first step runs inside this call. It ends with its owner, a scene object or component.</summary>
    public static TaskHandle Run(IEnumerator<Wait> routine, Segment segment = Segment.Update, object? owner = null, string? tag = null) =>
        Default.Value.Run(routine, segment, owner, tag);

    /// <summary>Calls an action after the given number of game seconds.</summary>
    public static TaskHandle WaitThenInvoke(double seconds, Action action, object? owner = null) =>
        InvokeAfter(Wait.Seconds(seconds), action, owner);

    /// <summary>Calls an action when tasks run next, never inside this call.</summary>
    public static TaskHandle WaitNextFrameThenInvoke(Action action, object? owner = null) => InvokeAfter(Wait.Frame, action, owner);

    /// <summary>Calls an action when another task has ended.</summary>
    public static TaskHandle WaitUnitDone(TaskHandle task, Action action, object? owner = null) =>
        InvokeAfter(Wait.For(task), action, owner);

    private static TaskHandle InvokeAfter(Wait wait, Action action, object? owner)
    {
        return Run(Routine(), owner: owner);

        IEnumerator<Wait> Routine()
        {
            yield return wait;
            action();
        }
    }

    internal static void Add(TaskRunner runner) => Runners.Value.Add(runner);

    internal static void Remove(TaskRunner runner) => Runners.Value.Remove(runner);

    internal static void SceneReplaced() => Default.Value.StopAll();

    internal static void RunSegment(Segment segment)
    {
        var runners = Runners.Value;
        for (var i = 0; i < runners.Count; i++)
            runners[i].RunSegment(segment);
    }

    /// <summary>Runs the fixed segment once for each step of game time that has come due.</summary>
    internal static void RunFixedSteps()
    {
        while (FixedTime.Value + Clock.FixedStep <= Clock.Time + 1e-9)
        {
            FixedTime.Value += Clock.FixedStep;
            RunSegment(Segment.Fixed);
        }
    }
}
