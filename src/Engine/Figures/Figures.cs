using System.Text.Json.Nodes;

namespace Vitrail.Engine;

/// <summary>
/// Turns figure files into object trees. A tree is the figure's own object with its clip player, below it first the
/// node "Renderer" that carries all that is seen and that no clip moves, below that the surfaces and the joints.
/// </summary>
public static class Figures
{
    public const string Folder = "Figures";
    public const string RendererName = "Renderer";

    private static readonly RunState<State> Current = new(() => new());

    /// <summary>The path of the figure file with an id; null if there is none.</summary>
    public static string? PathOf(string id)
    {
        var paths = Current.Value.PathsById ??= ReadIds();
        return paths.GetValueOrDefault(id);
    }

    /// <summary>
    /// A new dormant tree of a figure or an outfit, by the path of its file and perhaps looks, each after a "_"; null without such a file
    /// or look.
    /// </summary>
    public static SceneObject? Build(string path) =>
        Split(path) is var (file, looks) ? In(file, () => new FigureBuilder(file, looks).Build(path)) : null;

    /// <summary>Splits a path into the file and the looks that follow it.</summary>
    internal static (string File, string[] Looks)? Split(string path)
    {
        var file = path;
        while (!Resources.Exists(file))
        {
            var cut = file.LastIndexOf('_');
            if (cut < 0)
                return null;
            file = file[..cut];
        }
        var looks = path[file.Length..].Split('_', StringSplitOptions.RemoveEmptyEntries);
        return looks.All(Read(file).Looks.ContainsKey) ? (file, looks) : null;
    }

    /// <summary>Runs an action on a file's data and adds the file's name to any error.</summary>
    internal static T In<T>(string path, Func<T> build)
    {
        try
        {
            return build();
        }
        catch (FormatException error)
        {
            throw new InvalidDataException($"{path}.json: {error.Message}", error);
        }
    }

    /// <summary>Every figure and outfit of the content folder.</summary>
    public static IEnumerable<string> Paths =>
        Resources
            .PathsBelow(Folder)
            .Where(path =>
                Resources.File(path, ".json") is { } file
                && Json.Parse(File.ReadAllText(file)) is JsonObject record
                && (record.ContainsKey("skeleton") || record.ContainsKey("like"))
            );

    /// <summary>What is wrong with the files: file, key and reason, one a line.</summary>
    public static IEnumerable<string> Problems()
    {
        foreach (var path in Paths)
        {
            string? problem = null;
            try
            {
                Build(path);
                foreach (var look in Read(path).Looks.Keys)
                    Build($"{path}_{look}");
            }
            catch (InvalidDataException error)
            {
                problem = error.Message;
            }
            if (problem != null)
                yield return problem;
        }
    }

    /// <summary>Serves the template paths below <see cref="Folder"/>.</summary>
    internal static SceneObject? Template(string path) =>
        path.StartsWith(Folder + "/", StringComparison.OrdinalIgnoreCase) ? Build(path) : null;

    /// <summary>Reads a figure file, merged with its base figures.</summary>
    internal static FigureFile Read(string path)
    {
        var files = Current.Value.Files;
        if (files.TryGetValue(path, out var known))
            return known ?? throw new FormatException($"\"{path}\" is like itself");
        files[path] = null;
        try
        {
            var file = Resources.LoadReadOnly<FigureFile>(path) ?? throw new FormatException($"there is no figure {path}.json");
            return files[path] = file.Like == null ? file : Merge(Read(file.Like), file);
        }
        catch
        {
            files.Remove(path);
            throw;
        }
    }

    internal static SkeletonFile ReadSkeleton(string path)
    {
        var skeletons = Current.Value.Skeletons;
        if (!skeletons.TryGetValue(path, out var skeleton))
            skeletons[path] = skeleton =
                Resources.LoadReadOnly<SkeletonFile>(path) ?? throw new FormatException($"skeleton: there is no {path}.json");
        return skeleton;
    }

    /// <summary>The clips of some files, read once for all figures that share them.</summary>
    internal static Clip[] ReadClips(IEnumerable<string> paths)
    {
        var sets = Current.Value.Clips;
        var key = string.Join('|', paths);
        if (!sets.TryGetValue(key, out var clips))
            sets[key] = clips = ContentCache.Get(key, () => ClipFile.Load(paths));
        return clips;
    }

    private static FigureFile Merge(FigureFile like, FigureFile own) =>
        own with
        {
            Skeleton = own.Skeleton ?? like.Skeleton,
            Size = own.Size ?? like.Size,
            Body = own.Body ?? like.Body,
            Shadow = own.Shadow ?? like.Shadow,
            Palette = Merge(own.Adds.Select(path => Read(path).Palette).Aggregate(like.Palette, Merge), own.Palette),
            Looks = Merge(like.Looks, own.Looks),
            Joints = Merge(like.Joints, own.Joints),
            Chain = own.Chain ?? like.Chain,
            HitBoxes = own.HitBoxes ?? like.HitBoxes,
            Components = [.. own.Components.UnionBy(like.Components, component => component.GetType())],
            Springs = [.. like.Springs, .. own.Springs],
            Wears = own.IsOutfit ? own.Wears : [.. like.Wears, .. own.Wears],
            Surfaces = own.IsOutfit ? OutfitSurfaces(like, own) : Merge(like.Surfaces, own.Surfaces),
            Clips = [.. like.Clips, .. own.Clips],
            Animation = [.. like.Animation, .. own.Animation],
            Effects = [.. like.Effects, .. own.Effects],
        };

    /// <summary>Each surface consists of the parts that the outfit takes, those that it adds, and its own.</summary>
    private static Dictionary<string, PartData[]> OutfitSurfaces(FigureFile like, FigureFile own)
    {
        var surfaces = own.Takes.ToDictionary(name => name, name => Taken(like, name, own.Omits));
        foreach (var (name, parts) in own.Adds.Select(Read).Append(own).SelectMany(file => file.Surfaces))
            surfaces[name] = [.. surfaces.GetValueOrDefault(name, []), .. parts];
        return surfaces;
    }

    private static PartData[] Taken(FigureFile like, string name, string[] omits) =>
        like.Surfaces.TryGetValue(name, out var parts)
            ? Array.FindAll(parts, part => !omits.Contains(part.On))
            : throw new FormatException($"takes: there is no surface \"{name}\"");

    private static Dictionary<string, T> Merge<T>(Dictionary<string, T> like, Dictionary<string, T> own)
    {
        var merged = new Dictionary<string, T>(like);
        foreach (var (name, value) in own)
            merged[name] = value;
        return merged;
    }

    private static Dictionary<string, string> ReadIds()
    {
        var paths = new Dictionary<string, string>();
        foreach (var path in Resources.PathsBelow(Folder))
        {
            if (Resources.Text(path)?.Contains("\"ids\"") != true)
                continue;
            try
            {
                foreach (var id in Resources.LoadReadOnly<FigureFile>(path)!.Ids)
                    if (!paths.TryAdd(id, path))
                        Log.Error($"{path}.json: ids: {paths[id]} is called \"{id}\" as well");
            }
            catch (InvalidDataException error)
            {
                // One invalid figure must not prevent finding the others.
                Log.Error(error);
            }
        }
        return paths;
    }

    private sealed class State
    {
        public readonly Dictionary<string, FigureFile?> Files = new(StringComparer.OrdinalIgnoreCase);
        public readonly Dictionary<string, SkeletonFile> Skeletons = new(StringComparer.OrdinalIgnoreCase);
        public readonly Dictionary<string, Clip[]> Clips = new(StringComparer.OrdinalIgnoreCase);
        public Dictionary<string, string>? PathsById;
    }
}
