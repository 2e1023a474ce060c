using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>A finishing move in which the hero leaps onto a joint of the boss and rides it. Without a boss he stays where he is.</summary>
public class Character1SkillFinishMove50000 : FinishMoveSkill
{
    private readonly Info info;
    private readonly Transform? joint;
    private readonly Quaternion originalOrientation;
    private readonly float originalSmoothness;
    private State state;
    private Vector3 leapStart;
    private float attachedElapsed;

    public Character1SkillFinishMove50000(Dependencies dependencies)
        : base(dependencies)
    {
        info = dependencies.Extras<Info>();
        joint = Environment.FindEnemy(Caster)?.SceneObject.FindDeepChild(info.attachmentJoint)?.Transform;
        originalOrientation = Movement.Orientation;
        originalSmoothness = Environment.Camera.SmoothnessY;
        if (joint != null)
            Movement.ConfigData.IsFallable = false;
    }

    private enum State
    {
        JumpTowardTarget,
        Attached,
        Detached,
    }

    public override void OnFinish(Character caster)
    {
        base.OnFinish(caster);
        Environment.Camera.SmoothnessY = originalSmoothness;
        if (state == State.Attached)
            Detach();
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        var cameraElapsed = Elapsed - Seconds(info.cameraFrame);
        if (cameraElapsed >= 0)
            Environment.Camera.SmoothnessY = cameraElapsed < Seconds(info.cameraDuration) ? info.camYSmoothness : originalSmoothness;
    }

    protected override void OnLateUpdate(float dt)
    {
        base.OnLateUpdate(dt);
        if (joint is not { Owner.IsAlive: true })
            return;
        if (state == State.JumpTowardTarget && Elapsed >= Seconds(info.attachmentFrame))
            (state, leapStart) = (State.Attached, Caster.Position);
        if (state == State.Attached && Elapsed >= Seconds(info.detachmentFrame))
            Detach();
        if (state == State.Attached)
            Ride(joint, dt);
    }

    private void Ride(Transform seat, float dt)
    {
        attachedElapsed += dt;
        var duration = Seconds(info.attachmentDuration);
        Movement.ForceSetPosition(Vector3.Lerp(leapStart, seat.ToWorld(info.offset), duration > 0 ? attachedElapsed / duration : 1));

        // On top of the original orientation, which holds the side that the hero faces.
        Movement.SetOrientation(Quaternion.FromTo(Vector3.Up, seat.DirectionToWorld(info.upAxis)) * originalOrientation);
    }

    private void Detach()
    {
        state = State.Detached;
        Movement.ForceSetPosition(Movement.Position);
        Movement.SetOrientation(originalOrientation);
    }

    /// <summary>Times are frames.</summary>
    public new class Info : FinishMoveSkill.Info
    {
        public string attachmentJoint = "";

        /// <summary>The seat, and the direction that is up for the rider, in the joint's own frame.</summary>
        public Vector3 offset;
        public Vector3 upAxis;
        public int attachmentFrame;

        /// <summary>How long the leap to the joint takes.</summary>
        public int attachmentDuration;
        public int detachmentFrame;
        public int cameraFrame;

        /// <summary>Replaces the camera's vertical smoothness for <see cref="cameraDuration"/>.</summary>
        public float camYSmoothness;
        public int cameraDuration;
    }
}
