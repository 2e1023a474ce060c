namespace Vitrail.Shell;

/// <summary>A queue of things to load, one at a time with a pause after each. What was taken once is not loaded again.</summary>
public abstract class BasePreloadAsset
{
    private readonly Queue<string> queue = [];
    private readonly HashSet<string> finish = [];
    private float elapsed;

    /// <summary>Seconds between two of them.</summary>
    protected abstract float Delay { get; }

    public void Add(string item)
    {
        if (finish.Contains(item))
            return;
        queue.Enqueue(item);
    }

    public void Step(float dt)
    {
        if ((elapsed += dt) <= Delay)
            return;
        elapsed = 0;
        if (!queue.TryDequeue(out var item))
            return;
        finish.Add(item);
        Execute(item);
    }

    protected abstract void Execute(string item);

    /// <summary>Load failures are reported by the code that needs the asset.</summary>
    protected static void Load(Promise asset) => asset.Catch(_ => { });
}

/// <summary>Templates, such as those of screens, by their paths.</summary>
public sealed class AssetsPathPreLoadAssets : BasePreloadAsset
{
    protected override float Delay => 0.025f;

    protected override void Execute(string path) =>
        Load(ResourceLoaderPromise.Load<SceneObject>(path, ResourceContext.Dungeon, ResourceLoadMode.Async));
}

/// <summary>Behaviour trees, by their tags.</summary>
public sealed class AIPreLoadAssets : BasePreloadAsset
{
    protected override float Delay => 0.1f;

    protected override void Execute(string tag) => Load(AIUtils.LoadAI(tag).Then(asset => asset?.CreateRuntimeTree(aggressiveValue: 1)));
}
