/*
 * Queues callbacks posted from any thread and runs them in order when EngineRun.Step calls
 * RunPosted. Send also goes through that queue and blocks until its callback has run, unless it is
 * already on the frame thread.
 */
using System.Collections.Concurrent;

namespace Vitrail.Engine;

/// <summary>Brings the continuations of awaited work back to the game's thread, once a frame.</summary>
internal sealed class FrameContext : SynchronizationContext
{
    private readonly ConcurrentQueue<(SendOrPostCallback Callback, object? State)> posted = new();
    private int thread = System.Environment.CurrentManagedThreadId;

    public override void Post(SendOrPostCallback callback, object? state) => posted.Enqueue((callback, state));

    public override void Send(SendOrPostCallback callback, object? state)
    {
        // This thread is the one that empties the queue, so waiting here would block forever.
        if (System.Environment.CurrentManagedThreadId == thread)
        {
            callback(state);
            return;
        }
        using var done = new ManualResetEventSlim();
        Post(
            _ =>
            {
                try
                {
                    callback(state);
                }
                finally
                {
                    // Releases the waiting thread even if the callback throws; RunPosted logs the
                    // exception, and the caller of Send does not see it.
                    done.Set();
                }
            },
            null
        );
        done.Wait();
    }

    /// <summary>
    /// The base method returns a plain context, whose Post would use the thread pool.
    /// </summary>
    public override SynchronizationContext CreateCopy() => this;

    /// <summary>Runs what was queued when the frame began; anything posted meanwhile waits for the next frame.</summary>
    public void RunPosted()
    {
        thread = System.Environment.CurrentManagedThreadId;
        for (var left = posted.Count; left > 0 && posted.TryDequeue(out var next); left--)
        {
            try
            {
                next.Callback(next.State);
            }
            catch (Exception error)
            {
                Log.Error(error);
            }
        }
    }
}
