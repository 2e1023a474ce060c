/*
 * Turns the data of a place file into scene objects. The constructor reads the palette, fixes the
 * home point and prepares the ground, which it first deepens and then cuts at the corners of its
 * path. Build hangs sky, layers, ground, props, water, light shafts, front shapes, air and
 * vignette under one object, and BuildCamera makes the matching camera separately. One source of
 * random numbers runs through Build, so the order of its steps is part of the result: a draw that
 * is added or moved changes what is built after it.
 */
namespace Vitrail.Engine;

/// <summary>Builds a place from its file: the same file always gives the same place.</summary>
internal sealed class PlaceBuilder
{
    /// <summary>Half the width of the widest window, as a fraction of half its height.</summary>
    private const float MaxHalfView = 2.5f;

    /// <summary>Units by which the view passes the ends of a place and closed gates, so that the largest figure there is seen whole.</summary>
    private const float BeyondEnds = 2.5f;

    private readonly PlaceFile file;
    private readonly Palette palette;
    /// <summary>
    /// The eye position at which no layer is displaced, whatever its speed, while the camera has
    /// the file's size.
    /// </summary>
    private readonly Vector2 home;
    /// <summary>
    /// Already deepened and cut into straight parts whose Path is empty; code that needs the
    /// corners has to read file.Ground instead.
    /// </summary>
    private readonly GroundSettings[] ground;

    public PlaceBuilder(PlaceFile file)
    {
        this.file = file;
        palette = new(file.Palette.ToDictionary(pair => pair.Key, pair => Color.Parse(pair.Value)));
        home = new((file.Left + file.Right) / 2, file.Camera.Above);
        // Deepening comes first because Parts derives the depth of every part from that of the
        // whole ground.
        ground = [.. Deepen(file).SelectMany(Parts)];
    }

    public SceneObject Build(string name)
    {
        var (left, right) = Extent(1);
        // Shared by the layers, ground, props, shafts and front. The sky gets only the seed, so
        // its draws do not shift theirs.
        var random = new RandomSource(file.Seed);
        var place = new SceneObject(name, new Place(file.Left, file.Right, [.. ground.Select(Covered)]) { Positions = file.Positions });
        var coveredBelow = CoveredBelow();
        Add(place, "Sky", new Sky(file.Sky, palette, home, file.Seed) { CoveredBelow = coveredBelow });

        var layers = new List<Scenery>();
        foreach (var layer in file.Layers)
            layers.Add(Layer(place, layer, WorldOrder.Scenery + layers.Count, random, coveredBelow));

        var brush = new Brush(palette, random) { Lead = 0.03f };
        // False sorts before true, so platforms come after the solid ground and are drawn over it.
        // The query is lazy and draws random numbers, so it must be run just once, before the
        // props.
        var shapes = ground
            .OrderBy(part => part.Platform)
            .SelectMany(part => GroundShapes.Lay(brush, part, part.Left ?? left, part.Right ?? right));
        layers.Add(Add(place, "Ground", new Scenery([.. shapes], new(1, home, file.Camera.Size)) { SortOrder = WorldOrder.Ground + 10 }));
        layers.Add(
            Add(
                place,
                "Props",
                new Scenery([.. Pieces(file.Props, brush, HeightOfPath, left, right)], new(1, home, file.Camera.Size))
                {
                    SortOrder = WorldOrder.Ground,
                }
            )
        );
        // The water takes the layers, ground and props gathered so far and therefore has to follow
        // them. The front layers are not in the list.
        if (file.Water is { } water)
            Add(place, "Water", new Water(water, palette, [.. layers]) { SortOrder = WorldOrder.Ground + 20 });
        if (file.Shafts is { } shafts)
        {
            // The speed has to be the same as that of the shafts' depth below, or they would end
            // within the view or be spread too far.
            var (from, to) = Extent(0.8f);
            Add(
                place,
                "Shafts",
                new LightShafts(shafts, palette, new(0.8f, home, file.Camera.Size), from, to, home.Y + file.Camera.Size * 1.4f, random)
            );
        }

        // No covered height is passed: water and ground hide what stands behind them, not these
        // shapes in front.
        for (var i = 0; i < file.Front.Length; i++)
            Layer(place, file.Front[i], WorldOrder.Foreground + 10 + i, random);
        foreach (var air in file.Air)
            Add(place, "Air", new ParticleEmitter(air)).Owner.Add(new WithCamera());
        Add(place, "Vignette", new Vignette(file.ShadeAbove, file.ShadeBelow));
        return place;
    }

    /// <summary>The battle's camera for the place, held between its ends.</summary>
    public SceneObject BuildCamera(string name)
    {
        var settings = file.Camera;
        var made = new SceneObject(
            name,
            new Camera
            {
                Size = settings.Size,
                LayerMask = World,
                Background = palette.Find(file.Sky.Colors[^1]),
            },
            new Camera2D
            {
                Size = settings.Size,
                Offset = new(0, settings.Above),
                MinAspect = (float)Interface.MinWidth / Interface.MinHeight,
            },
            new CameraBounds
            {
                Left = file.Left,
                Right = file.Right,
                SideMargin = BeyondEnds,
                Top = settings.Top,
            }
        );
        // It starts at the left end of the place, at the height that puts ground at 0 on the play
        // line.
        made.Transform.LocalPosition = new(file.Left, settings.Above, -10);
        return made;
    }

    /// <summary>All layers but those of the interface, which have cameras of their own.</summary>
    private static int World =>
        Enumerable
            .Range(0, Layers.Count)
            .Where(layer => !Layers.Name(layer).StartsWith("UI_"))
            .Aggregate(0, (mask, layer) => mask | 1 << layer);

    private Scenery Layer(SceneObject place, LayerSettings layer, long order, RandomSource random, float? coveredBelow = null)
    {
        var (left, right) = Extent(layer.Speed);
        var brush = new Brush(palette, random) { Lead = layer.Lead, Air = palette.Find(layer.Air).WithAlpha(layer.Haze) };
        return Add(
            place,
            "Layer",
            new Scenery([.. Pieces(layer.Pieces, brush, _ => layer.Base, left, right)], new(layer.Speed, home, file.Camera.Size))
            {
                SortOrder = order,
                CoveredBelow = coveredBelow,
            }
        );
    }

    /// <summary>
    /// Runs lazily, and the random draws of a piece interleave: its place, its height above the
    /// foot, its size and shape, its travel, then the step to the next. Callers spread the result
    /// into an array at once, which keeps these draws in order.
    /// </summary>
    private static IEnumerable<SceneryItem> Pieces(PieceSettings[] pieces, Brush brush, Func<float, float> foot, float left, float right)
    {
        foreach (var piece in pieces)
        {
            foreach (var x in Positions(piece, left, right, brush.Random))
            {
                // Props share their brush with the ground, so foot and slope are set anew for each
                // piece.
                var place = new Vector2(x, foot(x) + piece.Y.NextRandom(brush.Random));
                (brush.Foot, brush.Slope) = (place, 0);
                Build(piece, brush);
                yield return brush.Finish() with
                {
                    Pivot = place,
                    Hover = piece.Hover,
                    Swing = piece.Swing,
                    Turn = piece.Turn,
                    Travel = piece.Travel.NextRandom(brush.Random),
                    Left = left,
                    Right = right,
                };
            }
        }
    }

    public static void Build(PieceSettings piece, Brush brush)
    {
        // Width is drawn before height; swapping them would change every place that gives ranges
        // for both.
        var (width, height) = (piece.Width.NextRandom(brush.Random), piece.Height.NextRandom(brush.Random));
        brush.Hung = piece.Hung;
        PlacePieces.Find(piece.Kind)(brush, piece, width, height);
    }

    /// <summary>
    /// Exact places win over a row. They use up no random numbers and are not held between left and
    /// right.
    /// </summary>
    public static IEnumerable<float> Positions(PieceSettings piece, float left, float right, RandomSource random) =>
        piece.At.Length > 0 ? piece.At : Row(piece.Every, left, right, random);

    private static IEnumerable<float> Row(FloatRange every, float left, float right, RandomSource random)
    {
        // A step of 0 would leave x where it is and the loop below without an end. As this is an
        // iterator, the error comes when the row is first read, not at the call.
        if (every.Min <= 0)
            throw new FormatException("\"every\" must be above 0");
        // The first piece stands half a step in: from -10 with steps of 4 they stand at -8, -4, 0
        // and so on, short of the right end.
        for (var x = left + every.NextRandom(random) / 2; x < right; x += every.NextRandom(random))
            yield return x;
    }

    /// <summary>Beside a pit the ground goes on as far down as the camera looks from there.</summary>
    private static GroundSettings[] Deepen(PlaceFile file)
    {
        const float reserve = 0.5f;
        var lowest = file.Ground.Select(part => part.Top).DefaultIfEmpty().Min();
        // Size less Above is the distance from the feet to the lower edge of the view. With the
        // default 3.9 that is 1.95, so ground at 0 with a depth of 1 is deepened to 2.45. A part
        // that ends at or above the lowest top, such as a high platform, stays as it is.
        var bottom = lowest - (file.Camera.Size - file.Camera.Above) - reserve;
        return Array.ConvertAll(
            file.Ground,
            part => part.Top - part.Depth < lowest ? part with { Depth = MathF.Max(part.Depth, part.Top - bottom) } : part
        );
    }

    /// <summary>The height below which water, or level ground from end to end, covers all that the camera may show.</summary>
    private float? CoveredBelow()
    {
        // Clips are rounded to whole pixels.
        const float edge = 0.08f;
        // It needs grounds that are still whole, as cut parts have ends. The highest cover wins:
        // ground at 0 gives -0.08 and beats water at -0.6. Without either the result is null.
        return Deepen(file)
            .Where(ground => ground is { Left: null, Right: null, Rise: 0, Platform: false, Kind: not GroundKind.Planks })
            .Where(ground => ground.Depth > file.Camera.Size - file.Camera.Above)
            .Select(ground => (float?)(LowestOf(ground) - edge))
            .Append(file.Water?.Level)
            .Max();
    }

    private static float LowestOf(GroundSettings ground) => ground.Path.Select(corner => corner.Y).DefaultIfEmpty(ground.Top).Min();

    /// <summary>The level and sloping parts of a path, which all reach down to the same depth.</summary>
    private static IEnumerable<GroundSettings> Parts(GroundSettings ground)
    {
        // A path of n corners gives up to n + 1 parts. With corners (5, 0) and (8, 2) they are
        // level at 0 up to 5, rising by 2 up to 8, and level at 2 beyond. A ledge gives no part,
        // since its width of 0 would be divided by in Solid.TopAt.
        if (ground.Path.Length == 0)
            return [ground];
        var (path, lowest) = (ground.Path, LowestOf(ground));
        // Two corners at the same place are a ledge.
        return Enumerable
            .Range(0, path.Length + 1)
            .Where(i => i == 0 || i == path.Length || path[i - 1].X != path[i].X)
            .Select(i =>
            {
                // The clamped indices make both corners the same before the first and after the
                // last, hence a rise of 0 there.
                var (from, to) = (path[Math.Max(i - 1, 0)], path[Math.Min(i, path.Length - 1)]);
                return ground with
                {
                    Path = [],
                    Left = i == 0 ? ground.Left : from.X,
                    Right = i == path.Length ? ground.Right : to.X,
                    Top = from.Y,
                    Rise = to.Y - from.Y,
                    Depth = ground.Depth + MathF.Min(from.Y, to.Y) - lowest,
                };
            });
    }

    /// <summary>What stands on the play line rises and falls with a path.</summary>
    private float HeightOfPath(float x)
    {
        // Only the first ground with a path counts; without one everything stands at 0.
        var path = file.Ground.Select(part => part.Path).FirstOrDefault(path => path.Length > 0) ?? [default];
        // Index 0 means left of the path and -1 right of it, where the end corners' heights hold.
        // Otherwise the corner before is at or left of x, so the division below is never by 0.
        // Halfway between heights 0 and 2 the result is 1.
        var next = Array.FindIndex(path, corner => corner.X > x);
        if (next <= 0)
            return path[next == 0 ? 0 : ^1].Y;
        var (from, to) = (path[next - 1], path[next]);
        return float.Lerp(from.Y, to.Y, (x - from.X) / (to.X - from.X));
    }

    private Solid Covered(GroundSettings ground)
    {
        // Ground without ends of its own is as wide as the view can reach, so it goes on past the
        // walkable part.
        var (left, right) = Extent(1);
        return new(new(ground.Left ?? left, ground.Top - ground.Depth, ground.Right ?? right, ground.Top), ground.Platform, ground.Rise);
    }

    /// <summary>What the camera may ever see of a layer that passes at a speed.</summary>
    private (float Left, float Right) Extent(float speed)
    {
        // The eye moves half the place's length to either side of home, and a layer passes by only
        // its speed's share of that. For a place from 0 to 40 and a size of 3.9, speed 1 gives 20
        // + 9.75 to either side and speed 0.5 gives 10 + 9.75.
        var half = (file.Right - file.Left) / 2 * speed + MaxHalfView * file.Camera.Size;
        return (home.X - half, home.X + half);
    }

    private static T Add<T>(SceneObject place, string name, T component)
        where T : Component
    {
        new SceneObject(name, component).SetParent(place);
        return component;
    }
}
