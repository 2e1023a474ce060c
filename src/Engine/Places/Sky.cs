/*
 * Cuts a field of coloured triangles once, when the sky is built, and afterwards only moves and
 * scales the stored corners to follow the camera. Stars and sun are drawn anew over the field in
 * each picture, because the stars flicker and neither may be stretched with it. All positions are
 * kept in half view heights around the middle of the view, and the matrix made in Draw turns them
 * into world units.
 */
using System.Numerics;

namespace Vitrail.Engine;

/// <summary>
/// A field of triangles behind everything, brighter around its sun. It is measured by the view: its middle is 0, its
/// upper edge 1, and it hardly moves. In a window wider than its field, the field is stretched.
/// </summary>
internal sealed class Sky : Backdrop
{
    /// <summary>How far the sky moves to either side.</summary>
    private const float MaxPassed = 0.35f;

    /// <summary>Half the width of the field, which covers a window of 21:9.</summary>
    private const float HalfWidth = 2.4f + MaxPassed;

    /// <summary>
    /// More than the visible 1, so that outer corners shifted inwards do not bare the edge of the
    /// view.
    /// </summary>
    private const float HalfHeight = 1.15f;
    private const float Speed = 0.02f;

    private readonly SkySettings settings;
    private readonly Vector2 home;
    private readonly Color[] colors;
    private readonly Color sunColor,
        sunGlow;
    private readonly Vertex[] field;
    private readonly (Vector2 Place, float Size, float Phase)[] stars;

    public Sky(SkySettings settings, Palette palette, Vector2 home, int seed)
    {
        // Cutting the field reads the settings, the colours and the sun's glow through At, so all
        // of them have to be set before it.
        this.settings = settings;
        this.home = home;
        colors = Array.ConvertAll(settings.Colors, palette.Find);
        if (settings.Sun is { } sun)
            (sunColor, sunGlow) = (palette.Find(sun.Color), palette.Find(sun.Glow));
        var random = new RandomSource(seed);
        field = Cut(random);
        // The setting counts the stars of one view, but they are spread over the whole field,
        // which is about one and a half times as wide as a 16:9 view. 40 become 60.
        stars = new (Vector2, float, float)[settings.Stars * 3 / 2];
        // The product of two random numbers is more often small than large, which gathers the
        // stars near the upper edge; the lowest possible height is -0.2.
        for (var i = 0; i < stars.Length; i++)
            stars[i] = (
                new(random.Range(-HalfWidth, HalfWidth), 1 - random.Range(0f, 1f) * random.Range(0.2f, 1.2f)),
                random.Range(0.004f, 0.014f),
                random.Range(0f, 100f)
            );
        SortOrder = WorldOrder.Sky;
    }

    protected internal override void Draw(DrawList list, Camera camera)
    {
        Vector2 eye = camera.Transform.Position;
        // In half view heights. At a size of 3.9 the limit is reached about 68 units from home;
        // without it the end of the field could come into view.
        var passed = Math.Clamp((eye.X - home.X) * Speed / camera.Size, -MaxPassed, MaxPassed);
        // The field covers 2.4 half heights to either side even when fully moved. A window three
        // times as wide as high stretches it by 3 / 2.4 = 1.25; narrower ones than 2.4 leave it
        // alone.
        var stretched = MathF.Max(camera.Size, camera.HalfExtent.X / (HalfWidth - MaxPassed));
        BeginUncovered(list, camera);
        Draw(list, new Matrix3x2(stretched, 0, 0, camera.Size, eye.X - passed * camera.Size, eye.Y));
    }

    /// <summary>Draws into the current run of the list.</summary>
    public void Draw(DrawList list, in Matrix3x2 place)
    {
        var corners = list.Reserve(field.Length);
        for (var i = 0; i < field.Length; i++)
        {
            corners[i] = field[i];
            corners[i].X = field[i].X * place.M11 + place.M31;
            corners[i].Y = field[i].Y * place.M22 + place.M32;
        }
        foreach (var (at, size, phase) in stars)
        {
            var strength = 0.35f + 0.65f * Noise.Sample(Clock.SwayTime * 0.8f, phase);
            // The star's middle lands where the stretched field has that point, but its arms are
            // scaled by the height alone and so stay equally long.
            Star(list, at, size, Unstretched(place, at), PackedColor.WithAlpha(uint.MaxValue, strength));
        }
        if (settings.Sun is { } sun)
            DrawSun(list, sun, Unstretched(place, sun.At));
    }

    /// <summary>Puts a point where the stretched field has it, and keeps the shape of what is around it.</summary>
    private static Matrix3x2 Unstretched(in Matrix3x2 place, Vector2 at) =>
        place with
        {
            M11 = place.M22,
            M31 = place.M31 + at.X * (place.M11 - place.M22),
        };

    private void DrawSun(DrawList list, SunSettings sun, in Matrix3x2 place)
    {
        var body = Shapes.At(sun.At, sun.Radius) * place;
        Shapes.Glow(list, Shapes.At(sun.At, sun.Radius * 4.4f) * place, Color.Lerp(sunGlow, sunColor, 0.4f).WithAlpha(0.85f).Packed);
        if (sun.Crescent <= 0)
        {
            Shapes.Disc(list, body, sunColor.Packed, 0.02f);
            return;
        }
        // A moon is a whole disc close to the colour of the upper sky, with the lit part laid over
        // it.
        Shapes.Disc(list, body, Color.Lerp(sunColor, colors[0], 0.72f).Packed, 0.02f);
        const int steps = 20;
        // Where the inner edge crosses the middle line, from 1 at the right rim to -1 at the left.
        // A crescent of 0.25 gives 0.5, which leaves three quarters of the width lit; 0.5 gives a
        // straight edge and 1 no light at all.
        var inner = 1 - 2 * sun.Crescent;
        for (var i = 0; i < steps; i++)
        {
            // The lit side lies to the left; its inner edge is a flatter bow.
            var (a, b) = (Vector2.Up.Rotated(i * 180f / steps), Vector2.Up.Rotated((i + 1) * 180f / steps));
            list.Quad(
                Shapes.Corner(a, body, sunColor.Packed),
                Shapes.Corner(b, body, sunColor.Packed),
                Shapes.Corner(new Vector2(-b.X * inner, b.Y), body, sunColor.Packed),
                Shapes.Corner(new Vector2(-a.X * inner, a.Y), body, sunColor.Packed)
            );
        }
    }

    private static void Star(DrawList list, Vector2 at, float size, in Matrix3x2 place, uint color)
    {
        var clear = PackedColor.Fade(color, 0.2f);
        for (var i = 0; i < 4; i++)
        {
            // Each of the four arms is a triangle that fades towards its tip, and a second one
            // fills the space between its base and the middle.
            var (tip, side) = (Vector2.Right.Rotated(i * 90) * size, Vector2.Right.Rotated(i * 90 + 45) * size * 0.28f);
            var other = Vector2.Right.Rotated(i * 90 - 45) * size * 0.28f;
            list.Triangle(
                Shapes.Corner(at + tip, place, clear),
                Shapes.Corner(at + side, place, color),
                Shapes.Corner(at + other, place, color)
            );
            list.Triangle(Shapes.Corner(at, place, color), Shapes.Corner(at + side, place, color), Shapes.Corner(at + other, place, color));
        }
    }

    private Vertex[] Cut(RandomSource random)
    {
        // Across counts cells over a 16:9 view, so wider windows show more cells and not wider
        // ones.
        var cell = new Vector2(2 * 16 / 9f / settings.Across, 2f / settings.Down);
        var columns = (int)MathF.Ceiling(2 * HalfWidth / cell.X);
        var rows = (int)MathF.Ceiling(2 * HalfHeight / cell.Y);
        // Neighbouring cells share these corners, so shifting one opens no gap. Even at a
        // roughness of 1 a corner moves by at most half a cell each way.
        var grid = new Vector2[columns + 1, rows + 1];
        for (var column = 0; column <= columns; column++)
        for (var row = 0; row <= rows; row++)
            grid[column, row] =
                new Vector2(column, row) * cell
                - new Vector2(columns, rows) * cell / 2
                + new Vector2(random.Range(-0.5f, 0.5f), random.Range(-0.5f, 0.5f)) * cell * settings.Rough;

        var list = new DrawList();
        // Kept until all triangles are in the list, or later triangles would cover half of the
        // lines.
        var edges = new List<(Vector2, Vector2, uint)>();
        for (var row = 0; row < rows; row++)
        {
            for (var column = 0; column < columns; column++)
            {
                var (a, b, c, d) = (grid[column, row], grid[column + 1, row], grid[column + 1, row + 1], grid[column, row + 1]);
                // Cells are cut along either diagonal, or the field would look combed.
                if (random.Range(0, 2) == 0)
                    (a, b, c, d) = (b, c, d, a);
                Triangle(a, b, c);
                Triangle(a, c, d);
            }
        }
        foreach (var (from, to, color) in edges)
        {
            var side = new Vector2((to - from).Y, -(to - from).X).Normalized * 0.0017f;
            list.Quad(
                Shapes.Corner(from + side, color),
                Shapes.Corner(to + side, color),
                Shapes.Corner(to - side, color),
                Shapes.Corner(from - side, color)
            );
        }
        return list.CornersSince(0).ToArray();

        void Triangle(Vector2 a, Vector2 b, Vector2 c)
        {
            var color = Glass.Shade(At((a + b + c) / 3), random.Range(-1f, 1f) * settings.Variety);
            list.Triangle(a, b, c, color.Packed);
            var line = Glass.Shade(color, settings.Lines).WithAlpha(0.6f).Packed;
            // The third side is left out to avoid drawing it twice. Whichever way a cell is cut,
            // it records its right side, its upper side and the diagonal; a left or lower side
            // that it omits comes from the neighbour there.
            edges.Add((a, b, line));
            edges.Add((b, c, line));
        }
    }

    private Color At(Vector2 place)
    {
        // The fraction is 0 at the upper edge and already 1 at a height of -0.6, so the last
        // colour is reached above the lower edge of the view.
        var color = Steps.Sample(colors, (1 - place.Y) / 2 * 1.25f);
        if (settings.Sun is not { } sun)
            return color;
        // Falls from 1 at the sun to 0 at its reach. Halfway out it is 0.5, and the power makes
        // that about 0.35 of the glow.
        var near = MathF.Max(0, 1 - Vector2.Distance(place, sun.At) / sun.Reach);
        return Color.Lerp(color, sunGlow, MathF.Pow(near, 1.5f));
    }
}
