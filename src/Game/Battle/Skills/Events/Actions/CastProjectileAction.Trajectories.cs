namespace Vitrail.Battle;

public partial class CastProjectileAction
{
    public enum TrajectoryType
    {
        Stationary = 0,
        Bullet = 1,
        Cannon = 2,
        Arrow = 3,
        Boomerang = 4,
        Ball = 5,
        JointFollower = 6,
    }

    public enum DirectionRepresentationType
    {
        Vector = 0,
        Angle = 1,
        RandomAngle = 2,
    }

    public abstract class TrajectoryConfig(TrajectoryType type)
    {
        public string type = type.ToString();
        public DirectionRepresentation direction = new VectorDirectionRepresentation();

        /// <summary>A flight rises and falls with the ground below it.</summary>
        public bool followsGround;

        public TrajectoryType ShowTrajectoryType() => type.Parse<TrajectoryType>();
    }

    public sealed class StationaryTrajectoryConfig() : TrajectoryConfig(TrajectoryType.Stationary)
    {
        public bool followCaster;

        /// <summary>If false, the projectile stays exactly where it was spawned.</summary>
        public bool updatePosition = true;
        public bool directionReverse;
    }

    /// <summary>A straight flight, always mirrored by the caster's facing. The object is not turned.</summary>
    public sealed class BulletTrajectoryConfig() : TrajectoryConfig(TrajectoryType.Bullet)
    {
        public float initialSpeed;
        public float acceleration;

        /// <summary>Stops for good instead of flying back under a negative acceleration.</summary>
        public bool stop;
    }

    /// <summary>A ballistic flight.</summary>
    public class CannonTrajectoryConfig : TrajectoryConfig
    {
        public float initialSpeed;

        /// <summary>Positive pulls down.</summary>
        public float gravity;

        /// <summary>Seconds before the flight starts.</summary>
        public float delay;

        public CannonTrajectoryConfig()
            : this(TrajectoryType.Cannon) { }

        protected CannonTrajectoryConfig(TrajectoryType type)
            : base(type) { }
    }

    /// <summary>A ballistic flight that points the object along its velocity.</summary>
    public sealed class ArrowTrajectoryConfig() : CannonTrajectoryConfig(TrajectoryType.Arrow);

    /// <summary>A ballistic flight that bounces on the ground. It needs a circle hit box.</summary>
    public sealed class BallTrajectoryConfig() : CannonTrajectoryConfig(TrajectoryType.Ball)
    {
        /// <summary>Bounce n starts from the launch velocity times e^(-constant × n).</summary>
        public Vector2 velocityDecayConstant = new(0.4f, 0.4f);
    }

    /// <summary>A horizontal flight back to the caster.</summary>
    public sealed class BoomerangTrajectoryConfig() : TrajectoryConfig(TrajectoryType.Boomerang)
    {
        public float initialSpeed;
        public float acceleration;

        /// <summary>Mirrors the object when the caster is to its right.</summary>
        public bool isFollowCaster;

        /// <summary>Multiplies the object's scale: (1, 1) keeps it, and the default makes the object invisible.</summary>
        public Vector2 flip;
    }

    public sealed class JointFollowerTrajectoryConfig() : TrajectoryConfig(TrajectoryType.JointFollower)
    {
        public string joint = "";

        /// <summary>Turns with the joint.</summary>
        public bool rotation;
        public string rotationDirection = nameof(RotationDirection.Right);

        /// <summary>Used with <see cref="RotationDirection.Custom"/>.</summary>
        public Vector3 axis = Vector3.Right;

        public RotationDirection ShowRotationDirection() => rotationDirection.Parse<RotationDirection>();
    }

    public abstract class DirectionRepresentation(DirectionRepresentationType type)
    {
        public string directionRepresentation = type.ToString();

        /// <summary>Part of the file format; it has no effect.</summary>
        public bool isUpdateDirectionRuntime;

        /// <summary>Only ballistic trajectories read it.</summary>
        public bool shouldFlipTowardCasterFacingDirection = true;

        public DirectionRepresentationType ShowDirectionRepresentation() => directionRepresentation.Parse<DirectionRepresentationType>();

        public abstract Vector2 ShowDirectionAsNormalizedVector();
    }

    public sealed class VectorDirectionRepresentation() : DirectionRepresentation(DirectionRepresentationType.Vector)
    {
        public Vector2 direction;

        public override Vector2 ShowDirectionAsNormalizedVector() => direction.Normalized;
    }

    public sealed class AngleDirectionRepresentation() : DirectionRepresentation(DirectionRepresentationType.Angle)
    {
        public float angle;

        public override Vector2 ShowDirectionAsNormalizedVector() => Vector2.Right.Rotated(angle);
    }

    /// <summary>Draws a new angle on every call.</summary>
    public sealed class RandomAngleDirectionRepresentation() : DirectionRepresentation(DirectionRepresentationType.RandomAngle)
    {
        public float from;
        public float to;

        public override Vector2 ShowDirectionAsNormalizedVector() => Vector2.Right.Rotated(SharedRandom.Range(from, to));
    }
}
