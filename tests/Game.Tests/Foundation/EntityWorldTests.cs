/*
 * Pins down the exact order in which an entity world applies changes and tells its systems and
 * listeners about them. Two Walkers with different aspects, together with the world's own events,
 * write to one log; Step runs a single update, returns the log as a string and empties it.
 * Component changes and deletions wait for the next update, whereas "new" is logged at the moment
 * of creation. An expected string therefore starts with what happened between two steps, followed
 * by the calls to the systems and then the processing by layer.
 */
namespace Vitrail.Game.Tests;

public sealed class EntityWorldTests : ContentRun
{
    private sealed class Body : IComponent;

    private sealed class Mind : IComponent;

    private sealed class Wings : IComponent;

    /// <summary>Records all its callbacks.</summary>
    private sealed class Walker(string name, List<string> log, Aspect aspect)
        : EntityProcessingSystemWithTime(aspect, subscribeSimTime: true)
    {
        /// <summary>
        /// Runs after the entry is logged, so a test can change the world or throw from inside the
        /// callback.
        /// </summary>
        public Action<Entity>? WhenAdded { get; set; }

        public override void OnAdded(Entity entity)
        {
            log.Add($"{name} adds {entity.Id}");
            WhenAdded?.Invoke(entity);
        }

        public override void OnEnabled(Entity entity) => log.Add($"{name} on {entity.Id}");

        public override void OnDisabled(Entity entity) => log.Add($"{name} off {entity.Id}");

        public override void OnRemoved(Entity entity) => log.Add($"{name} drops {entity.Id}");

        public override void Process(Entity entity, float deltaTime) => log.Add($"{name} {entity.Id}");
    }

    private readonly List<string> log = [];
    private readonly EntityWorld world;
    private readonly Walker walk,
        fly;

    /// <summary>
    /// The comparison of ids also fixes them: operands are evaluated from left to right, so Body
    /// gets its number before Mind if neither was used yet. The expected "loses Mind, loses Body"
    /// depends on that.
    /// </summary>
    public EntityWorldTests()
    {
        // Types are numbered by their first use, and a deleted entity loses the youngest first.
        Assert.True(Run != null && ComponentTypeManager.GetId<Body>() < ComponentTypeManager.GetId<Mind>());
        world = new();
        // An entity with Mind belongs to exactly one of the two systems: to walk if it has Body as
        // well, to fly if it has not. Fly is set second but has the lower layer, so it processes
        // first.
        walk = world.SystemManager.SetSystem(new Walker("walk", log, Aspect.All(typeof(Body), typeof(Mind))), GameLoopType.Update, 20);
        fly = world.SystemManager.SetSystem(
            new Walker("fly", log, Aspect.One(typeof(Wings), typeof(Mind)).GetExclude(typeof(Body))),
            GameLoopType.Update,
            1
        );
        world.EntityManager.AddedEntityEvent += entity => log.Add($"new {entity.Id}");
        world.EntityManager.RemovedEntityEvent += entity => log.Add($"gone {entity.Id}");
        world.EntityManager.RemovedComponentEvent += (entity, component) => log.Add($"{entity.Id} loses {component.GetType().Name}");
    }

    private Entity Create(params IComponent[] components)
    {
        var entity = world.CreateEntity();
        foreach (var component in components)
            entity.AddComponent(component);
        return entity;
    }

    /// <summary>
    /// If the update throws, the log is not emptied, and the test has to clear it.
    /// </summary>
    private string Step()
    {
        world.Update(1 / 60f);
        var seen = string.Join(", ", log);
        log.Clear();
        return seen;
    }

    [Fact]
    public void Changes_reach_the_systems_in_the_next_step_and_in_order()
    {
        var (a, b, c) = (Create(new Body(), new Mind()), Create(new Body()), Create(new Mind()));
        Assert.Equal("new 0, new 1, new 2, walk on 0, walk adds 0, fly on 2, fly adds 2, fly 2, walk 0", Step());

        b.AddComponent(new Mind());
        c.AddComponent(new Body());
        c.RemoveComponent<Mind>();
        // Removing twice before the step is harmless: the component stays visible until then and
        // its loss is reported once.
        c.RemoveComponent<Mind>();
        Assert.True(c.HasComponent<Mind>());
        Assert.Equal("2 loses Mind, walk on 1, walk adds 1, fly off 2, fly drops 2, walk 0, walk 1", Step());
        Assert.False(c.HasComponent<Mind>());

        a.IsEnabled = false;
        // Setting IsEnabled is followed by Refresh to announce the change. A disabled entity is
        // switched off but not dropped, so it later comes back with "on" and no "adds".
        a.Refresh();
        Assert.Equal("walk off 0, walk 1", Step());
        c.AddComponent(new Mind());
        a.IsEnabled = true;
        a.Refresh();
        // A new entity takes the slot of the last one removed.
        Assert.Equal("walk on 2, walk adds 2, walk on 0, walk 2, walk 1, walk 0", Step());

        var uniqueId = a.UniqueId;
        (a.Group, b.Group, c.Group, a.Tag) = ("A", "A", "A", "first");
        // The second Delete has no effect of its own. Entity 2 is deleted last but worked off
        // first, and until the step both keep their components.
        a.Delete();
        a.Delete();
        c.Delete();
        Assert.True(a.IsActive && a.HasComponent<Body>());
        Assert.Equal(
            "2 loses Mind, 2 loses Body, gone 2, 0 loses Mind, 0 loses Body, gone 0, walk off 2, walk drops 2, walk off 0, walk drops 0, walk 1",
            Step()
        );
        Assert.Equal([b], world.GroupManager.GetEntities("A"));
        Assert.Null(world.TagManager.GetEntity("first"));
        Assert.Null(world.EntityManager.GetEntityByUniqueId(uniqueId));

        // A late change for a removed entity must not affect the next one with its id.
        a.AddComponent(new Wings());
        a.Delete();
        var next = Create();
        // The object and its id are reused, so only UniqueId tells the new entity from the old
        // one.
        Assert.Same(a, next);
        Assert.True(
            next is { Id: 0, Group: null, Tag: null, IsEnabled: true, DeletingState: false }
                && next.UniqueId != uniqueId
                && next.Components.IsEmpty
        );
        Assert.Equal("new 0, walk 1", Step());
        Assert.True(next.IsActive);
    }

    [Fact]
    public void Callbacks_may_change_the_world_that_calls_them()
    {
        var first = Create(new Body(), new Mind());
        // Removing Body in the callback takes effect one step later, so walk still processes the
        // entity in the current step.
        walk.WhenAdded = entity => entity.RemoveComponent<Body>();
        Assert.Equal("new 0, walk on 0, walk adds 0, walk 0", Step());
        Assert.Equal("0 loses Body, walk off 0, walk drops 0, fly on 0, fly adds 0, fly 0", Step());
        walk.WhenAdded = null;

        // Its successor matches other systems and must not be mistaken for it.
        Entity? successor = null;
        var second = Create(new Mind());
        Step();
        // Deleting the entity again inside its own removal event must not report it twice. The
        // successor gets id 2, as id 0 is not free yet at that moment. The second entity is no
        // longer processed in this step, but is removed only in the next.
        world.EntityManager.RemovedEntityEvent += entity =>
        {
            entity.Delete();
            if (entity != first)
                return;
            successor = Create(new Body(), new Mind());
            second.Delete();
        };
        first.Delete();
        Assert.Equal("0 loses Mind, gone 0, new 2, fly off 0, fly drops 0, walk on 2, walk adds 2, walk 2", Step());
        Assert.Same(successor, world.EntityManager.GetEntityByUniqueId(successor!.UniqueId));
        Assert.Equal("1 loses Mind, gone 1, fly off 1, fly drops 1, walk 2", Step());
        // Freed ids are reused with the latest first, 1 before 0. Id 2 still belongs to the
        // successor, so the third entity gets the new id 3.
        Assert.Equal([1, 0, 3], Enumerable.Range(0, 3).Select(_ => Create().Id));
    }

    [Fact]
    public void A_callback_that_fails_costs_one_step()
    {
        var (a, b) = (Create(new Mind()), Create(new Body(), new Mind()));
        fly.WhenAdded = _ => throw new InvalidOperationException("broken");
        Assert.Throws<InvalidOperationException>(() => Step());
        log.Clear();
        // The entity whose callback threw is a member of fly all the same and is not announced
        // again; changes that were still waiting are applied now.
        Assert.Equal("walk on 1, walk adds 1, fly 0, walk 1", Step());

        // Kept in a variable so that the same delegate can be unsubscribed later.
        RemovedComponentHandler fail = (_, _) => throw new InvalidOperationException("broken");
        world.EntityManager.RemovedComponentEvent += fail;
        b.RemoveComponent<Body>();
        Assert.Throws<InvalidOperationException>(() => Step());
        log.Clear();
        // Entity 1 is about to join fly, and the callback would throw again.
        fly.WhenAdded = null;
        Assert.Equal("walk off 1, walk drops 1, fly on 1, fly adds 1, fly 0, fly 1", Step());
        a.Delete();
        b.Delete();
        Assert.Throws<InvalidOperationException>(() => Step());
        world.EntityManager.RemovedComponentEvent -= fail;
        Step();
        // After the failed step and one good one, no deleted entity may be left in a slot of the
        // world or in a system.
        Assert.All(world.EntityManager.ActiveEntities, Assert.Null);
        Assert.Empty(fly.ActiveEntities);
    }
}
