using System.Reflection;

namespace Orvik;

/// <summary>
/// Runs the systems of a world: layer after layer by number, and in each layer first the synchronous ones in the order
/// of their registration, then the asynchronous ones side by side.
/// </summary>
public sealed class SystemManager
{
    private readonly EntityWorld entityWorld;
    private readonly Dictionary<Type, List<EntitySystem>> systems = [];
    private readonly SystemBitManager systemBitManager = new();

    // Sorted by number, and replaced as a whole, so that a pass may register a system.
    private SystemLayer[] updateLayers = [],
        lateUpdateLayers = [],
        drawLayers = [];

    internal SystemManager(EntityWorld world) => entityWorld = world;

    /// <summary>Every system once, in the order of registration.</summary>
    public Bag<EntitySystem> Systems { get; } = new();

    public T SetSystem<T>(T system, GameLoopType gameLoopType, int layer = 0, ExecutionType executionType = ExecutionType.Synchronous)
        where T : EntitySystem
    {
        system.EntityWorld = entityWorld;
        var type = system.GetType();
        if (!systems.TryGetValue(type, out var ofType))
            systems.Add(type, ofType = []);
        ofType.Add(system);

        switch (gameLoopType)
        {
            case GameLoopType.Update:
                Insert(ref updateLayers, system, layer, executionType);
                break;
            case GameLoopType.LateUpdate:
                Insert(ref lateUpdateLayers, system, layer, executionType);
                break;
            case GameLoopType.Draw:
                Insert(ref drawLayers, system, layer, executionType);
                break;
        }
        if (!Systems.Contains(system))
            Systems.Add(system);
        system.Bit = systemBitManager.GetBitFor(system);
        return system;
    }

    /// <summary>The only system of exactly this class.</summary>
    public T GetSystem<T>()
        where T : EntitySystem
    {
        if (!systems.TryGetValue(typeof(T), out var found))
            throw new InvalidOperationException($"There is no system of type {typeof(T).FullName}");
        if (found.Count > 1)
            throw new InvalidOperationException($"System list contains more than one element of type {typeof(T).FullName}");
        return (T)found[0];
    }

    /// <summary>A new list of the systems of exactly this class; null when there never was one.</summary>
    public List<T>? GetSystems<T>()
        where T : EntitySystem => systems.TryGetValue(typeof(T), out var found) ? found.ConvertAll(system => (T)system) : null;

    internal void InitializeAll(bool processAttributes, IEnumerable<Assembly>? assembliesToScan = null)
    {
        if (processAttributes)
            AttributesProcessor.Register(entityWorld, assembliesToScan);
        for (int i = 0, count = Systems.Count; i < count; i++)
            Systems[i].LoadContent();
    }

    /// <summary>Unloads the content of all systems. They still run, but no longer receive entity changes.</summary>
    internal void TerminateAll()
    {
        foreach (var system in Systems)
            system.UnloadContent();
        Systems.Clear();
    }

    internal void Update() => Process(updateLayers);

    internal void LateUpdate() => Process(lateUpdateLayers);

    internal void Draw() => Process(drawLayers);

    private static void Insert(ref SystemLayer[] layers, EntitySystem system, int number, ExecutionType executionType)
    {
        var layer = Array.Find(layers, layer => layer.Number == number);
        if (layer == null)
            layers = [.. layers.Append(layer = new(number)).OrderBy(each => each.Number)];
        var bag = layer[executionType];
        if (!bag.Contains(system))
            bag.Add(system);
    }

    private static void Process(SystemLayer[] layers)
    {
        foreach (var layer in layers)
        {
            for (int i = 0, count = layer.Synchronous.Count; i < count; i++)
                layer.Synchronous[i].Process();
            if (!layer.Asynchronous.IsEmpty)
                ProcessSideBySide(layer.Asynchronous);
        }
    }

    private static void ProcessSideBySide(Bag<EntitySystem> systems) => Parallel.For(0, systems.Count, i => systems[i].Process());
}

/// <summary>The systems that one loop runs at the same number.</summary>
internal sealed class SystemLayer(int number)
{
    public int Number { get; } = number;
    public Bag<EntitySystem> Synchronous { get; } = new();
    public Bag<EntitySystem> Asynchronous { get; } = new();

    public Bag<EntitySystem> this[ExecutionType executionType] =>
        executionType switch
        {
            ExecutionType.Synchronous => Synchronous,
            ExecutionType.Asynchronous => Asynchronous,
            _ => throw new ArgumentOutOfRangeException(nameof(executionType)),
        };
}

/// <summary>Gives each system a bit of its own and keeps it when the system is registered again.</summary>
internal sealed class SystemBitManager
{
    private readonly Dictionary<EntitySystem, Bits> systemBits = [];

    public Bits GetBitFor(EntitySystem system)
    {
        if (!systemBits.TryGetValue(system, out var bit))
            systemBits.Add(system, bit = Bits.Of(systemBits.Count));
        return bit;
    }
}
