namespace Vitrail.Engine;

/// <summary>
/// Lets capes, plumes, chains and sleeves lag behind the body. Works on the finished pose and only adds turns to it.
/// </summary>
public sealed class Sway : Component
{
    private const float Step = 1 / 60f;
    private const float MaxWind = 30;

    private sealed class Joint
    {
        public required Transform Transform;
        public required SpringData Spring;

        /// <summary>From the joint to the end of what it carries, unturned, length 1.</summary>
        public required Vector2 Bone;

        public required float Length;

        /// <summary>Where the joint points, as if the figure looked right.</summary>
        public float Angle;

        public float Speed;

        /// <summary>The joint's own angle without and with the sway of the last frame.</summary>
        public float Own,
            Swayed = float.NaN;

        public Vector2 Place;
        public bool IsKnown;
    }

    private Joint[] joints = [];
    private Figure? figure;
    private int lastFacing;
    private float breeze;

    /// <summary>The loose joints, those nearer to the body first.</summary>
    internal SpringData[] Springs { get; init; } = [];

    /// <summary>Arms, legs and head hang loose as well, as on a figure that is dragged by one joint.</summary>
    public bool IsLimp { get; set; }

    protected internal override void OnCreated()
    {
        var found = new List<Joint>();
        foreach (var spring in Springs)
        {
            for (var i = 0; i < spring.Joints.Length; i++)
            {
                if (Owner.FindNearest(spring.Joints[i]) is not { } joint)
                    continue;
                var next = i + 1 < spring.Joints.Length ? joint.FindNearest(spring.Joints[i + 1]) : null;
                var bone = next != null ? (Vector2)next.Transform.LocalPosition : spring.Tip * FigureFile.Unit;
                found.Add(
                    new()
                    {
                        Transform = joint.Transform,
                        Spring = spring,
                        Bone = bone.Normalized,
                        Length = bone.Length,
                    }
                );
            }
        }
        joints = [.. found];
        figure = Owner.GetInChildren<Figure>(includeInactive: true);
    }

    protected internal override void OnActivated() => Settle();

    /// <summary>Resets all motion, for use after a teleport.</summary>
    public void Settle()
    {
        foreach (var joint in joints)
            joint.IsKnown = false;
    }

    protected internal override void OnPoseFrame()
    {
        var body = Transform.Plane;
        var facing = body.M11 * body.M22 - body.M12 * body.M21 < 0 ? -1 : 1;
        var hasTurned = facing != lastFacing;
        lastFacing = facing;
        var seconds = Clock.Delta;
        // In the interface a figure may be scaled a hundredfold, which must not amplify the forces on its cape.
        var size = MathF.Max(0.001f, MathF.Sqrt(body.M21 * body.M21 + body.M22 * body.M22));
        var ground = body.M32 - (figure?.HeightAboveGround ?? 0);
        breeze += seconds;
        foreach (var joint in joints)
        {
            if (joint.Spring.OnlyLimp && !IsLimp)
                continue;
            Move(joint, facing, hasTurned, size, ground, seconds);
        }
    }

    private void Move(Joint joint, int facing, bool hasTurned, float size, float ground, float seconds)
    {
        // Clips write only the joints that they move; from the others the last sway must be taken back.
        var local = joint.Transform.LocalEuler.Z;
        if (local.Equals(joint.Swayed))
            joint.Transform.Set(joint.Transform.LocalPosition, joint.Own, joint.Transform.LocalScale);
        else
            joint.Own = local;

        // Computed as if the figure faced right, so turning needs no special case.
        var plane = joint.Transform.Plane;
        var posed = MathF.Atan2(plane.M12, plane.M11 * facing) * Angles.ToDegrees;
        var place = new Vector2(plane.M31, plane.M32);
        if (!joint.IsKnown)
        {
            joint.IsKnown = true;
            joint.Angle = posed;
            joint.Speed = 0;
            joint.Place = place;
        }

        if (seconds > 0)
        {
            var wind = (joint.Place - place) / (seconds * size);
            if (hasTurned || wind.Length > MaxWind)
                wind = Vector2.Zero;
            wind.X =
                wind.X * facing
                - joint.Spring.Breeze * (1 + 0.7f * MathF.Sin(breeze * 2.1f + joint.Bone.Y) + 0.3f * MathF.Sin(breeze * 5.3f));
            joint.Place = place;
            for (var left = seconds; left > 0.0001f; left -= Step)
                Advance(joint, posed, wind, MathF.Min(left, Step));
        }

        var away = Math.Clamp(Angles.Difference(posed, joint.Angle), -joint.Spring.MaxAngle, joint.Spring.MaxAngle);
        joint.Angle = AboveGround(joint, posed + away, (ground - place.Y) / size);
        away = Angles.Difference(posed, joint.Angle);
        joint.Swayed = joint.Own + away;
        joint.Transform.Set(joint.Transform.LocalPosition, joint.Swayed, joint.Transform.LocalScale);
    }

    /// <summary>The angle next to a wanted one at which the bone's end does not sink into the ground.</summary>
    private static float AboveGround(Joint joint, float angle, float depth)
    {
        var end = joint.Bone.Rotated(angle);
        var lowest = depth / MathF.Max(joint.Length, 0.01f);
        if (end.Y >= lowest || lowest is > 0 or < -1)
            return angle;
        var side = end.X < 0 ? -1 : 1;
        return angle + Vector2.SignedAngle(end, new(side * MathF.Sqrt(1 - lowest * lowest), lowest));
    }

    private static void Advance(Joint joint, float posed, Vector2 wind, float seconds)
    {
        var spring = joint.Spring;
        var bone = joint.Bone.Rotated(joint.Angle);
        var push =
            spring.Stiffness * Angles.Difference(joint.Angle, posed)
            + spring.Drag * Vector2.Cross(bone, wind)
            - spring.Weight * Vector2.Cross(bone, Vector2.Up);
        joint.Speed = (joint.Speed + push * seconds) / (1 + spring.Damping * seconds);
        joint.Angle += joint.Speed * seconds;
    }
}
