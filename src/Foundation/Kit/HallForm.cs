namespace Vitrail.Foundation;

/// <summary>A dark hall with tall windows of coloured glass, drawn for any width.</summary>
public sealed record HallForm : Form
{
    private static readonly Color Wall = Color.Parse("32285a"),
        Floor = Color.Parse("2a2148"),
        Arch = Color.Parse("1c1433");
    private static readonly Color[] Panes = [.. new[] { "3e6bc0", "6a54b8", "c0527e", "e08a5a", "e8c06a" }.Select(Color.Parse)];

    public override IEnumerable<Pane> Cut(float width, float height)
    {
        var (left, top, bottom) = (-width / 2, height / 2, -height / 2);
        var horizon = bottom + height * 0.245f;
        var random = new RandomSource(5);
        for (var x = left; x < width / 2; x += 150)
            yield return Gem(Box(x, MathF.Min(x + 150, width / 2), horizon, top), Dim(Wall), 0.16f, 8, 8, 0);
        for (var x = left + 60; x < width / 2; x += 215)
            foreach (var pane in Window(x, 120, horizon + 50, top, random))
                yield return pane;
        foreach (var stone in Stones(left, width, bottom, horizon, random))
            yield return stone;
    }

    /// <summary>Rows of flags that grow larger towards the eye.</summary>
    private static IEnumerable<Pane> Stones(float left, float width, float bottom, float horizon, RandomSource random)
    {
        yield return Plain(Box(left, -left, bottom, horizon), Dim(Arch));
        for (var (top, height) = (horizon, 16f); top > bottom; top -= height, height *= 1.7f)
        {
            var lower = MathF.Max(bottom, top - height);
            for (var x = left - random.Range(0f, 90f); x < left + width; )
            {
                var end = x + random.Range(5f, 8f) * height + 40;
                yield return Gem(Box(x + 1, end - 1, lower + 1, top - 1), Dim(Floor), 0.3f, 3, 2, 0);
                x = end;
            }
        }
    }

    private static IEnumerable<Pane> Window(float x, float width, float sill, float top, RandomSource random)
    {
        const int rows = 7;
        var row = (top - 60 - sill) / rows;
        for (var i = 0; i < rows; i++)
        {
            var color = Dim(Color.Lerp(Panes[Math.Min(4, i * 5 / 7)], Wall, 0.45f));
            for (var half = 0; half < 2; half++)
            {
                var (left, upper) = (x + half * width / 2, top - 60 - i * row);
                Vector2[] outline =
                [
                    new(left, upper + random.Range(-8f, 8f)),
                    new(left + width / 2, upper + random.Range(-8f, 8f)),
                    new(left + width / 2, upper - row),
                    new(left, upper - row),
                ];
                if (i == 0)
                    outline = Peak(x, width, top, upper - row, half == 0);
                yield return Gem(outline, color, 0.2f, 9, 9, 1.4f);
            }
        }
        Vector2[] arch =
        [
            new(x, sill),
            new(x, top - 120),
            new(x + width * 0.16f, top - 62),
            new(x + width / 2, top - 12),
            new(x + width * 0.84f, top - 62),
            new(x + width, top - 120),
            new(x + width, sill),
        ];
        for (var i = 0; i < arch.Length; i++)
        {
            var (a, b) = (arch[i], arch[(i + 1) % arch.Length]);
            var side = new Vector2((b - a).Y, -(b - a).X).Normalized * 6;
            var along = (b - a).Normalized * 3;
            yield return Plain([a + side - along, b + side + along, b - side + along, a - side - along], Dim(Arch));
        }
    }

    /// <summary>Half of the pointed top.</summary>
    private static Vector2[] Peak(float x, float width, float top, float bottom, bool isLeft)
    {
        Vector2[] half =
        [
            new(0, bottom),
            new(0, top - 120),
            new(width * 0.16f, top - 62),
            new(width / 2, top - 12),
            new(width / 2, bottom),
        ];
        return Array.ConvertAll(half, corner => new Vector2(isLeft ? x + corner.X : x + width - corner.X, corner.Y));
    }

    private static Color Dim(Color color) => Color.Lerp(color, Look.Night, 0.35f);

    private static Vector2[] Box(float left, float right, float bottom, float top) =>
        [new(left, top), new(right, top), new(right, bottom), new(left, bottom)];
}
