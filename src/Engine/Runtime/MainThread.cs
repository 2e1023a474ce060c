using System.Collections.Concurrent;

namespace Vitrail.Engine;

/// <summary>Actions from any thread that the game's thread runs at the start of its next frame.</summary>
public static class MainThread
{
    private static readonly RunState<ConcurrentQueue<Action>> Queue = new(() => new());

    public static void Enqueue(Action action) => Queue.Value.Enqueue(action);

    /// <summary>Runs until the queue is empty, actions queued meanwhile included.</summary>
    internal static void RunQueued()
    {
        while (Queue.Value.TryDequeue(out var action))
        {
            try
            {
                action();
            }
            catch (Exception error)
            {
                Log.Error(error);
            }
        }
    }
}
