using System.Numerics;

namespace Vitrail.Engine;

[HandWritten]
public sealed record LightSettings
{
    public string Color { get; init; } = "ffffff";

    /// <summary>Units.</summary>
    public float Radius { get; init; } = 1;

    /// <summary>How much wider than high.</summary>
    public float Stretch { get; init; } = 1;

    /// <summary>Long rays around the light.</summary>
    public int Rays { get; init; }

    /// <summary>Degrees per second by which the rays turn.</summary>
    public float Spin { get; init; }

    /// <summary>Sizes at equal steps of the duration.</summary>
    public float[] SizeOverLife { get; init; } = [];

    /// <summary>Strengths at equal steps of the duration.</summary>
    public float[] AlphaOverLife { get; init; } = [];

    /// <summary>The fraction of the strength that flickers.</summary>
    public float Flicker { get; init; }

    /// <summary>Flickers per second.</summary>
    public float FlickerSpeed { get; init; } = 4;

    public float Duration { get; init; } = 1;
    public bool Loop { get; init; }
    public float Delay { get; init; }

    /// <summary>Uses alpha blending instead of additive blending.</summary>
    public bool Solid { get; init; }
}

/// <summary>A round, soft light, with rays when it should sparkle.</summary>
public sealed class LightSprite : EffectPart
{
    private readonly LightSettings settings;
    private readonly uint color;

    public LightSprite(LightSettings settings)
    {
        this.settings = settings;
        color = Color.Parse(settings.Color).Packed;
        Duration = settings.Duration;
        Loop = settings.Loop;
        Delay = settings.Delay;
        SortOrder = WorldOrder.Effects;
    }

    protected internal override void Draw(DrawList list, Camera camera)
    {
        if (!IsPlaying || Elapsed < 0)
            return;
        var life = Duration > 0 ? Elapsed / Duration : 0;
        var strength = Steps.Sample(settings.AlphaOverLife, life);
        if (settings.Flicker > 0)
            strength *= 1 - settings.Flicker * Noise.Sample((float)(Clock.Time * settings.FlickerSpeed), Transform.Position.X * 3.7f);
        var size = settings.Radius * Steps.Sample(settings.SizeOverLife, life);
        if (strength <= 0 || size <= 0)
            return;

        if (!settings.Solid)
            list.Begin(SortOrder, new() { Blend = Blend.Additive });
        var shown = PackedColor.Fade(color, strength);
        Shapes.Glow(list, Matrix3x2.CreateScale(size * settings.Stretch, size) * Transform.Plane, shown);
        for (var i = 0; i < settings.Rays; i++)
            DrawRay(list, i, size, shown);
    }

    private void DrawRay(DrawList list, int number, float size, uint shown)
    {
        var turn = number * 360f / settings.Rays + settings.Spin * Elapsed;
        var length = size * (1.1f + 0.7f * Noise.Hash(number));
        var wide = 4 + 5 * Noise.Hash(number + 100);
        var (heart, clear) = (PackedColor.Fade(shown, 0.85f), PackedColor.Fade(shown, 0));
        var tip = Vector2.Right.Rotated(turn) * length;
        // Bright along its middle and clear at its sides.
        for (var side = -1; side <= 1; side += 2)
            list.Triangle(
                Shapes.Corner(Vector2.Zero, Transform.Plane, heart),
                Shapes.Corner(tip, Transform.Plane, clear),
                Shapes.Corner(Vector2.Right.Rotated(turn + side * wide * 1.3f) * (length * 0.8f), Transform.Plane, clear)
            );
    }
}
