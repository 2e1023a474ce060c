namespace Vitrail.Engine;

/// <summary>What moves the joints below its object once a frame, between the frame's callbacks and the late ones.</summary>
public abstract class JointAnimator : Component
{
    private static readonly RunState<List<JointAnimator?>> Active = new(() => []);

    private Transform?[]? joints;
    private (Vector3 Position, float Angle, Vector3 Scale)[] rests = [];
    private Limb[] limbs = [];
    private int[] goals = [];

    /// <summary>The clips with their joints; all copies of a template share them.</summary>
    public ClipSet Clips { get; init; } = ClipSet.Empty;

    /// <summary>Units that a clip's offset of 1 moves a joint; large figures step wider.</summary>
    public float OffsetScale { get; init; } = 1;

    /// <summary>Arms and legs that reach for a joint whenever a clip moves that joint.</summary>
    internal LimbData[] Limbs { get; init; } = [];

    /// <summary>Poses by joint of <see cref="Clips"/>, as they are written next.</summary>
    private protected JointPose[] Pose { get; private set; } = [];

    internal static void AdvanceAll(float seconds)
    {
        var active = Active.Value;
        var count = active.Count;
        for (var i = 0; i < count; i++)
        {
            try
            {
                active[i]?.Advance(seconds);
            }
            catch (Exception error)
            {
                Log.Error($"{active[i]?.GetType().Name} on \"{active[i]?.Owner}\"", error);
            }
        }
        active.RemoveAll(static animator => animator == null);
    }

    protected internal override void OnCreated() => Bind();

    protected internal override void OnActivated() => Active.Value.Add(this);

    protected internal override void OnDeactivated()
    {
        var active = Active.Value;
        // The slot is cleared, not removed, because this may happen during iteration.
        if (active.IndexOf(this) is >= 0 and var place)
            active[place] = null;
    }

    private protected abstract void Advance(float seconds);

    private protected void Write()
    {
        if (joints == null)
            Bind();
        for (var i = 0; i < joints!.Length; i++)
        {
            if (joints[i] is not { } joint)
                continue;
            ref readonly var pose = ref Pose[i];
            ref readonly var rest = ref rests[i];
            joint.Set(
                new(rest.Position.X + pose.X * OffsetScale, rest.Position.Y + pose.Y * OffsetScale, rest.Position.Z),
                rest.Angle + pose.Angle,
                new(rest.Scale.X * pose.Width, rest.Scale.Y * pose.Height, rest.Scale.Z)
            );
        }
        for (var i = 0; i < limbs.Length; i++)
            if (Pose[goals[i]].Moved > 0)
                limbs[i].Reach(Pose[goals[i]].Moved);
    }

    private void Bind()
    {
        var parts = new Dictionary<string, Transform>();
        // Nearer ones last, so that they win over farther ones of the same name.
        foreach (var part in Owner.WithDescendants().AsEnumerable().Reverse())
            parts[part.Name] = part.Transform;
        // A copy of a live object may be in any pose, so the rest poses are copied too.
        var isPosed = joints != null;
        joints = Array.ConvertAll(Clips.Joints, name => parts.GetValueOrDefault(name));
        if (!isPosed)
            rests = Array.ConvertAll(
                joints,
                joint => joint == null ? default : (joint.LocalPosition, joint.LocalEuler.Z, joint.LocalScale)
            );
        Pose = new JointPose[joints.Length];
        Array.Fill(Pose, JointPose.Rest);

        var found = Limbs.Where(limb => Clips.Joints.Contains(limb.Goal) && parts.ContainsKey(limb.Goal)).ToArray();
        limbs = Array.ConvertAll(
            found,
            limb => new Limb(parts[limb.Joints[0]], parts[limb.Joints[1]], parts[limb.Joints[2]], parts[limb.Goal], limb.Bend)
        );
        goals = Array.ConvertAll(found, limb => Array.IndexOf(Clips.Joints, limb.Goal));
    }
}
