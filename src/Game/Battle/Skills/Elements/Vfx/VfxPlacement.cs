/*
 * Works out the start of an effect from the type of its attachment and then moves it along. The
 * constructor settles the direction, looks up the joint, flips the particles if needed, sets the
 * start and follows once. After that SpawnTemplate calls Follow in both update phases. Joints,
 * cameras and relative positions with followCaster keep moving the effect, while the other
 * attachments leave it at its start.
 */
namespace Vitrail.Battle;

/// <summary>Where an effect begins and what it follows. All that is written for the right is mirrored for the left.</summary>
internal sealed class VfxPlacement
{
    private readonly VfxAction.Attachment attachment;
    private readonly Transform effect;
    private readonly Skills.Environment environment;
    private readonly Skills.Character caster;
    /// <summary>
    /// Fixed at construction. Later turns of the caster count only where the attachment follows its
    /// facing.
    /// </summary>
    private readonly Direction direction;
    /// <summary>
    /// Null for other attachments and for a joint that wasn't found; the effect then gets no
    /// position from a joint.
    /// </summary>
    private readonly Transform? joint;

    public VfxPlacement(
        VfxAction.Attachment attachment,
        SceneObject effect,
        Skills.Environment environment,
        Skills.Character caster,
        SkillCastingSource castingSource,
        Skill? parentSkill,
        TemplateArgs? templateArgs
    )
    {
        this.attachment = attachment;
        this.effect = effect.Transform;
        this.environment = environment;
        this.caster = caster;
        // A target that was struck down shows the effect on the side of the blow.
        var blow = castingSource is { Src: SkillCastingSource.Source.KilledByEnemy, Param: { } param } ? param : null;
        // The first entry of the blow is its direction, which takes precedence over the caster's
        // facing.
        direction = blow != null ? (Direction)blow[0] : caster.FacingDirection;
        if (
            attachment is VfxAction.JointAttachment { jointName: var name }
            && (joint = caster.SceneObject.FindDeepChild(name)?.Transform) == null
        )
            DLog.LogError($"Cannot find joint named '{name}'");

        if (IsFlipped)
            effect.Get<ParticleRotation>()?.Flip();
        if (FindStart(blow, parentSkill, templateArgs) is { } start)
            this.effect.Position = start;
        // A joint that is followed in LateUpdate isn't handled by this call, so until that phase
        // the effect has the joint's position but not its rotation.
        Follow(VfxAction.UpdateType.Update);
    }

    /// <summary>What follows the caster's facing turns by itself.</summary>
    private bool IsFlipped =>
        direction == Direction.Left
        && attachment switch
        {
            VfxAction.JointAttachment joint => joint.flip,
            VfxAction.CameraAttachment => false,
            VfxAction.RelativePositionAttachment relative => !relative.followCaster || !relative.followCasterFacing,
            _ => true,
        };

    public void Follow(VfxAction.UpdateType phase)
    {
        if (attachment is VfxAction.JointAttachment onJoint)
        {
            // Each joint is followed in the one phase its settings name. If its owner is gone, the
            // effect stays where it last was.
            if (joint is { Owner.IsAlive: true } && onJoint.ShowUpdateType() == phase)
                FollowJoint(onJoint, joint);
            return;
        }
        if (phase != VfxAction.UpdateType.Update)
            return;
        switch (attachment)
        {
            case VfxAction.RelativePositionAttachment { followCaster: true } relative:
                // The offset changes sides with the caster only if its facing is followed;
                // otherwise it keeps the side chosen at the start.
                var side = relative.followCasterFacing ? caster.FacingDirection : direction;
                effect.Position = Beside(caster.Position, relative.relativePosition, side);
                if (relative.followCasterFacing)
                    effect.Right = side.ToNormalizedVector2();
                break;
            case VfxAction.CameraAttachment onCamera:
                var place = BesideCamera(onCamera);
                // With xOnly the effect keeps its own height and depth.
                effect.Position = onCamera.xOnly ? effect.Position with { X = place.X } : place;
                break;
        }
    }

    /// <summary>
    /// Only X is mirrored: an offset of (2, 1) from (10, 0) gives (12, 1) to the right and (8, 1)
    /// to the left.
    /// </summary>
    private static Vector3 Beside(Vector2 place, Vector2 offset, Direction side) =>
        place + offset * new Vector2(side.ToNormalizedVector2().X, 1);

    /// <summary>
    /// Null leaves the effect where it is, as when the joint is missing or the blow carries no list
    /// of impact points; of several points the first is used. For RelativeXClampY the sideways
    /// offset is applied before clamping to the ground and the height after it, so the height
    /// counts from the ground at that spot.
    /// </summary>
    private Vector3? FindStart(object[]? blow, Skill? parentSkill, TemplateArgs? templateArgs) =>
        attachment switch
        {
            VfxAction.RelativePositionAttachment relative => Beside(
                templateArgs?.Contains(TemplateArgsName.Position) == true
                    ? templateArgs.GetEntry<Vector2>(TemplateArgsName.Position)
                    : caster.Position,
                relative.relativePosition,
                direction
            ),
            VfxAction.JointAttachment => joint?.Position,
            VfxAction.ImpactPositionAttachment => blow is [_, _, List<Vector2> and [var impact, ..]] ? impact : null,
            VfxAction.PresetPositionAttachment preset => preset.position,
            VfxAction.CameraAttachment onCamera => BesideCamera(onCamera),
            VfxAction.RelativeXClampYAttachment onGround => environment.MapColliders.ClampPositionToGround(
                Beside(caster.Position, new(onGround.offset.X, 0), caster.FacingDirection)
            ) + new Vector3(0, onGround.offset.Y),
            VfxAction.RelativePositionAtSkillStartAttachment atStart => Beside(
                parentSkill?.CharacterPositionAtSkillStart ?? caster.Position,
                atStart.relativePosition,
                direction
            ),
            _ => null,
        };

    private Vector3 BesideCamera(VfxAction.CameraAttachment onCamera) =>
        environment.Camera.Transform.Position + onCamera.relativePosition * new Vector3(direction.ToNormalizedVector2().X, 1, 1);

    private void FollowJoint(VfxAction.JointAttachment settings, Transform target)
    {
        effect.Position = target.Position;
        if (!settings.rotation)
            return;
        // Outside 2D the joint's scale and rotation are copied whole, and the axis isn't used.
        if (!settings._2d)
        {
            effect.LocalScale = target.Scale;
            effect.Rotation = target.Rotation;
            return;
        }
        // Dropping Z keeps the effect in the plane of the screen. An axis of (0.6, 0, 0.8) becomes
        // (0.6, 0, 0), which is normalized to (1, 0, 0) before it is used as the right side.
        var axis = target.DirectionToWorld(settings.jointAxis.Normalized) with { Z = 0 };
        if (settings.ShowUpdateType() == VfxAction.UpdateType.Update)
            effect.Right = axis.Normalized;
        else
            effect.Rotation = Quaternion.FromTo(settings.jointAxis, axis);
    }
}
