using System.Text;

namespace Vitrail.Foundation;

/// <summary>Measures a task and its steps, and logs their durations.</summary>
public sealed class TimeReport
{
    private int id;

    public Tracker Start(string name) => new(++id, name);

    public Tracker StartSubOperation(Tracker main, string subOperationName)
    {
        var tracker = Start(subOperationName);
        main.Steps.Add(tracker);
        return tracker;
    }

    /// <summary>Ends the work with all its steps.</summary>
    public FullReport Stop(Tracker tracker)
    {
        tracker.Stop();
        return new(tracker);
    }

    /// <summary>One piece of work that is being measured.</summary>
    public sealed class Tracker
    {
        private static TimeProvider Watch => EngineRun.Settings.TimeProvider;
        private readonly long started = Watch.GetTimestamp();
        private TimeSpan? elapsed;

        internal Tracker(int id, string name) => (Id, Name) = (id, name);

        public int Id { get; }
        public string Name { get; }

        internal List<Tracker> Steps { get; } = [];
        internal long Milliseconds => (long)(elapsed ?? Watch.GetElapsedTime(started)).TotalMilliseconds;

        internal void Stop()
        {
            elapsed ??= Watch.GetElapsedTime(started);
            foreach (var step in Steps)
                step.Stop();
        }
    }

    /// <summary>The measures as one text, each step one tab further in and with its share of what it belongs to.</summary>
    public sealed class FullReport(Tracker root)
    {
        public void Print() => DLog.Log(this);

        public override string ToString()
        {
            var content = new StringBuilder("Time report for ");
            Write(content, root, level: 0, total: null);
            return content.ToString();
        }

        private static void Write(StringBuilder content, Tracker tracker, int level, long? total)
        {
            content.Append('\t', level).Append($"'{tracker.Name}': {tracker.Milliseconds} millis");
            if (total != null)
                content.Append($" ({100f * tracker.Milliseconds / total:0.##}%)");
            content.Append('\n');
            foreach (var step in tracker.Steps)
                Write(content, step, level + 1, tracker.Milliseconds);
        }
    }
}
