using System.Numerics;
using System.Text.Json.Serialization;

namespace Vitrail.Engine;

/// <summary>A picture that is cut out of a figure, so that the icon of a thing is the thing itself.</summary>
[HandWritten]
public sealed record FigureCut
{
    /// <summary>Interface units that stay free around the drawing.</summary>
    private const float Margin = 4;

    /// <summary>Thinner outlines disappear, thicker ones hide the glass.</summary>
    private const float MinLead = 1.4f,
        MaxLead = 2.4f;

    /// <summary>The path of a figure or outfit, with looks if need be, or a character's id.</summary>
    [JsonPropertyName("figure")]
    public required string Figure { get; init; }

    /// <summary>The surface to show: "body", "head", "weapon", "shield" or "wing"; null for all.</summary>
    [JsonPropertyName("surface")]
    public string? Surface { get; init; }

    /// <summary>Only panes on these joints; all when there are none.</summary>
    [JsonPropertyName("joints")]
    public string[] Joints { get; init; } = [];

    /// <summary>Degrees, anticlockwise.</summary>
    [JsonPropertyName("turn")]
    public float Turn { get; init; }

    /// <summary>Draws the figure at rest, as large as the picture allows.</summary>
    internal Picture Fill(Picture picture)
    {
        var (path, looks) =
            Figures.Split(Figures.PathOf(Figure) ?? Figure) ?? throw new FormatException($"there is no figure \"{Figure}\"");
        var file = Figures.Read(path);
        var palette = new Dictionary<string, string>(file.Palette);
        foreach (var look in looks)
        foreach (var (name, color) in file.Looks[look])
            palette[name] = color;

        var model = Figures.Build(path)!;
        var parts = file
            .Surfaces.Where(surface => Surface == null || surface.Key == Surface)
            .SelectMany(surface => surface.Value)
            .Where(part => Joints.Length == 0 || Joints.Contains(part.On))
            .OrderBy(part => part.Order);
        var turn = Matrix3x2.CreateRotation(Turn * MathF.PI / 180);
        var panes = parts
            .SelectMany(part =>
                part.Panes.Where(pane => IsVisible(pane, palette))
                    .Select(pane => Placed(pane, PlaceOf(model, part.On, file.Size ?? 1) * turn))
            )
            .ToArray();
        if (panes.Length == 0)
            throw new FormatException($"\"{Figure}\" has nothing to see as \"{Surface}\" there");

        var (min, max) = Bounds(panes);
        var scale = MathF.Min((picture.Width - 2 * Margin) / (max.X - min.X), (picture.Height - 2 * Margin) / (max.Y - min.Y));
        var fit = Matrix3x2.CreateTranslation(-(min.X + max.X) / 2, -(min.Y + max.Y) / 2) * Matrix3x2.CreateScale(scale);
        return new()
        {
            Width = picture.Width,
            Height = picture.Height,
            Palette = palette,
            Panes = Array.ConvertAll(
                panes,
                pane =>
                    Placed(pane, fit) with
                    {
                        Lead = pane.Lead == 0 ? 0 : Math.Clamp(pane.Lead * scale, MinLead, MaxLead),
                        Glow = pane.Glow * scale,
                    }
            ),
        };
    }

    /// <summary>Transparent panes are only used by rarer looks.</summary>
    private static bool IsVisible(Pane pane, Dictionary<string, string> palette) =>
        !Color.TryParse(palette.GetValueOrDefault(pane.Color, pane.Color), out var color) || color.A > 0;

    /// <summary>In the units of figure files, which do not include the figure's size.</summary>
    private static Matrix3x2 PlaceOf(SceneObject model, string joint, float size)
    {
        var place = model.FindNearest(joint)!.Transform.Plane;
        place.M31 /= FigureFile.Unit * size;
        place.M32 /= FigureFile.Unit * size;
        return place;
    }

    private static Pane Placed(Pane pane, in Matrix3x2 place)
    {
        var points = new float[pane.Points.Length];
        for (var i = 0; i < points.Length; i += 2)
        {
            var point = new Vector2(pane.Points[i], pane.Points[i + 1]).PlacedBy(place);
            (points[i], points[i + 1]) = (point.X, point.Y);
        }
        return pane with { Points = points };
    }

    private static (Vector2 Least, Vector2 Most) Bounds(Pane[] panes)
    {
        var xs = panes.SelectMany(pane => pane.Points.Where((_, i) => i % 2 == 0)).ToArray();
        var ys = panes.SelectMany(pane => pane.Points.Where((_, i) => i % 2 == 1)).ToArray();
        return (new(xs.Min(), ys.Min()), new(xs.Max(), ys.Max()));
    }
}
