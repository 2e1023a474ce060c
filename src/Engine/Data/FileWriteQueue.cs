namespace Vitrail.Engine;

/// <summary>Runs file operations in order on background threads. A run ends only when all have finished.</summary>
public static class FileWriteQueue
{
    private static readonly RunState<Task> Last = new(() => Task.CompletedTask);

    private static int saves;

    /// <summary>A save waits for the disk. What changes meanwhile belongs to the next one.</summary>
    public static bool IsSaving => Volatile.Read(ref saves) > 0;

    public static void Enqueue(Action work) =>
        Last.Value = Last.Value.ContinueWith(
            _ => Log.Guard(work),
            CancellationToken.None,
            TaskContinuationOptions.None,
            TaskScheduler.Default
        );

    public static void EnqueueSave(Action work)
    {
        Interlocked.Increment(ref saves);
        Enqueue(() =>
        {
            try
            {
                work();
            }
            finally
            {
                Interlocked.Decrement(ref saves);
            }
        });
    }

    /// <summary>Waits for all queued writes. Call before reading, moving or deleting the same files.</summary>
    public static void Flush() => Last.Value.Wait();
}
