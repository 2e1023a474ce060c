/*
 * Draws the furniture of a place from polygons, beams and boxes, each method on its own and
 * without state kept between calls. The origin is the anchor of the piece: standing props grow up
 * from y = 0, while Bell, Banner and Chain hang down from it into negative y. Later calls cover
 * earlier ones, so each method works from back to front and hides its joints under the parts that
 * come last. Colours come from the piece by name through brush.Find, and Glass may be empty, which
 * each method that reads it has to allow for.
 */
namespace Vitrail.Foundation;

/// <summary>Builds props: lamps, candles, bells, banners, rubble.</summary>
internal static class PropShapes
{
    /// <summary>
    /// The height is that of the post alone; the lantern adds 0.58 on top. The width has no effect,
    /// since the parts have fixed sizes.
    /// </summary>
    public static void Lamp(Brush brush, PieceSettings piece, float width, float height)
    {
        var (iron, lit) = (brush.Find(piece.Color), brush.Find(piece.Light));
        brush.Gem(iron, [-0.16f, 0, -0.1f, 0.14f, 0.1f, 0.14f, 0.16f, 0], 0.6f, 0.4f);
        // Starts at 0.1, inside the foot that ends at 0.14, so that no gap opens between them.
        brush.Beam(iron, new(0, 0.1f), new(0, height), 0.07f, 0.055f, 0.5f);
        brush.Gem(iron, [-0.09f, height, -0.13f, height + 0.06f, 0.13f, height + 0.06f, 0.09f, height], 0.6f, 0.4f);
        brush.Gem(lit, [-0.1f, height + 0.06f, -0.16f, height + 0.38f, 0.16f, height + 0.38f, 0.1f, height + 0.06f], 0.6f, 0.25f);
        brush.Gem(iron, [-0.21f, height + 0.38f, 0, height + 0.58f, 0.21f, height + 0.38f], 0.5f, 0.4f);
        // Centred on the pane, which reaches from 0.06 to 0.38 above the post: the middle is 0.22.
        brush.Glow(lit, 0, height + 0.22f, 1.5f, 0.55f, 0.25f);
    }

    /// <summary>A rack of candles of unequal height.</summary>
    public static void Candles(Brush brush, PieceSettings piece, float width, float height)
    {
        var (wax, iron, lit) = (brush.Find(piece.Trim), brush.Find(piece.Color), brush.Find(piece.Light));
        // One candle for every 0.2 of width, at least 2. A width of 0.9 gives 4.
        var number = Math.Max(2, (int)(width / 0.2f));
        brush.Beam(iron, new(0, 0), new(0, height), 0.07f, 0.06f, 0.5f);
        brush.Gem(iron, [-0.2f, 0, -0.08f, 0.12f, 0.08f, 0.12f, 0.2f, 0], 0.6f, 0.4f);
        brush.Box(iron, -width / 2, height, width / 2, height + 0.07f, 0.6f, 0.5f);
        for (var i = 0; i < number; i++)
        {
            var x = (i + 0.5f) / number * width - width / 2;
            // The candles stand on the bar, whose upper edge is at height + 0.07, so the rack ends
            // up taller than its height by the candles and flames.
            var top = height + 0.07f + brush.Random.Range(0.14f, 0.36f);
            brush.Box(brush.Vary(wax, 0.08f), x - 0.045f, height + 0.07f, x + 0.045f, top, 0.5f, 0.35f, 0.7f);
            // The flame is a kite that touches the candle with its lowest point, is widest 0.05
            // above it and ends 0.17 above it.
            brush.Flat(lit, [x - 0.03f, top + 0.05f, x, top + 0.17f, x + 0.03f, top + 0.05f, x, top], 0);
            brush.Glow(lit, x, top + 0.07f, 0.34f, 0.6f, 0.5f);
        }
        // The small glows belong to single flames; this wide, faint one joins them into one light.
        brush.Glow(lit, 0, height + 0.3f, 1.3f, 0.3f, 0.3f);
    }

    /// <summary>Hangs from its place; the height is the length of its rope.</summary>
    public static void Bell(Brush brush, PieceSettings piece, float width, float height)
    {
        var metal = brush.Find(piece.Color);
        // The size of the bell follows from its width alone. With width 1 and height 2 the crown
        // hangs at -2 and the rim at -2.95, so the piece reaches further down than its height.
        var (half, tall) = (width / 2, width * 0.95f);
        var top = -height;
        brush.Beam(Glass.Shade(metal, -0.5f), new(0, 0), new(0, top), 0.05f, 0.05f, 0.2f, 0.5f);
        // The clapper begins at the rim and sticks out below it by 0.16 of the bell's own height.
        // The rim band drawn last covers the place where it begins.
        brush.Beam(Glass.Shade(metal, -0.35f), new(0, top - tall), new(0, top - tall * 1.16f), width * 0.2f, width * 0.24f);
        // The outline runs from the left end of the rim up over the crown and down to the right
        // end, with the same shares of half on both sides.
        brush.Gem(
            metal,
            [
                -half,
                top - tall,
                -half * 0.72f,
                top - tall * 0.72f,
                -half * 0.58f,
                top - tall * 0.2f,
                -half * 0.2f,
                top,
                half * 0.2f,
                top,
                half * 0.58f,
                top - tall * 0.2f,
                half * 0.72f,
                top - tall * 0.72f,
                half,
                top - tall,
            ],
            0.66f,
            0.6f
        );
        brush.Box(Glass.Shade(metal, 0.15f), -half * 1.04f, top - tall - 0.05f, half * 1.04f, top - tall + 0.05f, 0.6f, 0.5f);
    }

    /// <summary>A strip of cloth that hangs from its place.</summary>
    public static void Banner(Brush brush, PieceSettings piece, float width, float height)
    {
        // The cloth is varied once, before the halves are drawn; varying each half would give them
        // unrelated colours instead of a lit and a shaded side.
        var (cloth, trim) = (brush.Vary(brush.Find(piece.Color), 0.08f), brush.Find(piece.Trim));
        var half = width / 2;
        // The outer corner hangs at the full height and the middle ends at 0.84 of it. Together
        // with the mirrored half this cuts a notch into the lower edge.
        brush.Gem(cloth, [-half, -height, -half, 0, 0, 0, 0, -height * 0.84f], 0.8f, 0.3f);
        brush.Gem(Glass.Shade(cloth, -0.14f), [0, -height * 0.84f, 0, 0, half, 0, half, -height], 0.8f, 0.3f);
        brush.Gem(
            trim,
            [0, -height * 0.56f, -half * 0.42f, -height * 0.4f, 0, -height * 0.24f, half * 0.42f, -height * 0.4f],
            0.5f,
            0.4f,
            0.8f
        );
        // The rod comes last so that it covers the upper edge of the cloth, and it sticks out by
        // 0.12 on both sides.
        brush.Beam(Glass.Shade(trim, -0.3f), new(-half - 0.12f, 0), new(half + 0.12f, 0), 0.07f, 0.07f, 0.5f);
    }

    /// <summary>Broken stone, or broken glass when glass colours are given.</summary>
    public static void Rubble(Brush brush, PieceSettings piece, float width, float height)
    {
        // At least 3 stones, so that a narrow heap still has a middle and two sides.
        var stones = Math.Max(3, (int)(width / 0.24f));
        for (var i = 0; i < stones; i++)
        {
            // Runs from just above -1 to just below 1. Three stones get -0.67, 0 and 0.67.
            var place = (i + 0.5f) / stones * 2 - 1;
            // The parabola makes a heap that is high in the middle: for three stones the factors
            // are 0.66, 1.1 and 0.66. Starting from 1.1 rather than 1 keeps the factor above 0.1
            // at the very ends.
            var tall = height * (1.1f - place * place) * brush.Random.Range(0.35f, 1);
            // This is half a stone, measured against the whole distance between two stones. Even
            // two of the smallest neighbours reach 1.2 distances together, so they overlap and
            // leave no gaps.
            var half = width / stones * brush.Random.Range(0.6f, 1.1f);
            var x = place * width / 2;
            var color =
                piece.Glass.Length > 0 ? brush.Find(piece.Glass[brush.Random.Range(0, piece.Glass.Length)]) : brush.Find(piece.Color);
            // At most 0.7 of half, which keeps the tip between the shoulders at -0.8 and 0.85.
            var tip = brush.Random.Range(-half, half) * 0.7f;
            brush.Gem(
                brush.Vary(color, 0.14f),
                [x - half, -0.03f, x - half * 0.8f, tall * 0.55f, x + tip, tall, x + half * 0.85f, tall * 0.45f, x + half, -0.03f],
                0.5f,
                0.45f,
                0.8f
            );
        }
        // Only glass shines, in the first of its colours; plain stone has no glow. The test also
        // guards the index 0.
        if (piece.Glass.Length > 0)
            brush.Glow(brush.Find(piece.Glass[0]), 0, height * 0.3f, width * 0.8f, 0.22f);
    }

    /// <summary>Hangs from its place, with a hook at its end.</summary>
    public static void Chain(Brush brush, PieceSettings piece, float width, float height)
    {
        var iron = brush.Find(piece.Color);
        const float link = 0.2f;
        // Links are drawn whole, so the chain may pass its height a little. A height of 0.5 gives
        // links at 0, 0.2 and 0.4, the last of which ends at 0.64 and overlaps the hook that
        // starts at 0.52. A height of 0 leaves just the hook.
        for (var y = 0f; y < height; y += link)
        {
            // Wide and narrow links take turns, as a chain shows its links from the front and from
            // the side.
            var half = (int)(y / link) % 2 == 0 ? 0.065f : 0.03f;
            // A link is 0.24 long while the step is 0.2, so each one overlaps the next by 0.04.
            brush.Gem(
                iron,
                [0, -y, -half, -y - 0.05f, -half, -y - link + 0.01f, 0, -y - link - 0.04f, half, -y - link + 0.01f, half, -y - 0.05f],
                0.5f,
                0.5f,
                0.7f
            );
        }
        brush.Gem(
            Glass.Shade(iron, 0.1f),
            [
                -0.03f,
                -height - 0.02f,
                -0.05f,
                -height - 0.24f,
                0.1f,
                -height - 0.3f,
                0.17f,
                -height - 0.16f,
                0.08f,
                -height - 0.2f,
                0.03f,
                -height - 0.16f,
                0.03f,
                -height - 0.02f,
            ],
            0.5f,
            0.4f,
            0.8f
        );
    }

    public static void Crate(Brush brush, PieceSettings piece, float width, float height)
    {
        var wood = brush.Vary(brush.Find(piece.Color), 0.08f);
        var half = width / 2;
        brush.Box(wood, -half, 0, half, height, 0.72f, 0.4f);
        // The ends of the diagonal lie 0.06 from the floor and the top, under the two boards that
        // are drawn next and are 0.1 high.
        brush.Beam(Glass.Shade(wood, 0.12f), new(-half + 0.05f, 0.06f), new(half - 0.05f, height - 0.06f), 0.09f, 0.09f, 0.35f, 0.6f);
        // Places the boards so that their outer edges are flush with 0 and with the height, while
        // they stand out by 0.03 at the sides.
        foreach (var y in (float[])[0.05f, height - 0.05f])
            brush.Box(Glass.Shade(wood, 0.16f), -half - 0.03f, y - 0.05f, half + 0.03f, y + 0.05f, 0.6f, 0.4f, 0.7f);
    }

    /// <summary>A market stall with a striped roof of cloth; bottles of coloured glass stand on its table.</summary>
    public static void Stall(Brush brush, PieceSettings piece, float width, float height)
    {
        var (wood, cloth, stripe) = (brush.Find(piece.Trim), brush.Vary(brush.Find(piece.Color), 0.06f), brush.Find(piece.Light));
        var (half, table) = (width / 2, height * 0.36f);
        // The posts end at 0.84 of the height, above the lower edge of the roof at 0.76, so the
        // roof drawn last hides their tops.
        foreach (var side in (float[])[-1, 1])
            brush.Beam(wood, new(side * half * 0.86f, 0), new(side * half * 0.86f, height * 0.84f), 0.08f, 0.07f);
        brush.Box(wood, -half * 0.94f, 0, half * 0.94f, table, 0.8f, 0.3f);
        brush.Box(Glass.Shade(wood, 0.18f), -half, table - 0.05f, half, table + 0.05f);
        // Each colour appears twice, in the same order. Without glass colours the loop doesn't
        // run, so neither the division nor the remainder by the length meets a zero.
        for (var i = 0; i < piece.Glass.Length * 2; i++)
        {
            // Spreads the bottles evenly over 0.8 of the table. Two colours make four bottles, and
            // the first stands at -0.6 of half.
            var x = ((i + 0.5f) / (piece.Glass.Length * 2) * 2 - 1) * half * 0.8f;
            var (color, tall) = (brush.Find(piece.Glass[i % piece.Glass.Length]), height * brush.Random.Range(0.12f, 0.22f));
            brush.Gem(
                color,
                [
                    x - 0.07f,
                    table + 0.05f,
                    x - 0.08f,
                    table + tall * 0.6f,
                    x,
                    table + tall + 0.05f,
                    x + 0.08f,
                    table + tall * 0.6f,
                    x + 0.07f,
                    table + 0.05f,
                ],
                0.5f,
                0.5f,
                0.6f
            );
        }
        var stripes = Math.Max(4, (int)(width / 0.3f));
        for (var i = 0; i < stripes; i++)
        {
            // The left and right edge of a stripe as shares from -1 to 1. The right edge of one is
            // the left edge of the next, so the roof has no gaps.
            var (a, b) = ((float)i / stripes * 2 - 1, (i + 1f) / stripes * 2 - 1);
            var (low, high) = (height * 0.76f, height);
            var middle = (a + b) / 2 * half * 1.12f;
            // The roof is 0.8 of half at the top and 1.12 at the bottom, so the outer stripes
            // slant the most. The fifth point hangs 0.12 lower in the middle of each stripe and
            // gives the hem its scallops.
            brush.Gem(
                i % 2 == 0 ? cloth : stripe,
                [a * half * 1.12f, low, a * half * 0.8f, high, b * half * 0.8f, high, b * half * 1.12f, low, middle, low - 0.12f],
                0.7f,
                0.3f,
                0.8f
            );
        }
    }

    /// <summary>A tall vessel of blown glass on a foot.</summary>
    public static void Vessel(Brush brush, PieceSettings piece, float width, float height)
    {
        var (metal, half) = (brush.Find(piece.Color), width / 2);
        // Falls back to the light colour when the piece names no glass.
        var glass = brush.Find(piece.Glass.Length > 0 ? piece.Glass[brush.Random.Range(0, piece.Glass.Length)] : piece.Light);
        // Half widths from the foot up.
        (float Y, float Half)[] shape =
        [
            (0.08f, 0.3f),
            (0.24f, 0.82f),
            (0.46f, 1),
            (0.64f, 0.66f),
            (0.78f, 0.24f),
            (0.93f, 0.22f),
            (1, 0.42f),
        ];
        // The base goes 3 below the origin, so the vessel still stands on something where the
        // ground drops.
        brush.Box(Glass.Shade(metal, -0.1f), -half * 0.7f, -3, half * 0.7f, height * 0.05f, 0.7f, 0.3f);
        brush.Gem(metal, [-half * 0.62f, 0, -half * 0.3f, height * 0.09f, half * 0.3f, height * 0.09f, half * 0.62f, 0], 0.6f, 0.5f);
        // Each pair of neighbouring rows makes one band, so seven rows give six bands, and the
        // loop starts at 1. Rows must rise in Y. A new row changes the outline without any change
        // here.
        for (var i = 1; i < shape.Length; i++)
        {
            var (low, high) = (shape[i - 1], shape[i]);
            // Wide belongs to the lower edge and narrow to the upper one, whichever is larger.
            // With width 1 and height 2, the first band goes from 0.16 to 0.48 and widens from
            // 0.15 to 0.41.
            var (bottom, top, wide, narrow) = (low.Y * height, high.Y * height, low.Half * half, high.Half * half);
            // Odd bands keep the tone of the glass and even ones are lighter by 0.1, which makes
            // the bands tell apart.
            var tone = Glass.Shade(glass, 0.1f - i % 2 * 0.1f);
            // Both halves of a band meet at 0.2 of its half width, right of the middle, so the lit
            // part is the larger one.
            brush.Gem(tone, [-wide, bottom, -narrow, top, narrow * 0.2f, top, wide * 0.2f, bottom], 0.7f, 0.45f, 0.7f);
            brush.Gem(Glass.Shade(tone, -0.18f), [wide * 0.2f, bottom, narrow * 0.2f, top, narrow, top, wide, bottom], 0.7f, 0.3f, 0.7f);
        }
        brush.Glow(glass, 0, height * 0.42f, width * 1.1f, 0.3f, 0.2f);
    }

    /// <summary>A hooded saint with folded wings, on a plinth.</summary>
    public static void Statue(Brush brush, PieceSettings piece, float width, float height)
    {
        var (stone, trim) = (brush.Vary(brush.Find(piece.Color), 0.04f), brush.Find(piece.Trim));
        var plinth = height * 0.2f;
        var (half, body) = (width / 2, height - plinth);
        // Turns a share of the body into a height above the plinth. For a height of 5 the plinth
        // is 1 high, the body 4, and Y(0.5) is 3.
        float Y(float share) => plinth + body * share;
        brush.Box(Glass.Shade(stone, -0.12f), -half * 0.8f, -0.1f, half * 0.8f, plinth, 0.75f, 0.35f);
        brush.Box(Glass.Shade(stone, 0.08f), -half * 0.92f, plinth - 0.09f, half * 0.92f, plinth + 0.03f, 0.6f, 0.4f);

        // The wings come before the robe, which then covers their roots. Multiplying x by side
        // mirrors the outline, so the points run the other way round on the right.
        for (var side = -1; side <= 1; side += 2)
        {
            for (var feather = 0; feather < 3; feather++)
            {
                // Each further feather starts and ends lower, with tips at 0.98, 0.82 and 0.66. It
                // lies over the one before and is darker by 0.05, which keeps them apart.
                var (tip, root) = (0.98f - feather * 0.16f, 0.66f - feather * 0.06f);
                brush.Gem(
                    Glass.Shade(stone, side < 0 ? 0.04f - feather * 0.05f : -0.2f - feather * 0.05f),
                    [
                        side * half * 0.2f,
                        Y(root),
                        side * half * (1.02f - feather * 0.06f),
                        Y(tip),
                        side * half * 0.92f,
                        Y(tip - 0.34f),
                        side * half * 0.3f,
                        Y(root - 0.2f),
                    ],
                    0.5f,
                    0.4f,
                    0.8f
                );
            }
        }
        // The left half of the robe is lit and the next one shaded; they share the edge at x = 0,
        // so their inner points have to match.
        brush.Gem(
            stone,
            [-half * 0.62f, plinth, -half * 0.4f, Y(0.3f), -half * 0.3f, Y(0.52f), -half * 0.42f, Y(0.7f), 0, Y(0.76f), 0, plinth],
            0.6f,
            0.42f
        );
        brush.Gem(
            Glass.Shade(stone, -0.18f),
            [0, plinth, 0, Y(0.76f), half * 0.42f, Y(0.7f), half * 0.3f, Y(0.52f), half * 0.4f, Y(0.3f), half * 0.62f, plinth],
            0.6f,
            0.42f
        );
        // The hood starts at 0.66 to 0.7 of the body, below the top of the robe at 0.76, and so
        // covers the neck.
        brush.Gem(
            Glass.Shade(stone, 0.05f),
            [-half * 0.26f, Y(0.7f), -half * 0.3f, Y(0.86f), 0, Y(1), half * 0.3f, Y(0.86f), half * 0.26f, Y(0.7f), 0, Y(0.66f)],
            0.6f,
            0.45f
        );
        // The opening of the hood is nearly black and no face is drawn. Its outline stays inside
        // that of the hood, which leaves a rim all around.
        brush.Flat(
            Glass.Shade(stone, -0.6f),
            [-half * 0.15f, Y(0.73f), -half * 0.16f, Y(0.84f), 0, Y(0.9f), half * 0.16f, Y(0.84f), half * 0.15f, Y(0.73f)],
            0
        );
        brush.Gem(trim, [-half * 0.14f, Y(0.48f), 0, Y(0.58f), half * 0.14f, Y(0.48f), 0, Y(0.38f)], 0.5f, 0.5f, 0.7f);
    }
}
