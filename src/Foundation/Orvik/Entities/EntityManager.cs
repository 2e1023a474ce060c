using System.Buffers.Binary;

namespace Orvik;

public delegate void AddedEntityHandler(Entity entity);
public delegate void RemovedEntityHandler(Entity entity);
public delegate void AddedComponentHandler(Entity entity, IComponent component);
public delegate void RemovedComponentHandler(Entity entity, IComponent component);

/// <summary>Creates and reuses entities, stores their components, and raises events for both.</summary>
public sealed class EntityManager
{
    private readonly EntityWorld entityWorld;

    /// <summary>Components by type id, then by entity id.</summary>
    private readonly Bag<Bag<IComponent?>?> componentsByType = new();
    private readonly Queue<(Entity Entity, ComponentType Type)> componentsToBeRemoved = new();
    private readonly Dictionary<long, Entity> uniqueIdToEntities = [];

    /// <summary>Removed, but some system may still hold them.</summary>
    private readonly Bag<Entity> removed = new();
    private readonly Bag<Entity> removedAndAvailable = new();

    /// <summary>Ids of entity objects that were not kept.</summary>
    private readonly Bag<int> identifierPool = new(4);
    private int nextAvailableId;

    internal EntityManager(EntityWorld world)
    {
        entityWorld = world;
        RemovedComponentEvent += ReturnToPool;
    }

    public event AddedEntityHandler? AddedEntityEvent;
    public event RemovedEntityHandler? RemovedEntityEvent;
    public event AddedComponentHandler? AddedComponentEvent;

    /// <summary>
    /// Raised while the component can still be read. A deleted entity loses the component of the most recently registered type first.
    /// </summary>
    public event RemovedComponentHandler? RemovedComponentEvent;

    /// <summary>The entities of the world by id; a free id has an empty slot.</summary>
    public Bag<Entity?> ActiveEntities { get; } = new();

    /// <summary>How many objects of removed entities are kept for later ones.</summary>
    public int RemovedEntitiesRetention { get; set; } = 100;

    /// <summary>Makes an entity, under a random unique id unless one is given. Giving one twice is the caller's fault.</summary>
    public Entity Create(long? uniqueId = null)
    {
        var entity = removedAndAvailable.RemoveLast();
        if (entity != null)
            entity.Reset();
        else
            entity = new(entityWorld, identifierPool.IsEmpty ? nextAvailableId++ : identifierPool.RemoveLast());
        entity.UniqueId = uniqueId ?? RandomId();
        uniqueIdToEntities[entity.UniqueId] = entity;
        ActiveEntities.Set(entity.Id, entity);
        AddedEntityEvent?.Invoke(entity);
        return entity;
    }

    /// <summary>The entity that has an id now, or none.</summary>
    public Entity? GetEntity(int entityId) => (uint)entityId < (uint)ActiveEntities.Capacity ? ActiveEntities.Get(entityId) : null;

    public Entity? GetEntityByUniqueId(long entityUniqueId) => uniqueIdToEntities.GetValueOrDefault(entityUniqueId);

    public bool IsActive(int entityId) => GetEntity(entityId) != null;

    /// <summary>A new bag of the entities that match an aspect, by ascending id.</summary>
    public Bag<Entity> GetEntities(Aspect aspect)
    {
        var found = new Bag<Entity>();
        foreach (var entity in ActiveEntities)
            if (entity != null && aspect.Interests(entity))
                found.Add(entity);
        return found;
    }

    /// <summary>A new bag of the entity's components.</summary>
    public Bag<IComponent> GetComponents(Entity entity)
    {
        var found = new Bag<IComponent>();
        foreach (var components in componentsByType)
            if (Stored(components, entity) is { } component)
                found.Add(component);
        return found;
    }

    internal void AddComponent(Entity entity, IComponent component) =>
        AddComponent(entity, component, ComponentTypeManager.GetTypeFor(component.GetType()));

    internal void AddComponent(Entity entity, IComponent component, ComponentType type)
    {
        // A load may finish after its entity was removed; the next owner of the id must not inherit the component.
        if (!entity.IsActive)
            return;
        if (type.Id >= componentsByType.Capacity)
            componentsByType.Set(type.Id, null);
        var components = componentsByType.Get(type.Id);
        if (components == null)
            componentsByType.Set(type.Id, components = new());
        components.Set(entity.Id, component);
        entity.AddTypeBit(type.Bit);
        AddedComponentEvent?.Invoke(entity, component);
        entityWorld.RefreshEntity(entity);
    }

    internal IComponent? GetComponent(Entity entity, ComponentType type) =>
        type.Id < componentsByType.Capacity ? Stored(componentsByType.Get(type.Id), entity) : null;

    /// <summary>Marks a component for removal in the next step.</summary>
    internal void RemoveComponent(Entity entity, ComponentType type)
    {
        if (entity.IsActive && !componentsToBeRemoved.Contains((entity, type)))
            componentsToBeRemoved.Enqueue((entity, type));
    }

    /// <summary>Takes away what was marked since the last step. What handlers mark meanwhile waits for the next.</summary>
    internal void RemoveMarkedComponents()
    {
        for (var left = componentsToBeRemoved.Count; left > 0; left--)
        {
            var (entity, type) = componentsToBeRemoved.Dequeue();
            if (type.Id >= componentsByType.Count || componentsByType[type.Id] is not { } components || entity.Id >= components.Count)
                continue;
            try
            {
                if (components[entity.Id] is { } component)
                    RemovedComponentEvent?.Invoke(entity, component);
            }
            finally
            {
                entity.RemoveTypeBit(type.Bit);
                entityWorld.RefreshEntity(entity);
                components[entity.Id] = null;
            }
        }
    }

    internal void Remove(Entity entity)
    {
        ActiveEntities[entity.Id] = null;
        RemoveComponentsOfEntity(entity);
        uniqueIdToEntities.Remove(entity.UniqueId);
        removed.Add(entity);
        RemovedEntityEvent?.Invoke(entity);
    }

    /// <summary>Frees the objects and ids of removed entities, once no system holds them any more.</summary>
    internal void RecycleRemoved()
    {
        foreach (var entity in removed)
        {
            entity.DeletingState = false;
            if (removedAndAvailable.Count < RemovedEntitiesRetention)
                removedAndAvailable.Add(entity);
            else
                identifierPool.Add(entity.Id);
        }
        removed.Clear();
    }

    /// <summary>Lets every system look at the entity.</summary>
    internal void Refresh(Entity entity)
    {
        var systems = entityWorld.SystemManager.Systems;
        for (var i = 0; i < systems.Count; i++)
            systems[i].OnChange(entity);
    }

    private static IComponent? Stored(Bag<IComponent?>? components, Entity entity) =>
        components != null && entity.Id < components.Capacity ? components.Get(entity.Id) : null;

    private static long RandomId()
    {
        Span<byte> bytes = stackalloc byte[16];
        Guid.NewGuid().TryWriteBytes(bytes);
        return BinaryPrimitives.ReadInt64LittleEndian(bytes);
    }

    private void RemoveComponentsOfEntity(Entity entity)
    {
        entity.TypeBits = default;
        entityWorld.RefreshEntity(entity);
        for (var id = componentsByType.Count - 1; id >= 0; id--)
        {
            var components = componentsByType[id];
            if (Stored(components, entity) is not { } component)
                continue;
            RemovedComponentEvent?.Invoke(entity, component);
            components![entity.Id] = null;
        }
    }

    private void ReturnToPool(Entity entity, IComponent component)
    {
        if (component is ComponentPoolable { PoolId: >= 0 } poolable)
            entityWorld.GetPool(component.GetType())?.ReturnObject(poolable);
    }
}
