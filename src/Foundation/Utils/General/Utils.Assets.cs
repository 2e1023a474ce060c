namespace Vitrail.Foundation;

public static partial class Utils
{
    private static readonly RunState<Dictionary<(string Path, Type Kind), object>> cacheAssets = new(() => []);

    /// <summary>Loads a file once per run; null while the file does not exist.</summary>
    public static T? LoadAssetWithCache<T>(string path)
        where T : class
    {
        if (cacheAssets.Value.TryGetValue((path, typeof(T)), out var known))
            return (T)known;
        if (Resources.Load<T>(path) is not { } loaded)
            return null;
        cacheAssets.Value[(path, typeof(T))] = loaded;
        return loaded;
    }
}
