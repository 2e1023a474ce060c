namespace Vitrail.Foundation;

/// <summary>
/// Loads assets by path, each once a run: later requests share the first load, and a load that failed stays failed.
/// </summary>
public static class ResourceLoaderPromise
{
    private static readonly RunState<Dictionary<string, Entry>> Cache = new(() => []);

    /// <summary>Null if a synchronous load finds no such path; an asynchronous load rejects instead.</summary>
    public static Promise<T?> Load<T>(string? path, ResourceContext context, ResourceLoadMode mode)
        where T : class
    {
        if (string.IsNullOrEmpty(path))
            return Promise<T?>.Rejected(new ArgumentException("Path is null or empty"));
        if (!Cache.Value.TryGetValue(path, out var entry))
            Cache.Value[path] = entry = new(context, GetLoadLogic(mode).Load<T>(path));
        return entry.Loaded.Then(asset => (T?)asset);
    }

    public static bool HasCache(string path) => Cache.Value.ContainsKey(path);

    /// <summary>Drops the entries first requested in a context.</summary>
    public static void ClearCache(ResourceContext context)
    {
        foreach (var (path, entry) in Cache.Value)
            if (entry.Context == context)
                Cache.Value.Remove(path);
    }

    public static void ClearAllCache() => Cache.Value.Clear();

    /// <summary>How a mode reads, without keeping anything.</summary>
    public static ILoad GetLoadLogic(ResourceLoadMode mode) =>
        mode switch
        {
            ResourceLoadMode.Instantly => new InstantlyLoad(),
            ResourceLoadMode.Async => new AsyncLoad(),
            _ => throw new ArgumentOutOfRangeException(nameof(mode), $"Undifined: {mode}"),
        };

    private sealed record Entry(ResourceContext Context, Promise<object?> Loaded);
}
