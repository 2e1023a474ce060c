namespace Vitrail.Battle;

/// <summary>
/// Determines whether a body is grounded, and on what. A single downward probe is not enough for round feet on slopes and edges, so the
/// surfaces on both sides of the contact count as well.
/// </summary>
public sealed class GavethGround(int walkable, GavethCharacterController controller)
{
    /// <summary>
    /// The probe starts so much above the feet, with a sphere smaller by the slack, so that it does not start inside a collider.
    /// </summary>
    public const float Lift = 0.05f;

    public const float Slack = 0.0025f;

    private const float TinyTolerance = 0.01f;
    private const float groundingUpperBoundAngle = 60;
    private const float groundingMaxPercentFromCenter = 0.85f;
    private const float groundingMinPercentFromcenter = 0.5f;

    /// <summary>How steeply the probe beside the contact starts out of the surface.</summary>
    private static readonly Vector2 AwayFromCenter = new Vector2(1, 0).Rotated(80);

    /// <summary>What a sphere meets on its way down from the feet.</summary>
    private GroundHit? primaryGround;

    /// <summary>Just on the inner side of the contact.</summary>
    private GroundHit? nearGround;

    /// <summary>A little further out.</summary>
    private GroundHit? farGround;

    /// <summary>The floor or wall of a step next to the contact.</summary>
    private GroundHit? stepGround;

    /// <summary>The ground at the foot of a slope too steep to stand on.</summary>
    private GroundHit? flushGround;

    /// <summary>The kind of the surface below the feet.</summary>
    public GavethCollisionType gavethCollisionType { get; private set; } = controller.DefaultCollisionType;

    /// <summary>The object below the feet.</summary>
    public Transform? transform { get; private set; }

    public Vector3 PrimaryNormal => primaryGround?.normal ?? Vector3.Zero;
    public float Distance => primaryGround?.distance ?? 0;

    private float StandAngle => gavethCollisionType.StandAngle;

    /// <param name="origin">The middle of the feet sphere.</param>
    /// <param name="iter">One iteration is enough.</param>
    public void ProbeGround(Vector3 origin, int iter)
    {
        primaryGround = nearGround = farGround = stepGround = flushGround = null;
        Vector2 start = origin + controller.up * Lift;
        if (
            Collisions.CastCircle(
                start,
                controller.radius - Slack,
                Vector2.Down,
                float.PositiveInfinity,
                walkable,
                out var hit,
                controller.IgnoredColliders
            )
        )
        {
            Stand(hit);
            primaryGround = Of(hit);
            if (FromCenter(hit.Point) >= TinyTolerance)
                ScanGround(hit);
        }
        else if (Cast(start, Vector2.Down, out hit))
        {
            Stand(hit);
            primaryGround = SimulateSphereCast(hit.Normal) ?? Of(hit);
        }
        else
        {
            DLog.LogError("[GavethCharacterComponent]: No ground was found below the player; player has escaped level");
        }
    }

    /// <summary>Uses the last probe.</summary>
    /// <param name="distance">From the start of the probe, which lies a little above the feet.</param>
    public bool IsGrounded(float distance) => IsGrounded(distance, out _);

    /// <param name="groundNormal">Of the surface that counts; zero in the air.</param>
    public bool IsGrounded(float distance, out Vector3 groundNormal)
    {
        groundNormal = Vector3.Zero;
        if (primaryGround is not { } primary || primary.distance > distance)
            return false;
        if (farGround is not { } far)
            return StandsOn(primary, out groundNormal);
        if (Slope(far.normal) > StandAngle)
            return flushGround is { } flush
                && Slope(flush.normal) < StandAngle
                && flush.distance < distance
                && StandsOn(flush, out groundNormal);
        if (OnSteadyGround(far.normal, primary.point))
            return StandsOn(far, out groundNormal);
        if (
            nearGround is { } near
            && near.distance < distance
            && Slope(near.normal) < StandAngle
            && !OnSteadyGround(near.normal, near.point)
        )
            return StandsOn(near, out groundNormal);
        return stepGround is { } step && step.distance < distance && Slope(step.normal) < StandAngle && StandsOn(step, out groundNormal);
    }

    /// <summary>The normal that <see cref="IsGrounded(float, out Vector3)"/> gives.</summary>
    public Vector3 Normal(float distance)
    {
        IsGrounded(distance, out var normal);
        return normal;
    }

    /// <summary>Shows for a frame what the last probe found.</summary>
    public void DebugGround(bool primary = true, bool near = true, bool far = true, bool flush = true, bool step = true)
    {
        Show(primary, primaryGround, Color.Parse("ffeb04"));
        Show(near, nearGround, Color.Parse("0000ff"));
        Show(far, farGround, Color.Parse("ff0000"));
        Show(flush, flushGround, Color.Parse("00ffff"));
        Show(step, stepGround, Color.Parse("00ff00"));

        static void Show(bool isWanted, GroundHit? hit, Color color)
        {
            if (isWanted && hit is { } ground)
                DebugDraw.DrawVector(ground.point, ground.normal, rayLength: 2, markerSize: 0.1f, color);
        }
    }

    private static bool StandsOn(GroundHit ground, out Vector3 normal)
    {
        normal = ground.normal;
        return true;
    }

    private void Stand(CollisionHit hit)
    {
        gavethCollisionType = hit.Collider.Get<GavethCollisionType>() ?? controller.DefaultCollisionType;
        transform = hit.Collider.Transform;
    }

    /// <summary>The contact is off-centre: probes the surfaces on both sides of it.</summary>
    private void ScanGround(CollisionHit contact)
    {
        var inwards = (controller.Position - contact.Point).Normalized.X * TinyTolerance;
        Vector2 nearPoint = contact.Point + new Vector3(inwards, TinyTolerance);
        Vector2 farPoint = contact.Point + new Vector3(-inwards * AwayFromCenter.X, MathF.Abs(inwards) * AwayFromCenter.Y) * 3;
        Cast(nearPoint, Vector2.Down, out var near);
        Cast(farPoint, Vector2.Down, out var far);
        nearGround = Of(near);
        farGround = Of(far);

        if (
            Slope(contact.Normal) > StandAngle
            && Cast(contact.Point + contact.Normal * TinyTolerance, DownTheSlope(contact.Normal), out var foot)
        )
            flushGround = SimulateSphereCast(foot.Normal);

        if (Slope(near.Normal) > StandAngle)
        {
            if (Cast(nearPoint, DownTheSlope(near.Normal), out var step))
                stepGround = Of(step);
            else
                stepGround = Of(near);
        }
        else if (near.Distance > Lift)
        {
            stepGround = Of(near);
        }
    }

    /// <summary>Where the feet would touch a surface of that slope.</summary>
    private GroundHit? SimulateSphereCast(Vector3 groundNormal)
    {
        Vector2 start = controller.Position + controller.up * Lift;
        var (sin, cos) = MathF.SinCos(Slope(groundNormal) * Angles.ToRadians);
        start += new Vector2(-MathF.Sign(groundNormal.X) * sin, 1 - cos) * controller.radius;
        return Cast(start, controller.down, out var hit) ? Of(hit) with { distance = hit.Distance - Lift } : null;
    }

    /// <summary>The steeper the ground, the further from the middle the feet may touch it.</summary>
    private bool OnSteadyGround(Vector3 normal, Vector3 point)
    {
        var steepness = Math.Clamp(Slope(normal) / groundingUpperBoundAngle, 0, 1);
        var share = groundingMinPercentFromcenter + (groundingMaxPercentFromCenter - groundingMinPercentFromcenter) * steepness;
        return FromCenter(point) <= controller.radius * share;
    }

    private bool Cast(Vector2 from, Vector2 direction, out CollisionHit hit) =>
        Collisions.CastRay(from, direction, float.PositiveInfinity, walkable, out hit, controller.IgnoredColliders);

    private float FromCenter(Vector3 point) => MathF.Abs(controller.Position.X - point.X);

    private float Slope(Vector3 normal) => Vector3.Angle(normal, controller.up);

    private static Vector2 DownTheSlope(Vector3 normal) => new(normal.X * normal.Y, -normal.X * normal.X);

    private static GroundHit Of(CollisionHit hit) => new(hit.Point, hit.Normal, hit.Distance);
}
