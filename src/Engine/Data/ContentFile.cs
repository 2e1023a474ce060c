using System.Text.Json.Nodes;

namespace Vitrail.Engine;

/// <summary>
/// Content files that may be "like" another and list only the differences: records are merged, lists replaced. A string "$name" refers to
/// an entry of the file's "colors", so that a derived file can recolour everything at once.
/// </summary>
internal static class ContentFile
{
    private const int MaxLineLength = 4;

    /// <summary>
    /// Builds a tree named after the file. Returns null if the file is missing; throws an error naming it if it is invalid.
    /// </summary>
    public static SceneObject? Build<T>(string path, Func<T, string, SceneObject> build)
        where T : class => Load(path, build);

    /// <summary>Null when there is no such file; an error that names it when it is broken.</summary>
    public static T? Read<T>(string path)
        where T : class => Load<T, T>(path, (read, _) => read);

    private static TResult? Load<T, TResult>(string path, Func<T, string, TResult> build)
        where T : class
        where TResult : class
    {
        if (Resources.File(path, ".json") is not { } file)
            return null;
        try
        {
            var text = ContentCache.Get($"merged {file}", () => Resolved(path));
            // The name with the file's own casing, not the path's.
            return build(Json.Read<T>(text)!, Path.GetFileNameWithoutExtension(file));
        }
        catch (Exception error)
        {
            throw new InvalidDataException($"{path}: {error.Message}", error);
        }
    }

    /// <summary>The file's text with what it inherits and with its colours filled in.</summary>
    private static string Resolved(string path)
    {
        var merged = Merged(path, 0);
        if (merged["colors"] is JsonObject colors)
        {
            merged.Remove("colors");
            Color(merged, new(colors.ToDictionary(pair => pair.Key, pair => Engine.Color.Parse(pair.Value!.GetValue<string>()))));
        }
        return TypeHints.Inlined(merged.ToJsonString());
    }

    private static JsonObject Merged(string path, int depth)
    {
        var text = Resources.Text(path) ?? throw new FormatException($"there is no \"{path}\" to be like");
        var own = Json.Parse(text) as JsonObject ?? throw new FormatException("a record is expected");
        if (!own.Remove("like", out var like))
            return own;
        if (depth == MaxLineLength)
            throw new FormatException("too many files are like one another, or in a circle");
        var merged = Merged(like!.GetValue<string>(), depth + 1);
        Put(merged, own);
        return merged;
    }

    private static void Put(JsonObject below, JsonObject above)
    {
        foreach (var (key, value) in above)
        {
            if (value is JsonObject inner && below[key] is JsonObject known)
                Put(known, inner);
            else
                below[key] = value?.DeepClone();
        }
    }

    private static void Color(JsonNode node, Palette colors)
    {
        if (node is JsonObject record)
        {
            foreach (var (key, value) in record.ToArray())
                if (Named(value, colors) is { } color)
                    record[key] = color;
                else if (value != null)
                    Color(value, colors);
        }
        else if (node is JsonArray list)
        {
            for (var i = 0; i < list.Count; i++)
                if (Named(list[i], colors) is { } color)
                    list[i] = color;
                else if (list[i] is { } value)
                    Color(value, colors);
        }
    }

    private static string? Named(JsonNode? value, Palette colors) =>
        value is JsonValue text && text.TryGetValue<string>(out var name) && name.StartsWith('$')
            ? colors.Find(name[1..]).ToString()
            : null;
}
