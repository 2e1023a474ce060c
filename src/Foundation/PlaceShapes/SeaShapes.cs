/*
 * Draws sea scenery in glass, one shape to a method, through the calls of the brush it is handed.
 * Lengths are worked out around a local origin with y upwards, mostly as shares of the width or
 * height, and go to the brush as flat lists of x and y pairs. Colours are looked up from the names
 * in the piece settings, then varied or shaded so that the two sides of a body differ. The methods
 * keep no state and don't call each other, so they can run in any order. Within a method the calls
 * go from what lies behind to what lies in front, so their order matters.
 */
namespace Vitrail.Foundation;

/// <summary>Builds what belongs to the sea and to its abbey: boats, fallen bells, fish, waves, a lighthouse and an organ.</summary>
internal static class SeaShapes
{
    /// <summary>A boat whose waterline is its place; the height is that of its mast.</summary>
    public static void Boat(Brush brush, PieceSettings piece, float width, float height)
    {
        var (wood, cloth, lit) = (brush.Vary(brush.Find(piece.Color), 0.06f), brush.Find(piece.Trim), brush.Find(piece.Light));
        // The waterline is y = 0: the hull reaches down to -rim and up to rim at the left, but to
        // one and a half rims at the right, which makes that end the bow. A boat 5 wide has a rim
        // of 0.8 and a bow 1.2 high.
        var (half, rim) = (width / 2, width * 0.16f);
        // The mast starts at half the rim, below the hull's upper edge, so no gap shows between
        // them. It comes before the sails and the hull, which overlap it.
        brush.Beam(Glass.Shade(wood, -0.2f), new(-half * 0.05f, rim * 0.5f), new(0, height), 0.08f, 0.05f);
        brush.Gem(cloth, [half * 0.08f, rim + 0.12f, half * 0.04f, height * 0.94f, half * 0.78f, rim + 0.3f], 0.8f, 0.35f);
        brush.Gem(Glass.Shade(cloth, -0.14f), [-half * 0.6f, rim + 0.25f, -half * 0.08f, height * 0.8f, -half * 0.1f, rim + 0.16f], 0.8f);
        brush.Gem(wood, [-half * 0.7f, -rim, -half * 1.02f, rim, half, rim * 1.5f, half * 0.66f, -rim], 0.7f, 0.4f);
        brush.Beam(Glass.Shade(wood, 0.2f), new(-half * 1.04f, rim), new(half * 1.04f, rim * 1.5f), 0.07f, 0.07f);
        // Whatever is added below this return appears on lit boats only.
        if (!brush.Chance(piece.Lit))
            return;
        brush.Gem(
            lit,
            [half * 0.82f, rim * 1.6f, half * 0.78f, rim * 1.6f + 0.2f, half * 0.98f, rim * 1.6f + 0.2f, half * 0.94f, rim * 1.6f]
        );
        brush.Glow(lit, half * 0.88f, rim * 1.6f + 0.1f, 0.9f, 0.6f);
    }

    /// <summary>A large bell that fell, leaning and half sunk.</summary>
    public static void FallenBell(Brush brush, PieceSettings piece, float width, float height)
    {
        var (metal, trim, half) = (brush.Vary(brush.Find(piece.Color), 0.05f), brush.Find(piece.Trim), width / 2);
        // The lean is in degrees and stays at 10 or more to either side, so the bell never stands
        // upright.
        var lean = brush.Random.Range(10f, 24f) * (brush.Chance(0.5f) ? 1 : -1);
        // Half widths from the mouth up.
        (float Y, float Half, Color Tone)[] shape =
        [
            (0, 1, metal),
            (0.08f, 0.98f, Glass.Shade(metal, 0.16f)),
            (0.26f, 0.76f, metal),
            (0.34f, 0.72f, trim),
            (0.74f, 0.58f, Glass.Shade(metal, 0.05f)),
            (0.8f, 0.56f, trim),
            (0.93f, 0.42f, metal),
            (1, 0.16f, Glass.Shade(metal, 0.1f)),
            (1.14f, 0.12f, Glass.Shade(metal, -0.25f)),
        ];
        // Each band joins two neighbouring rows and takes the tone of the upper one, which is why
        // the loop starts at 1. The trim in the row at 0.34, for example, colours the band from
        // 0.26 to 0.34.
        for (var i = 1; i < shape.Length; i++)
        {
            var ((bottom, wide, _), (top, narrow, tone)) = (shape[i - 1], shape[i]);
            // Each band is split at 0.3 of its half width: the wide left part keeps its tone and
            // the narrow right part is darker, which makes the bell look round. Both parts use the
            // same split points, so change them together.
            brush.Gem(tone, Leaning(-wide, bottom, -narrow, top, narrow * 0.3f, top, wide * 0.3f, bottom), 0.8f, 0.4f, 0.7f);
            brush.Gem(
                Glass.Shade(tone, -0.2f),
                Leaning(wide * 0.3f, bottom, narrow * 0.3f, top, narrow, top, wide, bottom),
                0.8f,
                0.3f,
                0.7f
            );
        }

        // Takes x as a share of the half width and y as a share of the height, in pairs, so the
        // number of values must be even.
        float[] Leaning(params ReadOnlySpan<float> corners)
        {
            const float sunk = 0.16f;
            var turned = new float[corners.Length];
            for (var i = 0; i < corners.Length; i += 2)
            {
                // Sinking comes before turning, so the bell turns around a point 0.16 of its
                // height above its mouth. The knob at 1.14 thus ends at 0.98 of the height before
                // the lean.
                var corner = new Vector2(corners[i] * half, (corners[i + 1] - sunk) * height).Rotated(lean);
                (turned[i], turned[i + 1]) = (corner.X, corner.Y);
            }
            return turned;
        }
    }

    /// <summary>Strands of kelp with leaves at both sides.</summary>
    public static void Kelp(Brush brush, PieceSettings piece, float width, float height)
    {
        // One strand for each full 0.4 of width, but at least one. A width of 1 gives 2 strands,
        // which the next step centres in equal shares at x = -0.25 and 0.25.
        var strands = Math.Max(1, (int)(width / 0.4f));
        for (var strand = 0; strand < strands; strand++)
        {
            var (x, tall) = ((strand + 0.5f) / strands * width - width / 2, height * brush.Random.Range(0.6f, 1));
            var (bend, color) = (
                brush.Random.Range(0.08f, 0.2f),
                brush.Vary(brush.Find(strand % 2 == 0 ? piece.Color : piece.Trim), 0.08f)
            );
            const float step = 0.34f;
            // The strand number shifts the sine, so neighbouring strands don't bend in step.
            Vector2 At(float y) => new(x + bend * MathF.Sin(y * 1.8f + strand), y);
            // Starts below the place so that the roots are hidden in the ground. The last piece
            // may end up to one step above the strand's height.
            for (var y = -0.3f; y < tall; y += step)
            {
                var (from, to) = (At(y), At(y + step));
                brush.Beam(Glass.Shade(color, -0.15f), from, to, 0.05f, 0.05f, 0.3f, 0.5f);
                // Rounding turns y back into a whole step number despite the uneven start and
                // float drift: -0.3, 0.04 and 0.38 give -1, 0 and 1, so the leaves change sides at
                // each step.
                var side = (int)MathF.Round(y / step) % 2 == 0 ? 1 : -1;
                // Leaves shrink upwards, from about 0.41 at the ground to 0.17 near the tip.
                var size = 0.34f * (1.2f - y / tall * 0.7f);
                brush.Fold(
                    color,
                    to + new Vector2(side * size, size * 0.7f),
                    to + new Vector2(side * size * 0.3f, size * 0.62f),
                    to,
                    to + new Vector2(side * size * 0.62f, size * 0.1f),
                    0.6f
                );
            }
        }
    }

    /// <summary>Small fish that swim together where they travel to.</summary>
    public static void Shoal(Brush brush, PieceSettings piece, float width, float height)
    {
        // A range that starts below zero makes the fish face left, anything else right.
        var way = piece.Travel.Min < 0 ? -1 : 1;
        var number = Math.Max(3, (int)(width * 4));
        for (var i = 0; i < number; i++)
        {
            var x = ((i + 0.5f) / number - 0.5f) * width;
            // The spread narrows from the full height in the middle to about half of it at both
            // ends, which gives the shoal a rounded outline.
            var y = brush.Random.Range(-0.5f, 0.5f) * height * (1 - MathF.Abs(x) / width);
            var size = brush.Random.Range(0.13f, 0.21f);
            var color = brush.Vary(brush.Find(i % 4 == 0 ? piece.Trim : piece.Color), 0.1f);
            // Turns a fish's own measures into places: along runs towards its nose, and way
            // mirrors it. The nose is at 1 and the tail ends at -1.7, so a fish of size 0.2 is
            // 0.54 long.
            Vector2 At(float along, float up) => new(x + way * along * size, y + up * size);
            brush.Fold(color, At(-1.7f, 0.5f), At(-1.4f, 0), At(-0.8f, 0), At(-1.7f, -0.5f), 0.6f);
            brush.Fold(color, At(1, 0), At(0, 0.5f), At(-1, 0), At(0, -0.42f), 0.6f);
        }
    }

    /// <summary>A whale of the given length that swims where it travels to.</summary>
    public static void Whale(Brush brush, PieceSettings piece, float width, float height)
    {
        var (skin, belly, half) = (brush.Find(piece.Color), brush.Find(piece.Trim), width / 2);
        var way = piece.Travel.Min < 0 ? -1 : 1;
        // Scales both axes by the half width, so the whale keeps its proportions at any length.
        // Only x is mirrored when it swims to the left.
        float[] Facing(params ReadOnlySpan<float> corners)
        {
            var placed = new float[corners.Length];
            for (var i = 0; i < corners.Length; i += 2)
                (placed[i], placed[i + 1]) = (corners[i] * half * way, corners[i + 1] * half);
            return placed;
        }

        brush.Gem(Glass.Shade(skin, -0.1f), Facing(-0.86f, 0.1f, -1.12f, 0.36f, -0.98f, 0.06f, -1.14f, -0.12f, -0.84f, 0.02f), 0.5f);
        brush.Gem(
            skin,
            Facing(-0.9f, 0.03f, -0.5f, 0.16f, 0, 0.3f, 0.5f, 0.3f, 0.84f, 0.2f, 1, 0.02f, 0.5f, -0.02f, -0.1f, -0.04f, -0.5f, 0.01f),
            0.7f,
            0.4f
        );
        // The upper edge of the belly repeats the lower edge of the back, from (-0.5, 0.01) to (1,
        // 0.02). Move these points in both lists, or a gap opens between them.
        brush.Gem(belly, Facing(-0.5f, 0.01f, -0.1f, -0.04f, 0.5f, -0.02f, 1, 0.02f, 0.8f, -0.14f, 0.4f, -0.2f, 0, -0.14f), 0.7f, 0.3f);
        brush.Gem(Glass.Shade(skin, -0.16f), Facing(0.3f, -0.03f, 0.5f, -0.05f, 0.22f, -0.38f, 0.12f, -0.36f), 0.6f, 0.4f);
        brush.Flat(Glass.Shade(skin, -0.6f), Facing(0.72f, 0.05f, 0.75f, 0.08f, 0.78f, 0.05f, 0.75f, 0.02f), 0);
    }

    /// <summary>A glowing jellyfish with trailing threads.</summary>
    public static void Jelly(Brush brush, PieceSettings piece, float width, float height)
    {
        var (color, lit, half) = (brush.Vary(brush.Find(piece.Color), 0.08f), brush.Find(piece.Light), width / 2);
        for (var i = 0; i < 5; i++)
        {
            // The five threads hang at -0.7, -0.35, 0, 0.35 and 0.7 of the half width, each with
            // its own length of 0.6 to 1 times the height.
            var (x, long_) = ((i / 2f - 1) * half * 0.7f, height * brush.Random.Range(0.6f, 1));
            // Both halves of a thread meet at the same point, pushed 0.06 to the right, and the
            // lower half swings back to the left, which gives the thread its bend.
            brush.Beam(Glass.Shade(color, 0.12f), new(x, 0), new(x * 0.8f + 0.06f, -long_ / 2), 0.05f, 0.04f, 0.3f, 0.4f);
            brush.Beam(color, new(x * 0.8f + 0.06f, -long_ / 2), new(x * 0.9f - 0.05f, -long_), 0.04f, 0.01f, 0.3f, 0.4f);
        }
        // The bell is measured by the half width alone; the height only sets the threads. Its two
        // parts share the edge from the top to (0.16, -0.1) of the half width.
        brush.Gem(color, [-half, 0, -half * 0.86f, half * 0.5f, -half * 0.4f, half * 0.95f, half * 0.1f, half, half * 0.16f, -half * 0.1f]);
        brush.Gem(
            Glass.Shade(color, -0.12f),
            [half * 0.16f, -half * 0.1f, half * 0.1f, half, half * 0.5f, half * 0.9f, half * 0.88f, half * 0.5f, half, 0]
        );
        brush.Glow(lit, 0, half * 0.3f, width * 1.3f, 0.5f, 0.4f);
    }

    /// <summary>The crest of a wave that rolls to the right.</summary>
    public static void Wave(Brush brush, PieceSettings piece, float width, float height)
    {
        var (water, foam, half) = (brush.Vary(brush.Find(piece.Color), 0.05f), brush.Find(piece.Trim), width / 2);
        // The body goes down to -1.5, so its lower edge stays out of sight below the waterline.
        // The crest stands right of the middle, so the left side is the longer slope.
        brush.Flat(water, [-half, -1.5f, -half, 0, -half * 0.4f, height * 0.45f, half * 0.1f, height, half * 0.3f, -1.5f], 0);
        brush.Flat(
            Glass.Shade(water, -0.14f),
            [half * 0.3f, -1.5f, half * 0.1f, height, half * 0.5f, height * 0.3f, half, 0, half, -1.5f],
            0
        );
        // The foam reaches 1.06 of the height, slightly over the crest, so it covers the seam
        // where both sides meet.
        brush.Flat(
            foam,
            [-half * 0.42f, height * 0.42f, half * 0.08f, height * 1.06f, half * 0.36f, height * 0.7f, half * 0.06f, height * 0.78f],
            0
        );
    }

    /// <summary>A banded tower with a lamp at its top. A <see cref="LightBeam"/> can lie there.</summary>
    public static void Lighthouse(Brush brush, PieceSettings piece, float width, float height)
    {
        var (wall, band, lit) = (brush.Find(piece.Color), brush.Find(piece.Trim), brush.Find(piece.Light));
        const int storeys = 6;
        // Half the tower's width at a share of its height. A tower 2 wide narrows from 1 at the
        // foot to 0.58 at the top.
        float HalfAt(float share) => width / 2 * (1 - 0.42f * share);
        // The base reaches 3 below the place, so it still meets the ground where that is lower.
        brush.Box(Glass.Shade(wall, -0.2f), -width * 0.7f, -3, width * 0.7f, 0.25f, 0.7f, 0.3f);
        for (var i = 0; i < storeys; i++)
        {
            // The upper edge of one storey is the lower edge of the next, so the taper runs on
            // without steps.
            var (low, high) = ((float)i / storeys, (i + 1f) / storeys);
            var (a, b, tone) = (HalfAt(low), HalfAt(high), i % 2 == 0 ? wall : band);
            brush.Gem(tone, [-a, low * height, -b, high * height, b * 0.3f, high * height, a * 0.3f, low * height], 0.75f, 0.35f);
            brush.Gem(
                Glass.Shade(tone, -0.18f),
                [a * 0.3f, low * height, b * 0.3f, high * height, b, high * height, a, low * height],
                0.75f,
                0.3f
            );
        }
        var top = HalfAt(1);
        // The gallery, lamp and roof stand on top of the given height, so the whole tower is 1.05
        // taller than that.
        brush.Box(Glass.Shade(wall, -0.3f), -top * 1.5f, height - 0.06f, top * 1.5f, height + 0.08f);
        brush.Box(lit, -top * 0.7f, height + 0.08f, top * 0.7f, height + 0.55f, 0.6f, 0.2f);
        brush.Gem(band, [-top * 1.1f, height + 0.55f, 0, height + 1.05f, top * 1.1f, height + 0.55f], 0.5f, 0.4f);
        // The middle of the lamp's light is at height + 0.3, the point where a beam has to be
        // placed to come from the lamp.
        brush.Glow(lit, 0, height + 0.3f, 2.2f, 0.7f, 0.15f);
    }

    /// <summary>Light to both sides of its place, over the given width; the height is that of its ends.</summary>
    public static void LightBeam(Brush brush, PieceSettings piece, float width, float height)
    {
        var light = brush.Find(piece.Color);
        const int parts = 5;
        for (var side = -1; side <= 1; side += 2)
        {
            for (var i = 0; i < parts; i++)
            {
                var (from, to) = ((float)i / parts, (i + 1f) / parts);
                // Half the thickness grows evenly from 0.08 at the lamp to 0.08 plus half the
                // height at the ends, so the ends measure 0.16 more than the height.
                var (a, b) = (0.08f + from * height / 2, 0.08f + to * height / 2);
                var (near, far) = (side * from * width / 2, side * to * width / 2);
                // The light fades in steps: the five parts have 1, 0.8, 0.6, 0.4 and 0.2 of the
                // colour's own alpha.
                brush.Flat(light.WithAlpha(light.A * (1 - from)), [near, -a, near, a, far, b, far, -b], 0);
            }
        }
    }

    /// <summary>Water that falls down from the given height, and the foam at its foot.</summary>
    public static void Waterfall(Brush brush, PieceSettings piece, float width, float height)
    {
        var (water, foam, half) = (brush.Find(piece.Color), brush.Find(piece.Trim), width / 2);
        brush.Flat(
            water,
            [
                -half,
                -0.4f,
                -half * 0.84f,
                height - 0.12f,
                -half * 0.7f,
                height,
                half * 0.7f,
                height,
                half * 0.84f,
                height - 0.12f,
                half,
                -0.4f,
            ],
            0
        );
        // A streak stands at every 0.13 of width, so wider falls get more of them at the same
        // density.
        for (var x = -half * 0.8f; x < half * 0.8f; x += 0.13f)
        {
            // A streak starts in the upper half and may end up to 0.1 of the height below the
            // place, where the foam lies.
            var (top, long_) = (height * brush.Random.Range(0.5f, 0.98f), height * brush.Random.Range(0.2f, 0.6f));
            brush.Beam(brush.Vary(foam, 0.04f), new(x, top), new(x * 1.08f, top - long_), 0.05f, 0.02f, 0.1f, 0);
        }
        for (var i = 0; i < 6; i++)
        {
            // Six heaps of foam spread from -1.2 to 1.2 of the half width, wider than the water,
            // so they hide its lower corners.
            var (x, size) = ((i / 5f * 2 - 1) * half * 1.2f, brush.Random.Range(0.18f, 0.34f));
            brush.Flat(foam, [x - size, -0.2f, x - size * 0.5f, size * 0.7f, x + size * 0.4f, size * 0.8f, x + size, -0.2f], 0);
        }
    }

    /// <summary>The front of an organ: pipes that rise towards its middle and its ends, over a carved case.</summary>
    public static void Organ(Brush brush, PieceSettings piece, float width, float height)
    {
        var (metal, wood, lit) = (brush.Find(piece.Color), brush.Find(piece.Trim), brush.Find(piece.Light));
        // At least five pipes, however narrow the organ is, so that the rise and fall of their
        // tops can still be seen.
        var (pipes, foot) = (Math.Max(5, (int)(width / 0.34f)), height * 0.2f);
        for (var i = 0; i < pipes; i++)
        {
            var place = (i + 0.5f) / pipes * 2 - 1;
            // The cosine is 1 in the middle and at both ends and 0 halfway between. Tops thus
            // reach the full height at place 0, fall to 0.56 of it at -0.5 and 0.5, and rise again
            // outwards.
            var top = height * (0.56f + 0.44f * MathF.Pow(MathF.Abs(MathF.Cos(place * MathF.PI)), 1.4f));
            // A pipe takes 0.92 of its share of the width, which leaves a narrow gap to the next
            // one.
            var (x, half) = (place * width / 2, width / pipes * 0.46f);
            // The mouth is where the pointed foot reaches the full width of the pipe, and it lies
            // higher on longer pipes. With a height of 5 the foot is at 1, and a pipe that rises
            // to 5 has its mouth at 1.7.
            var (tone, mouth) = (brush.Vary(metal, 0.04f), foot + 0.3f + (top - foot) * 0.1f);
            brush.Gem(
                tone,
                [x - half * 0.4f, foot, x - half, mouth, x - half, top, x + half * 0.25f, top, x + half * 0.25f, foot],
                0.7f,
                0.55f
            );
            brush.Gem(
                Glass.Shade(tone, -0.22f),
                [x + half * 0.25f, foot, x + half * 0.25f, top, x + half, top, x + half, mouth, x + half * 0.4f, foot],
                0.7f,
                0.3f
            );
            brush.Flat(Glass.Shade(tone, -0.65f), [x - half * 0.6f, mouth, x, mouth + 0.2f, x + half * 0.6f, mouth], 0);
        }
        // The case ends at the height where the pipes begin and is a little wider than their row.
        // The moulding after it covers that joint.
        brush.Box(wood, -width * 0.52f, -3, width * 0.52f, foot, 0.85f, 0.3f);
        brush.Box(Glass.Shade(wood, 0.16f), -width * 0.54f, foot - 0.07f, width * 0.54f, foot + 0.08f);
        brush.Glow(lit, 0, height * 0.5f, width * 0.7f, 0.25f, 0.3f);
    }

    /// <summary>Curtains of light in the night sky, in the colours of its glass.</summary>
    public static void Aurora(Brush brush, PieceSettings piece, float width, float height)
    {
        const float fold = 0.42f;
        var phase = brush.Random.Range(0f, 6f);
        // The lower edge of the curtain. Each strip asks for it at both of its sides, so
        // neighbouring strips meet there, while their tops differ at random.
        float Low(float x) => 0.5f * MathF.Sin(x * 0.7f + phase) + 0.2f * MathF.Sin(x * 1.9f);
        // The share of the width picks the glass: with four colours, x = 0 gives 0.5 * 4, the
        // third one. At least one colour is needed, or the index fails. The last strip may reach
        // past the width by less than one fold.
        for (var x = -width / 2; x < width / 2; x += fold)
        {
            // It fades towards its ends and upwards.
            var color = brush.Find(piece.Glass[(int)((x / width + 0.5f) * piece.Glass.Length)]);
            var strength = color.A * (1 - MathF.Abs(x / width * 2)) * brush.Random.Range(0.7f, 1);
            var tall = height * brush.Random.Range(0.8f, 1.1f);
            for (var part = 0; part < 4; part++)
            {
                // Four parts lie on each other, at 1, 0.75, 0.5 and 0.25 of the strip's strength.
                var (from, to) = (part / 4f * tall, (part + 1) / 4f * tall);
                brush.Flat(
                    color.WithAlpha(strength * (1 - part * 0.25f)),
                    [x, Low(x) + from, x, Low(x) + to, x + fold, Low(x + fold) + to, x + fold, Low(x + fold) + from],
                    0
                );
            }
        }
    }

    /// <summary>A paper lantern that floats around its place.</summary>
    public static void Lantern(Brush brush, PieceSettings piece, float width, float height)
    {
        var (paper, lit, half) = (brush.Vary(brush.Find(piece.Color), 0.08f), brush.Find(piece.Light), width / 2);
        brush.Gem(
            paper,
            [-half * 0.6f, 0, -half, height * 0.55f, -half * 0.6f, height, half * 0.6f, height, half, height * 0.55f, half * 0.6f, 0]
        );
        // The light stays inside the outline of the paper, so a rim of paper remains visible
        // around it.
        brush.Flat(
            lit,
            [-half * 0.3f, 0.03f, -half * 0.4f, height * 0.4f, 0, height * 0.75f, half * 0.4f, height * 0.4f, half * 0.3f, 0.03f],
            0
        );
        brush.Glow(lit, 0, height * 0.45f, width * 3, 0.6f, 0.3f);
    }
}
