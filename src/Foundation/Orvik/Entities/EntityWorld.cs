using System.Reflection;

namespace Orvik;

/// <summary>
/// Entities, their components, and the systems that work on them, stepped once a frame. Removals, deletions and
/// changes of membership wait for the start of the next step; what callbacks cause there waits for the one after it.
/// </summary>
public sealed class EntityWorld
{
    private readonly Bag<Entity> deleted = new();
    private readonly Queue<Entity> refreshed = new();
    private readonly Dictionary<string, IEntityTemplate> entityTemplates = [];
    private readonly OrderedDictionary<Type, IComponentPool<ComponentPoolable>> pools = [];
    private DateTime dateTime = FastDateTime.Now;
    private int poolCleanupDelayCounter;
    private bool isInitialized;

    public EntityWorld(bool isSortedEntities = false, bool processAttributes = false, bool initializeAll = false)
    {
        IsSortedEntities = isSortedEntities;
        EntityManager = new(this);
        SystemManager = new(this);
        if (initializeAll)
            InitializeAll(processAttributes);
    }

    public EntityManager EntityManager { get; }
    public SystemManager SystemManager { get; }
    public TagManager TagManager { get; } = new();
    public GroupManager GroupManager { get; } = new();

    /// <summary>Systems visit their entities by id, not in the order in which they came.</summary>
    public bool IsSortedEntities { get; }

    /// <summary>Whether <see cref="Update(float)"/> does anything; the late systems run all the same.</summary>
    public bool enableUpdate { get; set; } = true;

    /// <summary>Real time between the last step and the call before it, in ticks of 100 ns.</summary>
    public long Delta { get; private set; }

    /// <summary>Game seconds of this step.</summary>
    public float SimTimeDelta { get; private set; }

    /// <summary>Seconds of the last drawing pass.</summary>
    public float ViewTimeDelta { get; private set; }

    /// <summary>Pools are cleaned when more steps than this have passed.</summary>
    public int PoolCleanupDelay { get; set; } = 10;

    /// <summary>A new map of all entities and their components.</summary>
    public Dictionary<Entity, Bag<IComponent>> CurrentState
    {
        get
        {
            var state = new Dictionary<Entity, Bag<IComponent>>();
            foreach (var entity in EntityManager.ActiveEntities)
                if (entity != null)
                    state.Add(entity, entity.Components);
            return state;
        }
    }

    /// <summary>Loads the content of all systems, once.</summary>
    public void InitializeAll(bool processAttributes = false) => Initialize(processAttributes, null);

    /// <summary>Registers the marked classes of some assemblies first.</summary>
    public void InitializeAll(params Assembly[] assembliesToScan) => Initialize(assembliesToScan.Length > 0, assembliesToScan);

    public void UnloadContent() => SystemManager.TerminateAll();

    /// <summary>Plays one step of the given number of game seconds.</summary>
    public void Update(float deltaTime)
    {
        SimTimeDelta = deltaTime;
        Update();
    }

    public void Update()
    {
        var now = FastDateTime.Now;
        var passed = now - dateTime;
        dateTime = now;
        Update(passed.Ticks);
    }

    public void Update(long deltaTicks)
    {
        if (!enableUpdate)
            return;
        Delta = deltaTicks;
        EntityManager.RemoveMarkedComponents();
        CleanPools();
        RemoveDeleted();
        RefreshChanged();
        EntityManager.RecycleRemoved();
        SystemManager.Update();
    }

    public void LateUpdate() => SystemManager.LateUpdate();

    public void Draw(float deltaTime)
    {
        ViewTimeDelta = deltaTime;
        Draw();
    }

    public void Draw() => SystemManager.Draw();

    public Entity CreateEntity(long? entityUniqueId = null) => EntityManager.Create(entityUniqueId);

    public Entity CreateEntityFromTemplate(string entityTemplateTag, params object[] templateArgs) =>
        CreateFromTemplate(null, entityTemplateTag, templateArgs);

    public Entity CreateEntityFromTemplate(long entityUniqueId, string entityTemplateTag, params object[] templateArgs) =>
        CreateFromTemplate(entityUniqueId, entityTemplateTag, templateArgs);

    public Entity? GetEntity(int entityId) => EntityManager.GetEntity(entityId);

    /// <summary>Marks an entity; a second mark, or one for an entity that has gone, does nothing.</summary>
    public void DeleteEntity(Entity entity)
    {
        if (entity.DeletingState || !entity.IsActive)
            return;
        entity.DeletingState = true;
        deleted.Add(entity);
    }

    /// <summary>Makes an entity from a template, or an empty one, with a group and more components.</summary>
    public Entity LoadEntityState(string? templateTag, string? groupName, IEnumerable<IComponent> components, params object[] templateArgs)
    {
        var entity = string.IsNullOrEmpty(templateTag) ? CreateEntity() : CreateEntityFromTemplate(templateTag, -1, templateArgs);
        if (!string.IsNullOrEmpty(groupName))
            entity.Group = groupName;
        foreach (var component in components)
            entity.AddComponent(component);
        return entity;
    }

    /// <summary>Deletes all entities and plays a step.</summary>
    public void Clear()
    {
        foreach (var entity in EntityManager.ActiveEntities)
            entity?.Delete();
        Update();
    }

    public void SetEntityTemplate(string entityTag, IEntityTemplate entityTemplate) => entityTemplates.Add(entityTag, entityTemplate);

    public void SetPool(Type type, IComponentPool<ComponentPoolable> pool) => pools.Add(type, pool);

    public IComponentPool<ComponentPoolable>? GetPool(Type type) => pools.GetValueOrDefault(type);

    public ComponentPoolable GetComponentFromPool(Type type) =>
        GetPool(type)?.New() ?? throw new InvalidOperationException($"There is no pool for the specified type {type.FullName}");

    public T GetComponentFromPool<T>()
        where T : ComponentPoolable => (T)GetComponentFromPool(typeof(T));

    internal void RefreshEntity(Entity entity)
    {
        if (entity.RefreshingState)
            return;
        entity.RefreshingState = true;
        refreshed.Enqueue(entity);
    }

    private void Initialize(bool processAttributes, Assembly[]? assembliesToScan)
    {
        if (isInitialized)
            return;
        SystemManager.InitializeAll(processAttributes, assembliesToScan);
        isInitialized = true;
    }

    private Entity CreateFromTemplate(long? uniqueId, string tag, object[] templateArgs)
    {
        var entity = CreateEntity(uniqueId);
        if (!entityTemplates.TryGetValue(tag, out var template))
            throw new MissingEntityTemplateException(tag);
        entity = template.BuildEntity(entity, this, templateArgs);
        RefreshEntity(entity);
        return entity;
    }

    private void CleanPools()
    {
        if (++poolCleanupDelayCounter <= PoolCleanupDelay)
            return;
        poolCleanupDelayCounter = 0;
        foreach (var (_, pool) in pools)
            pool.CleanUp();
    }

    /// <summary>Removes what was deleted before this step, the last one first.</summary>
    private void RemoveDeleted()
    {
        for (var i = deleted.Count - 1; i >= 0; i--)
        {
            var entity = deleted.Remove(i);
            TagManager.Unregister(entity);
            GroupManager.Remove(entity);
            EntityManager.Remove(entity);
        }
    }

    private void RefreshChanged()
    {
        for (var left = refreshed.Count; left > 0; left--)
        {
            // It leaves the queue last: should a hook fail, the systems after it receive the entity in the next step.
            var entity = refreshed.Peek();
            entity.RefreshingState = false;
            EntityManager.Refresh(entity);
            refreshed.Dequeue();
        }
    }
}
