namespace Vitrail.Battle;

public partial class CastProjectileAction
{
    public enum FollowerMode
    {
        None = 0,
        Caster = 1,
        Joint = 2,
    }

    /// <summary>The axis of a joint along which a projectile is turned.</summary>
    public enum RotationDirection
    {
        Up = 0,
        Right = 1,
        Forward = 2,
        Custom = 3,
    }

    /// <summary>How a melee hit area follows its caster.</summary>
    public abstract class AnchorFollower(FollowerMode mode)
    {
        public string mode = mode.ToString();

        public FollowerMode ShowFollowerMode() => mode.Parse<FollowerMode>();
    }

    /// <summary>Stays anchored where it was cast.</summary>
    public sealed class NoneAnchorFollower() : AnchorFollower(FollowerMode.None)
    {
        /// <summary>Still moves with the offset of the active hit box.</summary>
        public bool updatePosition = true;

        /// <summary>Reports the opposite of the caster's facing as its direction.</summary>
        public bool directionReverse;
    }

    /// <summary>Follows the caster's position and facing.</summary>
    public sealed class CasterAnchorFollower() : AnchorFollower(FollowerMode.Caster);

    public sealed class JointAnchorFollower() : AnchorFollower(FollowerMode.Joint)
    {
        public string joint = "";

        /// <summary>Turns with the joint.</summary>
        public bool rotation;
        public string rotationDirection = nameof(RotationDirection.Right);

        /// <summary>Used with <see cref="RotationDirection.Custom"/>.</summary>
        public Vector3 axis = Vector3.Right;

        public RotationDirection ShowRotationDirection() => rotationDirection.Parse<RotationDirection>();
    }
}
