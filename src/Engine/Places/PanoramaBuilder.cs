/*
 * Turns a panorama file into a finished picture of sky, skyline, ground, road and scattered
 * things. The constructor reads the place, its palette and the stops, and works out the points of
 * the road, which the ground colours and the scattering later test against. Build then makes the
 * parts in a fixed order. They draw on one random source, so reordering them changes the picture,
 * and a second Build on the same object would go on from where the first stopped. Heights grow
 * upwards, from the lower edge at -480 to the horizon at 150.
 */
using System.Numerics;

namespace Vitrail.Engine;

/// <summary>Builds a panorama from its file: the same file always gives the same picture.</summary>
internal sealed class PanoramaBuilder
{
    /// <summary>Covers screens from 4:3 to 21:9.</summary>
    public const float HalfWidth = 880,
        HalfHeight = 480;

    /// <summary>Half the width of three screens side by side, to which the road goes on.</summary>
    private const float HalfWidthOfRoad = 1920;

    private const float Horizon = 150;
    private const float LastStopX = 495;
    private const float RoadWidth = 30;
    private const float VergeWidth = 85;

    /// <summary>Interface units for one unit of a place, at the horizon and at the lower edge.</summary>
    private const float FarScale = 24,
        NearScale = 62;

    private const int StonesPerLeg = 6;

    private readonly PanoramaFile file;
    private readonly PlaceFile place;
    private readonly Palette palette;
    private readonly RandomSource random;
    private readonly Vector2[] stops;
    private readonly Vector2[][] legs;
    private readonly Vector2[] road;

    public PanoramaBuilder(PanoramaFile file)
    {
        this.file = file;
        place = ContentFile.Read<PlaceFile>(file.Place) ?? throw new FormatException($"there is no place \"{file.Place}\"");
        palette = new(place.Palette.ToDictionary(pair => pair.Key, pair => Color.Parse(pair.Value)));
        random = new(file.Seed);
        // Five stops lie at -495, -247.5, 0, 247.5 and 495. The division needs at least two.
        stops = [.. file.Stops.Select((y, i) => new Vector2(float.Lerp(-LastStopX, LastStopX, i / (file.Stops.Length - 1f)), y))];
        // The route begins and ends 40 units outside the picture, so there is one leg more than
        // there are stops.
        Vector2[] route = [new(-HalfWidth - 40, stops[0].Y - 60), .. stops, new(HalfWidth + 40, stops[^1].Y + 30)];
        legs = [.. Enumerable.Range(0, route.Length - 1).Select(leg => Leg(route, leg))];
        road = [.. legs.SelectMany(leg => leg)];
    }

    /// <summary>Puts the brightest band of the sky on the horizon.</summary>
    public static Matrix3x2 SkyPlace { get; } = new(330, 0, 0, 330, 0, Horizon + 110);

    public PanoramaPicture Build() =>
        new(
            new(place.Sky with { Sun = place.Sky.Sun is { } sun ? sun with { At = file.Sun } : null }, palette, default, file.Seed),
            stops,
            [.. Skyline(haze: 0.74f, FarScale * 0.9f), .. Skyline(haze: 0.56f, FarScale * 1.2f), (Ground(), Matrix3x2.Identity)],
            [.. legs.Select(Paving)],
            [.. Things()],
            Paving(GoingOn(legs[0][1], legs[0][0])),
            Paving(GoingOn(legs[^1][^2], legs[^1][^1]))
        );

    /// <summary>Points of a Catmull-Rom spline from one point of the route to the next, both included.</summary>
    private static Vector2[] Leg(Vector2[] route, int leg)
    {
        var (from, to) = (route[leg], route[leg + 1]);
        var (leave, arrive) = (Tangent(leg), Tangent(leg + 1));
        // Stones are about 22 units long, with at least 6 to a leg. A leg of 250 gives 11 stones
        // and so 12 points.
        var count = Math.Max(StonesPerLeg, (int)(Vector2.Distance(from, to) / 22));
        return [.. Enumerable.Range(0, count + 1).Select(i => At(i / (float)count))];

        // The direction comes from the neighbours on both sides, so two legs agree at the stop
        // where they meet and the road has no kink. At the ends of the route the missing neighbour
        // is replaced by the point itself.
        Vector2 Tangent(int i) =>
            (route[Math.Min(i + 1, route.Length - 1)] - route[Math.Max(i - 1, 0)]).Normalized * Vector2.Distance(from, to);

        // A cubic Hermite curve: t = 0 gives the first point and t = 1 the second. At 0.5 it is
        // the midpoint plus an eighth of the difference between the two tangents.
        Vector2 At(float t) => from + (to - from) * (t * t * (3 - 2 * t)) + leave * (t * (1 - t) * (1 - t)) - arrive * (t * t * (1 - t));
    }

    /// <summary>Extends the line through both points from the second one to <see cref="HalfWidthOfRoad"/>.</summary>
    private static Vector2[] GoingOn(Vector2 from, Vector2 to)
    {
        var step = to - from;
        // One step more than fits, so that the last point lies past the limit. From x = -920 with
        // steps of 20 that is 51 steps, to -1940. The two points must differ in x.
        var count = (int)((HalfWidthOfRoad - MathF.Abs(to.X)) / MathF.Abs(step.X)) + 1;
        return [.. Enumerable.Range(0, count + 1).Select(i => to + step * i)];
    }

    /// <summary>0 at the horizon, 1 at the lower edge.</summary>
    private static float Nearness(float y) => Math.Clamp((Horizon - y) / (Horizon + HalfHeight), 0, 1);

    /// <summary>
    /// Haze is 0.55 at the horizon, about 0.07 halfway down and 0 at the lower edge.
    /// </summary>
    private Color AirAt(float y) => palette.Find(file.Air).WithAlpha(0.55f * MathF.Pow(1 - Nearness(y), 3));

    private IEnumerable<(SceneryItem, Matrix3x2)> Skyline(float haze, float scale) =>
        Row(file.Skyline, Horizon - 4, scale * file.Size, palette.Find(file.Air).WithAlpha(haze), lead: 0, spread: 0);

    private IEnumerable<(SceneryItem Item, Matrix3x2 Place)> Things()
    {
        var things = new List<(SceneryItem Item, Matrix3x2 Place)>();
        // Rows move apart as their scale grows, which keeps their spacing even in the units of a
        // place.
        for (var y = Horizon - 22; y > -HalfHeight - 40; )
        {
            var scale = float.Lerp(FarScale, NearScale, Nearness(y));
            things.AddRange(Row(file.Scatter, y, scale * file.Size, AirAt(y), lead: 1.2f, spread: scale * 0.6f));
            y -= scale * 1.5f;
        }
        // Sorted by the height of the foot, so that nearer things are drawn over those behind
        // them.
        return things.Where(thing => !HidesRoad(thing.Item, thing.Place)).OrderByDescending(thing => thing.Place.M32);
    }

    private IEnumerable<(SceneryItem, Matrix3x2)> Row(PieceSettings[] pieces, float y, float scale, Color air, float lead, float spread)
    {
        // The item is scaled up later, so the lead is divided by the scale to come out at the
        // width asked for.
        var brush = new Brush(palette, random) { Air = air, Lead = lead / scale };
        foreach (var piece in pieces)
        foreach (var x in PlaceBuilder.Positions(piece, -HalfWidth / scale, HalfWidth / scale, random))
        {
            brush.Foot = new(0, piece.Y.NextRandom(random));
            PlaceBuilder.Build(piece, brush);
            var item = AboveGround(brush.Finish()) with { Hover = piece.Hover };
            yield return (item, new(scale, 0, 0, scale, x * scale, y + random.Range(-spread, spread)));
        }
    }

    private bool HidesRoad(SceneryItem item, Matrix3x2 place)
    {
        var area = Scenery.Area(item.Bounds, place);
        // Reaches from just below the foot to the top of the item, so a thing in front of the road
        // is dropped while one well behind it stays. The margin also catches narrow things that
        // would fit between two road points.
        var covered = new Rect(area.Left, place.M32 - RoadWidth / 2, area.Right, area.Top).Inflated(RoadWidth);
        return Array.Exists(road, covered.Contains);
    }

    /// <summary>Pieces reach below their foot, where the ground of a battle covers them.</summary>
    private static SceneryItem AboveGround(SceneryItem item)
    {
        // Writes through references into the item's own corners, without making a copy.
        foreach (ref var corner in item.Corners.AsSpan())
            corner.Y = MathF.Max(corner.Y, 0);
        return item;
    }

    /// <summary>A field of triangles that grow towards the viewer.</summary>
    private SceneryItem Ground()
    {
        const int columns = 34,
            rows = 20;
        var list = new DrawList();
        var upper = Line(0);
        for (var row = 1; row <= rows; row++)
        {
            var lower = Line(row);
            for (var i = 0; i < columns; i++)
            {
                var (a, b, c, d) = (upper[i], upper[i + 1], lower[i + 1], lower[i]);
                // Turning the corners by one place makes the quad split along its other diagonal,
                // which breaks up the regular pattern.
                if (random.Range(0, 2) == 0)
                    (a, b, c, d) = (b, c, d, a);
                list.Triangle(a, b, c, GroundAt((a + b + c) / 3).Packed);
                list.Triangle(a, c, d, GroundAt((a + c + d) / 3).Packed);
            }
            // The next row reuses these jittered points, so that no gaps open between rows.
            upper = lower;
        }
        return new(list.CornersSince(0).ToArray(), default, []);

        Vector2[] Line(int row)
        {
            var share = row / (float)rows;
            // The power packs rows together at the horizon: the first is about 12 units high, the
            // last about 45. The lowest line lies at -516, so even a jitter of 16 leaves it below
            // the picture.
            var (y, jitter) = (Horizon + 4 - (Horizon + HalfHeight + 40) * MathF.Pow(share, 1.35f), 4 + 12 * share);
            // Columns span -920 to 920. A shift of 0.35 of a step, about 19, keeps the outer
            // points outside the picture and neighbours in order.
            var step = (2 * HalfWidth + 80) / columns;
            return
            [
                .. from i in Enumerable.Range(0, columns + 1)
                select new Vector2((i - columns / 2f + random.Range(-0.35f, 0.35f)) * step, y + random.Range(-jitter, jitter)),
            ];
        }
    }

    private Color GroundAt(Vector2 point)
    {
        // Judged by the middle of a triangle, so the verge has a jagged border.
        var isVerge = Array.Exists(road, stone => Vector2.Distance(stone, point) < VergeWidth);
        var color = Glass.Shade(palette.Find(isVerge ? file.Verge : file.Ground), random.Range(-0.05f, 0.05f) - 0.3f * Nearness(point.Y));
        var air = AirAt(point.Y);
        return Color.Lerp(color, air.WithAlpha(1), air.A);
    }

    private (SceneryItem Dark, SceneryItem Lit) Paving(Vector2[] leg) => (Paving(leg, isLit: false), Paving(leg, isLit: true));

    private SceneryItem Paving(Vector2[] leg, bool isLit)
    {
        // The road is built directly in interface units, so its lead is not divided by a scale.
        var brush = new Brush(palette, random) { Lead = 2 };
        var color = isLit ? Look.Gold : Color.Lerp(palette.Find(file.Road), Look.Night, 0.35f);
        for (var i = 1; i < leg.Length; i++)
        {
            var (a, b) = (leg[i - 1], leg[i]);
            // Neighbouring stones use the same side vector at their common point and so share an
            // edge. It is 12 long, which makes the road 24 wide.
            var (sideA, sideB) = (Side(i - 1), Side(i));
            Vector2[] outline = [a - sideA, a + sideA, b + sideB, b - sideB];
            brush.Gem(brush.Vary(color, 0.08f), [.. outline.SelectMany(corner => new[] { corner.X, corner.Y })], 0.62f, 0.35f);
        }
        return brush.Finish();

        Vector2 Side(int i) => (leg[Math.Min(i + 1, leg.Length - 1)] - leg[Math.Max(i - 1, 0)]).Normalized.Rotated(90) * (RoadWidth * 0.4f);
    }
}
