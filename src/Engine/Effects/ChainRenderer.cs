/*
 * Draws one link for each pair of neighbouring rope points. The constructor builds two unit-sized
 * meshes, a wide ring and a narrow edge, and Draw places them with a matrix per segment, so links
 * stretch with the rope while their width stays fixed. Fewer than two points draw nothing.
 */
using System.Numerics;

namespace Vitrail.Engine;

[HandWritten]
public sealed record ChainSettings
{
    public string Color { get; init; } = "8a93a8";

    /// <summary>Units across a link.</summary>
    public float Width { get; init; } = 0.13f;
}

/// <summary>Draws a rope's links as rings of metal, every other one seen from its edge.</summary>
public sealed class ChainRenderer : Renderer
{
    private readonly ChainSettings settings;
    private readonly PaneMesh ring,
        edge;

    public ChainRenderer(ChainSettings settings)
    {
        // Must come before the calls to Link, which read the colour from this field.
        this.settings = settings;
        ring = Link(0.5f, 0.42f);
        edge = Link(0.6f, 0.16f);
    }

    /// <summary>Defaults to the rope on the same object.</summary>
    public Rope? Rope { get; set; }

    protected internal override void Draw(DrawList list, Camera camera)
    {
        if ((Rope ??= Get<Rope>()) is not { } rope)
            return;
        var points = rope.Points;
        for (var i = 1; i < points.Length; i++)
        {
            var (a, b) = (points[i - 1], points[i]);
            var way = b - a;
            var length = way.Length;
            // Points that coincide give no direction, and dividing by their distance would spoil
            // the matrix. The index still counts, so the other links keep their alternation.
            if (length < 1e-5f)
                continue;
            var along = way / length;
            // The first row maps the mesh's x axis along the segment, the second its y axis across
            // it, and the third moves it to the midpoint. The ring is 1 long, so the factor 1.15
            // makes it overlap its neighbours.
            var place = new Matrix3x2(
                way.X * 1.15f,
                way.Y * 1.15f,
                -along.Y * settings.Width,
                along.X * settings.Width,
                (a.X + b.X) / 2,
                (a.Y + b.Y) / 2
            );
            (i % 2 == 0 ? ring : edge).Draw(list, place, PaneLook.Plain);
        }
    }

    /// <summary>
    /// Six corners as x, y pairs: tips at the full half-length, shoulders at 60 percent of it. For
    /// the ring that is (-0.5, 0), then (-0.3, 0.42) and so on around.
    /// </summary>
    private PaneMesh Link(float longer, float wider) =>
        new(
            [
                new()
                {
                    Points =
                    [
                        -longer,
                        0,
                        -longer * 0.6f,
                        wider,
                        longer * 0.6f,
                        wider,
                        longer,
                        0,
                        longer * 0.6f,
                        -wider,
                        -longer * 0.6f,
                        -wider,
                    ],
                    Color = settings.Color,
                    Lead = 0.14f,
                    Light = 0.5f,
                },
            ],
            Palette.Empty
        );
}
