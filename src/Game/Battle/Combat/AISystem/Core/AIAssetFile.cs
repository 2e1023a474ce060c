using System.Text.Json.Nodes;

namespace Vitrail.Battle;

/// <summary>
/// Reads the file of an <see cref="AIAsset"/>. It holds the tree's JSON; an optional member "subtrees" maps the ids of
/// its sub-trees to their tags.
/// </summary>
public static class AIAssetFile
{
    public const string SubtreesKey = "subtrees";

    private const string Ending = ".json";

    public static void AddLoader() => Resources.AddLoader(file => Read(file, []), Ending);

    /// <param name="known">The assets read so far, by file; it ends the recursion when trees name each other.</param>
    private static AIAsset Read(string file, Dictionary<string, AIAsset> known)
    {
        if (known.TryGetValue(file, out var asset))
            return asset;
        known[file] = asset = new(Path.GetFileNameWithoutExtension(file)) { serializedData = File.ReadAllLines(file) };
        foreach (var (id, tag) in SubtreeTags(asset.serializedData))
            if (Resources.File(AIUtils.PathOf((string)tag!), Ending) is { } subtreeFile)
                asset.SetSubtreeAsset(id, Read(subtreeFile, known));
        return asset;
    }

    private static JsonObject SubtreeTags(string[] lines) =>
        lines.Any(line => line.Contains($"\"{SubtreesKey}\"")) && Json.Parse(string.Concat(lines))?[SubtreesKey] is JsonObject tags
            ? tags
            : [];
}
