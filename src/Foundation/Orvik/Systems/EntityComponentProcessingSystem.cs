/*
 * Saves subclasses from looking up components themselves, in variants for one to five component
 * types. Each constructor adds its type parameters to the aspect, so membership already depends on
 * them. In a pass, ProcessEntities walks the active entities, fetches each component by type and
 * calls the abstract Process with them in the order of the type parameters.
 */
namespace Orvik;

/// <summary>Passes each entity to its subclass together with the components that it requires in addition to the aspect's.</summary>
public abstract class EntityComponentProcessingSystem<T1>(Aspect aspect) : EntitySystem(aspect.GetAll(typeof(T1)))
    where T1 : class, IComponent
{
    /// <summary>
    /// Starts from the empty aspect, so that T1 is the only component type this class asks for.
    /// </summary>
    protected EntityComponentProcessingSystem()
        : this(Aspect.Empty()) { }

    public abstract void Process(Entity entity, T1 component1);

    protected override void ProcessEntities(EntityMap entities)
    {
        // The null check is waived because the aspect requires T1, and the world takes out marked
        // components only at the start of a step, before it refreshes membership.
        foreach (var entity in entities)
            Process(entity, entity.GetComponent<T1>()!);
    }
}

/// <summary>
/// Both types go into GetAll: an entity with T1 but without T2 doesn't become a member and isn't
/// passed to Process.
/// </summary>
public abstract class EntityComponentProcessingSystem<T1, T2>(Aspect aspect) : EntitySystem(aspect.GetAll(typeof(T1), typeof(T2)))
    where T1 : class, IComponent
    where T2 : class, IComponent
{
    protected EntityComponentProcessingSystem()
        : this(Aspect.Empty()) { }

    public abstract void Process(Entity entity, T1 component1, T2 component2);

    protected override void ProcessEntities(EntityMap entities)
    {
        foreach (var entity in entities)
            Process(entity, entity.GetComponent<T1>()!, entity.GetComponent<T2>()!);
    }
}

/// <summary>
/// A subclass that can do without one of the three should not list it here, since its absence keeps
/// the entity out.
/// </summary>
public abstract class EntityComponentProcessingSystem<T1, T2, T3>(Aspect aspect)
    : EntitySystem(aspect.GetAll(typeof(T1), typeof(T2), typeof(T3)))
    where T1 : class, IComponent
    where T2 : class, IComponent
    where T3 : class, IComponent
{
    protected EntityComponentProcessingSystem()
        : this(Aspect.Empty()) { }

    public abstract void Process(Entity entity, T1 component1, T2 component2, T3 component3);

    protected override void ProcessEntities(EntityMap entities)
    {
        foreach (var entity in entities)
            Process(entity, entity.GetComponent<T1>()!, entity.GetComponent<T2>()!, entity.GetComponent<T3>()!);
    }
}

public abstract class EntityComponentProcessingSystem<T1, T2, T3, T4>(Aspect aspect)
    : EntitySystem(aspect.GetAll(typeof(T1), typeof(T2), typeof(T3), typeof(T4)))
    where T1 : class, IComponent
    where T2 : class, IComponent
    where T3 : class, IComponent
    where T4 : class, IComponent
{
    protected EntityComponentProcessingSystem()
        : this(Aspect.Empty()) { }

    public abstract void Process(Entity entity, T1 component1, T2 component2, T3 component3, T4 component4);

    protected override void ProcessEntities(EntityMap entities)
    {
        // The components are looked up again for each entity in each pass, so a replaced component
        // is picked up without any refresh here.
        foreach (var entity in entities)
            Process(entity, entity.GetComponent<T1>()!, entity.GetComponent<T2>()!, entity.GetComponent<T3>()!, entity.GetComponent<T4>()!);
    }
}

/// <summary>
/// The type list given to GetAll and the lookups in ProcessEntities must stay in step, or Process
/// could receive null.
/// </summary>
public abstract class EntityComponentProcessingSystem<T1, T2, T3, T4, T5>(Aspect aspect)
    : EntitySystem(aspect.GetAll(typeof(T1), typeof(T2), typeof(T3), typeof(T4), typeof(T5)))
    where T1 : class, IComponent
    where T2 : class, IComponent
    where T3 : class, IComponent
    where T4 : class, IComponent
    where T5 : class, IComponent
{
    protected EntityComponentProcessingSystem()
        : this(Aspect.Empty()) { }

    public abstract void Process(Entity entity, T1 component1, T2 component2, T3 component3, T4 component4, T5 component5);

    protected override void ProcessEntities(EntityMap entities)
    {
        foreach (var entity in entities)
            Process(
                entity,
                entity.GetComponent<T1>()!,
                entity.GetComponent<T2>()!,
                entity.GetComponent<T3>()!,
                entity.GetComponent<T4>()!,
                entity.GetComponent<T5>()!
            );
    }
}
