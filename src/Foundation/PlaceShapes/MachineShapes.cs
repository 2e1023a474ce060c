/*
 * Draws machines and other background things around the brush's place, without keeping any state.
 * Crane, Pylon and Pipes stand on the ground and reach 3 units below it, Wheel and Sails turn
 * their parts around the origin, and CableCar hangs down into negative y. Crane and CableCar share
 * Tub for the vessel of fire, while Plume and Cloud are rows of shapes from Puff. Wheel, Sails and
 * Bird take their size from the width alone and don't read the height.
 */
namespace Vitrail.Foundation;

/// <summary>Builds what works or moves in the background: wheels, cranes, cable cars, smoke, clouds and birds.</summary>
internal static class MachineShapes
{
    /// <summary>A wheel with paddles around its place; the width is its diameter.</summary>
    public static void Wheel(Brush brush, PieceSettings piece, float width, float height)
    {
        const int spokes = 8;
        var (wood, iron) = (brush.Find(piece.Color), brush.Find(piece.Trim));
        var (outer, inner) = (width * 0.44f, width * 0.36f);
        for (var i = 0; i < spokes; i++)
        {
            // Directions to this spoke and the next, 45 degrees on. The last pass ends at 360
            // degrees and so closes the rim.
            var (from, to) = (Vector2.Right.Rotated(i * 360f / spokes), Vector2.Right.Rotated((i + 1) * 360f / spokes));
            brush.Beam(Glass.Shade(wood, -0.1f), Vector2.Zero, from * inner, width * 0.035f, width * 0.035f, 0.5f);
            // Paddles begin a little inside the rim and pass its outer edge. For width 2 the rim
            // lies from 0.72 to 0.88 and a paddle from 0.67 to 1.
            brush.Beam(wood, from * (inner - 0.05f), from * (width / 2), width * 0.1f, width * 0.12f, 0.5f);
            // The rim segment comes after its spoke and paddle to cover the place where they meet.
            brush.Gem(
                Glass.Shade(wood, i % 2 * 0.08f),
                [from.X * inner, from.Y * inner, from.X * outer, from.Y * outer, to.X * outer, to.Y * outer, to.X * inner, to.Y * inner],
                0.6f,
                0.4f
            );
        }
        // The hub is drawn after the loop, since all eight spokes start at the centre and it hides
        // their ends.
        var hub = width * 0.08f;
        brush.Gem(iron, [-hub, 0, -hub * 0.6f, hub, hub * 0.6f, hub, hub, 0, hub * 0.6f, -hub, -hub * 0.6f, -hub], 0.6f, 0.5f);
    }

    /// <summary>The four sails of a windmill around its place; the width is their span.</summary>
    public static void Sails(Brush brush, PieceSettings piece, float width, float height)
    {
        var (cloth, wood) = (brush.Find(piece.Color), brush.Find(piece.Trim));
        var (half, wide) = (width / 2, width * 0.13f);
        for (var i = 0; i < 4; i++)
        {
            // The extra 20 degrees keep the sails off the upright cross: they point to 20, 110,
            // 200 and 290.
            var along = Vector2.Right.Rotated(i * 90 + 20);
            // The cloth lies on one side of its spar, the same side for all four, as on a
            // pinwheel. It begins at a fifth of the spar's length, while the spar itself starts at
            // the centre.
            var across = along.Rotated(90) * wide;
            var (from, to) = (along * (half * 0.2f), along * half);
            brush.Gem(cloth, [from.X, from.Y, to.X, to.Y, to.X + across.X, to.Y + across.Y, from.X + across.X, from.Y + across.Y], 0.7f);
            brush.Beam(wood, Vector2.Zero, to, 0.09f, 0.05f);
        }
        brush.Gem(wood, [-0.14f, 0, 0, 0.14f, 0.14f, 0, 0, -0.14f], 0.6f, 0.5f);
    }

    /// <summary>A mast with an arm to both sides; a ladle of molten glass hangs from the longer one.</summary>
    public static void Crane(Brush brush, PieceSettings piece, float width, float height)
    {
        var (iron, fire) = (brush.Find(piece.Color), brush.Find(piece.Light));
        // Here half is the mast's half width at the foot; the legs close to half of that at the
        // top. The arm sits at 86 % of the height, which leaves room above it for the stays.
        var (half, arm) = (width * 0.07f, height * 0.86f);
        brush.Beam(iron, new(-half, -3), new(-half * 0.5f, height), 0.12f, 0.09f);
        brush.Beam(iron, new(half, -3), new(half * 0.5f, height), 0.12f, 0.09f);
        // Struts climb from left to right, each starting at the level where the one before ended.
        // Height 3 gives five, the last from 2.4 to 3.
        for (var y = 0f; y < height - 0.5f; y += 0.6f)
            brush.Beam(Glass.Shade(iron, -0.12f), new(-half, y), new(half, y + 0.6f), 0.05f, 0.05f, 0.4f, 0.5f);
        brush.Beam(Glass.Shade(iron, 0.06f), new(-width * 0.3f, arm), new(width * 0.62f, arm), 0.16f, 0.1f);
        brush.Beam(iron, new(0, height), new(width * 0.58f, arm), 0.04f, 0.04f, 0.3f, 0.5f);
        brush.Beam(iron, new(0, height), new(-width * 0.28f, arm), 0.04f, 0.04f, 0.3f, 0.5f);
        // The block hangs at the end of the shorter arm, opposite the ladle.
        brush.Box(Glass.Shade(iron, -0.1f), -width * 0.32f, arm - 0.45f, -width * 0.2f, arm + 0.05f);

        // The ladle hangs at half the width, inside the arm's end at 0.62, and its bottom is at 56
        // % of the arm's height: with height 5 the arm is at 4.3 and the bottom at about 2.41.
        var (x, bottom, ladle) = (width * 0.5f, arm * 0.56f, width * 0.1f);
        brush.Beam(iron, new(x, arm), new(x, bottom + 0.5f), 0.03f, 0.03f, 0.2f, 0.5f);
        Tub(brush, iron, fire, x, bottom, ladle);
    }

    /// <summary>A car that hangs from its place, filled with embers. The height is the length of its hanger.</summary>
    public static void CableCar(Brush brush, PieceSettings piece, float width, float height)
    {
        var (iron, fire) = (brush.Vary(brush.Find(piece.Color), 0.06f), brush.Find(piece.Light));
        brush.Beam(iron, new(0, 0.04f), new(0, -height), 0.05f, 0.05f, 0.4f, 0.6f);
        brush.Box(Glass.Shade(iron, 0.1f), -width * 0.16f, -0.03f, width * 0.16f, 0.08f);
        // Tub puts its rim 1.1 half widths above the bottom, here 0.55 of the width, so the rim
        // comes out exactly at -height, where the hanger ends. A change to that factor in Tub must
        // be made here too.
        Tub(brush, iron, fire, 0, -height - width * 0.55f, width / 2);
    }

    /// <summary>A trestle that carries a cable to its neighbours; the width is the distance to them.</summary>
    public static void Pylon(Brush brush, PieceSettings piece, float width, float height)
    {
        var iron = brush.Find(piece.Color);
        brush.Beam(iron, new(-0.3f, -3), new(-0.06f, height), 0.12f, 0.08f);
        brush.Beam(iron, new(0.3f, -3), new(0.06f, height), 0.12f, 0.08f);
        for (var y = 0.3f; y < height - 0.4f; y += 0.8f)
        {
            // The struts get shorter as the legs close in. With height 4 the reach is about 0.29
            // at y 0.3 and 0.13 at y 2.7; the added 0.05 keeps it from vanishing.
            var reach = 0.26f * (1 - y / height) + 0.05f;
            brush.Beam(Glass.Shade(iron, -0.1f), new(-reach, y), new(reach, y + 0.35f), 0.05f, 0.05f, 0.4f, 0.5f);
        }
        brush.Box(Glass.Shade(iron, 0.12f), -0.32f, height - 0.1f, 0.32f, height + 0.04f);
        // The cable goes half the distance to each side at the full height, so pylons of equal
        // height that stand one width apart join their ends in the middle.
        brush.Flat(iron, [-width / 2, height, -width / 2, height + 0.035f, width / 2, height + 0.035f, width / 2, height], 0);
    }

    /// <summary>Smoke that rises from its place and leans with the wind.</summary>
    public static void Plume(Brush brush, PieceSettings piece, float width, float height)
    {
        var smoke = brush.Find(piece.Color);
        var (x, y) = (0f, 0f);
        // Each puff raises y by half its own size, so the width must be more than 0 or the loop
        // wouldn't end.
        while (y < height)
        {
            var share = y / height;
            // Puffs grow from 0.22 of the width at the foot towards 0.62 at the top, before the
            // random factor.
            var size = width * (0.22f + 0.4f * share) * brush.Random.Range(0.85f, 1.15f);
            // The smoke thins as it climbs, towards 40 % of its first alpha, and gets lighter. The
            // step after it moves right by 0.1 to 0.4 of the size, which makes the lean.
            Puff(brush, Glass.Shade(smoke, 0.1f * share).WithAlpha(smoke.A * (1 - 0.6f * share)), x, y, size, size * 0.8f);
            (x, y) = (x + size * brush.Random.Range(0.1f, 0.4f), y + size * 0.5f);
        }
    }

    public static void Cloud(Brush brush, PieceSettings piece, float width, float height)
    {
        var color = brush.Vary(brush.Find(piece.Color), 0.04f);
        const int puffs = 6;
        for (var i = 0; i < puffs; i++)
        {
            // Runs from -0.83 to 0.83 across the six puffs. Its square shrinks the outer ones: the
            // size factor is about 0.66 at the ends and 1.13 in the middle.
            var place = (i + 0.5f) / puffs * 2 - 1;
            var size = height * (1.15f - place * place * 0.7f) * brush.Random.Range(0.8f, 1.1f);
            // The centre lies at 0.3 of the size and the puff is 0.62 of it tall, so large and
            // small puffs end near y 0 and the cloud gets a level underside.
            Puff(brush, Glass.Shade(color, i % 2 * 0.05f), place * width * 0.4f, size * 0.3f, width / puffs * 1.5f, size * 0.62f);
        }
    }

    /// <summary>A bird with spread wings, of the given width.</summary>
    public static void Bird(Brush brush, PieceSettings piece, float width, float height)
    {
        // The lift is drawn once, before the loop, so both wings are raised alike.
        var (color, lift) = (brush.Find(piece.Color), brush.Random.Range(0.12f, 0.34f) * width);
        for (var side = -1; side <= 1; side += 2)
            brush.Fold(
                Glass.Shade(color, side * -0.08f),
                new(side * width / 2, lift * 0.7f),
                new(side * width * 0.22f, lift * 1.25f),
                new(0, 0),
                new(side * width * 0.2f, lift * 0.55f)
            );
        brush.Gem(color, [-width * 0.12f, 0, 0, width * 0.07f, width * 0.15f, 0.01f, 0, -width * 0.05f], 0.5f);
    }

    /// <summary>Thick pipes beside each other, with rings; the height is where they run.</summary>
    public static void Pipes(Brush brush, PieceSettings piece, float width, float height)
    {
        var (metal, trim) = (brush.Find(piece.Color), brush.Find(piece.Trim));
        for (var i = 0; i < 2; i++)
        {
            // The second pipe runs 0.55 lower and is 0.24 thick instead of 0.34. Its rings start
            // 0.7 further along, so they don't stand under those of the first.
            var (y, thick) = (height - i * 0.55f, 0.34f - i * 0.1f);
            brush.Box(brush.Vary(metal, 0.04f), -width / 2, y - thick / 2, width / 2, y + thick / 2, 0.8f, 0.5f, 0.7f);
            for (var x = -width / 2 + 0.4f + i * 0.7f; x < width / 2; x += 1.9f)
                brush.Box(trim, x - 0.07f, y - thick * 0.66f, x + 0.07f, y + thick * 0.66f, 0.6f, 0.5f);
        }
        brush.Beam(Glass.Shade(metal, -0.2f), new(0, -3), new(0, height), 0.16f, 0.16f);
        if (!brush.Chance(piece.Lit))
            return;
        var lit = brush.Find(piece.Light);
        brush.Gem(lit, [-0.12f, height - 0.1f, -0.12f, height + 0.1f, 0.12f, height + 0.1f, 0.12f, height - 0.1f], 0.6f);
        brush.Glow(lit, 0, height, 0.8f, 0.5f, 0.5f);
    }

    /// <summary>
    /// Draws a vessel around x that widens from 0.66 of half at the bottom to half at the rim. The
    /// embers go first, because the iron and the rim then cover their lower edge and leave the heap
    /// showing above.
    /// </summary>
    private static void Tub(Brush brush, Color iron, Color fire, float x, float bottom, float half)
    {
        var top = bottom + half * 1.1f;
        brush.Flat(
            Glass.Shade(fire, 0.2f),
            [
                x - half * 0.85f,
                top - 0.05f,
                x - half * 0.3f,
                top + half * 0.3f,
                x + half * 0.4f,
                top + half * 0.24f,
                x + half * 0.85f,
                top - 0.05f,
            ],
            0.5f
        );
        brush.Gem(iron, [x - half * 0.66f, bottom, x - half, top, x + half, top, x + half * 0.66f, bottom], 0.62f, 0.45f);
        brush.Box(Glass.Shade(iron, 0.14f), x - half * 1.08f, top - 0.07f, x + half * 1.08f, top + 0.03f, 0.6f, 0.4f, 0.7f);
        brush.Glow(fire, x, top + 0.1f, half * 2.6f, 0.6f, 0.4f);
    }

    /// <summary>
    /// The point is the puff's middle, and width and height are full sizes. The uneven outline
    /// rises by half the height but falls by 0.8 of that half, so the underside is flatter.
    /// </summary>
    private static void Puff(Brush brush, Color color, float x, float y, float width, float height)
    {
        var (half, tall) = (width / 2, height / 2);
        brush.Flat(
            color,
            [
                x - half,
                y,
                x - half * 0.62f,
                y + tall * 0.8f,
                x + half * 0.1f,
                y + tall,
                x + half * 0.75f,
                y + tall * 0.66f,
                x + half,
                y - tall * 0.1f,
                x + half * 0.5f,
                y - tall * 0.8f,
                x - half * 0.55f,
                y - tall * 0.75f,
            ],
            0
        );
        // The lighter patch stays inside the outline at its upper left.
        brush.Flat(
            Glass.Shade(color, 0.16f),
            [
                x - half * 0.85f,
                y + tall * 0.1f,
                x - half * 0.55f,
                y + tall * 0.7f,
                x + half * 0.1f,
                y + tall * 0.88f,
                x - half * 0.1f,
                y + tall * 0.2f,
            ],
            0
        );
    }
}
