using System.Text.Json.Nodes;

namespace Vitrail.Engine;

/// <summary>
/// Makes place files known as templates: "Maps/Map4/Terrain/KilnStreet" is the place of that file, and
/// "Maps/Map4/Camera/KilnStreet" the camera that shows it. A file may be "like" another one and say only what differs.
/// </summary>
internal static class PlaceFiles
{
    private const string Terrain = "/Terrain/";
    private const string Camera = "/Camera/";

    public static SceneObject? Build(string path)
    {
        var name = System.IO.Path.GetFileName(path);
        if (path.Contains(Terrain, StringComparison.OrdinalIgnoreCase)) return Read(path)?.Build(name);
        return path.Contains(Camera, StringComparison.OrdinalIgnoreCase) ? Read(path.Replace(Camera, Terrain, StringComparison.OrdinalIgnoreCase))?.BuildCamera(name) : null;
    }

    private static PlaceBuilder? Read(string path)
    {
        if (Resources.File(path, ".json") == null) return null;
        try
        {
            return new(Json.Read<PlaceFile>(Merged(path, 0).ToJsonString())!);
        }
        catch (Exception error) when (error is not InvalidDataException)
        {
            throw new InvalidDataException($"{path}: {error.Message}", error);
        }
    }

    /// <summary>The file over the one that it is like, when it names one: records are merged, lists replaced.</summary>
    private static JsonObject Merged(string path, int depth)
    {
        const int longestLine = 4;
        var own = Json.Parse(Resources.Text(path) ?? throw new FormatException($"there is no place \"{path}\" to be like")) as JsonObject ?? throw new FormatException("a place is an object");
        if (!own.Remove("like", out var like)) return own;
        if (depth == longestLine) throw new FormatException("places are like one another in a circle");
        var merged = Merged(like!.GetValue<string>(), depth + 1);
        Put(merged, own);
        return merged;
    }

    private static void Put(JsonObject below, JsonObject above)
    {
        foreach (var (key, value) in above)
        {
            if (value is JsonObject inner && below[key] is JsonObject known) Put(known, inner);
            else below[key] = value?.DeepClone();
        }
    }
}
