/*
 * Owns the entity world and takes each entity from its template to completion. CreateEntity_
 * settles the unique id, Build runs the template, and WaitForParts joins the promises of the
 * components. On success OnCreationComplete enables and announces the entity; on failure its body
 * is destroyed and the entity is deleted. The lookups share the IsCompleted test, which is how
 * waiting entities stay hidden from callers.
 */
namespace Vitrail.Battle;

/// <summary>
/// Creates the entities of one battle. Parts of an entity may load asynchronously; until all are ready, systems skip it and queries do not
/// find it. An entity that cannot be completed is removed again.
/// </summary>
public sealed class PromiseWorld
{
    /// <summary>
    /// The last unique id taken; 0 before the first entity, so ids start at 1.
    /// </summary>
    private uint entityUniqueId;

    public PromiseWorld()
    {
        Register(TemplateName.Hero, new HeroTemplate());
        Register(TemplateName.Monster, new MonsterTemplate());
        Register(TemplateName.Boss, new BossTemplate());
        Register(TemplateName.Projectile, new ProjectileTemplate());
        Register(TemplateName.Pet, new PetTemplate());
    }

    /// <summary>An entity is complete.</summary>
    public event EventHandler<EntityCreationEventArg>? EntityCreationEventHandler;

    public EntityWorld EntityWorld { get; } = new(isSortedEntities: false, processAttributes: true, initializeAll: false);

    /// <summary>
    /// The entity may still be waiting for parts; its <see cref="EntityCreationPromiseComponent"/> resolves when it is ready.
    /// </summary>
    /// <param name="uniqueId">Must be higher than all before; without one the next is taken.</param>
    public Entity CreateEntity(uint? uniqueId, TemplateName templateName, TemplateArgs args) =>
        CreateEntity_(uniqueId, templateName, args).Entity;

    public Promise<Entity> CreateEntityAsPromise(uint? uniqueId, TemplateName templateName, TemplateArgs args) =>
        CreateEntity_(uniqueId, templateName, args).Ready;

    /// <summary>The id that the next entity will get; asking doesn't reserve it.</summary>
    public uint ObtainNextEntityUniqueId() => entityUniqueId + 1;

    /// <summary>
    /// Takes the id that the world itself assigns, not the unique id given at creation.
    /// </summary>
    public Entity? GetEntityById(int entityId) => OnlyCompleted(EntityWorld.GetEntity(entityId));

    public Entity? GetEntityByUniqueId(long entityUniqueId) => OnlyCompleted(EntityWorld.EntityManager.GetEntityByUniqueId(entityUniqueId));

    public Entity? GetEntityByTag(string tag, EntityType type) =>
        OnlyCompleted(EntityWorld.TagManager.GetEntity(tag)) is { } entity && IsOfType(entity, type) ? entity : null;

    public Bag<Entity> GetEntities(Aspect aspect) => Completed(EntityWorld.EntityManager.GetEntities(aspect));

    public Bag<Entity> GetEntitiesByAspect(Aspect aspect, EntityType type) =>
        Completed(EntityWorld.EntityManager.GetEntities(aspect), type);

    public Bag<Entity> GetEntitiesByGroup(string group, EntityType type) => Completed(EntityWorld.GroupManager.GetEntities(group), type);

    /// <summary>For callers that walk a group in every frame and cannot afford a new bag.</summary>
    public static bool IsCompleted(Entity entity, EntityType type) => IsCompleted(entity) && IsOfType(entity, type);

    /// <summary>
    /// The enum name is the key under which Build asks for the template, so both places must form
    /// it alike.
    /// </summary>
    private void Register(TemplateName name, IEntityTemplate template) => EntityWorld.SetEntityTemplate(name.ToString(), template);

    private (Entity Entity, Promise<Entity> Ready) CreateEntity_(uint? uniqueId, TemplateName templateName, TemplateArgs args)
    {
        // A null id passes, because a comparison with null is false.
        if (uniqueId <= entityUniqueId)
        {
            throw new ArgumentException(
                $"Invalid UniqueId of {uniqueId}. Current used value of entityUniqueId is {entityUniqueId}. Try to obtain id from PromiseWorld"
            );
        }
        // With 7 as the last id, null gives 8, while an explicit 12 gives 12 and makes 13 the
        // next. The counter moves before the build, so a failed build uses up its id.
        var id = entityUniqueId = uniqueId ?? entityUniqueId + 1;
        var entity = Build(id, templateName, args);
        // Must come before WaitForParts, which may complete and enable the entity at once if its
        // parts are ready.
        entity.IsEnabled = false;
        return (entity, WaitForParts(entity));
    }

    private Entity Build(uint id, TemplateName templateName, TemplateArgs args)
    {
        try
        {
            return EntityWorld.CreateEntityFromTemplate(id, templateName.ToString(), args);
        }
        catch
        {
            // The template threw midway, so the entity may already be in the world with some
            // components. Its body, if it got that far, is released first, then the entity is
            // deleted and the caller gets the exception.
            if (EntityWorld.EntityManager.GetEntityByUniqueId(id) is { } halfBuilt)
            {
                halfBuilt.GetComponent<EntitySceneObjectComponent>()?.Destroy();
                Remove(halfBuilt);
            }
            throw;
        }
    }

    /// <summary>
    /// The template must have added both components fetched here. They and the id are captured now,
    /// because by the time the promises settle the entity object may stand for another entity.
    /// </summary>
    private Promise<Entity> WaitForParts(Entity entity)
    {
        var ready = new Promise<Entity>();
        var uniqueId = entity.UniqueId;
        var body = entity.GetComponent<EntitySceneObjectComponent>()!;
        var completion = entity.GetComponent<EntityCreationPromiseComponent>()!;
        ready
            .Then(
                OnCreationComplete,
                reason =>
                {
                    body.Destroy();
                    // Without this check a late failure could delete the entity that now uses the
                    // same object.
                    if (IsThere())
                        Remove(entity);
                    completion.OnCreationFailed(reason);
                }
            )
            .Done();
        ObtainAllPromisesFromEntityComponents(entity)
            .Then(() =>
            {
                // All parts arrived, but the entity was removed meanwhile; throwing leads to the
                // failure branch, which releases the body.
                if (!IsThere())
                    throw new EntityCreationException($"Entity {uniqueId} left the world before it was complete");
            })
            .Then(() => ready.Resolve(entity), ready.Reject);
        return ready;

        // The object may have been reused for another entity.
        bool IsThere() => entity.IsActive && entity.UniqueId == uniqueId;
    }

    /// <summary>
    /// Covers the components present at this moment; one added later is not waited for.
    /// </summary>
    private static Promise ObtainAllPromisesFromEntityComponents(Entity entity) =>
        Promise.All(entity.Components.OfType<PromiseComponent>().Select(component => component.GetCreationPromise()));

    /// <summary>
    /// Enables and refreshes the entity before its body is shown, and raises the event last, so
    /// listeners meet an entity that is set up and visible.
    /// </summary>
    private void OnCreationComplete(Entity entity)
    {
        entity.IsEnabled = true;
        entity.Refresh();
        entity.GetComponent<EntitySceneObjectComponent>()!.OnCreationComplete();
        entity.GetComponent<EntityCreationPromiseComponent>()!.OnCreationComplete();
        EntityCreationEventHandler?.Invoke(this, new(entity));
    }

    private static void Remove(Entity entity)
    {
        entity.IsEnabled = false;
        entity.Delete();
    }

    private static Entity? OnlyCompleted(Entity? entity) => entity != null && IsCompleted(entity) ? entity : null;

    /// <summary>
    /// Copies the matches into a new bag, so the caller can change the result without touching the
    /// world's own bag. A null type accepts every type.
    /// </summary>
    private static Bag<Entity> Completed(Bag<Entity> entities, EntityType? type = null)
    {
        var completed = new Bag<Entity>();
        foreach (var entity in entities)
            if (IsCompleted(entity) && (type == null || IsOfType(entity, type.Value)))
                completed.Add(entity);
        return completed;
    }

    /// <summary>
    /// An entity without the creation component counts as incomplete.
    /// </summary>
    private static bool IsCompleted(Entity entity) => entity.GetComponent<EntityCreationPromiseComponent>() is { IsCompleted: true };

    /// <summary>
    /// False for an entity that has no type component.
    /// </summary>
    private static bool IsOfType(Entity entity, EntityType type) => entity.GetComponent<EntityTypeComponent>()?.Type == type;
}
