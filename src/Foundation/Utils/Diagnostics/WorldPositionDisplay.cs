/*
 * Follows the target's position late in each frame, and stays at the last place once the target's
 * owner is no longer alive.
 */
namespace Vitrail.Foundation;

/// <summary>Marks the place of something else.</summary>
public sealed class WorldPositionDisplay : Component
{
    public Transform? target;
    public Vector3 worldPosition;
    public bool enableHandle;
    public Color color = Color.White;

    protected override void OnLateFrame()
    {
        if (target is { Owner.IsAlive: true })
            Transform.Position = target.Position;
    }
}
