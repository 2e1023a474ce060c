/*
 * Exercises the entity world through its systems: which entities an aspect selects, in what order
 * layers run, how timed and queued systems spread their work, and how marked classes and pooled
 * components are set up. The small nested systems write to the static Log, and Take joins the
 * entries into one string and empties the list, so a comparison covers what happened since the
 * last Take. Changes and deletions are worked off by an update of the world, which is why the
 * tests step it between an action and its check.
 */
namespace Vitrail.Game.Tests;

public sealed class EntitySystemTests : ContentRun
{
    private sealed class Body : IComponent;

    private sealed class Mind : IComponent;

    private sealed class Wings : IComponent;

    /// <summary>
    /// Static, so that the nested systems can reach it without a reference to the test. It outlives
    /// a test instance, which is why the constructor clears it.
    /// </summary>
    private static readonly List<string> Log = [];
    private readonly EntityWorld world;

    public EntitySystemTests()
    {
        Assert.NotNull(Run);
        Log.Clear();
        world = new();
    }

    private static string Take()
    {
        var seen = string.Join(", ", Log);
        Log.Clear();
        return seen;
    }

    [Fact]
    public void Aspects_choose_entities_by_their_components()
    {
        var (body, mind, wings) = (typeof(Body), typeof(Mind), typeof(Wings));
        // The bits of the id say which components an entity has: 1 for Body, 2 for Mind, 4 for
        // Wings. Entity 3 has Body and Mind, and entity 7 has all three. This relies on a new
        // world numbering its entities from 0.
        for (var i = 0; i < 8; i++)
        {
            var entity = world.CreateEntity();
            if ((i & 1) != 0)
                entity.AddComponent(new Body());
            if ((i & 2) != 0)
                entity.AddComponent(new Mind());
            if ((i & 4) != 0)
                entity.AddComponent(new Wings());
        }
        (Aspect Aspect, string Expected)[] cases =
        [
            (Aspect.Empty(), ""),
            (Aspect.All(body, mind), "3 7"),
            (Aspect.One(body, mind), "1 2 3 5 6 7"),
            (Aspect.Exclude(body), "0 2 4 6"),
            (Aspect.All(body).GetOne(mind, wings).GetExclude(wings), "3"),
        ];
        // The last case needs Body, one of Mind and Wings, and no Wings. Entity 1 has neither of
        // the two, 5 and 7 have Wings, and so 3 is left. The empty aspect selects nothing rather
        // than everything.
        foreach (var (aspect, expected) in cases)
            Assert.Equal(expected, string.Join(" ", world.EntityManager.GetEntities(aspect).Select(entity => entity.Id)));
    }

    private sealed class Step(string name, Action? act = null) : ProcessingSystem
    {
        public override void ProcessSystem()
        {
            // Asynchronous systems may log from several threads at once, and List is not made for
            // concurrent writes.
            lock (Log)
                Log.Add(name);
            act?.Invoke();
        }
    }

    [Fact]
    public void Layers_run_by_number_and_wait_for_each_other()
    {
        var systems = world.SystemManager;
        var twice = systems.SetSystem(new Step("twice"), GameLoopType.Update, 20);
        // The two asynchronous systems share a name because the order between them is not fixed;
        // telling them apart would make the expected log unstable.
        systems.SetSystem(new Step("any"), GameLoopType.Update, 3, ExecutionType.Asynchronous);
        systems.SetSystem(new Step("any"), GameLoopType.Update, 3, ExecutionType.Asynchronous);
        systems.SetSystem(new Step("one"), GameLoopType.Update, 3);
        // Adds a system to layer -2 while layer -1 is running. The new system must not run in the
        // same update, so "new" is missing from the log.
        systems.SetSystem(new Step("adds", () => systems.SetSystem(new Step("new"), GameLoopType.Update, -2)), GameLoopType.Update, -1);
        // The same instance is set a second time, in layer 4 besides layer 20, and so runs twice
        // in an update.
        systems.SetSystem(twice, GameLoopType.Update, 4);
        systems.SetSystem(new Step("late"), GameLoopType.LateUpdate);

        world.Update(0.1f);
        Assert.Equal("adds, one, any, any, twice, twice", Take());
        // The switch stops Update alone; LateUpdate still runs its system.
        world.enableUpdate = false;
        world.Update(0.1f);
        world.LateUpdate();
        Assert.Equal("late", Take());
        // Asking for the one system of a type fails when there are several. The list form returns
        // them, the first one set in front, and gives null when there are none.
        Assert.Throws<InvalidOperationException>(systems.GetSystem<Step>);
        Assert.Same(twice, systems.GetSystems<Step>()![0]);
        Assert.Null(systems.GetSystems<TagSystem>());
    }

    private sealed class Every100Ms() : IntervalEntityProcessingSystem(TimeSpan.FromMilliseconds(100), Aspect.All(typeof(Body)))
    {
        public override void Process(Entity entity) => Log.Add("interval");
    }

    private sealed class Once() : DelayedEntityProcessingSystem(Aspect.All(typeof(Body)))
    {
        public override void Process(Entity entity, TimeSpan accumulatedDelta) => Log.Add($"late by {accumulatedDelta.Milliseconds}");
    }

    [Fact]
    public void Timed_systems_wait_for_real_time()
    {
        world.SystemManager.SetSystem(new Every100Ms(), GameLoopType.Update);
        var once = world.SystemManager.SetSystem(new Once(), GameLoopType.Update);
        world.CreateEntity().AddComponent(new Body());
        // With steps of 40 ms, 230 ms have passed at step 6, after 240 ms, so the system is told
        // 10 ms of delay. It runs once and then stops by itself.
        once.StartDelayedRun(TimeSpan.FromMilliseconds(230));
        for (var step = 1; step <= 10; step++)
        {
            Log.Add($"{step}");
            world.Update(TimeSpan.FromMilliseconds(40).Ticks);
        }
        // The interval system keeps what is left over. It fires at 120 ms and carries 20, so the
        // next 100 are full at step 5 with nothing left; the same pattern gives steps 8 and 10.
        Assert.Equal("1, 2, 3, interval, 4, 5, interval, 6, late by 10, 7, 8, interval, 9, 10, interval", Take());
        Assert.False(once.IsRunning);
    }

    private sealed class Patient : QueueProcessingSystem
    {
        public override void Process(Entity entity) => Log.Add($"{entity.Id}");
    }

    [Fact]
    public void A_queue_is_processed_in_batches_and_skips_reused_entities()
    {
        // Each update takes two entries from the queue, and an entry that is skipped still uses up
        // its place. The second batch holds 2 and 3 but logs only 3, and 4 has to wait for the
        // third update.
        var queue = world.SystemManager.SetSystem(new Patient { EntitiesToProcessEachFrame = 2 }, GameLoopType.Update);
        var entities = Enumerable.Range(0, 5).Select(_ => world.CreateEntity()).ToArray();
        foreach (var entity in entities)
            queue.AddToQueue(entity);
        entities[2].Delete();
        world.Update(0.1f);
        Assert.Equal("0, 1", Take());
        // The world hands out the same object again for a new entity, so comparing references
        // would not show that the queued one is gone.
        Assert.Same(entities[2], world.CreateEntity());
        world.Update(0.1f);
        Assert.Equal("3", Take());
        world.Update(0.1f);
        Assert.Equal("4", Take());
    }

    private sealed class Shared : QueueSystemProcessingThreadSafe<int>
    {
        public override void Process(int item) => Log.Add($"{item}");
    }

    [Fact]
    public void A_shared_queue_lives_as_long_as_its_systems()
    {
        var (one, other) = (new Shared(), new Shared());
        // The queue belongs to the system type and not to an instance, so entries can be added
        // from several threads through a static call. Both instances then draw from it, and the
        // numbers are sorted because their order is not fixed.
        Parallel.For(0, 100, i => Shared.AddToQueue(i, typeof(Shared)));
        one.Process();
        other.Process();
        Assert.Equal(Enumerable.Range(0, 100), Log.Select(int.Parse).Order());
        one.Dispose();
        // Disposing the same instance twice counts once. Otherwise the queue would vanish while
        // the other system still uses it, and the count on the next line would throw.
        one.Dispose();
        Assert.Equal(0, Shared.QueueCount(typeof(Shared)));
        other.Dispose();
        Assert.Throws<KeyNotFoundException>(() => Shared.AddToQueue(1, typeof(Shared)));
    }

    /// <summary>
    /// The pool starts with 2 sparks, and the test takes 3, so it has to grow once by 3 to a size
    /// of 5.
    /// </summary>
    [OrvikComponentPool(InitialSize = 2, ResizeSize = 3)]
    private sealed class Spark : ComponentPoolable
    {
        public override void Initialize() => Log.Add("out");

        public override void CleanUp() => Log.Add("back");
    }

    [OrvikEntitySystem(Layer = 3)]
    private sealed class Sparks : EntityComponentProcessingSystem<Spark, Body>
    {
        public override void LoadContent() => Log.Add("loaded");

        public override void Process(Entity entity, Spark spark, Body body) => Log.Add($"spark {entity.Id}");
    }

    [OrvikEntityTemplate("Fire")]
    private sealed class Fire : IEntityTemplate
    {
        public Entity BuildEntity(Entity entity, EntityWorld entityWorld, params object[] args)
        {
            entity.AddComponent(new Body());
            entity.AddComponentFromPool<Spark>();
            return entity;
        }
    }

    [Fact]
    public void Marked_classes_are_registered_and_pooled_components_come_back()
    {
        // Both calls together must load the marked system only once: the log shows a single
        // "loaded" and one run per entity.
        world.InitializeAll(typeof(EntitySystemTests).Assembly);
        world.InitializeAll();
        var fires = Enumerable.Range(0, 3).Select(_ => world.CreateEntityFromTemplate("Fire")).ToArray();
        Assert.Throws<MissingEntityTemplateException>(() => world.CreateEntityFromTemplate("Water"));
        world.Update(0.1f);
        Assert.Equal("loaded, out, out, out, spark 0, spark 1, spark 2", Take());

        var pool = (ComponentPool<ComponentPoolable>)world.GetPool(typeof(Spark))!;
        var (kept, lost) = (fires[1].GetComponent<Spark>()!, fires[0].GetComponent<Spark>()!);
        fires[0].Delete();
        // The handmade spark takes the place of the pooled one on this entity, and removing it
        // must not trigger CleanUp.
        fires[2].AddComponent(new Spark()); // made by hand, so no place in the pool is its own
        fires[2].RemoveComponent<Spark>();
        for (var step = 2; step <= 11; step++)
            world.Update(0.1f);
        Assert.Equal(1, Log.Count(line => line == "back"));
        // Three sparks were taken and one came back, so 2 of 5 are in use and 3 are free. Those in
        // use stand at the front of the pool, and the one returned is handed out next.
        Assert.Equal((2, 3), (pool.ValidCount, pool.InvalidCount));
        Assert.Contains(kept, Enumerable.Range(0, 2).Select(i => pool[i]));
        Assert.Same(lost, pool.New());
    }

    private sealed class Mover(Aspect aspect) : EntityProcessingSystemWithTime(aspect, subscribeSimTime: true)
    {
        public int Moves { get; private set; }

        public override void Process(Entity entity, float deltaTime)
        {
            if (entity.HasComponent<Mind>())
                Moves++;
        }
    }

    [Fact]
    public void A_step_leaves_no_garbage()
    {
        for (var i = 0; i < 100; i++)
            world.CreateEntity().AddComponent(new Mind());
        var movers = Enumerable
            .Range(0, 12)
            .Select(layer => world.SystemManager.SetSystem(new Mover(Aspect.All(typeof(Mind))), GameLoopType.Update, layer))
            .ToArray();
        // The first steps attach the entities to their systems, work that would otherwise count as
        // allocation.
        Steps(10);
        Assert.Equal(0, Allocations.Of(() => Steps(100)));
        // 31000 is 100 entities times 310 steps: 10 to warm up and 300 measured, as Allocations.Of
        // runs its delegate three times. The count also proves that the measured steps did real
        // work.
        Assert.All(movers, mover => Assert.Equal(31000, mover.Moves));

        void Steps(int count)
        {
            for (var i = 0; i < count; i++)
                world.Update(1 / 60f);
        }
    }
}
