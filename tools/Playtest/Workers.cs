using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text.Json;

namespace Vitrail.Playtest;

/// <summary>A process holds one game at a time, so trials go to copies of this program, one line of JSON each way.</summary>
internal static class Workers
{
    public const string Argument = "--worker";

    /// <summary>Real time after which a worker counts as hung.</summary>
    private static readonly TimeSpan Timeout = TimeSpan.FromMinutes(5);

    /// <summary>Yields the results in the order of the trials, each as soon as it is known.</summary>
    public static IEnumerable<TrialResult> Run(List<Trial> trials, int processes)
    {
        var jobs = trials.ConvertAll(trial => new Job(trial, new()));
        var queue = new ConcurrentQueue<Job>(jobs);
        for (var i = 0; i < Math.Min(processes, jobs.Count); i++)
            new Thread(() => Drain(queue)).Start();
        return jobs.Select(job => job.Result.Task.Result);
    }

    public static void Serve()
    {
        while (Console.ReadLine() is { } line)
            Console.WriteLine(JsonSerializer.Serialize(TrialRun.Play(JsonSerializer.Deserialize<Trial>(line)!)));
    }

    private static void Drain(ConcurrentQueue<Job> queue)
    {
        while (!queue.IsEmpty)
        {
            using var worker = Process.Start(
                new ProcessStartInfo(Environment.ProcessPath!, Argument) { RedirectStandardInput = true, RedirectStandardOutput = true }
            )!;
            while (queue.TryDequeue(out var job) && TryPlay(worker, job)) { }
            worker.Kill();
        }
    }

    /// <summary>False if the worker has crashed or hangs.</summary>
    private static bool TryPlay(Process worker, Job job)
    {
        worker.StandardInput.WriteLine(JsonSerializer.Serialize(job.Trial));
        var answer = worker.StandardOutput.ReadLineAsync();
        var result = answer.Wait(Timeout) && answer.Result is { } line ? JsonSerializer.Deserialize<TrialResult>(line) : null;
        job.Result.SetResult(result ?? new(job.Trial, Outcome.Broken) { Errors = ["The process crashed or hung"] });
        return result != null;
    }

    private sealed record Job(Trial Trial, TaskCompletionSource<TrialResult> Result);
}
