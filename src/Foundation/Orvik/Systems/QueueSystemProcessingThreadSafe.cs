namespace Orvik;

/// <summary>The queue that all systems of one class share.</summary>
internal sealed class QueueManager<T>
{
    public Lock LockObject { get; } = new();
    public int EntitiesToProcessEachFrame { get; set; } = 50;
    public Queue<T> Queue { get; } = new();

    /// <summary>How many systems share the queue.</summary>
    public int RefCount { get; set; } = 1;
}

/// <summary>
/// Works through a queue that any thread may fill, a fixed number in each pass. All systems of one class share a queue; it lives until the
/// last of them is disposed of. Such a system has no members and runs even when disabled.
/// </summary>
public abstract class QueueSystemProcessingThreadSafe<T> : EntitySystem, IDisposable
{
    private static readonly Dictionary<Type, QueueManager<T>> QueuesManager = [];
    private bool isDisposed;

    protected QueueSystemProcessingThreadSafe()
    {
        Id = GetType();
        lock (QueuesManager)
        {
            if (QueuesManager.TryGetValue(Id, out var shared))
                shared.RefCount++;
            else
                QueuesManager.Add(Id, new());
        }
    }

    /// <summary>The class by which the queue is found.</summary>
    public Type Id { get; }

    public static void AddToQueue(T item, Type systemType)
    {
        var shared = Of(systemType);
        lock (shared.LockObject)
            shared.Queue.Enqueue(item);
    }

    public static int QueueCount(Type systemType)
    {
        var shared = Of(systemType);
        lock (shared.LockObject)
            return shared.Queue.Count;
    }

    public static int GetQueueProcessingLimit(Type systemType)
    {
        var shared = Of(systemType);
        lock (shared.LockObject)
            return shared.EntitiesToProcessEachFrame;
    }

    public static void SetQueueProcessingLimit(int limit, Type systemType)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(limit);
        var shared = Of(systemType);
        lock (shared.LockObject)
            shared.EntitiesToProcessEachFrame = limit;
    }

    public virtual void Process(T item) { }

    public override void OnChange(Entity entity) { }

    public override void Process()
    {
        var shared = Of(Id);
        T[] batch;
        lock (shared.LockObject)
        {
            batch = new T[Math.Min(shared.EntitiesToProcessEachFrame, shared.Queue.Count)];
            for (var i = 0; i < batch.Length; i++)
                batch[i] = shared.Queue.Dequeue();
        }
        foreach (var item in batch)
            Process(item);
    }

    public void Dispose()
    {
        if (isDisposed)
            return;
        isDisposed = true;
        lock (QueuesManager)
            if (--QueuesManager[Id].RefCount == 0)
                QueuesManager.Remove(Id);
        GC.SuppressFinalize(this);
    }

    private static QueueManager<T> Of(Type systemType)
    {
        lock (QueuesManager)
            return QueuesManager[systemType];
    }
}

/// <summary>A shared queue of entities.</summary>
public abstract class QueueSystemProcessingThreadSafe : QueueSystemProcessingThreadSafe<Entity>;
