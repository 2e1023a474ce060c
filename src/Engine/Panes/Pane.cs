using System.Text.Json.Serialization;

namespace Vitrail.Engine;

/// <summary>One piece of cut glass, as data describes it: an outline, a colour and how it is cut.</summary>
[HandWritten]
public sealed record Pane
{
    /// <summary>x and y of 3 to 16 corners in turn, y up.</summary>
    [JsonPropertyName("points")]
    public float[] Points { get; init; } = [];

    /// <summary>Six or eight hexadecimal digits, or a name of the palette, such as "metal" or "metal-0.3" for a darker one.</summary>
    [JsonPropertyName("color")]
    public string Color { get; init; } = "ffffff";

    /// <summary>How large the flat table is, 0 to 1; the rest is the rim of facets.</summary>
    [JsonPropertyName("bevel")]
    public float Bevel { get; init; } = 0.5f;

    /// <summary>
    /// Width of the rim at the sides, and above and below, in units; overrides <see cref="Bevel"/> for frames of any size.
    /// </summary>
    [JsonPropertyName("rim")]
    public float[]? Rim { get; init; }

    /// <summary>How strongly the rim takes light and shade.</summary>
    [JsonPropertyName("light")]
    public float Light { get; init; } = 0.36f;

    /// <summary>Width of the dark line around it, in units of the outline; 0 for none.</summary>
    [JsonPropertyName("lead")]
    public float Lead { get; init; } = 3;

    /// <summary>Plain glass: one colour without facets, for eyes, glints and shadows.</summary>
    [JsonPropertyName("flat")]
    public bool IsFlat { get; init; }

    /// <summary>A blurred rim of light around it, in units of the outline; 0 for none.</summary>
    [JsonPropertyName("glow")]
    public float Glow { get; init; }

    /// <summary>The same corners as <see cref="Points"/>.</summary>
    internal Vector2[] Outline
    {
        get
        {
            var outline = new Vector2[Points.Length / 2];
            for (var i = 0; i < outline.Length; i++)
                outline[i] = new(Points[i * 2], Points[i * 2 + 1]);
            return outline;
        }
        init => Points = [.. value.SelectMany(corner => new[] { corner.X, corner.Y })];
    }
}
