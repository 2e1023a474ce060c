namespace Vitrail.Engine;

/// <summary>Runs routines once a frame, in the order in which they were started.</summary>
public sealed class TaskRunner : Component
{
    private readonly List<TaskHandle> tasks = [];
    private readonly List<TaskHandle> started = [];

    /// <summary>Starts a routine; its first step runs inside this call.</summary>
    public TaskHandle Run(IEnumerator<Wait> routine, Segment segment = Segment.Update, object? owner = null, string? tag = null)
    {
        var task = new TaskHandle(routine, segment, owner, tag);
        started.Add(task);
        task.Advance();
        return task;
    }

    public void StopTagged(string tag)
    {
        foreach (var task in tasks.Concat(started).Where(task => task.Tag == tag).ToArray())
            task.Stop();
    }

    public void StopAll()
    {
        foreach (var task in tasks.Concat(started).ToArray())
            task.Stop();
    }

    protected internal override void OnCreated() => Tasks.Add(this);

    protected internal override void OnDestroyed()
    {
        StopAll();
        Tasks.Remove(this);
    }

    internal void RunSegment(Segment segment)
    {
        // Routines that start during the pass join after it: their first step has just run.
        tasks.AddRange(started);
        started.Clear();
        for (var i = 0; i < tasks.Count; i++)
            if (tasks[i].Segment == segment)
                tasks[i].Run();
        tasks.RemoveAll(task => !task.IsRunning);
    }
}
