/*
 * Turns ground settings into scenery items between two x positions: slabs, stairs, roof tiles,
 * planks or rooted stones. Lay sets the brush to the line of the ground and picks a builder, which
 * draws in heights relative to that line, so 0 is where figures walk and depths are negative.
 * Apart from the stairs, the builders pass a drawing callback to Row, which divides the length
 * into blocks and finishes an item after every few. Items are drawn lazily with one shared brush,
 * so enumerate the result once and leave the brush alone until then. Later items lie over earlier
 * ones, hence the top row comes last.
 */
namespace Vitrail.Engine;

/// <summary>Lays what figures walk on, course by course. Its upper edge is the brightest line of the ground.</summary>
internal static class GroundShapes
{
    /// <summary>Blocks that are drawn together, so that only those in view are.</summary>
    private const int BlocksTogether = 4;

    /// <summary>
    /// Draws one block between two x positions. The number counts from 1 within its row.
    /// </summary>
    private delegate void Block(float left, float right, int number);

    public static IEnumerable<SceneryItem> Lay(Brush brush, GroundSettings ground, float left, float right)
    {
        // The foot is the height of the line at x = 0, worked back from the left end, where the
        // height is Top. With left -10, right 10, Top 0 and Rise 2, the slope is 0.1 and the foot
        // 1, which gives 0 at the left end and 2 at the right. The two ends must differ.
        brush.Foot = new(0, ground.Top - left * ground.Rise / (right - left));
        brush.Slope = ground.Rise / (right - left);
        // Level ground has no steps to show, so it is laid by its kind even when stairs are asked
        // for.
        if (ground.Stairs && ground.Rise != 0)
            return Stairs(brush, ground, left, right);
        return ground.Kind switch
        {
            GroundKind.Roof => Roof(brush, ground, left, right),
            GroundKind.Planks => Planks(brush, ground, left, right),
            GroundKind.Roots => Roots(brush, ground, left, right),
            _ => Slabs(brush, ground, left, right),
        };
    }

    private static IEnumerable<SceneryItem> Slabs(Brush brush, GroundSettings ground, float from, float to)
    {
        const float course = 0.3f;
        var (edge, stone) = (brush.Find(ground.Edge), brush.Find(ground.Color));
        return Courses(brush, -course, -ground.Depth, 0.95f, 1.2f)
            .SelectMany(each => Stones(each.Top, each.Bottom))
            .Concat(Row(brush, from, to, 0, -course, 0.8f, 1.5f, Edge));

        IEnumerable<SceneryItem> Stones(float top, float bottom) =>
            Row(
                brush,
                from,
                to,
                top,
                bottom,
                1.1f,
                1.8f,
                (a, b, _) =>
                {
                    // Moves the lower corners sideways, so that the joints are not parallel and
                    // the dark bed shows between stones. Row hands over its own outer bounds
                    // unchanged, which is why the ends can be found by exact comparison.
                    var lean = brush.Random.Range(-0.07f, 0.07f);
                    // The ends of the ground are upright.
                    var (left, right) = (a == from ? a : a + lean, b == to ? b : b + lean);
                    brush.Gem(brush.Vary(stone, 0.05f), [a, top, b, top, right, bottom, left, bottom], 0.76f, 0.3f);
                    if (brush.Chance(ground.Cracks))
                        Crack(brush, brush.Find(ground.Light), a, b, top, bottom);
                }
            );

        void Edge(float a, float b, int number)
        {
            brush.Gem(brush.Vary(edge, 0.05f), [a, 0, b, 0, b - 0.025f, -course, a + 0.025f, -course], 0.72f, 0.42f);
            Lip(brush, edge, a, b);
        }
    }

    /// <summary>Steps on a slope. The line that figures walk on passes through the middle of each.</summary>
    private static IEnumerable<SceneryItem> Stairs(Brush brush, GroundSettings ground, float from, float to)
    {
        const float rise = 0.15f,
            tread = 0.2f,
            course = 0.9f;
        var (edge, stone) = (brush.Find(ground.Edge), brush.Find(ground.Color));
        // A rise of 1 gives 7 steps of about 0.143 each. A very small rise still gives one step.
        var steps = Math.Max(1, (int)MathF.Round(MathF.Abs(ground.Rise) / rise));
        // The common underside of the steps, measured from the lower end of the slope, so that it
        // stays level while the treads climb.
        var lowest = ground.Top + MathF.Min(ground.Rise, 0) - ground.Depth;
        // Treads are level. The height is carried by the foot, which moves with each step.
        brush.Slope = 0;
        for (var i = 0; i < steps; i++)
        {
            var (a, b) = (float.Lerp(from, to, (float)i / steps), float.Lerp(from, to, (i + 1f) / steps));
            // Half a step is added so that the slope crosses the tread at its middle, not at its
            // corner.
            brush.Foot = new(0, ground.Top + ground.Rise * (i + 0.5f) / steps);
            // Alternates between -0.74 and -1.1, so that the joints of neighbouring steps do not
            // line up.
            var joint = -tread - course * (i % 2 == 0 ? 0.6f : 1);
            // The underside is an absolute height, so the foot is taken off to bring it into the
            // brush's units.
            brush.Box(brush.Vary(stone, 0.05f), a, lowest - brush.Foot.Y, b, joint, 0.76f, 0.3f);
            brush.Box(brush.Vary(stone, 0.05f), a, joint, b, -tread, 0.76f, 0.3f);
            brush.Box(brush.Vary(edge, 0.05f), a, -tread, b, 0, 0.72f, 0.42f);
            Lip(brush, edge, a, b);
        }
        // The steps form a single item, so the brush is finished after the loop.
        yield return brush.Finish();
    }

    /// <summary>Rows of pointed tiles below a ridge.</summary>
    private static IEnumerable<SceneryItem> Roof(Brush brush, GroundSettings ground, float from, float to)
    {
        // Rows are 0.42 apart, but a tile's tip hangs 0.54 below its top and so covers 0.12 of the
        // row beneath. A depth of 1.5 needs 1.3 / 0.42, rounded up to 4 rows.
        const float tall = 0.42f;
        var (edge, tile) = (brush.Find(ground.Edge), brush.Find(ground.Color));
        // The lowest row first: each lies over the one below.
        return Enumerable
            .Range(0, (int)MathF.Ceiling((ground.Depth - 0.2f) / tall))
            .Reverse()
            .SelectMany(Tiles)
            .Concat(Row(brush, from, to, 0, -0.2f, 0.7f, 0.95f, Ridge));

        IEnumerable<SceneryItem> Tiles(int row)
        {
            var top = -0.2f - row * tall;
            var tone = Glass.Shade(tile, -0.05f * row);
            // Odd rows start half a tile further left, which puts their tips between those of the
            // even rows. Equal least and greatest widths leave Row nothing to vary, so tiles in a
            // row are equally wide.
            return Row(
                brush,
                from - row % 2 * 0.24f,
                to,
                top,
                top - tall,
                0.48f,
                0.48f,
                (a, b, _) =>
                    brush.Gem(
                        brush.Vary(tone, 0.1f),
                        [a, top, b, top, b, top - 0.36f, (a + b) / 2, top - 0.54f, a, top - 0.36f],
                        0.6f,
                        0.42f,
                        0.8f
                    )
            );
        }

        void Ridge(float a, float b, int number)
        {
            // Reaches to -0.22, a little over the first row of tiles at -0.2, so that no gap opens
            // between them.
            brush.Gem(brush.Vary(edge, 0.06f), [a, -0.02f, a + 0.04f, 0, b - 0.04f, 0, b, -0.02f, b, -0.22f, a, -0.22f], 0.62f, 0.5f);
            Lip(brush, edge, a + 0.03f, b - 0.03f);
        }
    }

    /// <summary>Boards on posts, open below.</summary>
    private static IEnumerable<SceneryItem> Planks(Brush brush, GroundSettings ground, float from, float to)
    {
        var (edge, wood) = (brush.Find(ground.Edge), brush.Find(ground.Color));
        return Row(
            brush,
            from,
            to,
            null,
            0,
            0.9f,
            1.7f,
            (a, b, number) =>
            {
                // Every second board gets a post under its middle: 8 boards stand on posts at 2,
                // 4, 6 and 8. The post is drawn first, so that the board covers its top.
                if (number % 2 == 0)
                {
                    var x = (a + b) / 2;
                    brush.Gem(
                        Glass.Shade(wood, -0.15f),
                        [x - 0.1f, -0.15f, x + 0.1f, -0.15f, x + 0.08f, -ground.Depth, x - 0.08f, -ground.Depth],
                        0.55f,
                        0.4f
                    );
                }
                brush.Gem(brush.Vary(edge, 0.09f), [a, 0, b, 0, b, -0.17f, a, -0.17f], 0.7f, 0.42f);
                Lip(brush, edge, a, b);
            }
        );
    }

    /// <summary>Tilted stones with roots between them, under a growth that hangs over the edge.</summary>
    private static IEnumerable<SceneryItem> Roots(Brush brush, GroundSettings ground, float from, float to)
    {
        var (edge, earth) = (brush.Find(ground.Edge), brush.Find(ground.Color));
        return Courses(brush, -0.15f, -ground.Depth, 0.55f, 0.85f)
            .SelectMany(each => Stones(each.Top, each.Bottom))
            .Concat(Row(brush, from, to, null, 0, 0.5f, 1.1f, Growth));

        IEnumerable<SceneryItem> Stones(float top, float bottom)
        {
            // Neighbours share their corners, which lie at uneven heights.
            var (shift, high, low) = (0f, top, bottom);
            // The callback keeps the last right-hand corners in the variables above, so blocks
            // must be laid from left to right. The first stone starts with an upright side at the
            // plain heights.
            return Row(
                brush,
                from,
                to,
                top,
                bottom,
                0.75f,
                1.5f,
                (a, b, _) =>
                {
                    var (nextShift, nextHigh, nextLow) = (
                        brush.Random.Range(-0.2f, 0.2f),
                        top + brush.Random.Range(-0.1f, 0.14f),
                        bottom + brush.Random.Range(-0.1f, 0.14f)
                    );
                    brush.Gem(
                        Glass.Shade(brush.Vary(earth, 0.12f), top * 0.05f),
                        [a, high, b, nextHigh, b + nextShift, nextLow, a + shift, low],
                        0.66f,
                        0.4f
                    );
                    // The root runs along the side that this stone shares with the next.
                    if (brush.Chance(0.25f))
                        brush.Beam(Glass.Shade(earth, 0.28f), new(b, nextHigh), new(b + nextShift, nextLow), 0.13f, 0.07f, 0.5f);
                    (shift, high, low) = (nextShift, nextHigh, nextLow);
                }
            );
        }

        void Growth(float a, float b, int number)
        {
            var hang = brush.Random.Range(0.1f, 0.32f);
            // The growth hangs lowest at 0.6 of its width, between 0.3 and 0.52 below the line,
            // and hides the uneven tops of the first course.
            brush.Gem(brush.Vary(edge, 0.1f), [a, 0, b, 0, b, -0.2f, a + (b - a) * 0.6f, -0.2f - hang, a, -0.2f], 0.6f, 0.45f);
            Lip(brush, edge, a, b);
        }
    }

    /// <summary>Lays blocks of uneven width side by side, over a dark bed when its upper edge is given.</summary>
    private static IEnumerable<SceneryItem> Row(
        Brush brush,
        float from,
        float to,
        float? top,
        float bottom,
        float min,
        float max,
        Block lay
    )
    {
        // A length of 10 with widths from 1.1 to 1.8 gives 10 / 1.45, so 7 blocks of about 1.43.
        var blocks = Math.Max(1, (int)MathF.Round((to - from) / ((min + max) / 2)));
        var width = (to - from) / blocks;
        // Both sides of a block can move by this much, so its width changes by at most half the
        // range. In the same example that is 0.175 a side, or widths from about 1.08 to 1.78.
        var uneven = (max - min) / 4;
        var (last, start) = (from, from);
        for (var number = 1; number <= blocks; number++)
        {
            // The last block ends exactly at the given end, without a random shift, so that the
            // row neither falls short nor sticks out.
            var next = number == blocks ? to : from + width * number + brush.Random.Range(-uneven, uneven);
            var endsPiece = number % BlocksTogether == 0 || number == blocks;
            if (top is { } high && last == start)
            {
                // The bed is drawn before its blocks, when their real end is not yet known. It
                // therefore reaches to the furthest place where the fourth block could end, but
                // not past the row.
                var end = MathF.Min(from + width * (number - 1 + BlocksTogether) + uneven, to);
                brush.Flat(Glass.Lead, [start, high, end, high, end, bottom, start, bottom], 0);
            }
            lay(last, next, number);
            last = next;
            if (!endsPiece)
                continue;
            start = next;
            yield return brush.Finish();
        }
    }

    private static IEnumerable<(float Top, float Bottom)> Courses(Brush brush, float top, float end, float min, float max)
    {
        while (top > end + 0.01f)
        {
            // A depth of 2.5 with heights around 1 gives -0.3 to -1.3, then -2.3. The 0.2 left
            // over is less than half the least height, so the second course goes on to -2.5. The
            // same test catches a course that would pass the end.
            var bottom = top - brush.Random.Range(min, max);
            // No sliver below the last course.
            if (bottom - end < min / 2)
                bottom = end;
            yield return (top, bottom);
            top = bottom;
        }
    }

    /// <summary>The line of light along the upper edge.</summary>
    private static void Lip(Brush brush, Color edge, float from, float to) =>
        brush.Flat(Glass.Shade(edge, 0.42f), [from + 0.012f, -0.012f, to - 0.012f, -0.012f, to - 0.03f, -0.05f, from + 0.03f, -0.05f], 0);

    private static void Crack(Brush brush, Color light, float left, float right, float top, float bottom)
    {
        var at = new Vector2(brush.Random.Range(left + 0.2f, right - 0.2f), top - 0.03f);
        for (var i = 0; i < 4 && at.Y > bottom + 0.1f; i++)
        {
            // Falls by 14 to 26 percent of the stone's height, for at most four strokes. Each
            // stroke starts as wide as the one before it ended, so the crack tapers without a
            // jump.
            var next = at + new Vector2(brush.Random.Range(-0.25f, 0.25f), -(top - bottom) * brush.Random.Range(0.14f, 0.26f));
            brush.Beam(light, at, next, 0.05f - i * 0.01f, 0.04f - i * 0.01f, 0.1f, 0);
            at = next;
        }
        brush.Glow(light, (left + right) / 2, (top + bottom) / 2, (right - left) * 0.7f, 0.35f, 0.4f);
    }
}
