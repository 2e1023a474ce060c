/*
 * Draws stained glass from many small panes, each with a colour from Tone, which samples the
 * piece's list of glass colours. Lancet stands on the foot at y 0, Rose has its centre at the
 * given height, and FloatingPane hangs around the brush's place. Lancet and Rose draw their frame
 * first and then decide pane by pane, with Lit as the chance that a pane is there; for
 * FloatingPane it is the chance of a glow. Rose builds its rings with Petal and Sector, which get
 * their corners from At.
 */
namespace Vitrail.Foundation;

/// <summary>Builds windows of stained glass and panes that hang in the air.</summary>
internal static class GlassShapes
{
    /// <summary>A tall pointed window: rows of coloured panes in a frame of stone.</summary>
    public static void Lancet(Brush brush, PieceSettings piece, float width, float height)
    {
        var frame = brush.Find(piece.Color);
        var half = width / 2;
        var spring = height * 0.68f;
        // Half the width of the opening at a height: constant up to the spring, then closing to 0
        // at the top. Math.Max keeps the base from going below 0, where a fractional power gives
        // NaN. For width 2 and height 4, y 3.36 gives about 0.68.
        float Edge(float y) => y <= spring ? half : half * MathF.Pow(MathF.Max(0, 1 - (y - spring) / (height - spring)), 0.55f);

        var (out_, up) = (half + 0.16f, height + 0.24f);
        brush.Gem(
            frame,
            [
                -out_,
                -0.1f,
                -out_,
                spring,
                -out_ * 0.82f,
                spring + (up - spring) * 0.45f,
                0,
                up,
                out_ * 0.82f,
                spring + (up - spring) * 0.45f,
                out_,
                spring,
                out_,
                -0.1f,
            ],
            0.9f,
            0.5f
        );
        // The dark ground has to come before the panes, as it is what shows where one is missing.
        brush.Flat(
            Glass.Shade(frame, -0.55f),
            [
                -half,
                0,
                -half,
                spring,
                -half * 0.8f,
                spring + (height - spring) * 0.45f,
                0,
                height,
                half * 0.8f,
                spring + (height - spring) * 0.45f,
                half,
                spring,
                half,
                0,
            ],
            0
        );
        const float pane = 0.42f;
        var rows = (int)MathF.Ceiling(height / pane);
        var columns = Math.Max(2, (int)(width / 0.5f));
        // One shift for each upright line between columns, used by the panes on both sides and in
        // all rows. The outermost two stay 0 so that the glass follows the frame.
        var cuts = new float[columns + 1];
        for (var i = 0; i <= columns; i++)
            cuts[i] = i is 0 || i == columns ? 0 : brush.Random.Range(-0.06f, 0.06f);
        for (var row = 0; row < rows; row++)
        {
            var (bottom, top) = (row * pane, MathF.Min((row + 1) * pane, height));
            for (var column = 0; column < columns; column++)
            {
                if (!brush.Chance(piece.Lit))
                    continue;
                // Spreads the cuts evenly from -half to half, adds the shift and clamps to the
                // arch. With width 2 and four columns, cut 1 lies at -0.5 plus its shift.
                float X(int cut, float y) => Math.Clamp((cut * 2f / columns - 1) * half + cuts[cut], -Edge(y), Edge(y));
                var (a, b, c, d) = (X(column, bottom), X(column, top), X(column + 1, top), X(column + 1, bottom));
                // Near the tip the clamp pushes both sides of a pane together; one narrower than
                // 0.04 at top and bottom is left out.
                if (d - a < 0.04f && c - b < 0.04f)
                    continue;
                var color = brush.Vary(Tone(brush, piece, (row + 0.5f) / rows), 0.16f);
                var tilt = column == 0 || column == columns - 1 ? 0 : brush.Random.Range(-0.07f, 0.07f);
                // The tilt moves the right corners alone, and is 0 in the outer columns. The top
                // two rows keep a level upper edge.
                brush.Gem(color, [a, bottom, b, top, c, top + (row < rows - 2 ? tilt : 0), d, bottom + tilt * 0.5f], 0.62f, 0.3f, 0.8f);
            }
        }
        brush.Glow(Tone(brush, piece, 0.5f), 0, height * 0.5f, height * 0.75f, 0.3f, 0.1f);
    }

    /// <summary>A round window of petals around a heart; the fraction of its panes that are whole is given.</summary>
    public static void Rose(Brush brush, PieceSettings piece, float width, float height)
    {
        var radius = width / 2;
        const int petals = 12;
        var frame = brush.Find(piece.Color);
        (float Inner, float Outer, float Turn)[] rings = [(0.14f, 0.36f, 0), (0.4f, 0.68f, 0.5f), (0.72f, 0.96f, 0)];
        for (var i = 0; i < petals * 2; i++)
            Sector(brush, frame, height, radius * 0.97f, radius * 1.1f, i * 180f / petals, (i + 1) * 180f / petals, 0.5f);
        for (var ring = 0; ring < rings.Length; ring++)
        {
            for (var i = 0; i < petals; i++)
            {
                // A missing petal leaves a hole, because no ground is drawn behind the rings.
                if (!brush.Chance(piece.Lit))
                    continue;
                var (inner, outer, turn) = rings[ring];
                // Each ring starts four petals, a third of the way, further through the colours,
                // and the remainder wraps around: petal 10 of the second ring gets 2 / 12.
                var color = brush.Vary(Tone(brush, piece, (i + ring * 4) % petals / (float)petals), 0.12f);
                // A petal has 30 degrees less 1.5 at each end. In the middle ring the half turn
                // sets petals over the gaps of its neighbours: petal 2 covers 76.5 to 103.5.
                var from = (i + turn) * 360f / petals;
                Petal(brush, color, height, radius * inner, radius * outer, from + 1.5f, from + 360f / petals - 1.5f);
            }
        }
        // Six corners as x and y pairs. The var pattern below matches whatever At returns, so it
        // just names the corner and the default isn't reached.
        var heart = new float[12];
        for (var i = 0; i < 6; i++)
            (heart[i * 2], heart[i * 2 + 1]) = At(radius * 0.13f, i * 60) is var corner ? (corner.X, height + corner.Y) : default;
        brush.Gem(brush.Find(piece.Light), heart, 0.5f, 0.35f);
        brush.Glow(brush.Find(piece.Light), 0, height, radius * 1.7f, 0.32f, 0.1f);
    }

    /// <summary>A great splinter of a window that hangs in the air.</summary>
    public static void FloatingPane(Brush brush, PieceSettings piece, float width, float height)
    {
        var color = brush.Vary(Tone(brush, piece, (float)brush.Random.NextDouble()), 0.12f);
        var turn = brush.Random.Range(-35f, 35f);
        var corners = brush.Random.Range(4, 7);
        var outline = new float[corners * 2];
        for (var i = 0; i < corners; i++)
        {
            // Two neighbours can come at most 32 degrees closer, less than their spacing even with
            // seven corners, so the corners keep their order.
            var way = Vector2.Right.Rotated(-i * 360f / corners + brush.Random.Range(-16f, 16f));
            var corner = new Vector2(way.X * width / 2, way.Y * height / 2).Rotated(turn);
            (outline[i * 2], outline[i * 2 + 1]) = (corner.X, corner.Y);
        }
        brush.Gem(color, outline, 0.7f, 0.55f);
        if (brush.Chance(piece.Lit))
            brush.Glow(color, 0, 0, MathF.Max(width, height) * 0.9f, 0.3f, 0.2f);
    }

    /// <summary>The glass's colour at a fraction of the way from its first to its last.</summary>
    public static Color Tone(Brush brush, PieceSettings piece, float share) =>
        piece.Glass.Length == 0 ? brush.Find(piece.Light) : Steps.Sample(Array.ConvertAll(piece.Glass, brush.Find), 1 - share);

    private static void Petal(Brush brush, Color color, float height, float inner, float outer, float from, float to)
    {
        var middle = (from + to) / 2;
        // The sides end at 86 % of the outer radius and just the middle reaches it, which gives
        // the petal its point.
        var (a, b, tip, c, d) = (At(inner, from), At(outer * 0.86f, from), At(outer, middle), At(outer * 0.86f, to), At(inner, to));
        brush.Gem(
            color,
            [a.X, height + a.Y, b.X, height + b.Y, tip.X, height + tip.Y, c.X, height + c.Y, d.X, height + d.Y],
            0.6f,
            0.35f,
            0.9f
        );
    }

    private static void Sector(Brush brush, Color color, float height, float inner, float outer, float from, float to, float light)
    {
        var (a, b, c, d) = (At(inner, from), At(outer, from), At(outer, to), At(inner, to));
        brush.Gem(color, [a.X, height + a.Y, b.X, height + b.Y, c.X, height + c.Y, d.X, height + d.Y], 0.5f, light, 0.8f);
    }

    /// <summary>
    /// Gives a point relative to the circle's centre; Rose, Petal and Sector add the height
    /// themselves.
    /// </summary>
    private static Vector2 At(float radius, float degrees) => Vector2.Right.Rotated(degrees) * radius;
}
