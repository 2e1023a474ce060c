using System.Numerics;

namespace Vitrail.Engine;

/// <summary>The context for drawing a widget.</summary>
public readonly ref struct Painter
{
    public required DrawList List { get; init; }
    public required Camera Camera { get; init; }

    /// <summary>From the widget's own units to the camera's.</summary>
    public required Matrix3x2 Place { get; init; }

    /// <summary>The alpha of the widget, everything above it included.</summary>
    public required float Alpha { get; init; }

    /// <summary>Everything is drawn without its colours.</summary>
    public required bool IsGrey { get; init; }

    public required long Order { get; init; }
    public required Rect? Clip { get; init; }

    /// <summary>Window pixels for one unit of the camera.</summary>
    public float PixelsPerUnit => Screen.Height / (2 * Camera.Size);

    /// <summary>Starts a run; what follows is drawn with it.</summary>
    public void Begin(Texture? texture = null, Shading? shading = null, Blend blend = Blend.Normal) =>
        List.Begin(
            Order,
            new()
            {
                Texture = texture,
                Shading = shading,
                Blend = blend,
                Clip = Clip,
            }
        );

    public Vector2 ToCamera(Vector2 point) => point.PlacedBy(Place);

    public Color Fade(Color color) => color.WithAlpha(color.A * Alpha);
}
