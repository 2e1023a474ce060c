using System.Text.Json;

namespace Vitrail.Engine;

/// <summary>
/// Loads from the content folder by case-insensitive path without extension. A missing asset is null; an invalid one throws an error that
/// names the file.
/// </summary>
public static class Resources
{
    private static readonly RunState<State> Current = new(() => new());

    /// <summary>The full path of the content folder.</summary>
    internal static string Folder => Current.Value.Folder;

    /// <summary>Registers the loader for a type. Types without one are read as JSON records.</summary>
    public static void AddLoader<T>(Func<string, T> fromFile, params string[] endings)
        where T : class => Current.Value.Loaders[typeof(T)] = (fromFile, endings);

    public static bool Exists(string path) => File(path) != null;

    /// <summary>The file for a path, restricted to the given extensions, if any.</summary>
    public static string? File(string path, params ReadOnlySpan<string> endings)
    {
        if (!Current.Value.Files.TryGetValue(path.Trim('/'), out var files))
            return null;
        if (endings.Length == 0)
            return files[0];
        foreach (var ending in endings)
        foreach (var file in files)
            if (file.EndsWith(ending, StringComparison.OrdinalIgnoreCase))
                return file;
        return null;
    }

    /// <summary>All paths below a folder, in alphabetical order.</summary>
    public static IEnumerable<string> PathsBelow(string folder)
    {
        var prefix = folder.Trim('/') + "/";
        return Current
            .Value.Files.Keys.Where(path => path.StartsWith(prefix, StringComparison.OrdinalIgnoreCase))
            .Order(StringComparer.OrdinalIgnoreCase);
    }

    public static string? Text(string path) =>
        File(path, ".json", ".txt") is { } file ? ContentCache.Get(file, () => System.IO.File.ReadAllText(file)) : null;

    /// <summary>Loads a template or a file's contents; null if the path is unknown. Not cached: each call reads the file again.</summary>
    public static T? Load<T>(string path)
        where T : class
    {
        if (typeof(T) == typeof(SceneObject))
            return (T?)(object?)Templates.Find(path);
        if (typeof(T) == typeof(Atlas))
            return (T?)(object?)Atlas.Find(path);
        if (typeof(T) == typeof(Picture))
            return (T?)(object?)Picture.Find(path);
        if (typeof(T) == typeof(Material))
            return (T?)(object?)Material.Find(path);
        if (typeof(T) == typeof(string))
            return (T?)(object?)Text(path);
        var (load, endings) = Current.Value.Loaders.TryGetValue(typeof(T), out var known) ? known : (FromJson<T>, [".json"]);
        return LoadFile(path, (Func<string, T>)load, endings);
    }

    /// <summary>The same for a record that <see cref="Json.ReadTable{T}"/> can read, which is faster the first time.</summary>
    public static T? LoadTable<T>(string path)
        where T : class =>
        LoadFile(
            path,
            file => Json.ReadTable<T>(System.IO.File.ReadAllText(file)) ?? throw new FormatException("the file says null"),
            ".json"
        );

    private static T? LoadFile<T>(string path, Func<string, T> load, params ReadOnlySpan<string> endings)
        where T : class
    {
        if (File(path, endings) is not { } file)
            return null;
        try
        {
            return load(file);
        }
        catch (Exception error)
        {
            throw new InvalidDataException($"{Path.GetRelativePath(Current.Value.Folder, file)}: {Key(error)}{error.Message}", error);
        }
    }

    /// <summary>The same for a record that no caller changes, which <see cref="ContentCache"/> may keep for later runs.</summary>
    public static T? LoadReadOnly<T>(string path)
        where T : class => ContentCache.Get(path, () => Load<T>(path));

    /// <summary>The error's location in the record, unless its message already contains it.</summary>
    private static string Key(Exception error) =>
        error is JsonException { Path: { } path, LineNumber: var line } && !error.Message.Contains(path)
            ? $"{path} (line {line + 1}): "
            : "";

    /// <summary>The same in a later frame; a broken file rejects.</summary>
    public static Promise<T?> LoadAsync<T>(string path)
        where T : class
    {
        var promise = new Promise<T?>();
        MainThread.Enqueue(() =>
        {
            try
            {
                promise.Resolve(Load<T>(path));
            }
            catch (Exception error)
            {
                promise.Reject(error);
            }
        });
        return promise;
    }

    /// <summary>Picks up files that were added or removed since the start.</summary>
    public static void Rescan() => Open(Folder);

    internal static void Open(string folder)
    {
        var state = Current.Value;
        state.Folder = Path.GetFullPath(folder);
        if (!Directory.Exists(folder))
        {
            Log.Error($"There is no content folder {folder}");
            state.Files = [];
            return;
        }
        state.Files = ContentCache.Get(state.Folder, () => ListFiles(state.Folder));
    }

    private static Dictionary<string, List<string>> ListFiles(string folder)
    {
        var filesByPath = new Dictionary<string, List<string>>(StringComparer.OrdinalIgnoreCase);
        foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            var path = Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/');
            if (filesByPath.TryGetValue(path, out var files))
                files.Add(file);
            else
                filesByPath[path] = [file];
        }
        return filesByPath;
    }

    private static T FromJson<T>(string file)
        where T : class =>
        Json.Read<T>(ContentCache.Get($"inlined {file}", () => TypeHints.Inlined(System.IO.File.ReadAllText(file))))
        ?? throw new FormatException("the file says null");

    private sealed class State
    {
        public Dictionary<string, List<string>> Files = [];
        public readonly Dictionary<Type, (Delegate Load, string[] Endings)> Loaders = [];
        public string Folder = "";
    }
}
