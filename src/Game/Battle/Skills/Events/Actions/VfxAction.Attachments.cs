namespace Vitrail.Battle;

public partial class VfxAction
{
    public enum AttachType
    {
        RelativePosition = 0,
        Joint = 1,
        ImpactPosition = 2,
        PresetPosition = 3,
        Camera = 4,
        RelativeXClampY = 5,
        RelativePosAtSkillStart = 6,
    }

    public enum UpdateType
    {
        Update = 0,
        LateUpdate = 1,
    }

    /// <summary>Where an effect is placed. Values are authored for a caster facing right and mirrored for the left.</summary>
    public abstract class Attachment(AttachType type)
    {
        public string attachType = type.ToString();

        public AttachType ShowAttachType() => attachType.Parse<AttachType>();
    }

    /// <summary>From the caster, or from the place that the event was fired with.</summary>
    public class RelativePositionAttachment() : Attachment(AttachType.RelativePosition)
    {
        public Vector2 relativePosition;
        public bool followCaster;

        /// <summary>Counts together with the one above.</summary>
        public bool followCasterFacing;
    }

    /// <summary>On a part of the caster.</summary>
    public class JointAttachment() : Attachment(AttachType.Joint)
    {
        public string jointName;
        public bool rotation = true;
        public string updateType = nameof(UpdateType.Update);

        /// <summary>Turns only within the picture, after the joint's axis.</summary>
        public bool _2d;
        public Vector3 jointAxis = Vector3.Up;
        public bool flip;

        public UpdateType ShowUpdateType() => updateType.Parse<UpdateType>();
    }

    /// <summary>At the impact point of the blow that triggered the skill.</summary>
    public class ImpactPositionAttachment() : Attachment(AttachType.ImpactPosition);

    public class PresetPositionAttachment() : Attachment(AttachType.PresetPosition)
    {
        public Vector2 position;
    }

    /// <summary>Follows the camera.</summary>
    public class CameraAttachment() : Attachment(AttachType.Camera)
    {
        public Vector3 relativePosition;
        public bool xOnly;
    }

    /// <summary>On the ground near the caster.</summary>
    public class RelativeXClampYAttachment() : Attachment(AttachType.RelativeXClampY)
    {
        public Vector2 offset;
    }

    public class RelativePositionAtSkillStartAttachment() : Attachment(AttachType.RelativePosAtSkillStart)
    {
        public Vector2 relativePosition;
    }
}
