/*
 * Describes a turn of the body as data: how long it takes, how it is eased, and how far it goes.
 * The extent lives in a BaseRotationMode, whose subclass is either a fixed angle about an axis or
 * a side to face with a cap. Enum choices are stored as names and parsed by the Show methods on
 * each call.
 */
namespace Vitrail.Battle;

/// <summary>Turns the caster's body.</summary>
public class RotationAction() : BaseAction(ActionType.Rotation)
{
    /// <summary>Frames.</summary>
    public int duration;
    public string interpolation = nameof(Easing.Linear);

    /// <summary>Where the caster moves from then on.</summary>
    public string direction = nameof(FacingDirectionAction.FacingDirection.Right);
    public BaseRotationMode mode = new DeltaRotationMode();

    public enum Mode
    {
        Delta = 0,
        Destination = 1,
    }

    public Easing ShowInterpolation() => interpolation.Parse<Easing>();

    public FacingDirectionAction.FacingDirection ShowMovingDirection() => direction.Parse<FacingDirectionAction.FacingDirection>();

    /// <summary>
    /// 15 frames last 0.5 seconds at 30 frames per second, and a time scale of 2 halves that to
    /// 0.25. The scale must not be 0, as the division would not give a finite time.
    /// </summary>
    public float ShowDurationInSeconds(float scaleTime) => FrameAndSecondsConverter._30Fps.FramesToSeconds(duration) / scaleTime;

    public abstract class BaseRotationMode(Mode kind)
    {
        public string mode = kind.ToString();

        public Mode ShowRotationMode() => mode.Parse<Mode>();
    }

    /// <summary>By an angle, in degrees.</summary>
    public class DeltaRotationMode() : BaseRotationMode(Mode.Delta)
    {
        public Vector3 axis = Vector3.Up;
        public float angle;
    }

    /// <summary>Toward a side, but no farther than an angle, in degrees.</summary>
    public class DestinationRotationMode() : BaseRotationMode(Mode.Destination)
    {
        public string facingDirection = nameof(FacingDirectionAction.FacingDirection.Right);
        public float maxAngle = 180;

        public FacingDirectionAction.FacingDirection ShowFacingDirection() =>
            facingDirection.Parse<FacingDirectionAction.FacingDirection>();
    }
}
