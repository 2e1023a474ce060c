/*
 * Draws the large set pieces of a garden, a library and a theatre, each method on its own, with
 * nothing kept between calls. GiantRose and Shelves rise from the ground, Book spreads around its
 * spine, and Mask and Curtain hang from y = 0 into negative y. Glass colours come from
 * GlassShapes.Tone, which gets a share between 0 and 1, and are then varied or shaded. Later
 * shapes cover earlier ones, so the order of the calls decides what is seen.
 */
namespace Vitrail.Foundation;

/// <summary>Builds what the panes of the rose window showed: a garden of roses, a library and a theatre.</summary>
internal static class RoseShapes
{
    /// <summary>A rose on a thorny stem, as tall as a house. The width is that of its flower.</summary>
    public static void GiantRose(Brush brush, PieceSettings piece, float width, float height)
    {
        var (stem, leaf) = (brush.Find(piece.Color), brush.Find(piece.Trim));
        // How far the stem may bow to either side. The head ends up at 0.59 of it, since the sine
        // in Stem stops at 0.8 of a half turn.
        var bend = brush.Random.Range(-0.16f, 0.16f) * height;
        const int joints = 7;
        // Gives a point of the stem for a share from 0, which is 1 below the ground, to 1, which
        // is the head.
        Vector2 Stem(float share) => new(bend * MathF.Sin(share * MathF.PI * 0.8f), float.Lerp(-1, height, share));
        for (var i = 0; i < joints; i++)
        {
            var (from, to) = (Stem((float)i / joints), Stem((i + 1f) / joints));
            // The end width of one joint equals the start width of the next: joint 0 ends at 0.103
            // and joint 1 starts at 0.11 - 0.007. Change the two bases and the step together, or
            // the stem gets ledges.
            brush.Beam(stem, from, to, width * (0.11f - i * 0.007f), width * (0.103f - i * 0.007f), 0.4f, 0.8f);
            var side = i % 2 == 0 ? 1 : -1;
            brush.Gem(stem, [to.X, to.Y - 0.1f, to.X + side * width * 0.13f, to.Y + 0.05f, to.X, to.Y + 0.07f], 0.5f, 0.3f, 0.6f);
            // Joint 0 ends near the ground and the last one ends in the flower, so these two get a
            // thorn but no leaf. That leaves five leaves on alternating sides.
            if (i is 0 or joints - 1)
                continue;
            var tip = to + new Vector2(side * width * brush.Random.Range(0.42f, 0.6f), width * brush.Random.Range(0.08f, 0.3f));
            var (way, middle) = (tip - to, (to + tip) / 2);
            // At right angles to the leaf and 0.32 of its length, so the leaf is 0.64 as wide as
            // it is long.
            var across = new Vector2(-way.Y, way.X) * 0.32f;
            brush.Fold(brush.Vary(leaf, 0.12f), tip, middle + across, to, middle - across, 0.8f);
        }

        // Petals from the outside in, each ring turned against the one before.
        var head = Stem(1);
        (int Petals, float Inner, float Outer)[] rings = [(7, 0.26f, 0.54f), (6, 0.18f, 0.42f), (5, 0.1f, 0.3f), (3, 0, 0.17f)];
        foreach (var (ring, (petals, inner, outer)) in rings.Index())
        {
            var turn = brush.Random.Range(0f, 360f / petals);
            for (var i = 0; i < petals; i++)
            {
                // The share for Tone falls from 1 at the outer ring to 0 at the innermost. The 3
                // is the number of rings less one; with a fifth ring the share would drop below 0.
                var color = Glass.Shade(GlassShapes.Tone(brush, piece, 1 - ring / 3f), brush.Random.Range(-0.08f, 0.08f) - ring * 0.02f);
                // Open is the half angle of a petal. With 7 petals it is 30 degrees, so a petal
                // covers 61 while the next one follows after 51, and they overlap.
                var (middle, open) = (turn + i * 360f / petals, 212f / petals);
                brush.Gem(
                    color,
                    [
                        .. Petal(middle - open * 0.7f, inner),
                        .. Petal(middle + open * 0.7f, inner),
                        .. Petal(middle + open, outer * 0.82f),
                        .. Petal(middle + open * 0.3f, outer),
                        .. Petal(middle - open * 0.4f, outer * 0.97f),
                        .. Petal(middle - open, outer * 0.8f),
                    ],
                    0.62f,
                    0.42f,
                    0.8f
                );
            }
        }

        // Turns an angle and a radius into the x and y that the outline expects, ready to be
        // spread into it. The height is pressed to 0.9, which makes the flower slightly flat.
        float[] Petal(float degrees, float share)
        {
            var way = Vector2.Right.Rotated(degrees) * width * share;
            return [head.X + way.X, head.Y + way.Y * 0.9f];
        }
    }

    /// <summary>A case of books whose backs are of coloured glass.</summary>
    public static void Shelves(Brush brush, PieceSettings piece, float width, float height)
    {
        const float shelf = 0.86f;
        var (wood, half) = (brush.Find(piece.Color), width / 2);
        brush.Flat(Glass.Shade(wood, -0.5f), [-half, -0.5f, -half, height, half, height, half, -0.5f]);
        // Needs more than 0.6 of a shelf below the top. A height of 3 gives shelves at 0.16, 1.02
        // and 1.88; the next, at 2.74, is past the limit of 2.48.
        for (var y = 0.16f; y < height - shelf * 0.6f; y += shelf)
        {
            // The step is at the end of the body, because it depends on the book. A book takes at
            // least 0.1, even when the right wall cuts it short, so the loop comes to its end.
            for (var x = -half + 0.1f; x < half - 0.16f; )
            {
                var thick = brush.Random.Range(0.1f, 0.24f);
                var tall = shelf * brush.Random.Range(0.55f, 0.82f);
                var lean = brush.Chance(0.12f) ? 0.13f : 0;
                var right = MathF.Min(x + thick, half - 0.06f);
                // Some places are empty.
                if (brush.Chance(piece.Lit))
                {
                    var back = brush.Vary(GlassShapes.Tone(brush, piece, (float)brush.Random.NextDouble()), 0.12f);
                    brush.Flat(Glass.Shade(back, 0.1f), [x, y, x + lean, y + tall, right + lean, y + tall, right, y], 0.7f);
                    var edge = float.Lerp(x, right, 0.6f);
                    // The right 0.4 of the back is darker, which makes it look round.
                    brush.Flat(Glass.Shade(back, -0.14f), [edge, y, edge + lean, y + tall, right + lean, y + tall, right, y], 0);
                }
                // The next book starts where the top of a leaning one ends, so they don't cross.
                x = right + lean;
            }
            brush.Box(Glass.Shade(wood, 0.08f), -half, y - 0.09f, half, y, 0.6f, 0.3f, 0.7f);
        }
        // The sides come after the books, because a leaning book can reach 0.07 past half, and the
        // side covers up to 0.09.
        foreach (var x in (float[])[-half, half])
            brush.Box(wood, x - 0.09f, -3, x + 0.09f, height, 0.6f, 0.4f);
        brush.Gem(
            Glass.Shade(wood, 0.12f),
            [-half - 0.2f, height, -half * 0.3f, height + 0.3f, half * 0.3f, height + 0.3f, half + 0.2f, height]
        );
    }

    /// <summary>An open book that flies with its pages for wings.</summary>
    public static void Book(Brush brush, PieceSettings piece, float width, float height)
    {
        var (cover, page, half) = (GlassShapes.Tone(brush, piece, (float)brush.Random.NextDouble()), brush.Find(piece.Trim), width / 2);
        // How high the tips of the wings are above the spine. It is drawn once for both sides, so
        // the book flies level.
        var lift = height * brush.Random.Range(0.3f, 0.7f);
        for (var side = -1; side <= 1; side += 2)
        {
            var tip = side * half;
            // The cover comes first and shows past the pages: by 0.06 of the half width at the tip
            // and by a tenth of the height below.
            brush.Flat(
                Glass.Shade(cover, side * -0.1f),
                [0, -height * 0.5f, tip * 1.06f, lift - height * 0.46f, tip * 1.06f, lift + height * 0.1f, 0, 0]
            );
            // At half the wing the page has already risen by 0.8 of the lift, where a straight
            // line would have 0.5, so it bows upward.
            brush.Gem(
                Glass.Shade(page, side * -0.08f),
                [
                    0,
                    -height * 0.4f,
                    tip * 0.5f,
                    lift * 0.8f - height * 0.34f,
                    tip,
                    lift - height * 0.36f,
                    tip,
                    lift + height * 0.16f,
                    tip * 0.5f,
                    lift * 0.8f + height * 0.2f,
                    0,
                    height * 0.1f,
                ],
                0.8f,
                0.3f,
                0.7f
            );
        }
    }

    /// <summary>A face of porcelain that hangs from its place and sings.</summary>
    public static void Mask(Brush brush, PieceSettings piece, float width, float height)
    {
        var (skin, paint) = (brush.Vary(brush.Find(piece.Color), 0.03f), GlassShapes.Tone(brush, piece, (float)brush.Random.NextDouble()));
        var (half, dark) = (width / 2, Glass.Shade(paint, -0.7f));
        // The cord runs 8 upward from the anchor. Its lower end disappears under the jewel on the
        // brow, which reaches above 0.
        brush.Beam(paint, new(0, 8), new(0, 0), 0.05f, 0.05f, 0.3f, 0.6f);
        // A half in the light and a half in the shade, from the crown down to the chin.
        for (var side = -1; side <= 1; side += 2)
            brush.Gem(
                side < 0 ? Glass.Shade(skin, 0.06f) : Glass.Shade(skin, -0.12f),
                [
                    0,
                    0,
                    side * half * 0.7f,
                    -height * 0.1f,
                    side * half,
                    -height * 0.4f,
                    side * half * 0.78f,
                    -height * 0.74f,
                    side * half * 0.3f,
                    -height,
                    0,
                    -height,
                ],
                0.75f,
                0.35f
            );
        for (var side = -1; side <= 1; side += 2)
        {
            // The face is mirrored around x = 0, and eye, tear and eyebrow are all placed from
            // this one middle.
            var x = side * half * 0.46f;
            brush.Flat(
                dark,
                [x - half * 0.24f, -height * 0.42f, x, -height * 0.34f, x + half * 0.24f, -height * 0.42f, x, -height * 0.47f],
                0.6f
            );
            brush.Gem(paint, [x - half * 0.1f, -height * 0.5f, x + half * 0.1f, -height * 0.5f, x, -height * 0.68f], 0.5f, 0.3f, 0.6f);
            // Goes from the nose outward on both sides, rising and growing thinner, since side
            // turns the direction around.
            brush.Beam(
                paint,
                new(x - side * half * 0.26f, -height * 0.31f),
                new(x + side * half * 0.26f, -height * 0.25f),
                0.05f,
                0.02f,
                0.3f,
                0.6f
            );
        }
        // Half the opening of the mouth. At most 0.1 of the height around -0.8, so it stays above
        // the chin at -1.
        var open = height * brush.Random.Range(0.05f, 0.1f);
        brush.Flat(
            dark,
            [-half * 0.2f, -height * 0.8f, 0, -height * 0.8f + open, half * 0.2f, -height * 0.8f, 0, -height * 0.8f - open],
            0.6f
        );
        brush.Gem(
            paint,
            [-half * 0.16f, -height * 0.12f, 0, height * 0.1f, half * 0.16f, -height * 0.12f, 0, -height * 0.26f],
            0.6f,
            0.45f
        );
    }

    /// <summary>A curtain of heavy folds that hangs from its place, gathered at a golden cord.</summary>
    public static void Curtain(Brush brush, PieceSettings piece, float width, float height)
    {
        var (cloth, gold) = (brush.Find(piece.Color), brush.Find(piece.Trim));
        var folds = Math.Max(4, (int)(width / 0.34f));
        // Chosen once for all folds; a waist for each fold would tear the cloth apart at the cord.
        var waist = brush.Random.Range(0.55f, 0.66f) * height;
        for (var i = 0; i < folds; i++)
        {
            // Gives the x of an edge between folds, from 0 at the left to folds at the right, with
            // the width scaled by share. For a width of 2 the outer edges are at -1 and 1 on top,
            // and at -0.5 and 0.5 at the waist.
            float X(int edge, float share) => (edge * 2f / folds - 1) * width / 2 * share;
            // Even folds are lighter by 0.05 and odd ones darker by 0.11, so neighbours stand out
            // as ridge and hollow.
            var tone = brush.Vary(Glass.Shade(cloth, i % 2 * -0.16f + 0.05f), 0.04f);
            brush.Gem(tone, [X(i, 1), 0, X(i + 1, 1), 0, X(i + 1, 0.5f), -waist, X(i, 0.5f), -waist], 0.7f, 0.3f, 0.5f);
            brush.Gem(tone, [X(i, 0.5f), -waist, X(i + 1, 0.5f), -waist, X(i + 1, 0.8f), -height, X(i, 0.8f), -height], 0.7f, 0.3f, 0.5f);
            brush.Box(gold, X(i, 0.8f), -height - 0.1f, X(i + 1, 0.8f), -height + 0.06f, 0.5f, 0.4f, 0.6f);
        }
        // Reaches 0.28 of the width to each side, just past the waist at 0.25, and hides the seam
        // between the upper and lower parts.
        brush.Box(gold, -width * 0.28f, -waist - 0.08f, width * 0.28f, -waist + 0.08f);
    }
}
