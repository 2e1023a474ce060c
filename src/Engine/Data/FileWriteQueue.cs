namespace Vitrail.Engine;

/// <summary>Runs file operations in order on background threads. A run ends only when all have finished.</summary>
public static class FileWriteQueue
{
    private static readonly RunState<Task> Last = new(() => Task.CompletedTask);

    public static bool IsIdle => Last.Value.IsCompleted;

    public static void Enqueue(Action work) =>
        Last.Value = Last.Value.ContinueWith(
            _ => Log.Guard(work),
            CancellationToken.None,
            TaskContinuationOptions.None,
            TaskScheduler.Default
        );

    /// <summary>Waits for all queued writes. Call before reading, moving or deleting the same files.</summary>
    public static void Flush() => Last.Value.Wait();
}
