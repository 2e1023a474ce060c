namespace Vitrail.Engine;

/// <summary>Finds the colours that a drawn object shows most of.</summary>
internal static class ColorSampler
{
    private const int MinChannelSum = 150;

    /// <summary>Colours count as alike when the top two bits of each channel agree.</summary>
    private const int Buckets = 64;

    /// <summary>The most common colours by area, lead lines and transparent things left out.</summary>
    public static Color[] Sample(SceneObject target, int count)
    {
        var areas = new Bucket[Buckets];
        foreach (var renderer in target.GetAllInChildren<Renderer>())
        {
            if (renderer is EffectPart || !renderer.IsActive)
                continue;
            var corners = Drawing.CornersOf(renderer);
            for (var i = 0; i + 2 < corners.Length; i += 3)
                Count(areas, corners[i], corners[i + 1], corners[i + 2]);
        }
        var colors = new Color[count];
        var found = 0;
        while (found < count && TakeLargest(areas) is { Area: > 0 } largest)
            colors[found++] = (largest.Sum * (1 / largest.Area)).WithAlpha(1);
        return found > 0 ? colors[..found] : [Color.White];
    }

    private static Bucket TakeLargest(Bucket[] areas)
    {
        var index = 0;
        for (var i = 1; i < areas.Length; i++)
            if (areas[i].Area > areas[index].Area)
                index = i;
        var largest = areas[index];
        areas[index] = default;
        return largest;
    }

    private static void Count(Bucket[] areas, in Vertex a, in Vertex b, in Vertex c)
    {
        uint red = a.Color & 255,
            green = a.Color >> 8 & 255,
            blue = a.Color >> 16 & 255;
        if (a.Color >> 24 < 200 || red + green + blue < MinChannelSum)
            return;
        var area = MathF.Abs(Vector2.Cross(new(b.X - a.X, b.Y - a.Y), new(c.X - a.X, c.Y - a.Y)));
        if (area <= 0)
            return;
        var like = red >> 6 | green >> 6 << 2 | blue >> 6 << 4;
        var known = areas[like];
        areas[like] = new(known.Area + area, known.Sum + new Color(red / 255f, green / 255f, blue / 255f) * area);
    }

    /// <param name="Sum">Of the colours, each times its area.</param>
    private readonly record struct Bucket(float Area, Color Sum);
}
