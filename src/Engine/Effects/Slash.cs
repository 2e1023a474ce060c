using System.Numerics;

namespace Vitrail.Engine;

[HandWritten]
public sealed record SlashSettings
{
    /// <summary>The rim; the middle is white.</summary>
    public string Color { get; init; } = "59d6ff";

    /// <summary>Units from the middle of the swing to its edge.</summary>
    public float Radius { get; init; } = 1.5f;

    /// <summary>Where the blow begins; 0 is forwards, 90 up.</summary>
    public float From { get; init; } = 110;

    public float To { get; init; } = -60;

    /// <summary>Widest part, as a fraction of the radius.</summary>
    public float Width { get; init; } = 0.34f;

    /// <summary>How much flatter than round the swing is, as if seen from the side.</summary>
    public float Flat { get; init; } = 1;

    /// <summary>Seconds until it is gone.</summary>
    public float Duration { get; init; } = 0.15f;

    public float Delay { get; init; }
}

/// <summary>A crescent that tapers to both ends: it shoots along its bow, holds for an instant and thins away.</summary>
public sealed class Slash : EffectPart
{
    private const int Segments = 18;

    /// <summary>Fraction of the time after which the blow has reached its end.</summary>
    private const float Arrival = 0.4f;

    private readonly SlashSettings settings;
    private readonly uint rim,
        pale;

    public Slash(SlashSettings settings)
    {
        this.settings = settings;
        var color = Color.Parse(settings.Color);
        rim = color.Packed;
        pale = Color.Lerp(color, Color.White, 0.86f).Packed;
        Duration = settings.Duration;
        Delay = settings.Delay;
        SortOrder = WorldOrder.Effects;
    }

    protected internal override void Draw(DrawList list, Camera camera)
    {
        if (!IsPlaying || Elapsed < 0)
            return;
        var life = Elapsed / Duration;
        var head = Easing.EaseOutQuad.Evaluate(life / Arrival);
        var tail = Easing.EaseInQuad.Evaluate((life - Arrival) / (1 - Arrival)) * 0.75f;
        var thin = 1 - Easing.EaseInQuad.Evaluate((life - Arrival) / (1 - Arrival));
        if (thin <= 0)
            return;

        Span<Vector2> outer = stackalloc Vector2[Segments + 1];
        Span<Vector2> inner = stackalloc Vector2[Segments + 1];
        Span<float> body = stackalloc float[Segments + 1];
        for (var i = 0; i <= Segments; i++)
        {
            var along = (float)i / Segments;
            // Fuller towards the head, as a brush stroke is, and pointed at both ends.
            body[i] = MathF.Pow(MathF.Max(0, MathF.Sin(MathF.PI * MathF.Pow(along, 1.3f))), 1.15f);
            var place = tail + (head - tail) * along;
            var way = Vector2.Right.Rotated(settings.From + (settings.To - settings.From) * place);
            outer[i] = new(way.X * settings.Radius, way.Y * settings.Radius * settings.Flat);
            inner[i] = outer[i] * (1 - settings.Width * body[i] * thin);
        }
        var plane = Transform.Plane;
        DrawGlow(list, outer, inner, body, plane, PackedColor.Fade(rim, 0.55f * thin));
        DrawBlade(list, outer, inner, plane);
    }

    private void DrawBlade(DrawList list, ReadOnlySpan<Vector2> outer, ReadOnlySpan<Vector2> inner, in Matrix3x2 plane)
    {
        list.Begin(SortOrder + 1);
        for (var i = 1; i < outer.Length; i++)
        {
            Band(list, plane, outer, inner, i, -0.09f, 0.02f, rim);
            Band(list, plane, outer, inner, i, 0.02f, 0.55f, uint.MaxValue);
            Band(list, plane, outer, inner, i, 0.55f, 0.93f, pale);
            Band(list, plane, outer, inner, i, 0.93f, 1.07f, rim);
        }
    }

    /// <summary>A part of the blade's width between two of its steps; 0 is the outer edge, 1 the inner one.</summary>
    private static void Band(
        DrawList list,
        in Matrix3x2 plane,
        ReadOnlySpan<Vector2> outer,
        ReadOnlySpan<Vector2> inner,
        int i,
        float from,
        float to,
        uint color
    )
    {
        Vector2 Across(ReadOnlySpan<Vector2> a, ReadOnlySpan<Vector2> b, int at, float share) => a[at] + (b[at] - a[at]) * share;
        list.Quad(
            Shapes.Corner(Across(outer, inner, i - 1, from), plane, color),
            Shapes.Corner(Across(outer, inner, i, from), plane, color),
            Shapes.Corner(Across(outer, inner, i, to), plane, color),
            Shapes.Corner(Across(outer, inner, i - 1, to), plane, color)
        );
    }

    private void DrawGlow(
        DrawList list,
        ReadOnlySpan<Vector2> outer,
        ReadOnlySpan<Vector2> inner,
        ReadOnlySpan<float> body,
        in Matrix3x2 plane,
        uint color
    )
    {
        list.Begin(SortOrder, new() { Blend = Blend.Additive });
        var clear = PackedColor.Fade(color, 0);
        for (var i = 1; i < outer.Length; i++)
        {
            var (reachA, reachB) = (settings.Radius * 0.16f * body[i - 1], settings.Radius * 0.16f * body[i]);
            var (a, b) = (outer[i - 1], outer[i]);
            var (c, d) = (inner[i - 1], inner[i]);
            list.Quad(
                Shapes.Corner(a, plane, color),
                Shapes.Corner(b, plane, color),
                Shapes.Corner(b + b.Normalized * reachB, plane, clear),
                Shapes.Corner(a + a.Normalized * reachA, plane, clear)
            );
            list.Quad(
                Shapes.Corner(c, plane, color),
                Shapes.Corner(d, plane, color),
                Shapes.Corner(d - d.Normalized * reachB, plane, clear),
                Shapes.Corner(c - c.Normalized * reachA, plane, clear)
            );
        }
    }
}
