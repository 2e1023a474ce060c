using System.Collections.Concurrent;

namespace Vitrail.Engine;

/// <summary>Actions from any thread that the game's thread runs at the start of its next frame.</summary>
public static class MainThread
{
    private static ConcurrentQueue<Action> queue = new();

    public static void Enqueue(Action action) => queue.Enqueue(action);

    /// <summary>Clears what an earlier run left. Not a <see cref="RunState{T}"/>, because other threads use it too.</summary>
    internal static void Open() => queue = new();

    /// <summary>Runs until the queue is empty, actions queued meanwhile included.</summary>
    internal static void RunQueued()
    {
        while (queue.TryDequeue(out var action))
            Log.Guard(action);
    }
}
