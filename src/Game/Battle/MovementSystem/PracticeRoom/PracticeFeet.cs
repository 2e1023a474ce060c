namespace Vitrail.Battle;

/// <summary>Puts each foot of the hero on the ground below it, which slopes make higher or lower than the body's place.</summary>
public sealed class PracticeFeet
{
    /// <summary>In units; a larger height difference is not a slope.</summary>
    private const float MaxSlope = 0.4f;

    private readonly SceneObject body;
    private readonly Transform hips;
    private readonly (Transform Foot, Limb Leg) right,
        left;

    public PracticeFeet(SceneObject body)
    {
        this.body = body;
        hips = Joint("Root_M");
        (right, left) = (Leg("R"), Leg("L"));
    }

    /// <summary>Call while the hero stands or runs, after the clips have posed the joints.</summary>
    public void Stand()
    {
        var (atRight, atLeft) = (Rise(right.Foot), Rise(left.Foot));
        if (atRight == 0 && atLeft == 0)
            return;
        // The lower leg is too short for the slope unless the hips follow it.
        hips.Position += Vector3.Up * MathF.Min(atRight, atLeft);
        Put(right, atRight);
        Put(left, atLeft);
    }

    private static void Put((Transform Foot, Limb Leg) leg, float rise)
    {
        leg.Foot.Position += Vector3.Up * rise;
        leg.Leg.Reach();
    }

    /// <summary>How much higher than the body's place the ground is below a foot; 0 beside an edge.</summary>
    private float Rise(Transform foot)
    {
        var place = body.Transform.Position;
        var rise = (Place.GroundBelow(new(foot.Position.X, place.Y + MaxSlope, place.Z)) ?? place.Y) - place.Y;
        return MathF.Abs(rise) < MaxSlope ? rise : 0;
    }

    private (Transform Foot, Limb Leg) Leg(string side)
    {
        var foot = Joint("Foot_" + side);
        return (foot, new(Joint("Hip_" + side), Joint("Knee_" + side), Joint("Ankle_" + side), foot, bend: -1));
    }

    private Transform Joint(string name) => body.FindNearest(name)!.Transform;
}
