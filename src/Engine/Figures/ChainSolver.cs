namespace Vitrail.Engine;

/// <summary>
/// Bends a chain of joints, within their limits, so that the last one reaches a goal in the plane of play. Disabled until needed; runs on
/// each frame's final pose.
/// </summary>
public sealed class ChainSolver : Component
{
    private const int Iterations = 12;
    private const float Tolerance = 0.002f;

    /// <summary>From the body to the tip.</summary>
    public Transform[] Bones { get; set; } = [];

    /// <summary>In the world.</summary>
    public Vector3 Goal { get; set; }

    /// <summary>The way that the last joint points in the world: the axis of its limit, or else along the last bone.</summary>
    public Vector3 TipDirection =>
        (
            Bones[^1].Owner.Get<JointLimit>() is { } limit
                ? Bones[^1].ToWorld(limit.Axis) - Bones[^1].Position
                : Bones[^1].Position - Bones[^2].Position
        ).Normalized;

    private float[] angles = [];
    private Vector2[] places = [];

    protected internal override void OnPoseFrame()
    {
        if (Bones.Length < 2 || Bones[0].Parent is not { } body)
            return;
        if (angles.Length != Bones.Length)
        {
            angles = new float[Bones.Length];
            places = new Vector2[Bones.Length];
        }
        for (var i = 0; i < Bones.Length; i++)
            angles[i] = Bones[i].LocalEuler.Z;

        Vector2 goal = body.ToLocal(Goal);
        for (var round = 0; round < Iterations; round++)
        {
            for (var i = Bones.Length - 2; i >= 0; i--)
            {
                Place();
                if ((places[^1] - goal).Length < Tolerance)
                    round = Iterations;
                var turn = Vector2.SignedAngle(places[^1] - places[i], goal - places[i]);
                angles[i] = Limited(Bones[i], angles[i] + turn);
            }
        }
        for (var i = 0; i < Bones.Length - 1; i++)
            Bones[i].Set(Bones[i].LocalPosition, angles[i], Bones[i].LocalScale);
    }

    /// <summary>Where the joints come to with the angles so far, seen from the chain's body.</summary>
    private void Place()
    {
        var turn = 0f;
        places[0] = Bones[0].LocalPosition;
        for (var i = 1; i < Bones.Length; i++)
        {
            turn += angles[i - 1];
            places[i] = places[i - 1] + ((Vector2)Bones[i].LocalPosition).Rotated(turn);
        }
    }

    private static float Limited(Transform bone, float angle) => bone.Owner.Get<JointLimit>()?.Clamp(angle) ?? angle;
}

/// <summary>How far a joint turns.</summary>
public sealed class JointLimit : Component
{
    /// <summary>The way that the bone points, seen from the joint.</summary>
    public Vector3 Axis { get; init; } = Vector3.Right;

    /// <summary>Degrees from the parent; the joint turns freely when both are equal.</summary>
    public float Min { get; init; }

    public float Max { get; init; }

    /// <summary>The allowed angle nearest to the given one.</summary>
    public float Clamp(float angle)
    {
        if (Min == Max)
            return angle;
        var middle = (Min + Max) / 2;
        var half = (Max - Min) / 2;
        return middle + Math.Clamp(Angles.Difference(middle, angle), -half, half);
    }
}
