/*
 * Overwrites the offsets of the target's head, body and feet collision spheres on attach and
 * registers one undo per sphere.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>Moves the spheres with which the target collides with the map.</summary>
public sealed class ColliderConfigModifier(ColliderConfigInfo info, ModifierContext context)
    : BaseModifier(info, context, info.Config.duration)
{
    private readonly ColliderConfigModifierConfig config = info.Config;

    public override bool IsBuff => true;

    protected override void OnDelayedAttachAsMain()
    {
        var spheres = TargetBody.SceneObject!.Get<ColliderConfigData>()!;
        Move(spheres.head, config.headOffset);
        Move(spheres.body, config.bodyOffset);
        Move(spheres.feet, config.feetOffset);
    }

    private void Move(CollisionSphere? sphere, Vector2 offset)
    {
        // A missing sphere is skipped. The pattern copies the old offset before the write below,
        // because the undo needs the value from before it.
        if (sphere is not { offset: var original })
            return;
        sphere.offset = offset;
        UndoOnExit(() => sphere.offset = original);
    }
}
