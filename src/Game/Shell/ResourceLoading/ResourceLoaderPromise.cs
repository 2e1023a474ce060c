namespace Vitrail.Shell;

/// <summary>
/// Loads assets by path, each once a run: later requests share the first load, and a load that failed stays failed.
/// </summary>
public static class ResourceLoaderPromise
{
    private static readonly RunState<Dictionary<string, Entry>> Cache = new(() => []);

    /// <summary>Nothing when an instant load finds no such path; a later one rejects then.</summary>
    public static Promise<T?> Load<T>(string? path, ResourceContext context, ResourceLoadMode mode) where T : class
    {
        if (string.IsNullOrEmpty(path)) return Promise<T?>.Rejected(new ArgumentException("Path is null or empty"));
        if (!Cache.Value.TryGetValue(path, out var entry)) Cache.Value[path] = entry = new(context, Load<T>(path, mode));
        return entry.Loaded.Then(asset => (T?)asset);
    }

    public static bool HasCache(string path) => Cache.Value.ContainsKey(path);

    /// <summary>Forgets what was first asked for in a context.</summary>
    public static void ClearCache(ResourceContext context)
    {
        foreach (var (path, entry) in Cache.Value)
            if (entry.Context == context) Cache.Value.Remove(path);
    }

    public static void ClearAllCache() => Cache.Value.Clear();

    private static Promise<object?> Load<T>(string path, ResourceLoadMode mode) where T : class => mode switch
    {
        ResourceLoadMode.Instantly => LoadInstantly<T>(path),
        ResourceLoadMode.Async => Resources.LoadLater<T>(path).Then<object?>(asset =>
            asset ?? throw new FileNotFoundException($"Resource with path '{path}' does not exist")),
        _ => throw new ArgumentOutOfRangeException(nameof(mode), $"Undifined: {mode}"),
    };

    private static Promise<object?> LoadInstantly<T>(string path) where T : class
    {
        try
        {
            return Promise<object?>.Resolved(Resources.Load<T>(path));
        }
        catch (Exception error)
        {
            return Promise<object?>.Rejected(error);
        }
    }

    private sealed record Entry(ResourceContext Context, Promise<object?> Loaded);
}
