namespace Vitrail.Engine;

/// <summary>
/// Draws all surfaces below its object as one unit, so that two figures never interleave. Holds what applies to the whole: tint, silhouette
/// and ground shadow. Only the surfaces' materials apply; its own are ignored, or code that tints every renderer of a figure would tint it
/// twice.
/// </summary>
public sealed class Figure : Renderer
{
    private const int ShadowCorners = 20;
    private const float ShadowFlatness = 0.13f;
    private const float ShadowDarkness = 0.5f;

    /// <summary>At this height above the ground the shadow is gone.</summary>
    private const float MaxShadowHeight = 6;

    private readonly record struct Piece(Surface Surface, SurfacePart Part, int Sequence);

    private static readonly RunState<List<Piece>> Pieces = new(() => []);

    /// <summary>A tint with an alpha below 1 fades the figure; a flash of full alpha leaves a silhouette.</summary>
    public PaneLook Look { get; set; } = PaneLook.Plain;

    /// <summary>Width and height in units, without what sticks out or is worn.</summary>
    public Vector2 Body { get; set; }

    /// <summary>Further parts that can be hit, in units.</summary>
    public IReadOnlyList<HitBoxData> HitBoxes { get; set; } = [];

    /// <summary>Half the width of the shadow in units; 0 for none.</summary>
    public float Shadow { get; set; }

    /// <summary>Height above the ground that receives the shadow. Set by the code that moves the figure.</summary>
    public float HeightAboveGround { get; set; }

    protected internal override void Draw(DrawList list, Camera camera)
    {
        // Wings and other figures on a joint are drawn by the figure that carries them.
        if (Owner.Parent?.GetInParents<Figure>() is { IsActive: true })
            return;
        DrawShadow(list);

        var pieces = Pieces.Value;
        Collect(Owner, pieces);
        pieces.Sort(
            static (a, b) => a.Part.Order != b.Part.Order ? a.Part.Order.CompareTo(b.Part.Order) : a.Sequence.CompareTo(b.Sequence)
        );
        foreach (var piece in pieces)
            piece.Surface.DrawPart(list, piece.Part, Look, Transform.Plane);
        pieces.Clear();
    }

    internal override void DrawWithMaterial(DrawList list, Camera camera)
    {
        list.Begin(SortOrder);
        var first = list.RunCount;
        Draw(list, camera);
        list.MakeGhost(first);
    }

    private static void Collect(SceneObject part, List<Piece> pieces)
    {
        foreach (var component in part.ComponentList)
        {
            if (component is not Surface { Enabled: true, Mesh: { } mesh } surface)
                continue;
            foreach (var each in mesh.PartArray)
                pieces.Add(new(surface, each, pieces.Count));
        }
        foreach (var child in part.ChildList)
            if (child.Active)
                Collect(child, pieces);
    }

    private void DrawShadow(DrawList list)
    {
        var strength = 1 - Math.Clamp(HeightAboveGround / MaxShadowHeight, 0, 1);
        if (Shadow <= 0 || strength <= 0)
            return;
        // What shakes the visible model leaves the shadow where it is.
        var at = (Owner.Parent ?? Owner).Transform.Position;
        var center = new Vector2(at.X, at.Y - HeightAboveGround);
        var width = Shadow * (0.6f + 0.4f * strength);
        var dark = Glass.Lead.WithAlpha(ShadowDarkness * strength * Look.Tint.A).Packed;
        var clear = Glass.Lead.WithAlpha(0).Packed;
        var inner = Corner(0, 0.55f);
        var outer = Corner(0, 1);
        for (var i = 1; i <= ShadowCorners; i++)
        {
            var nextInner = Corner(i, 0.55f);
            var nextOuter = Corner(i, 1);
            list.Triangle(center, inner, nextInner, dark);
            list.Quad(
                Shapes.Corner(inner, dark),
                Shapes.Corner(outer, clear),
                Shapes.Corner(nextOuter, clear),
                Shapes.Corner(nextInner, dark)
            );
            (inner, outer) = (nextInner, nextOuter);
        }

        Vector2 Corner(int i, float share)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / ShadowCorners);
            return center + new Vector2(cos * width * share, sin * width * share * ShadowFlatness);
        }
    }
}
