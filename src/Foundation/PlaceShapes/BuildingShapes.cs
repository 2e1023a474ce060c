/*
 * Draws a building per call by sending polygons, boxes, beams and glows to the Brush, with x 0 in
 * the middle of the piece and y 0 at its foot. The methods keep no state and stand alone, except
 * that House calls Chimney. Shapes go out from back to front, walls before windows and roofs, so
 * reordering the calls changes what covers what. Sizes and tones are drawn from the brush's random
 * source as the code runs, so an added or moved draw also shifts the ones after it.
 * PieceSettings.Lit changes its meaning: lit windows in Tower, House and Dome, a lamp in Arcade,
 * standing top stones in Wall, a whole column in Pillar.
 */
namespace Vitrail.Foundation;

/// <summary>Builds houses, towers and walls of panes, each at the brush's foot.</summary>
internal static class BuildingShapes
{
    /// <summary>A slim tower under a steep roof, with windows one above the other.</summary>
    public static void Tower(Brush brush, PieceSettings piece, float width, float height)
    {
        // The wall and roof are varied per tower, while the light is taken as configured, so lit
        // windows keep the same base colour from tower to tower.
        var (wall, roof, lit) = (
            brush.Vary(brush.Find(piece.Color), 0.06f),
            brush.Vary(brush.Find(piece.Trim), 0.06f),
            brush.Find(piece.Light)
        );
        var half = width / 2;
        // The wall goes 3 units below the foot, so it still meets ground that lies up to that much
        // lower.
        brush.Box(wall, -half, -3, half, height, 0.62f);
        // A narrower second wall gives the tower a lit side.
        brush.Gem(Glass.Shade(wall, -0.16f), [half * 0.45f, -3, half * 0.45f, height, half, height, half, -3], 0.7f, 0.2f, 0);
        // A pane takes 30 % of the width but at most 0.3: a width of 0.8 gives 0.24, and from 1
        // upwards it stays at 0.3.
        var pane = MathF.Min(width * 0.3f, 0.3f);
        // A window is 1.5 panes tall, so the wall between two storeys is 0.42 less half a pane, at
        // least 0.27.
        var storey = 0.42f + pane;
        // The limit keeps the last window under the wall's top. With height 3 and pane 0.3 a
        // storey is 0.72 and windows start at 0.3, 1.02, 1.74 and 2.46; the last ends at 2.91. A
        // tower of about 0.8 or less gets none.
        for (var y = 0.3f; y < height - storey * 0.7f; y += storey)
            brush.Window(lit, brush.Chance(piece.Lit), -half * 0.12f, y, pane, pane * 1.5f);
        brush.Box(Glass.Shade(wall, 0.12f), -half - 0.06f, height - 0.1f, half + 0.06f, height + 0.04f, 0.7f);

        // The roof's rise follows the width and not the height: a tower 1 wide and 3 high has its
        // tip between 4.5 and 5.1.
        var tip = height + width * brush.Random.Range(1.5f, 2.1f);
        var eaves = half + 0.1f;
        brush.Gem(roof, [-eaves, height, 0, tip, eaves, height], 0.35f, 0.4f);
        // The darker right face shares the tip and the right eave with the roof beneath, which
        // continues the shading of the wall.
        brush.Gem(Glass.Shade(roof, -0.18f), [eaves * 0.22f, height + 0.02f, 0, tip, eaves, height + 0.02f], 0.45f, 0.3f, 0);
        brush.Beam(brush.Find(piece.Light), new(0, tip - 0.05f), new(0, tip + 0.22f), 0.04f, 0.015f, lead: 0.5f);
        if (!brush.Chance(0.35f))
            return;

        // A turret on its shoulder.
        var side = brush.Chance(0.5f) ? 1 : -1;
        // The turret's half width is 0.16 of the width, so its inner edge falls exactly on the
        // tower's wall. For width 1 on the right, x is 0.66 and the turret spans 0.5 to 0.82.
        var (x, at) = (side * (half + width * 0.16f), height * 0.62f);
        // The fifth corner, below the others, is pulled towards the tower by side, which makes a
        // bracket under the turret. The other corners don't use side, so their order is the same
        // on the left and the right.
        brush.Gem(
            wall,
            [
                x - width * 0.16f,
                at,
                x - width * 0.16f,
                at + 0.7f,
                x + width * 0.16f,
                at + 0.7f,
                x + width * 0.16f,
                at,
                x - side * 0.1f,
                at - 0.35f,
            ],
            0.6f
        );
        brush.Gem(roof, [x - width * 0.22f, at + 0.7f, x, at + 0.7f + width * 0.75f, x + width * 0.22f, at + 0.7f], 0.35f, 0.4f);
    }

    /// <summary>A gabled house: walls, a wide roof, a dormer and a chimney.</summary>
    public static void House(Brush brush, PieceSettings piece, float width, float height)
    {
        var (wall, roof, lit) = (
            brush.Vary(brush.Find(piece.Color), 0.09f),
            brush.Vary(brush.Find(piece.Trim), 0.09f),
            brush.Find(piece.Light)
        );
        var half = width / 2;
        // The ridge rises by a share of the width, so wide houses get high roofs: width 2 puts it
        // 0.84 to 1.24 above the walls.
        var ridge = height + width * brush.Random.Range(0.42f, 0.62f);
        // One lean moves both ends of the ridge, and the tile courses below use it again so that
        // they stay on the slanted roof.
        var lean = brush.Random.Range(-0.12f, 0.12f) * width;

        // Drawn before the walls and the roof, which then cover its foot. The foot is at the
        // wall's top and the height is the roof's rise plus 0.25, so the shaft ends 0.25 above the
        // ridge whatever the pitch.
        if (brush.Chance(0.75f))
            Chimney(brush, piece, half * brush.Random.Range(0.3f, 0.6f), height, 0.22f, ridge - height + 0.25f);
        brush.Box(wall, -half, -3, half, height, 0.72f, 0.22f);
        for (var beam = -1; beam <= 1; beam++)
            brush.Beam(Glass.Shade(roof, -0.35f), new(beam * half * 0.92f, 0), new(beam * half * 0.92f, height), 0.07f, 0.07f, 0.3f, 0.4f);
        // The cast cuts off the fraction, and Math.Max keeps one window where it would give zero:
        // width 2 gives 2, width 0.5 gives 1.
        var windows = Math.Max(1, (int)(width / 0.75f));
        var rows = Math.Max(1, (int)(height / 0.85f));
        // Windows are centred in equal parts of the middle 84 % of the width. For width 2 with two
        // windows they stand at -0.42 and 0.42; an odd count puts one over the middle beam.
        for (var row = 0; row < rows; row++)
        for (var i = 0; i < windows; i++)
            brush.Window(
                lit,
                brush.Chance(piece.Lit),
                (i + 0.5f) / windows * width * 0.84f - width * 0.42f,
                0.25f + row * 0.85f,
                0.24f,
                0.42f
            );

        var eaves = half + 0.16f;
        brush.Gem(
            roof,
            [-eaves, height - 0.06f, lean - half * 0.3f, ridge, lean + half * 0.3f, ridge, eaves, height - 0.06f],
            0.62f,
            0.42f
        );
        // Courses of tiles.
        for (var course = 1; course < 4; course++)
        {
            // The courses lie at a quarter, half and three quarters of the slope; a fourth would
            // be the ridge itself. Both ends move in a straight line from eaves to ridge: with
            // width 2 and no lean, the first course spans -0.945 to 0.945 before 0.05 is taken off
            // each end.
            var share = course / 4f;
            var (left, right) = (-eaves + (lean - half * 0.3f + eaves) * share, eaves + (lean + half * 0.3f - eaves) * share);
            var y = height - 0.06f + (ridge - height + 0.06f) * share;
            brush.Beam(Glass.Shade(roof, -0.22f), new(left + 0.05f, y), new(right - 0.05f, y), 0.025f, 0.025f, 0.1f, 0);
        }
        // The width is tested first, so a house narrower than 1.3 leaves without a random draw.
        if (width < 1.3f || !brush.Chance(0.6f))
            return;
        // The dormer's middle stays at or left of 0.2 of the half width, while the chimney's
        // begins at 0.3, so the two middles don't meet.
        var x = brush.Random.Range(-half * 0.35f, half * 0.2f);
        var foot = height + 0.1f;
        brush.Box(wall, x - 0.2f, foot, x + 0.2f, foot + 0.36f, 0.7f);
        brush.Window(lit, brush.Chance(piece.Lit), x, foot + 0.04f, 0.18f, 0.28f);
        brush.Gem(Glass.Shade(roof, 0.08f), [x - 0.28f, foot + 0.34f, x, foot + 0.66f, x + 0.28f, foot + 0.34f], 0.4f, 0.4f);
    }

    /// <summary>
    /// Unlike the other shapes it stands at a foot and x given by the caller. The shaft narrows to
    /// 84 % of its width at the top, and the cap, 116 % wide, overlaps it by 0.07 to hide the
    /// joint.
    /// </summary>
    public static void Chimney(Brush brush, PieceSettings piece, float x, float foot, float width, float height)
    {
        var color = Glass.Shade(brush.Vary(brush.Find(piece.Color), 0.08f), -0.12f);
        brush.Gem(
            color,
            [x - width / 2, foot, x - width * 0.42f, foot + height, x + width * 0.42f, foot + height, x + width / 2, foot],
            0.6f
        );
        brush.Box(Glass.Shade(color, 0.16f), x - width * 0.58f, foot + height - 0.07f, x + width * 0.58f, foot + height + 0.04f, 0.6f);
    }

    /// <summary>A bottle of bricks around a fire: it glows at its mouth and at its door.</summary>
    public static void Kiln(Brush brush, PieceSettings piece, float width, float height)
    {
        var (wall, fire) = (brush.Vary(brush.Find(piece.Color), 0.06f), brush.Find(piece.Light));
        // Half widths from the foot up.
        (float Y, float Half)[] shape =
        [
            (-2, 0.52f),
            (0.22f, 0.54f),
            (0.42f, 0.5f),
            (0.6f, 0.36f),
            (0.75f, 0.23f),
            (0.88f, 0.175f),
            (1, 0.17f),
        ];
        // Each pass fills the band between two neighbouring points of the profile, so the loop
        // starts at 1 and seven points make six bands.
        for (var i = 1; i < shape.Length; i++)
        {
            var (low, high) = (shape[i - 1], shape[i]);
            // Heights in the profile are shares of the height, except the first, which is used as
            // plain units so that the part below ground doesn't grow with the kiln. With height 3
            // and width 2 the second band runs from 0.66 to 1.26 and narrows from 1.08 to 1.
            var (bottom, top, wide, narrow) = (i == 1 ? -2 : low.Y * height, high.Y * height, low.Half * width, high.Half * width);
            var tone = Glass.Shade(wall, i % 2 * 0.07f);
            // Both faces of the band use the same cut, so they join without a gap. It stays within
            // 0.12 of the width, inside the narrowest half width of 0.17.
            float cut = brush.Random.Range(-0.1f, 0.12f);
            brush.Gem(tone, [-wide, bottom, -narrow, top, cut * width, top, cut * width, bottom], 0.72f, 0.3f);
            brush.Gem(Glass.Shade(tone, -0.14f), [cut * width, bottom, cut * width, top, narrow, top, wide, bottom], 0.72f, 0.3f);
        }
        foreach (var at in (float[])[0.42f, 0.75f])
        {
            // The profile's half widths at these heights are 0.5 and 0.23, so each hoop juts out
            // by 0.02 of the width. Moving a hoop needs a new half width here.
            var half = (at < 0.5f ? 0.52f : 0.25f) * width;
            brush.Box(Glass.Shade(wall, -0.38f), -half, at * height - 0.045f, half, at * height + 0.045f, 0.7f, 0.4f);
        }
        brush.Box(Glass.Shade(wall, 0.1f), -width * 0.22f, height - 0.08f, width * 0.22f, height + 0.06f, 0.6f);
        brush.Flat(
            fire,
            [-width * 0.13f, height + 0.02f, -width * 0.08f, height + 0.1f, width * 0.08f, height + 0.1f, width * 0.13f, height + 0.02f],
            0
        );
        brush.Glow(fire, 0, height + 0.15f, width * 0.75f, 0.75f, 0.5f);

        // The door stands open.
        var (door, tall) = (width * 0.15f, height * 0.19f);
        // Three outlines are nested here, from the dark surround through the fire to a paler core.
        // With width 2 and height 3 their tips are at about 0.77, 0.62 and 0.4.
        brush.Gem(
            Glass.Shade(wall, -0.45f),
            [-door * 1.5f, 0, -door * 1.4f, tall * 0.85f, 0, tall * 1.35f, door * 1.4f, tall * 0.85f, door * 1.5f, 0],
            0.8f,
            0.4f
        );
        brush.Flat(fire, [-door, 0, -door, tall * 0.7f, 0, tall * 1.08f, door, tall * 0.7f, door, 0], 0);
        brush.Flat(
            Color.Lerp(fire, Color.White, 0.55f),
            [-door * 0.6f, 0, -door * 0.5f, tall * 0.4f, 0, tall * 0.7f, door * 0.5f, tall * 0.4f, door * 0.6f, 0],
            0
        );
        brush.Glow(fire, 0, tall * 0.5f, width * 0.95f, 0.7f, 0.45f);
    }

    /// <summary>Pointed arches on columns, open to what lies behind. The width is that of one bay.</summary>
    public static void Arcade(Brush brush, PieceSettings piece, float width, float height)
    {
        var (wall, trim) = (brush.Vary(brush.Find(piece.Color), 0.04f), brush.Find(piece.Trim));
        var half = width / 2;
        var thick = MathF.Min(0.2f, width * 0.1f);
        var spring = height * 0.5f;
        var crown = height * 0.88f;

        // Stones of the arch, then the wall that fills the corners above it.
        const int stones = 6;
        for (var side = -1; side <= 1; side += 2)
        {
            // Each side is a part of a circle around the other side's foot, as masons lay it out.
            Vector2 Bow(int i, float wider)
            {
                // Six stones cover 60 degrees in steps of 10. The factor 2 * cos - 1 runs from 1
                // to 0, so the curve goes from the column to the middle of the bay, and dividing
                // by 0.866, the sine of 60 degrees, makes it end at the crown whatever the width.
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 3 / stones);
                var span = half - thick;
                var (x, y) = (span * (2 * cos - 1), (crown - spring) * sin / 0.866f);
                return new(side * (x + wider * cos), spring + y + wider * (0.35f + 0.65f * sin));
            }
            for (var i = 0; i < stones; i++)
            {
                // The points a and b lie on the inner edge, c and d on the outer. Bow(i + 1) is
                // the next stone's Bow(i), so neighbouring stones share their corners.
                var (a, b, c, d) = (Bow(i, 0), Bow(i + 1, 0), Bow(i + 1, thick), Bow(i, thick));
                brush.Gem(Glass.Shade(wall, -0.05f), [side * half, c.Y, side * half, d.Y, d.X, d.Y, c.X, c.Y], 0.85f, 0.1f, 0);
                brush.Gem(Glass.Shade(trim, i % 2 * 0.1f - 0.05f), [a.X, a.Y, b.X, b.Y, c.X, c.Y, d.X, d.Y], 0.5f, 0.4f, 0.8f);
            }
        }
        var top = crown + thick;
        brush.Box(wall, -half, top - 0.02f, half, height + 0.12f, 0.8f, 0.2f, 0.6f);
        brush.Box(Glass.Shade(trim, 0.08f), -half - 0.01f, height + 0.06f, half + 0.01f, height + 0.22f, 0.6f, 0.4f);

        // Bays that stand close share their columns; one that stands alone has both.
        for (var x = -half; x <= half; x += piece.Every.Min > width * 1.1f || piece.At.Length > 0 ? width : width * 2)
        {
            // The loop's step decides the number of columns: a step of width reaches both sides,
            // while a step of twice the width passes the right side and leaves one. For width 2,
            // an Every.Min of 3 gives both; 2 without any At gives just the left.
            brush.Gem(
                wall,
                [x - thick, -3, x - thick * 0.8f, spring - 0.12f, x + thick * 0.8f, spring - 0.12f, x + thick, -3],
                0.55f,
                0.4f
            );
            brush.Gem(
                trim,
                [
                    x - thick * 0.9f,
                    spring - 0.14f,
                    x - thick * 1.35f,
                    spring + 0.05f,
                    x + thick * 1.35f,
                    spring + 0.05f,
                    x + thick * 0.9f,
                    spring - 0.14f,
                ],
                0.55f,
                0.45f
            );
            brush.Box(trim, x - thick * 1.3f, 0, x + thick * 1.3f, 0.16f, 0.55f, 0.45f);
        }
        if (!brush.Chance(piece.Lit))
            return;
        var lit = brush.Find(piece.Light);
        // The lamp's parts are measured from the crown: the cord ends 0.5 below it, where the lamp
        // begins.
        brush.Beam(Glass.Shade(trim, -0.5f), new(0, crown), new(0, crown - 0.5f), 0.02f, 0.02f, 0, 0);
        brush.Gem(
            lit,
            [-0.07f, crown - 0.62f, -0.05f, crown - 0.5f, 0.05f, crown - 0.5f, 0.07f, crown - 0.62f, 0, crown - 0.74f],
            0.5f,
            0.3f,
            0.7f
        );
        brush.Glow(lit, 0, crown - 0.6f, 0.8f, 0.5f);
    }

    /// <summary>A long wall of large stones with a coping, broken off at some places.</summary>
    public static void Wall(Brush brush, PieceSettings piece, float width, float height)
    {
        var wall = brush.Find(piece.Color);
        const float course = 0.5f;
        // Rows are rounded up, so the wall can be higher than asked by less than one course:
        // height 1.2 gives three rows and 1.5. Height 0 still gives one.
        var rows = Math.Max(1, (int)MathF.Ceiling(height / course));
        for (var row = 0; row < rows; row++)
        {
            // Odd rows start 0.35 further left, so their joints don't line up with the rows beside
            // them. The part outside is cut off when the stone is drawn.
            var x = -width / 2 - row % 2 * 0.35f;
            while (x < width / 2)
            {
                var next = MathF.Min(x + brush.Random.Range(0.6f, 1.1f), width / 2);
                // Below the top row no chance is drawn and no stone is missing. In the top row x
                // still moves past a missing stone, which leaves the gap.
                if (row < rows - 1 || brush.Chance(piece.Lit))
                    brush.Box(brush.Vary(wall, 0.07f), MathF.Max(x, -width / 2), row * course, next, (row + 1) * course, 0.8f, 0.22f);
                x = next;
            }
        }
        brush.Box(Glass.Shade(wall, -0.1f), -width / 2, -3, width / 2, 0, 0.9f, 0.1f, 0);
    }

    /// <summary>A column with foot and head; some have lost their upper part.</summary>
    public static void Pillar(Brush brush, PieceSettings piece, float width, float height)
    {
        var (stone, trim) = (brush.Vary(brush.Find(piece.Color), 0.05f), brush.Find(piece.Trim));
        var isWhole = brush.Chance(piece.Lit);
        // A broken column keeps 30 to 70 % of its height.
        var top = isWhole ? height : height * brush.Random.Range(0.3f, 0.7f);
        var half = width / 2;
        const float drum = 0.9f;
        for (var y = 0f; y < top; y += drum)
        {
            var next = MathF.Min(y + drum, top);
            // Just the last drum of a broken column gets a slope. Its left face rises by the slope
            // and its right face falls by it, while both meet at the same height, which makes one
            // slanting break.
            var slope = !isWhole && next >= top ? brush.Random.Range(-0.3f, 0.3f) : 0;
            var tone = brush.Vary(stone, 0.05f);
            brush.Gem(tone, [-half, y, -half, next + slope, half * 0.2f, next, half * 0.2f, y], 0.7f, 0.35f);
            brush.Gem(Glass.Shade(tone, -0.2f), [half * 0.2f, y, half * 0.2f, next, half, next - slope, half, y], 0.7f, 0.35f);
        }
        brush.Box(trim, -half * 1.35f, -3, half * 1.35f, 0.22f, 0.7f, 0.4f);
        if (isWhole)
            brush.Gem(trim, [-half, top - 0.1f, -half * 1.5f, top + 0.2f, half * 1.5f, top + 0.2f, half, top - 0.1f], 0.6f, 0.4f);
    }

    /// <summary>A faceted dome on a drum, with a lantern.</summary>
    public static void Dome(Brush brush, PieceSettings piece, float width, float height)
    {
        var (wall, roof, lit) = (brush.Find(piece.Color), brush.Find(piece.Trim), brush.Find(piece.Light));
        var half = width / 2;
        var drum = height * 0.55f;
        brush.Box(wall, -half, -3, half, drum, 0.8f, 0.25f);
        var windows = Math.Max(2, (int)(width / 0.7f));
        for (var i = 0; i < windows; i++)
            brush.Window(lit, brush.Chance(piece.Lit), (i + 0.5f) / windows * width - half, drum * 0.35f, 0.26f, drum * 0.45f);
        brush.Box(Glass.Shade(wall, 0.1f), -half - 0.1f, drum - 0.08f, half + 0.1f, drum + 0.08f, 0.7f, 0.4f);
        const int ribs = 6;
        for (var i = 0; i < ribs; i++)
        {
            // Ribs seen from the front: narrow at the sides, wide in the middle.
            float At(int rib) => -MathF.Cos(rib * MathF.PI / ribs);
            // The edges lie at equal angles of a half circle. For a half width of 2 they are at
            // -2, -1.73, -1 and 0, then mirrored, so the facets grow from 0.27 to 1 towards the
            // middle.
            var (left, right) = (At(i) * half, At(i + 1) * half);
            var rise = height - drum;
            // Facets share their side edges and meet in the tip. The tone falls from 0.16 to -0.29
            // across the six, which puts the light on the left.
            brush.Gem(
                Glass.Shade(roof, 0.16f - i * 0.09f),
                [
                    left,
                    drum,
                    left * 0.86f,
                    drum + rise * 0.5f,
                    left * 0.45f,
                    drum + rise * 0.86f,
                    0,
                    height,
                    right * 0.45f,
                    drum + rise * 0.86f,
                    right * 0.86f,
                    drum + rise * 0.5f,
                    right,
                    drum,
                ],
                0.75f,
                0.3f,
                0.7f
            );
        }
        brush.Box(lit, -0.12f, height - 0.06f, 0.12f, height + 0.3f, 0.6f, 0.3f);
        brush.Gem(roof, [-0.2f, height + 0.28f, 0, height + 0.75f, 0.2f, height + 0.28f], 0.4f, 0.4f);
        brush.Glow(lit, 0, height + 0.14f, 0.9f, 0.5f);
    }
}
