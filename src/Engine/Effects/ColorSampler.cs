namespace Vitrail.Engine;

/// <summary>Finds the colours that a drawn object shows most of.</summary>
internal static class ColorSampler
{
    private const int MinChannelSum = 150;

    /// <summary>The most common colours by area, lead lines and transparent things left out.</summary>
    public static Color[] Sample(SceneObject target, int count)
    {
        var areas = new Dictionary<uint, (float Area, Color Sum)>();
        foreach (var renderer in target.GetAllInChildren<Renderer>())
        {
            if (renderer is EffectPart || !renderer.IsActive)
                continue;
            var corners = Drawing.CornersOf(renderer);
            for (var i = 0; i + 2 < corners.Length; i += 3)
                Count(areas, corners[i], corners[i + 1], corners[i + 2]);
        }
        var colors = areas
            .Values.OrderByDescending(found => found.Area)
            .Take(count)
            .Select(found => (found.Sum * (1 / found.Area)).WithAlpha(1))
            .ToArray();
        return colors.Length > 0 ? colors : [Color.White];
    }

    private static void Count(Dictionary<uint, (float Area, Color Sum)> areas, in Vertex a, in Vertex b, in Vertex c)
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
        var known = areas.GetValueOrDefault(like);
        areas[like] = (known.Area + area, known.Sum + new Color(red / 255f, green / 255f, blue / 255f) * area);
    }
}
