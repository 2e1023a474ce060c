/*
 * Draws the growing things of a place, and its dunes, as flat polygons around the origin, with y
 * pointing up and the ground at 0. Feet reach a little below 0, so that no gap shows where a plant
 * meets the ground. What is drawn later covers what came before, so the order of the brush calls
 * is part of the picture. Tree is the only one that works in two passes: Branch calls itself and
 * collects the places for leaves, then Leaf draws them.
 */
namespace Vitrail.Foundation;

/// <summary>Grows trees of lead with leaves of glass, brambles and reeds.</summary>
internal static class PlantShapes
{
    /// <summary>Branches fork until they are thin; their ends carry leaves.</summary>
    public static void Tree(Brush brush, PieceSettings piece, float width, float height)
    {
        // Branch fills this list while it draws the wood. With four forks it gets 24 to 54 places,
        // which makes 48 to 108 leaves.
        var leaves = new List<(Vector2 Place, float Size)>();
        // The trunk starts 1.5 below the ground and is 1.5 longer to make up for it, so about 0.42
        // of the height shows before the first fork.
        Branch(
            brush,
            brush.Find(piece.Color),
            new(0, -1.5f),
            90 + brush.Random.Range(-5f, 5f),
            height * 0.42f + 1.5f,
            width * 0.2f,
            4,
            leaves
        );
        // Leaves last, so that they cover the wood.
        foreach (var (place, size) in leaves.OrderBy(leaf => leaf.Place.Y))
        {
            for (var i = 0; i < 2; i++)
            {
                // The test for an empty Glass keeps the random pick from indexing an empty array;
                // such a tree has leaves in the trim colour alone. Otherwise Lit is the chance
                // that a leaf takes the trim colour.
                var color = brush.Vary(
                    brush.Find(
                        brush.Chance(piece.Lit) || piece.Glass.Length == 0
                            ? piece.Trim
                            : piece.Glass[brush.Random.Range(0, piece.Glass.Length)]
                    ),
                    0.2f
                );
                Leaf(
                    brush,
                    color,
                    place + new Vector2(brush.Random.Range(-size, size), brush.Random.Range(-size, size)) * 0.8f,
                    size * brush.Random.Range(0.8f, 1.5f),
                    brush.Random.Range(0f, 360f)
                );
            }
        }
    }

    /// <summary>Thorny arches that creep over the ground.</summary>
    public static void Bramble(Brush brush, PieceSettings piece, float width, float height)
    {
        var wood = brush.Find(piece.Color);
        // The upper bound of a whole-number Range is left out, as the array picks in this class
        // rely on, so this gives 2 to 4 arches.
        var arcs = brush.Random.Range(2, 5);
        for (var arc = 0; arc < arcs; arc++)
        {
            var (left, span, rise) = (
                brush.Random.Range(-0.5f, 0.1f) * width,
                brush.Random.Range(0.4f, 0.9f) * width,
                height * brush.Random.Range(0.5f, 1)
            );
            const int steps = 6;
            // Half a sine wave over six steps: point 0 and point 6 lie 0.05 under the ground,
            // point 3 is the top at rise - 0.05.
            Vector2 Point(int i) => new(left + span * i / steps, MathF.Sin(i * MathF.PI / steps) * rise - 0.05f);
            for (var i = 0; i < steps; i++)
            {
                brush.Beam(brush.Vary(wood, 0.1f), Point(i), Point(i + 1), 0.09f, 0.08f, 0.4f, 0.7f);
                var thorn = Point(i) + new Vector2(0, 0.04f);
                brush.Gem(
                    brush.Find(piece.Trim),
                    [thorn.X - 0.04f, thorn.Y, thorn.X + brush.Random.Range(-0.08f, 0.08f), thorn.Y + 0.17f, thorn.X + 0.04f, thorn.Y],
                    0.4f,
                    0.4f,
                    0.6f
                );
            }
        }
    }

    /// <summary>Blades that stand close together.</summary>
    public static void Reeds(Brush brush, PieceSettings piece, float width, float height)
    {
        // One blade for every 0.14 of width, but at least 3: a width of 2 gives 14, a width of 0.3
        // gives 3 rather than 2.
        var blades = Math.Max(3, (int)(width / 0.14f));
        for (var i = 0; i < blades; i++)
        {
            // Blades stand in the middle of equal slots. Three blades on a width of 0.6 stand at
            // -0.2, 0 and 0.2.
            var (x, lean, tall) = (
                (i + 0.5f) / blades * width - width / 2,
                brush.Random.Range(-0.22f, 0.22f),
                height * brush.Random.Range(0.5f, 1)
            );
            brush.Gem(
                brush.Vary(brush.Find(i % 3 == 0 ? piece.Trim : piece.Color), 0.12f),
                [
                    x - 0.045f,
                    -0.2f,
                    x + lean * 0.5f - 0.03f,
                    tall * 0.6f,
                    x + lean,
                    tall,
                    x + lean * 0.5f + 0.035f,
                    tall * 0.58f,
                    x + 0.05f,
                    -0.2f,
                ],
                0.5f,
                0.35f,
                0.6f
            );
        }
    }

    /// <summary>
    /// Draws one branch and then its arms from its end, with forks counting down to 0. Angles are
    /// in degrees, 90 being straight up.
    /// </summary>
    private static void Branch(
        Brush brush,
        Color wood,
        Vector2 from,
        float angle,
        float length,
        float thick,
        int forks,
        List<(Vector2 Place, float Size)> leaves
    )
    {
        var to = from + Vector2.Right.Rotated(angle) * length;
        brush.Beam(brush.Vary(wood, 0.07f), from, to, thick, thick * 0.66f, 0.42f, 0.9f);
        // The last two generations carry leaves, so the crown is filled inside as well as at its
        // rim. A branch of length 1 gives size 0.44.
        if (forks <= 1)
            leaves.Add((to, 0.24f + length * 0.2f));
        if (forks == 0)
            return;
        // Never fewer than 2, because the spread below divides by arms - 1.
        var arms = forks > 2 ? brush.Random.Range(2, 4) : 2;
        for (var i = 0; i < arms; i++)
        {
            // Two arms get the shares -0.5 and 0.5, three get -0.5, 0 and 0.5. At 70 degrees the
            // outer arms turn 35 to either side, before the jitter.
            var spread = (i / (arms - 1f) - 0.5f) * brush.Random.Range(58f, 88f) + brush.Random.Range(-9f, 9f);
            Branch(
                brush,
                wood,
                to,
                angle + spread + (90 - angle) * 0.12f,
                length * brush.Random.Range(0.55f, 0.78f),
                thick * 0.62f,
                forks - 1,
                leaves
            );
        }
    }

    /// <summary>
    /// A kite with its tip at size and its stem end at -0.75 of size, turned around the given
    /// place.
    /// </summary>
    private static void Leaf(Brush brush, Color color, Vector2 at, float size, float turn) =>
        brush.Fold(
            color,
            at + new Vector2(size, 0).Rotated(turn),
            at + new Vector2(0.1f * size, 0.48f * size).Rotated(turn),
            at + new Vector2(-0.75f * size, 0).Rotated(turn),
            at + new Vector2(0.1f * size, -0.48f * size).Rotated(turn),
            0.8f
        );

    /// <summary>A heap of sand, ash or snow with a lit and a shaded side.</summary>
    public static void Dune(Brush brush, PieceSettings piece, float width, float height)
    {
        // Varied once and shaded afterwards, so that both sides remain the same sand.
        var sand = brush.Vary(brush.Find(piece.Color), 0.03f);
        // The crest has to stay between the two shoulders, at -0.25 and 0.33 of the width, or the
        // outlines would cross themselves. The range ends at 0.2, and the foot of the ridge lies
        // 0.08 further right, at 0.28.
        var (half, crest) = (width / 2, brush.Random.Range(-0.12f, 0.2f) * width);
        brush.Flat(Glass.Shade(sand, 0.08f), [-half, -0.6f, -half * 0.5f, height * 0.62f, crest, height, crest + half * 0.16f, -0.6f], 0);
        brush.Flat(Glass.Shade(sand, -0.1f), [crest + half * 0.16f, -0.6f, crest, height, half * 0.66f, height * 0.4f, half, -0.6f], 0);
    }
}
