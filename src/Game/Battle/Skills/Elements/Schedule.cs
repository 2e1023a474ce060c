namespace Vitrail.Battle;

/// <summary>Steps of a skill that each run once, at their time. Those that are due together run in the order they were added.</summary>
public sealed class Schedule
{
    private readonly List<(float Seconds, Action Run)> pending = [];

    public void Add(float seconds, Action run) => pending.Add((seconds, run));

    public void RunDue(float elapsed)
    {
        for (var i = 0; i < pending.Count; i++)
        {
            var (seconds, run) = pending[i];
            if (elapsed < seconds)
                continue;
            pending.RemoveAt(i--);
            run();
        }
    }
}
