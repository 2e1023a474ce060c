using System.Numerics;

namespace Vitrail.Engine;

/// <summary>The dark spot that a figure casts on the ground below it, smaller and fainter the higher it is.</summary>
public sealed class GroundShadow : Renderer
{
    private const float HighestCast = 5;
    private const float Flatness = 0.13f;

    public GroundShadow() => SortOrder = WorldOrder.Shadows;

    /// <summary>Units across, on the ground.</summary>
    public float Width { get; set; } = 1.2f;

    /// <summary>Where the ground is below a place. Without an answer nothing is drawn. The open place is asked when nobody sets it.</summary>
    public Func<Vector3, float?>? GroundBelow { get; set; }

    protected internal override void Draw(DrawList list, Camera camera)
    {
        var position = Transform.Position;
        if ((GroundBelow ?? Place.GroundBelow)(position) is not { } ground) return;
        var height = Math.Clamp((position.Y - ground) / HighestCast, 0, 1);
        var half = Width / 2 * (1 - height * 0.6f);
        Shapes.Disc(list, new Matrix3x2(half, 0, 0, half * Flatness, position.X, ground), Packed.WithAlpha(Shade, 0.5f * (1 - height)), 0.25f);
    }

    private static uint Shade { get; } = Glass.Lead.Packed;
}
