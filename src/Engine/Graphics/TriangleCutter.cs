namespace Vitrail.Engine;

/// <summary>Cuts pieces off one triangle after another and adds what is left to a list.</summary>
internal ref struct TriangleCutter(DrawList list)
{
    private static readonly Vertex[] Pieces = new Vertex[32];

    private Span<Vertex> outline = Pieces.AsSpan(0, 12);
    private Span<Vertex> spare = Pieces.AsSpan(12, 12);
    private int count;

    public void Begin(ReadOnlySpan<Vertex> triangle)
    {
        triangle.CopyTo(outline);
        count = 3;
    }

    /// <summary>Removes the part on the side of a line to which the normal points.</summary>
    public void CutOff(Vector2 origin, Vector2 normal)
    {
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            var a = outline[i];
            var b = outline[(i + 1) % count];
            var outsideA = (a.X - origin.X) * normal.X + (a.Y - origin.Y) * normal.Y;
            var outsideB = (b.X - origin.X) * normal.X + (b.Y - origin.Y) * normal.Y;
            if (outsideA <= 0)
                spare[kept++] = a;
            if (outsideA <= 0 != outsideB <= 0)
                spare[kept++] = Between(a, b, outsideA / (outsideA - outsideB));
        }
        count = kept;
        var other = outline;
        outline = spare;
        spare = other;
    }

    /// <summary>Removes the wedge from the top to the given degrees clockwise.</summary>
    public void CutWedge(Vector2 center, float degrees)
    {
        var hand = Vector2.Up.Rotated(-degrees);
        var behind = new Vector2(-hand.Y, hand.X);
        Span<Vertex> whole = stackalloc Vertex[count];
        outline[..count].CopyTo(whole);

        // Each half of the dial is cut by itself: what is left of the whole may not be convex.
        CutOff(center, Vector2.Left);
        if (degrees < 180)
            CutOff(center, behind);
        else
            count = 0;
        End();

        whole.CopyTo(outline);
        count = whole.Length;
        CutOff(center, Vector2.Right);
        if (degrees > 180)
            CutOff(center, behind);
    }

    public void Shrink(float size)
    {
        if (size <= 0)
            count = 0;
        if (size >= 1 || count == 0)
            return;
        float x = 0,
            y = 0;
        foreach (var corner in outline[..count])
            (x, y) = (x + corner.X / count, y + corner.Y / count);
        foreach (ref var corner in outline[..count])
            (corner.X, corner.Y) = (x + (corner.X - x) * size, y + (corner.Y - y) * size);
    }

    public readonly void End()
    {
        for (var i = 2; i < count; i++)
            list.Triangle(outline[0], outline[i - 1], outline[i]);
    }

    private static Vertex Between(in Vertex a, in Vertex b, float t) =>
        new()
        {
            X = a.X + (b.X - a.X) * t,
            Y = a.Y + (b.Y - a.Y) * t,
            U = a.U + (b.U - a.U) * t,
            V = a.V + (b.V - a.V) * t,
            Color = PackedColor.Lerp(a.Color, b.Color, t),
            Flash = PackedColor.Lerp(a.Flash, b.Flash, t),
        };
}
