/*
 * Plays a list of timed hit box shapes on the target's box collider. Attaching finds the collider
 * and registers the restore; the updates add up time and apply each shape whose frame has come, in
 * frame order. If the target's collider is not a box, the queue still drains but nothing is
 * changed.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>Reshapes the target's hit box over time. A shape of size zero switches it off.</summary>
public sealed class HitboxTransformModifier(HitboxTransformInfo info, ModifierContext context)
    : BaseModifier(info, context, info.Config.durationInSeconds)
{
    private readonly Queue<HitboxTransformModifierConfig.Hitbox> pendingHitboxes = new(
        info.Config.hitboxes.OrderBy(hitbox => hitbox.frame)
    );
    private BoxCollider? collider;
    private float elapsed;

    public override bool IsBuff => true;

    protected override void OnDelayedAttachAsMain()
    {
        collider = TargetBody.Collider as BoxCollider;
        if (collider is { Center: var center, Size: var size })
            UndoOnExit(() => (collider.Center, collider.Size, collider.Enabled) = (center, size, true));
    }

    protected override void OnUpdate(float dt)
    {
        elapsed += dt;
        // Frames count at 30 per second, so a shape at frame 15 is due at 0.5 s. The loop lets a
        // long tick catch up on several shapes, of which the last stays.
        while (pendingHitboxes.TryPeek(out var next) && FrameAndSecondsConverter._30Fps.FloatFramesToSeconds(next.frame) <= elapsed)
            Reshape(pendingHitboxes.Dequeue());
    }

    private void Reshape(HitboxTransformModifierConfig.Hitbox hitbox)
    {
        if (collider == null)
            return;
        var rect = new RectPivotPosition(hitbox.ShowPivotType(), hitbox.pivotRelativePosition, hitbox.size);
        collider.Center = rect.RelativePositionOfPivotAt(RectPivotPosition.PivotType.Center);
        collider.Size = hitbox.size;
        collider.Enabled = hitbox.size != Vector2.Zero;
    }
}
