namespace Orvik;

/// <summary>Works through a queue of entities, a fixed number in each pass; the others wait.</summary>
public abstract class QueueProcessingSystem : ProcessingSystem
{
    // Includes the unique id, because the entity object may be reused before it is processed.
    private readonly Queue<(Entity Entity, long UniqueId)> queue = new();

    public int EntitiesToProcessEachFrame { get; set; } = 50;

    public int QueueCount => queue.Count;

    /// <summary>Queues an entity, once more if it waits already.</summary>
    public void AddToQueue(Entity entity) => queue.Enqueue((entity, entity.UniqueId));

    public abstract void Process(Entity entity);

    public override void ProcessSystem()
    {
        for (var left = Math.Min(EntitiesToProcessEachFrame, queue.Count); left > 0; left--)
        {
            var (entity, uniqueId) = queue.Dequeue();
            if (entity.IsActive && entity.UniqueId == uniqueId)
                Process(entity);
        }
    }
}
