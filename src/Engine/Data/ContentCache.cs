using System.Collections.Concurrent;

namespace Vitrail.Engine;

/// <summary>
/// Lets a process that starts many runs, such as a test host, read a content folder once. Nothing is cached for other folders.
/// </summary>
public static class ContentCache
{
    private static readonly ConcurrentDictionary<string, ConcurrentDictionary<(string Key, Type Type), object?>> Folders = new();

    /// <summary>The folder's files must not change from now on.</summary>
    public static void Enable(string folder) => Folders.TryAdd(Path.GetFullPath(folder), new());

    /// <summary>The value may be shared between runs, so it must not be changed or refer to run state. A failure is not cached.</summary>
    internal static T Get<T>(string key, Func<T> read) =>
        Folders.TryGetValue(Resources.Folder, out var values) ? (T)values.GetOrAdd((key, typeof(T)), _ => read())! : read();
}
