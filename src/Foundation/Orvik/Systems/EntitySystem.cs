using Vitrail.Engine;

namespace Orvik;

/// <summary>
/// Works on the entities that match its aspect. Every such entity is a member; those that are enabled are active too, and only they are
/// processed.
/// </summary>
public abstract class EntitySystem
{
    private static readonly RunState<BlackBoard> Shared = new(() => new());

    private EntityMap actives = new(isSorted: false);

    protected EntitySystem()
        : this(Aspect.Empty()) { }

    protected EntitySystem(Aspect aspect) => Aspect = aspect;

    /// <summary>One for all systems.</summary>
    public static BlackBoard BlackBoard
    {
        get => Shared.Value;
        protected set => Shared.Value = value;
    }

    public Aspect Aspect { get; }

    /// <summary>The bit by which entities remember the system.</summary>
    public Bits Bit { get; internal set; }

    public bool IsEnabled { get; set; } = true;

    public EntityMap ActiveEntities => actives;

    public EntityWorld EntityWorld
    {
        get;
        internal set
        {
            field = value;
            actives = new(value.IsSortedEntities);
        }
    } = null!;

    public virtual void LoadContent() { }

    public virtual void UnloadContent() { }

    /// <summary>The entity became a member.</summary>
    public virtual void OnAdded(Entity entity) { }

    /// <summary>The entity became active.</summary>
    public virtual void OnEnabled(Entity entity) { }

    /// <summary>The entity is no longer active.</summary>
    public virtual void OnDisabled(Entity entity) { }

    /// <summary>The entity is no longer a member.</summary>
    public virtual void OnRemoved(Entity entity) { }

    /// <summary>Brings membership up to date after something about the entity has changed.</summary>
    public virtual void OnChange(Entity entity)
    {
        var isMember = entity.SystemBits.ContainsAll(Bit);
        var isWanted = entity.IsActive && Aspect.Interests(entity);
        if (isWanted && !isMember)
            Add(entity);
        else if (isMember && !isWanted)
            Remove(entity);
        else if (isMember && entity.IsEnabled)
            Enable(entity);
        else if (isMember)
            Disable(entity);
    }

    /// <summary>One pass of the system's layer.</summary>
    public virtual void Process()
    {
        if (!CheckProcessing())
            return;
        Begin();
        ProcessEntities(actives);
        End();
    }

    public void Toggle() => IsEnabled = !IsEnabled;

    protected virtual bool CheckProcessing() => IsEnabled;

    protected virtual void Begin() { }

    protected virtual void ProcessEntities(EntityMap entities) { }

    protected virtual void End() { }

    protected virtual bool Interests(Entity entity) => Aspect.Interests(entity);

    protected void Add(Entity entity)
    {
        entity.AddSystemBit(Bit);
        if (entity.IsEnabled)
            Enable(entity);
        OnAdded(entity);
    }

    protected void Remove(Entity entity)
    {
        entity.RemoveSystemBit(Bit);
        Disable(entity);
        OnRemoved(entity);
    }

    private void Enable(Entity entity)
    {
        if (actives.Contains(entity))
            return;
        actives.Add(entity);
        OnEnabled(entity);
    }

    private void Disable(Entity entity)
    {
        if (!actives.Contains(entity))
            return;
        actives.Remove(entity);
        OnDisabled(entity);
    }
}
