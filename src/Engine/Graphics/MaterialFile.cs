namespace Vitrail.Engine;

/// <summary>A material as a file of the content folder describes it.</summary>
[HandWritten]
internal sealed record MaterialFile
{
    public Dictionary<string, float> Floats { get; init; } = [];

    /// <summary>Hexadecimal digits by property.</summary>
    public Dictionary<string, string> Colors { get; init; } = [];

    public Dictionary<string, float[]> Vectors { get; init; } = [];
    public Cut Cut { get; init; }
    public Blend? Blend { get; init; }

    public static Material? Load(string path)
    {
        if (Resources.Load<MaterialFile>(path) is not { } data)
            return null;
        var material = new Material(path[(path.LastIndexOf('/') + 1)..]) { Cut = data.Cut, Blend = data.Blend };
        foreach (var (property, value) in data.Floats)
            material.SetFloat(property, value);
        foreach (var (property, value) in data.Colors)
            material.SetColor(property, Color.Parse(value));
        foreach (var (property, value) in data.Vectors)
            material.SetVector(property, new(value.ElementAtOrDefault(0), value.ElementAtOrDefault(1), value.ElementAtOrDefault(2)));
        return material;
    }
}
