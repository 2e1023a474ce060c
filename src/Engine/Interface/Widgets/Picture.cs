using System.Text.Json.Serialization;

namespace Vitrail.Engine;

/// <summary>
/// A drawing of panes with a natural size, as a file of the pictures folder holds it. Its panes are centred on the origin.
/// </summary>
public sealed class Picture
{
    /// <summary>The colour name that a sprite may replace, so that one drawing serves every rarity.</summary>
    public const string AccentName = "accent";

    private readonly Dictionary<(int, int, uint), PaneMesh> meshes = [];

    /// <summary>Natural size in interface units.</summary>
    [JsonPropertyName("width")]
    public int Width { get; init; } = 64;

    [JsonPropertyName("height")]
    public int Height { get; init; } = 64;

    /// <summary>Names for the colours of the panes.</summary>
    [JsonPropertyName("palette")]
    public Dictionary<string, string> Palette { get; init; } = [];

    /// <summary>
    /// Units from the left, right, bottom and top edge that keep their size when the picture is drawn larger or
    /// smaller; only what lies between them stretches. For frames.
    /// </summary>
    [JsonPropertyName("slice")]
    public float[]? Slice { get; init; }

    [JsonPropertyName("panes")]
    public Pane[] Panes { get; init; } = [];

    /// <summary>The source of the panes if the file has none of its own.</summary>
    [JsonPropertyName("cut")]
    public FigureCut? Cut { get; init; }

    /// <summary>The picture of a path below the pictures folder; null when there is none.</summary>
    public static Picture? Find(string path) => Pictures.Find(path);

    /// <summary>The triangles for a size; only those of sliced pictures differ from size to size.</summary>
    internal PaneMesh MeshFor(int width, int height, Color? accent)
    {
        if (Slice == null)
            (width, height) = (Width, Height);
        var key = (width, height, accent?.Packed ?? 0);
        if (meshes.TryGetValue(key, out var mesh))
            return mesh;
        if (meshes.Count > 200)
            meshes.Clear();
        return meshes[key] = MakeMesh(width, height, accent);
    }

    private PaneMesh MakeMesh(int width, int height, Color? accent) =>
        new(Panes.Select(pane => Stretched(pane, width, height)), Colors(accent));

    private Palette Colors(Color? accent)
    {
        var colors = Palette.ToDictionary(entry => entry.Key, entry => Color.Parse(entry.Value));
        if (accent is { } color)
            colors[AccentName] = color;
        return new(colors);
    }

    private Pane Stretched(Pane pane, int width, int height)
    {
        if (Slice is not { Length: 4 } slice || width == Width && height == Height)
            return pane;
        var points = new float[pane.Points.Length];
        for (var i = 0; i < points.Length; i += 2)
        {
            points[i] = Along(pane.Points[i], Width / 2f, width / 2f, slice[0], slice[1]);
            points[i + 1] = Along(pane.Points[i + 1], Height / 2f, height / 2f, slice[2], slice[3]);
        }
        return pane with { Points = points };
    }

    private static float Along(float at, float half, float newHalf, float start, float end)
    {
        if (at <= start - half)
            return at + half - newHalf;
        if (at >= half - end)
            return at - half + newHalf;
        return start - newHalf + (at + half - start) * (2 * newHalf - start - end) / (2 * half - start - end);
    }
}

/// <summary>Pictures that have been read before.</summary>
internal static class Pictures
{
    public const string Folder = "Pictures";

    private static readonly RunState<Dictionary<string, Picture?>> Cache = new(() => new(StringComparer.OrdinalIgnoreCase));

    public static Picture? Find(string path)
    {
        if (Cache.Value.TryGetValue(path, out var picture))
            return picture;
        try
        {
            picture = ContentCache.Get(path, () => Read(path));
        }
        catch (Exception error) when (error is IOException or InvalidDataException or System.Text.Json.JsonException or FormatException)
        {
            Log.Error($"{Folder}/{path}", error);
        }
        return Cache.Value[path] = picture;
    }

    private static Picture? Read(string path) =>
        Resources.File($"{Folder}/{path}", ".json") is { } file && Json.Read<Picture>(File.ReadAllText(file)) is { } read
            ? read.Cut?.Fill(read) ?? read
            : null;
}
