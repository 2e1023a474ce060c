namespace Orvik;

/// <summary>
/// A numbered handle that components are attached to. Objects and ids are used again for later entities; only <see cref="UniqueId"/>
/// distinguishes them. Changes reach the systems in the world's next step.
/// </summary>
public sealed class Entity
{
    private readonly EntityWorld entityWorld;
    private readonly EntityManager entityManager;

    internal Entity(EntityWorld world, int id)
    {
        entityWorld = world;
        entityManager = world.EntityManager;
        Id = id;
    }

    /// <summary>The place in all tables.</summary>
    public int Id { get; }

    public long UniqueId { get; internal set; }

    /// <summary>Systems leave a disabled entity alone. Call <see cref="Refresh"/> after a change.</summary>
    public bool IsEnabled { get; set; } = true;

    /// <summary>Will be gone after the next step.</summary>
    public bool DeletingState { get; internal set; }

    /// <summary>A change has not reached the systems yet.</summary>
    public bool RefreshingState { get; internal set; }

    /// <summary>The systems that have the entity as a member.</summary>
    public Bits SystemBits { get; private set; }

    /// <summary>The types of the entity's components.</summary>
    public Bits TypeBits { get; internal set; }

    /// <summary>Whether it is in the world. False for a reference that outlived its entity, until the object is reused.</summary>
    public bool IsActive => entityManager.GetEntity(Id) == this;

    /// <summary>The side that the entity belongs to.</summary>
    public string? Group
    {
        get => entityWorld.GroupManager.GetGroupOf(this);
        set => entityWorld.GroupManager.Set(value, this);
    }

    /// <summary>A name that no other entity has.</summary>
    public string? Tag
    {
        get => entityWorld.TagManager.GetTagOfEntity(this);
        set
        {
            if (value == Tag)
                return;
            entityWorld.TagManager.Unregister(this);
            if (value != null)
                entityWorld.TagManager.Register(value, this);
        }
    }

    /// <summary>A new bag of the entity's components.</summary>
    public Bag<IComponent> Components => entityManager.GetComponents(this);

    /// <summary>Adds a component under its own class.</summary>
    public void AddComponent(IComponent component) => entityManager.AddComponent(this, component);

    /// <summary>Adds a component under a class named by the caller, which may be a base class of its own.</summary>
    public void AddComponent<T>(T component)
        where T : IComponent => entityManager.AddComponent(this, component, ComponentType<T>.CType);

    /// <summary>Takes a component from the world's pool of its class, lets the caller fill it and adds it.</summary>
    public T AddComponentFromPool<T>(Action<T>? initialize = null)
        where T : ComponentPoolable
    {
        var component = entityWorld.GetComponentFromPool<T>();
        initialize?.Invoke(component);
        AddComponent<T>(component);
        return component;
    }

    /// <summary>The component of a class, or none.</summary>
    public T? GetComponent<T>()
        where T : class, IComponent => (T?)entityManager.GetComponent(this, ComponentType<T>.CType);

    public IComponent? GetComponent(ComponentType type) => entityManager.GetComponent(this, type);

    public bool HasComponent<T>()
        where T : class, IComponent => GetComponent<T>() != null;

    /// <summary>The component is removed in the next step and can be read until then.</summary>
    public void RemoveComponent<T>()
        where T : IComponent => RemoveComponent(ComponentType<T>.CType);

    public void RemoveComponent(ComponentType type) => entityManager.RemoveComponent(this, type);

    /// <summary>The entity is removed at the start of the next step.</summary>
    public void Delete() => entityWorld.DeleteEntity(this);

    /// <summary>Lets the systems look at the entity again.</summary>
    public void Refresh() => entityWorld.RefreshEntity(this);

    public void Reset()
    {
        SystemBits = default;
        TypeBits = default;
        IsEnabled = true;
    }

    public override string ToString() => $"Entity{{{Id}}}";

    internal void AddSystemBit(Bits bit) => SystemBits |= bit;

    internal void RemoveSystemBit(Bits bit) => SystemBits = SystemBits.Without(bit);

    internal void AddTypeBit(Bits bit) => TypeBits |= bit;

    internal void RemoveTypeBit(Bits bit) => TypeBits = TypeBits.Without(bit);
}
