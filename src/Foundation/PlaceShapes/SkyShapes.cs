/*
 * Draws sky scenery in glass through the calls of the brush it is handed, with one independent
 * method for each shape. Round shapes get their points from unit vectors at an angle in degrees,
 * scaled by a radius; the others use shares of the width and height around a local origin, with y
 * upwards. Where neighbouring pieces share corners that are random, these are rolled and stored
 * first and drawn afterwards, so that the pieces fit together. No state is kept between calls.
 */
namespace Vitrail.Foundation;

/// <summary>Builds what hangs in the skies inside the rose window: light that is parted, floating rocks, planets, patterns and cracks.</summary>
internal static class SkyShapes
{
    /// <summary>A bow of light over its place, in the colours of its glass from the outside in. The width is its span.</summary>
    public static void Rainbow(Brush brush, PieceSettings piece, float width, float height)
    {
        const int parts = 28;
        // All colours together take the outer fifth of the bow. Five colours get 0.04 each: the
        // first runs from 1 to 0.96, the last from 0.84 to 0.8. Without glass nothing is drawn.
        var band = 0.2f / piece.Glass.Length;
        for (var i = 0; i < piece.Glass.Length; i++)
        {
            var color = brush.Find(piece.Glass[i]);
            var (outer, inner) = (1 - i * band, 1 - (i + 1) * band);
            for (var part = 0; part < parts; part++)
            {
                var (from, to) = (Way(part * 180f / parts), Way((part + 1) * 180f / parts));
                brush.Flat(color, [.. At(from, outer), .. At(to, outer), .. At(to, inner), .. At(from, inner)], 0);
            }
        }

        // Scales x by half the width and y by the height, so the bow is half an ellipse unless the
        // height is half the width.
        float[] At(Vector2 way, float share) => [way.X * width / 2 * share, way.Y * height * share];
    }

    /// <summary>A crystal that parts a ray from the left into the colours of its glass. The width is the way of the rays at each side.</summary>
    public static void Prism(Brush brush, PieceSettings piece, float width, float height)
    {
        var (stone, ray) = (brush.Find(piece.Color), brush.Find(piece.Light));
        var half = height * 0.58f;
        var (fall, spread) = (width * 0.12f, width * 0.5f);
        brush.Flat(ray.WithAlpha(0.55f), [-width * 0.7f, height * 0.66f, 0, height * 0.52f, 0, height * 0.44f], 0);
        for (var i = 0; i < piece.Glass.Length; i++)
        {
            // The edges between colours at the crystal, numbered from the top: edge 0 is at 0.58
            // of the height and the last one at 0.36. Each colour lies between edge i and i + 1,
            // so neighbours touch without gaps.
            float Near(int edge) => height * (0.58f - 0.22f * edge / piece.Glass.Length);
            // The same edges at the far end, spread over half the width, with the middle of the
            // fan lower by 0.12 of the width. The cast keeps the division from dropping its
            // fraction: edge 1 of 5 must give 0.2, not 0.
            float Far(int edge) => Near(0) - fall + spread * (0.5f - (float)edge / piece.Glass.Length);
            var color = brush.Find(piece.Glass[i]);
            // It fades on its way.
            const int parts = 6;
            for (var part = 0; part < parts; part++)
            {
                var (a, b) = ((float)part / parts, (part + 1f) / parts);
                brush.Flat(
                    color.WithAlpha(0.62f * (1 - a)),
                    [
                        a * width,
                        float.Lerp(Near(i), Far(i), a),
                        b * width,
                        float.Lerp(Near(i), Far(i), b),
                        b * width,
                        float.Lerp(Near(i + 1), Far(i + 1), b),
                        a * width,
                        float.Lerp(Near(i + 1), Far(i + 1), a),
                    ],
                    0
                );
            }
        }
        // The three faces of the crystal meet at one inner point, which has to stay the same in
        // all three lists. They come after the rays, whose ends at x = 0 they cover.
        brush.Gem(Glass.Shade(stone, 0.1f), [-half, 0, 0, height, half * 0.16f, height * 0.34f], 0.8f, 0.3f);
        brush.Gem(Glass.Shade(stone, -0.08f), [half * 0.16f, height * 0.34f, 0, height, half, 0], 0.8f, 0.3f);
        brush.Gem(Glass.Shade(stone, -0.2f), [-half, 0, half * 0.16f, height * 0.34f, half, 0], 0.8f, 0.3f);
        brush.Glow(ray, 0, height * 0.5f, height * 1.2f, 0.5f, 0.15f);
    }

    /// <summary>A rock that floats at its place, with houses on it and a stream that falls from its edge.</summary>
    public static void Island(Brush brush, PieceSettings piece, float width, float height)
    {
        var (rock, roof, lit) = (brush.Find(piece.Color), brush.Find(piece.Trim), brush.Find(piece.Light));
        var half = width / 2;
        const int columns = 7;
        float X(int i) => (i * 2f / columns - 1) * half;
        var depths = new float[columns + 1];
        // Depths are rolled once for each edge, since two columns share it; rolling them inside
        // the columns would tear the underside apart. At the outer edges the power gives 1, so
        // only 0.12 remains.
        for (var i = 0; i <= columns; i++)
            depths[i] = height * (1 - MathF.Pow(MathF.Abs(X(i) / half), 1.6f)) * brush.Random.Range(0.75f, 1.1f) + 0.12f;

        // Both bounds lie left of the middle, so the stream falls from the left half. It is always
        // 4 long, whatever the size of the rock.
        var stream = X(brush.Random.Range(1, 3));
        for (var part = 0; part < 5; part++)
        {
            var (top, bottom, thin) = (-part * 0.8f, -(part + 1) * 0.8f, width * 0.028f);
            brush.Flat(
                Color.White.WithAlpha(0.75f * (1 - part / 5f)),
                [stream - thin, top, stream + thin, top, stream + thin * (1.3f + part * 0.2f), bottom, stream - thin * 1.1f, bottom],
                0
            );
        }

        // The last house starts before 0.66 of the half width and is at most 0.32 of it wide, so
        // its walls end at 0.98, still on the rock.
        for (var x = -half * 0.66f; x < half * 0.66f; )
        {
            var (wide, tall) = (width * brush.Random.Range(0.09f, 0.16f), width * brush.Random.Range(0.14f, 0.42f));
            var wall = brush.Vary(brush.Find("wall"), 0.06f);
            brush.Box(wall, x, 0, x + wide, tall, 0.7f);
            brush.Gem(brush.Vary(roof, 0.08f), [x - 0.05f, tall, x + wide / 2, tall + wide * 1.5f, x + wide + 0.05f, tall], 0.5f, 0.4f);
            if (brush.Chance(piece.Lit))
                brush.Window(lit, true, x + wide / 2, tall * 0.55f, wide * 0.34f, wide * 0.56f);
            // A step is always longer than the house, so houses don't overlap and the loop ends.
            x += wide * brush.Random.Range(1.05f, 1.8f);
        }
        for (var i = 0; i < columns; i++)
            brush.Gem(
                brush.Vary(Glass.Shade(rock, 0.12f - i * 0.05f), 0.05f),
                [X(i), -0.1f, X(i + 1), -0.1f, X(i + 1) * 0.9f, -depths[i + 1], X(i) * 0.9f, -depths[i]],
                0.7f,
                0.35f
            );
        // The strip of ground hides the seam between the rock, which starts at -0.1, and the
        // houses, which stand at 0. It takes the first glass, or the trim if there is none.
        brush.Box(brush.Find(piece.Glass is [var grass, ..] ? grass : piece.Trim), -half - 0.06f, -0.14f, half + 0.06f, 0.03f, 0.6f, 0.4f);
    }

    /// <summary>A ring around its place that carries a planet. It is as wide as given; the height is that of the planet.</summary>
    public static void Orbit(Brush brush, PieceSettings piece, float width, float height)
    {
        var (metal, radius) = (brush.Find(piece.Color), width / 2);
        // Larger rings get more pieces, so they still look round: 70 for a width of 10, and never
        // fewer than 24.
        var steps = Math.Max(24, (int)(width * 7));
        var thick = 0.04f + width * 0.007f;
        for (var i = 0; i < steps; i++)
            brush.Beam(metal, Way(i * 360f / steps) * radius, Way((i + 1) * 360f / steps) * radius, thick, thick, 0.4f, 0.6f);
        for (var i = 0; i < 4; i++)
            brush.Beam(
                metal,
                Way(i * 90 + 45) * (radius - thick * 3),
                Way(i * 90 + 45) * (radius + thick * 3),
                thick * 1.6f,
                thick * 1.6f,
                0.4f,
                0.6f
            );

        var (place, color) = (Way(brush.Random.Range(0f, 360f)) * radius, GlassShapes.Tone(brush, piece, (float)brush.Random.NextDouble()));
        const int corners = 9;
        // The angles count backwards so that the corners run clockwise, the order that the
        // splinters of the mandala are brought into as well.
        brush.Gem(
            color,
            [.. Enumerable.Range(0, corners).SelectMany(i => Around(place, Way(-i * 360f / corners), height / 2))],
            0.6f,
            0.5f
        );
        if (brush.Chance(piece.Lit))
            brush.Beam(
                Glass.Shade(color, 0.25f),
                place + new Vector2(-height * 0.85f, -0.1f),
                place + new Vector2(height * 0.85f, 0.1f),
                height * 0.1f,
                height * 0.1f
            );
        brush.Glow(color, place.X, place.Y, height * 1.5f, 0.4f, 0.1f);
    }

    /// <summary>The pattern of a kaleidoscope around its place: a few splinters, mirrored into each of twelve fields.</summary>
    public static void Mandala(Brush brush, PieceSettings piece, float width, float height)
    {
        const int rings = 4;
        var radius = width / 2;
        // The arrays have to be filled here. Left as lazy queries, they would roll new colours and
        // knots each time they are read, and the twelve fields would no longer mirror each other.
        var tones = Enumerable
            .Range(0, rings * 2)
            .Select(_ => brush.Vary(GlassShapes.Tone(brush, piece, (float)brush.Random.NextDouble()), 0.1f))
            .ToArray();
        // A knot lies 4 to 11 degrees into its field on even rings and 19 to 26 on odd ones, so it
        // stays inside the 30 degrees of a field.
        var knots = Enumerable
            .Range(0, rings + 1)
            .Select(ring =>
                (Turn: ring % 2 * 15f + brush.Random.Range(4f, 11f), At: ring == 0 ? 0 : (ring - brush.Random.Range(0f, 0.4f)) / rings)
            )
            .ToArray();
        for (var field = 0; field < 12; field++)
        {
            // Every second field is a mirror image.
            Vector2 Point(float degrees, float share) => Way(field / 2 * 60 + (field % 2 == 0 ? degrees : 60 - degrees)) * radius * share;
            for (var ring = 0; ring < rings; ring++)
            {
                var (near, far) = ((float)ring / rings, (ring + 1f) / rings);
                var knot = Point(knots[ring + 1].Turn, knots[ring + 1].At);
                Splinter(tones[ring * 2], Point(0, near), Point(0, far), knot);
                Splinter(tones[ring * 2 + 1], Point(30, near), knot, Point(30, far * 0.96f));
                // In the innermost ring both near points are the centre, so this splinter would
                // have no area.
                if (ring > 0)
                    Splinter(Glass.Shade(tones[ring * 2], -0.18f), Point(0, near), knot, Point(30, near * 0.96f));
            }
        }
        brush.Glow(brush.Find(piece.Light), 0, 0, radius * 0.8f, 0.3f, 0.1f);

        void Splinter(Color color, Vector2 a, Vector2 b, Vector2 c)
        {
            // Mirroring reverses the order of the corners, so the last two are swapped where
            // needed to keep them clockwise. The points (0, 0), (1, 0), (0, 1) become (0, 0), (0,
            // 1), (1, 0).
            var isClockwise = (b.X - a.X) * (c.Y - a.Y) < (b.Y - a.Y) * (c.X - a.X);
            var (second, third) = isClockwise ? (b, c) : (c, b);
            brush.Gem(color, [a.X, a.Y, second.X, second.Y, third.X, third.Y], 0.6f, 0.35f, 0.7f);
        }
    }

    /// <summary>
    /// Where something struck the sky: cracks run out from its place, and the colours of its glass shine through the hole in the middle.
    /// </summary>
    public static void Fracture(Brush brush, PieceSettings piece, float width, float height)
    {
        var (line, radius) = (brush.Find(piece.Color), width / 2);
        const int cracks = 11;
        const int joints = 6;
        // All points come first, because each crack is also joined to points of the next one.
        var points = new Vector2[cracks, joints + 1];
        for (var crack = 0; crack < cracks; crack++)
        {
            // Cracks are about 32.7 degrees apart. Even with this shift and the 5 degrees at each
            // joint, neighbours stay some 3 degrees apart, so they never cross.
            var (degrees, reach) = ((crack + brush.Random.Range(-0.3f, 0.3f)) * 360f / cracks, brush.Random.Range(0.6f, 1));
            for (var joint = 0; joint <= joints; joint++)
            {
                // The first joint is rolled on its own and gives the hole its ragged rim; the
                // others run in even steps out to the crack's reach.
                var share = joint == 0 ? brush.Random.Range(0.12f, 0.24f) : 0.16f + (reach - 0.16f) * joint / joints;
                points[crack, joint] = Way(degrees + brush.Random.Range(-5f, 5f)) * share * radius;
            }
        }
        for (var crack = 0; crack < cracks; crack++)
        {
            // The last crack wraps around to the first, which closes the ring of glass in the
            // hole.
            var next = (crack + 1) % cracks;
            var (a, b) = (points[crack, 0], points[next, 0]);
            brush.Gem(
                brush.Vary(GlassShapes.Tone(brush, piece, (float)crack / cracks), 0.06f),
                [0, 0, b.X, b.Y, a.X, a.Y],
                0.7f,
                0.3f,
                0.8f
            );
            for (var joint = 0; joint < joints; joint++)
            {
                // Cracks thin out from 0.087 at the hole to 0.012 at the tip. Each piece ends as
                // thick as the next one begins.
                float Thick(int at) => 0.012f + 0.075f * (1 - (float)at / joints);
                brush.Beam(line, points[crack, joint], points[crack, joint + 1], Thick(joint), Thick(joint + 1), 0.2f, 0);
                // Cross cracks link neighbours at the three inner joints only, so the web is dense
                // near the hole and open outside.
                if (joint < 3 && brush.Chance(0.55f))
                    brush.Beam(line, points[crack, joint], points[next, joint], 0.03f, 0.02f, 0.2f, 0);
            }
        }
        brush.Glow(brush.Find(piece.Light), 0, 0, radius * 0.5f, 0.7f, 0.15f);
    }

    /// <summary>
    /// A unit vector that starts at the right and turns anticlockwise, so 90 degrees points up.
    /// </summary>
    private static Vector2 Way(float degrees) => Vector2.Right.Rotated(degrees);

    /// <summary>
    /// Returns the point as an x and y pair, ready to be strung together into a corner list.
    /// </summary>
    private static float[] Around(Vector2 middle, Vector2 way, float radius) => [middle.X + way.X * radius, middle.Y + way.Y * radius];
}
