using Vitrail.Foundation.Gizmos;

namespace Vitrail.Battle;

/// <summary>Debug arrows, visible when gizmos are.</summary>
public static class DebugDraw
{
    /// <param name="duration">Seconds; with 0 it is seen once.</param>
    public static void DrawVector(Vector3 position, Vector3 direction, float rayLength, float markerSize, Color color, float duration = 0)
    {
        var end = position + direction.Normalized * rayLength;
        GizmosDrawer.Instance.AddRequest(new(new LineShape(position, color, rayLength, direction), duration));
        GizmosDrawer.Instance.AddRequest(new(new CapsuleShape(markerSize / 2, markerSize, end, color), duration));
    }
}
