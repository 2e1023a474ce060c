namespace Vitrail.Foundation.ObjectSystem;

/// <summary>Creates objects by type and notifies listeners of each.</summary>
public sealed class TheCreator
{
    private static readonly RunState<TheCreator> Current = new(() => new());

    private readonly Dictionary<Type, SubCreator> subCreatorsByType = new()
    {
        [typeof(HeroObject)] = new BlockCreator(static go =>
        {
            var hero = new HeroObject(go);
            go.Add<SceneViewButton>().heroObject = hero;
            return hero;
        }),
        [typeof(ItemObject)] = new BlockCreator(static go => new ItemObject(go)),
    };

    private readonly List<Object> createdObjects = [];

    private TheCreator() { }

    public event Action<Object>? OnCreationEvent;

    /// <summary>All created objects, including destroyed ones.</summary>
    public IReadOnlyList<Object> CreatedObjects => createdObjects;

    public static TheCreator Instance() => Current.Value;

    /// <summary>Throws immediately for a type that cannot be instantiated.</summary>
    public Promise<T> CreateFromType<T>()
        where T : Object
    {
        if (!subCreatorsByType.TryGetValue(typeof(T), out var creator))
            throw new ArgumentException($"Missing SubCreator of type {typeof(T).FullName}");
        var result = new Promise<T>();
        creator
            .Create()
            .Then(
                made =>
                {
                    createdObjects.Add(made);
                    result.Resolve((T)made);
                    OnCreationEvent?.Invoke(made);
                },
                result.Reject
            )
            .Done();
        return result;
    }

    public Promise Destroy(Object made) => made.Destroy();

    public interface SubCreator
    {
        Promise<Object> Create();
    }

    private sealed class BlockCreator(Func<SceneObject, Object> create) : SubCreator
    {
        private int count;

        public Promise<Object> Create() =>
            ResourceLoaderPromise
                .Load<SceneObject>(CubeTemplate.Path, ResourceContext.Dungeon, ResourceLoadMode.Async)
                .Then(template =>
                {
                    var go = Templates.Instantiate(template!);
                    var made = create(go);
                    go.Name = $"{made.GetType().Name}-{++count}";
                    return made;
                });
    }
}
