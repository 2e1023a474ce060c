/*
 * Builds four kinds of scenery from the panes, beams, windows and glows of a Brush. Each public
 * method is a separate entry point that works out its outline from width and height, in
 * coordinates where x is 0 at the middle, and hands the corners to the brush. No state is kept
 * between calls; the variation comes from the brush's random draws, so reordering them changes the
 * shapes that a given sequence yields. Tone picks the glass colour for the mushroom, web and
 * window, while the trunk uses the piece's own colour.
 */
namespace Vitrail.Foundation;

/// <summary>Grows and builds what belongs to the lead forest besides its trees: great trunks, mushrooms, webs and empty windows.</summary>
internal static class WoodShapes
{
    /// <summary>The foot of a tree whose crown is out of sight, with lit hollows.</summary>
    public static void Trunk(Brush brush, PieceSettings piece, float width, float height)
    {
        const int strips = 4;
        const float ring = 1.3f;
        var bark = brush.Find(piece.Color);
        var lean = brush.Random.Range(-0.05f, 0.05f);
        // Roots spread towards the ground.
        float X(float strip, float y) =>
            (strip / strips - 0.5f) * width * (1 + 0.9f * MathF.Exp(-1.6f * MathF.Max(y, 0)))
            + lean * y
            + MathF.Sin(y * 1.1f) * width * 0.04f;
        for (var strip = 0; strip < strips; strip++)
        {
            var offset = brush.Random.Range(0f, ring);
            for (var bottom = -0.8f; bottom < height; bottom += ring)
            {
                // The shift of up to 0.39 staggers the joints of neighbouring strips. A gem starts
                // where the one below ended: the first runs from -0.8 to 0.5 + offset * 0.3, which
                // is the next one's low.
                var (low, high) = (bottom + (bottom < 0 ? 0 : offset * 0.3f), MathF.Min(bottom + ring + offset * 0.3f, height));
                brush.Gem(
                    brush.Vary(Glass.Shade(bark, 0.16f - strip * 0.09f), 0.05f),
                    [X(strip, low), low, X(strip, high), high, X(strip + 1, high), high, X(strip + 1, low), low],
                    0.5f,
                    0.2f
                );
            }
        }
        // The lowest hollow sits at 1.4 or higher and all stay under height - 1, so a trunk of
        // height 2.4 or less gets none.
        for (var y = brush.Random.Range(1.4f, 2.4f); y < height - 1; y += brush.Random.Range(1.6f, 2.8f))
            if (brush.Chance(piece.Lit))
                brush.Window(brush.Find(piece.Light), true, X(brush.Random.Range(1.3f, 2.7f), y), y, width * 0.2f, width * 0.36f);
    }

    /// <summary>A mushroom of glass that glows from below its cap.</summary>
    public static void Mushroom(Brush brush, PieceSettings piece, float width, float height)
    {
        var (half, rim, lean) = (width / 2, height * 0.62f, brush.Random.Range(-0.12f, 0.12f) * width);
        // Picked once, before the loop, so that the three cap segments share one colour and differ
        // only in shade.
        var cap = brush.Vary(Tone(brush, piece), 0.08f);
        brush.Beam(brush.Find(piece.Trim), new(0, -0.3f), new(lean, height * 0.8f), width * 0.2f, width * 0.13f);
        brush.Flat(
            brush.Find(piece.Light),
            [
                lean - half * 0.9f,
                rim,
                lean - half * 0.4f,
                rim + height * 0.1f,
                lean + half * 0.4f,
                rim + height * 0.1f,
                lean + half * 0.9f,
                rim,
            ]
        );
        // Uneven shares of the half width, from the left rim to the right. Neighbouring gems share
        // a rib, and a rib's top falls with its distance from the middle: 0.84 of the height at
        // -1, about 0.95 at 0.3.
        float[] ribs = [-1, -0.42f, 0.3f, 1];
        for (var i = 0; i < ribs.Length - 1; i++)
        {
            var (left, right) = (ribs[i], ribs[i + 1]);
            brush.Gem(
                Glass.Shade(cap, 0.1f - i * 0.1f),
                [
                    lean + left * half,
                    rim,
                    lean + left * half * 0.66f,
                    height * (1 - 0.16f * MathF.Abs(left)),
                    lean + right * half * 0.66f,
                    height * (1 - 0.16f * MathF.Abs(right)),
                    lean + right * half,
                    rim,
                ],
                0.5f,
                0.4f
            );
        }
        brush.Glow(brush.Find(piece.Light), lean, rim, width * 1.1f, 0.5f, 0.2f);
    }

    /// <summary>A spider's net between two branches; the fraction of its meshes that hold glass is given.</summary>
    public static void Web(Brush brush, PieceSettings piece, float width, float height)
    {
        const int spokes = 9;
        var thread = brush.Find(piece.Color);
        // Share 1 lies on an ellipse of the full width and height, 0 at the centre. Spokes are 40
        // degrees apart, so spoke 9 falls on spoke 0 and closes each ring.
        Vector2 At(int spoke, float share)
        {
            var way = Vector2.Right.Rotated(spoke * 360f / spokes + 10);
            return new(way.X * width / 2 * share, way.Y * height / 2 * share);
        }
        for (var ring = 1; ring <= 4; ring++)
        {
            var (inner, outer) = ((ring - 1) / 4f, ring / 4f);
            for (var spoke = 0; spoke < spokes; spoke++)
            {
                var (a, b, c, d) = (At(spoke + 1, inner), At(spoke + 1, outer), At(spoke, outer), At(spoke, inner));
                // In the first ring the inner share is 0, which would collapse the mesh to a
                // triangle, so only the outer three rings can hold glass.
                if (ring > 1 && brush.Chance(piece.Lit))
                    brush.Gem(brush.Vary(Tone(brush, piece), 0.1f), [a.X, a.Y, b.X, b.Y, c.X, c.Y, d.X, d.Y], 0.5f, 0.4f, 0.5f);
                brush.Beam(thread, b, c, 0.03f, 0.03f, 0.4f, 0);
            }
        }
        // The spokes reach 15% past the outermost ring.
        for (var spoke = 0; spoke < spokes; spoke++)
            brush.Beam(thread, default, At(spoke, 1.15f), 0.035f, 0.03f, 0.4f, 0);
    }

    /// <summary>A pointed window without its glass: the sky shows between its bars. A few panes may be left.</summary>
    public static void EmptyWindow(Brush brush, PieceSettings piece, float width, float height)
    {
        const int bays = 3;
        const int arch = 10;
        var frame = brush.Find(piece.Color);
        var (half, spring) = (width / 2, height * 0.6f);
        // Gives height at x = 0 and spring at both sides. Max keeps rounding from making the base
        // negative, for which Pow would return NaN.
        float Top(float x) => spring + (height - spring) * MathF.Pow(MathF.Max(0, 1 - MathF.Abs(x) / half), 0.6f);

        var row = spring / 4;
        for (var bay = 0; bay < bays; bay++)
        for (var i = 0; i < 4; i++)
        {
            if (!brush.Chance(piece.Lit))
                continue;
            var (left, right) = ((bay * 2f / bays - 1) * half, ((bay + 1) * 2f / bays - 1) * half);
            // What is left of a pane is broken at one corner.
            var tooth = brush.Random.Range(0.2f, 0.9f);
            // Five corners: the middle of the top edge drops to between 0.2 and 0.9 of the row,
            // while both upper corners stay at full height.
            brush.Gem(
                brush.Vary(Tone(brush, piece), 0.12f),
                [left, i * row, left, (i + 1) * row, left + (right - left) * 0.5f, (i + tooth) * row, right, (i + 1) * row, right, i * row],
                0.6f,
                0.35f
            );
        }
        for (var bay = 1; bay < bays; bay++)
        {
            var x = (bay * 2f / bays - 1) * half;
            brush.Beam(frame, new(x, -0.5f), new(x, Top(x)), width * 0.04f, width * 0.03f);
        }
        for (var i = 1; i <= 4; i++)
            brush.Beam(frame, new(-half, i * row), new(half, i * row), width * 0.025f, width * 0.025f);
        var thick = width * 0.09f;
        brush.Beam(frame, new(-half, -0.8f), new(-half, spring + thick * 0.3f), thick * 1.3f, thick);
        brush.Beam(frame, new(half, -0.8f), new(half, spring + thick * 0.3f), thick * 1.3f, thick);
        // An even count puts a joint at x = 0 (i = 5), where the arch peaks; an odd one would cut
        // the point flat.
        for (var i = 0; i < arch; i++)
        {
            var (from, to) = ((i * 2f / arch - 1) * half, ((i + 1) * 2f / arch - 1) * half);
            brush.Beam(frame, new(from, Top(from)), new(to, Top(to)), thick, thick);
        }
    }

    /// <summary>
    /// Without glass colours the light's colour serves, which also avoids indexing an empty array.
    /// Each call draws anew, so panes of one piece can differ.
    /// </summary>
    private static Color Tone(Brush brush, PieceSettings piece) =>
        brush.Find(piece.Glass.Length == 0 ? piece.Light : piece.Glass[brush.Random.Range(0, piece.Glass.Length)]);
}
