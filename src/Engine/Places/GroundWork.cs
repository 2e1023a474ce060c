/*
 * Lays level ground as a run of scenery items about 4 units long. For each piece, Lay sets the
 * brush's foot, draws a dark bed, lets the method for the ground's kind draw over it and finishes
 * the item. Those methods divide their width with Cuts and draw from the back to the front, with
 * the walking edge and its line of light last. Heights are relative to the top of the ground, so
 * depths are negative. Random numbers come from the shared brush, and changing the order of draws
 * changes the look of what follows.
 */
namespace Vitrail.Engine;

/// <summary>Lays what figures walk on. Its upper edge is the brightest line of the ground.</summary>
internal static class GroundWork
{
    /// <summary>Pieces of a few units each, so that only those in view are drawn.</summary>
    public static IEnumerable<SceneryItem> Lay(Brush brush, GroundSettings ground, float left, float right)
    {
        const float piece = 4;
        // A length of 19 gives 4.75, so 5 pieces of 3.8. Short ground still gets one piece.
        var parts = Math.Max(1, (int)MathF.Round((right - left) / piece));
        for (var i = 0; i < parts; i++)
        {
            // The end of one piece and the start of the next come from the same formula, so they
            // meet without a gap.
            var (from, to) = (left + (right - left) * i / parts, left + (right - left) * (i + 1) / parts);
            brush.Foot = new(0, ground.Top);
            // What shows between the blocks.
            if (ground.Kind != GroundKind.Planks) brush.Flat(Glass.Lead, [from, -0.02f, to, -0.02f, to, -ground.Depth, from, -ground.Depth], 0);
            switch (ground.Kind)
            {
                case GroundKind.Slabs: Slabs(brush, ground, from, to); break;
                case GroundKind.Roof: Roof(brush, ground, from, to); break;
                case GroundKind.Planks: Planks(brush, ground, from, to); break;
                case GroundKind.Roots: Roots(brush, ground, from, to); break;
            }
            yield return brush.Finish();
        }
    }

    private static void Slabs(Brush brush, GroundSettings ground, float from, float to)
    {
        var (edge, stone) = (brush.Find(ground.Edge), brush.Find(ground.Color));
        const float course = 0.3f;
        var depth = ground.Depth;
        // Courses start below the edge stones, which fill the first 0.3.
        var low = -course;
        while (low > -depth)
        {
            // The last course is cut off at the depth, however thin that leaves it.
            var next = MathF.Max(low - brush.Random.Range(0.95f, 1.2f), -depth);
            foreach (var (a, b) in Cuts(brush, from, to, 1.1f, 1.8f))
            {
                var tone = brush.Vary(stone, 0.05f);
                var lean = brush.Random.Range(-0.07f, 0.07f);
                // Both lower corners move by the same lean, so a stone keeps its width and the
                // joints tilt.
                brush.Gem(tone, [a, low, b, low, b + lean, next, a + lean, next], 0.76f, 0.3f);
                if (brush.Happens(ground.Cracks)) Crack(brush, brush.Find(ground.Light), a, b, low, next);
            }
            low = next;
        }
        foreach (var (a, b) in Cuts(brush, from, to, 0.8f, 1.5f))
        {
            brush.Gem(brush.Vary(edge, 0.05f), [a, 0, b, 0, b - 0.025f, -course, a + 0.025f, -course], 0.72f, 0.42f);
            Lip(brush, edge, a, b);
        }
    }

    private static void Roof(Brush brush, GroundSettings ground, float from, float to)
    {
        var (edge, tile) = (brush.Find(ground.Edge), brush.Find(ground.Color));
        // A depth of 1.5 gives 1.3 / 0.42, rounded up to 4 rows.
        var rows = Math.Max(1, (int)MathF.Ceiling((ground.Depth - 0.2f) / 0.42f));
        // Starts with the lowest row, because tips reach 0.54 down while rows are 0.42 apart, and
        // must lie over the row below.
        for (var row = rows - 1; row >= 0; row--)
        {
            var top = -0.2f - row * 0.42f;
            // Odd rows start half a tile early, so that tips fall between those of the even rows.
            var shift = row % 2 * 0.24f;
            for (var x = from - shift; x < to; x += 0.48f)
            {
                // Tiles are cut at the ends of the piece. In an odd row the first one keeps just
                // its right half, 0.24 wide, with its tip moved to the middle of what is left.
                var (a, b) = (MathF.Max(x, from), MathF.Min(x + 0.48f, to));
                // Skips slivers, which a cut or rounding can leave at the ends.
                if (b - a < 0.05f) continue;
                brush.Gem(Glass.Shade(brush.Vary(tile, 0.1f), -0.05f * row), [a, top, b, top, b, top - 0.36f, (a + b) / 2, top - 0.54f, a, top - 0.36f], 0.6f, 0.42f, 0.8f);
            }
        }
        foreach (var (a, b) in Cuts(brush, from, to, 0.7f, 0.95f))
        {
            brush.Gem(brush.Vary(edge, 0.06f), [a, -0.02f, a + 0.04f, 0, b - 0.04f, 0, b, -0.02f, b, -0.22f, a, -0.22f], 0.62f, 0.5f);
            Lip(brush, edge, a + 0.03f, b - 0.03f);
        }
    }

    private static void Planks(Brush brush, GroundSettings ground, float from, float to)
    {
        var (edge, wood) = (brush.Find(ground.Edge), brush.Find(ground.Color));
        // Posts stand 0.25 inside both ends of the piece and are drawn first, so that the boards
        // cover their tops.
        foreach (var x in (float[])[from + 0.25f, to - 0.25f])
        {
            brush.Gem(Glass.Shade(wood, -0.15f), [x - 0.1f, -0.15f, x + 0.1f, -0.15f, x + 0.08f, -ground.Depth, x - 0.08f, -ground.Depth], 0.55f, 0.4f);
        }
        foreach (var (a, b) in Cuts(brush, from, to, 0.9f, 1.7f))
        {
            brush.Gem(brush.Vary(edge, 0.09f), [a, 0, b, 0, b, -0.17f, a, -0.17f], 0.7f, 0.42f);
            Lip(brush, edge, a, b);
        }
    }

    private static void Roots(Brush brush, GroundSettings ground, float from, float to)
    {
        var (edge, earth) = (brush.Find(ground.Edge), brush.Find(ground.Color));
        var low = -0.24f;
        while (low > -ground.Depth)
        {
            var next = MathF.Max(low - brush.Random.Range(0.6f, 0.9f), -ground.Depth);
            foreach (var (a, b) in Cuts(brush, from, to, 0.7f, 1.5f))
            {
                var tone = Glass.Shade(brush.Vary(earth, 0.1f), low * 0.05f);
                var middle = (a + b) / 2 + brush.Random.Range(-0.2f, 0.2f);
                // The top rises to a point 0.16 above the course and the underside sinks 0.12
                // below it, so courses overlap. The first peak, at -0.08, disappears under the
                // growth, which is drawn last and covers at least the upper 0.2.
                brush.Gem(tone, [a, low + 0.05f, middle, low + 0.16f, b, low + 0.05f, b, next, middle, next - 0.12f, a, next], 0.66f, 0.36f);
            }
            low = next;
        }
        foreach (var (a, b) in Cuts(brush, from, to, 0.5f, 1.1f))
        {
            var hang = brush.Random.Range(0.1f, 0.32f);
            brush.Gem(brush.Vary(edge, 0.1f), [a, 0, b, 0, b, -0.2f, a + (b - a) * 0.6f, -0.2f - hang, a, -0.2f], 0.6f, 0.45f);
            Lip(brush, edge, a, b);
        }
    }

    /// <summary>The line of light along the upper edge.</summary>
    private static void Lip(Brush brush, Color edge, float from, float to) =>
        brush.Flat(Glass.Shade(edge, 0.42f), [from + 0.012f, -0.012f, to - 0.012f, -0.012f, to - 0.03f, -0.05f, from + 0.03f, -0.05f], 0);

    private static void Crack(Brush brush, Color light, float left, float right, float top, float bottom)
    {
        // Starts at least 0.2 from both sides, which needs a stone wider than 0.4.
        var at = new Vector2(brush.Random.Range(left + 0.2f, right - 0.2f), top - 0.03f);
        for (var i = 0; i < 4 && at.Y > bottom + 0.1f; i++)
        {
            var next = at + new Vector2(brush.Random.Range(-0.25f, 0.25f), -(top - bottom) * brush.Random.Range(0.14f, 0.26f));
            brush.Beam(light, at, next, 0.05f - i * 0.01f, 0.04f - i * 0.01f, 0.1f, 0);
            at = next;
        }
        brush.Glow(light, (left + right) / 2, (top + bottom) / 2, (right - left) * 0.7f, 0.35f, 0.4f);
    }

    /// <summary>Cuts a length into unequal parts.</summary>
    private static IEnumerable<(float From, float To)> Cuts(Brush brush, float from, float to, float least, float most)
    {
        // One width is drawn for the whole length: 4 units at 1.5 give 2.67, so 3 parts of 1.33.
        var parts = Math.Max(1, (int)MathF.Round((to - from) / brush.Random.Range(least, most)));
        var (width, last) = ((to - from) / parts, from);
        for (var i = 1; i <= parts; i++)
        {
            // Cuts move by at most 0.22 of a part, so they stay in order and an inner part keeps
            // 0.56 to 1.44 of the even width. That can lie outside the given range. The last cut
            // is exactly the end.
            var next = i == parts ? to : from + width * (i + brush.Random.Range(-0.22f, 0.22f));
            yield return (last, next);
            last = next;
        }
    }
}
