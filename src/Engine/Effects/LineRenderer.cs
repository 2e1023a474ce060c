/*
 * Draws a line as one ribbon through a list of points, or as three stacked ribbons when it should
 * glow. The constructor copies the points from the settings into a list, which callers then change
 * through PointCount and SetPoint. Draw brings the points into the world, samples a width for each
 * and hands both to Plain or Glowing. Glowing is static and reads nothing from a line object, so
 * LightningBolt draws its bolt and arms through it too.
 */
namespace Vitrail.Engine;

[HandWritten]
public sealed record LineSettings
{
    public string Color { get; init; } = "ffffff";

    /// <summary>White in the middle, with light around it.</summary>
    public bool Light { get; init; }

    /// <summary>Widths at equal steps of the line, in units.</summary>
    public float[] Width { get; init; } = [0.1f];

    /// <summary>x and y of the first points.</summary>
    public float[] Points { get; init; } = [];

    /// <summary>Points are places in the world and do not move with the object.</summary>
    public bool World { get; init; }
}

/// <summary>A line through points that can be set at any time.</summary>
public sealed class LineRenderer : Renderer
{
    private readonly List<Vector2> points = [];
    private LineSettings settings = null!;
    private uint color;

    public LineRenderer()
        : this(new()) { }

    public LineRenderer(LineSettings settings)
    {
        Settings = settings;
        SortOrder = WorldOrder.Effects;
        // An x without a y at the end is dropped: five numbers give two points. Points are read
        // from the settings only here, so setting Settings later changes colour and widths but
        // leaves the points.
        for (var i = 0; i + 1 < settings.Points.Length; i += 2)
            points.Add(new(settings.Points[i], settings.Points[i + 1]));
    }

    public LineSettings Settings
    {
        get => settings;
        set
        {
            settings = value;
            color = Color.Parse(value.Color).Packed;
        }
    }

    public int PointCount
    {
        get => points.Count;
        set
        {
            // New points repeat the last one, or zero in an empty list, so they add no length
            // until they are set.
            while (points.Count < value)
                points.Add(points.Count > 0 ? points[^1] : Vector2.Zero);
            points.RemoveRange(value, points.Count - value);
        }
    }

    public Vector3 GetPoint(int index) => points[index];

    public void SetPoint(int index, Vector3 place) => points[index] = place;

    protected internal override void Draw(DrawList list, Camera camera)
    {
        // Besides having nothing to show, a single point would make the divisor below zero.
        if (points.Count < 2)
            return;
        Span<Vector2> way = stackalloc Vector2[points.Count];
        Span<float> widths = stackalloc float[points.Count];
        for (var i = 0; i < way.Length; i++)
        {
            way[i] = Settings.World ? points[i] : Transform.ToWorld(points[i]);
            // Half of the set width is passed on. Five points sample the widths at 0, 0.25, 0.5,
            // 0.75 and 1.
            widths[i] = Steps.Sample(Settings.Width, i / (way.Length - 1f)) / 2;
        }
        if (Settings.Light)
            Glowing(list, SortOrder, way, widths, color, 1);
        else
            Plain(list, way, widths);
    }

    private void Plain(DrawList list, ReadOnlySpan<Vector2> way, ReadOnlySpan<float> widths)
    {
        Span<uint> colors = stackalloc uint[way.Length];
        colors.Fill(color);
        Shapes.Ribbon(list, way, widths, colors, colors);
    }

    /// <summary>A white thread in a coloured one, with light around both.</summary>
    internal static void Glowing(
        DrawList list,
        long order,
        ReadOnlySpan<Vector2> way,
        ReadOnlySpan<float> widths,
        uint color,
        float strength
    )
    {
        Span<float> wide = stackalloc float[way.Length];
        Span<uint> middle = stackalloc uint[way.Length];
        Span<uint> sides = stackalloc uint[way.Length];
        ReadOnlySpan<(Blend Blend, float Growth, uint Inside, uint Outside)> layers =
        [
            (Blend.Additive, 5, PackedColor.Fade(color, 0.45f * strength), PackedColor.Fade(color, 0)),
            (Blend.Normal, 1.5f, PackedColor.Fade(color, strength), PackedColor.Fade(color, 0.7f * strength)),
            (Blend.Normal, 0.8f, PackedColor.Fade(uint.MaxValue, strength), PackedColor.Fade(uint.MaxValue, strength)),
        ];
        foreach (var layer in layers)
        {
            // Each layer takes the next order, starting at the caller's. A half width of 0.1
            // becomes 0.5 for the light, 0.15 for the colour and 0.08 for the white thread.
            list.Begin(order++, new() { Blend = layer.Blend });
            for (var i = 0; i < wide.Length; i++)
                wide[i] = widths[i] * layer.Growth;
            middle.Fill(layer.Inside);
            sides.Fill(layer.Outside);
            Shapes.Ribbon(list, way, wide, middle, sides);
        }
    }
}
