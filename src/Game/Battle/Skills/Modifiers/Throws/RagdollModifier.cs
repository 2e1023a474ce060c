/*
 * Runs a grab on one clock, elapsed, which starts at the attach. While State is Grab, the Drag
 * task pulls the target's joint to the caster's hand; Drop then starts the fall, Lie puts the body
 * down and GetUp raises it. The constructor turns the config's durations into points on that
 * clock. Clips follow the clock, but landing events wait until the fall request has completed.
 * Changing State away from Grab is also what stops the drag loop.
 */
using Vitrail.Battle.ModifierConfigs;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>A grab: the caster drags the target by a joint and drops it; it falls, lies and gets up.</summary>
public sealed class RagdollModifier : AirborneModifier
{
    private const float GetUpFade = 0.1f;

    private readonly RagdollModifierConfig config;
    private readonly AnimationName.ThrowAnimations clips;
    private readonly float timeUntilFall;
    private readonly float timeUntilGround;
    private readonly float timeUntilReturnToIdle;
    private FallRequest? fallRequest;
    private float elapsed;
    private bool isReturnToIdleStarted;

    public RagdollModifier(RagdollInfo info, ModifierContext context)
        : base(info, context, new UnpredictableDurationLifetime())
    {
        config = info.Config;
        clips = AnimationName.Knockdown.Of(config.ShowAnimationProfile());
        // The grab time counts from the projectile's start, so its age is taken off. With
        // timeToGrab 0.5, age 0.2, timeToFall 0.4 and timeToLie 1, the target drops at 0.3, lies
        // at 0.7 and gets up at 1.7. A negative result drops it on the first update.
        timeUntilFall = config.timeToGrab - info.ProjectileAge;
        timeUntilGround = timeUntilFall + config.timeToFall;
        timeUntilReturnToIdle = timeUntilGround + config.timeToLie;
    }

    public MainModifierState State { get; private set; } = MainModifierState.Grab;

    /// <summary>
    /// Covers both the drag and the fall, up to the planned moment of lying.
    /// </summary>
    protected override bool CanHitWall => config.enableWallHit && elapsed < timeUntilGround;

    public override bool TryQueryingState(out MainModifierState state)
    {
        state = State;
        return true;
    }

    protected override void OnWallHit() => Lifetime.End();

    protected override void OnDelayedAttachAsMain()
    {
        base.OnDelayedAttachAsMain();
        Carrier.InterruptChannelingSkill();
        if (config.forceFacingTowardCaster)
            TargetMovement.FaceTowardPoint(Caster.Position);
        TargetAnimation.Stop();
        if (config.posingAnimation.Length > 0)
            TargetAnimation.PlayAnimation(config.posingAnimation, 1, PlayMethod.Play, fadeLength: 0);
        SetLimp(true);
        // Drop also ends the limpness; this covers a grab that exits before the drop.
        UndoOnExit(() => SetLimp(false));

        var joint = FindJoint(Carrier, config.childJointName);
        var hand = FindJoint(Caster, config.parentJointName);
        // If a joint is missing, FindJoint logs it and only the drag is left out; the timed states
        // still run.
        if (joint != null && hand != null)
            UndoOnExit(Tasks.Run(Drag(joint, hand), Segment.Late, hand.Owner).Stop);
    }

    protected override void OnUpdate(float dt)
    {
        if (!IsApplied || IsFinish)
            return;
        elapsed += dt;
        if (State == MainModifierState.Grab && elapsed >= timeUntilFall)
            Drop();
        if (State == MainModifierState.Air && elapsed >= timeUntilGround)
            Lie();
        if (!isReturnToIdleStarted && elapsed >= timeUntilReturnToIdle)
            GetUp();
        // Clearing the request makes the landing events fire once. They may come before or after
        // Lie, which goes by the clock.
        if (fallRequest?.IsCompleted() == true)
        {
            fallRequest = null;
            TriggerLandingEvents(config.ListAllEnabledEvents());
        }
        if (elapsed >= timeUntilReturnToIdle + config.lieToIdleDuration)
            Lifetime.End();
    }

    private static Transform? FindJoint(Character character, string name)
    {
        var joint = character.SceneObject.FindDeepChild(name);
        if (joint == null)
            DLog.LogError($"Cannot find joint of name '{name}'");
        return joint?.Transform;
    }

    private void SetLimp(bool isLimp)
    {
        foreach (var sway in Carrier.SceneObject.GetAllInChildren<Sway>(includeInactive: true))
            sway.IsLimp = isLimp;
    }

    /// <summary>Eases the held joint onto the hand, after both have been posed for the frame.</summary>
    private IEnumerator<Wait> Drag(Transform joint, Transform hand)
    {
        var initialRadius = (RestPosition(joint) - GrabPoint(hand)).Length;
        yield return Wait.Frame;
        for (var time = Clock.Delta; State == MainModifierState.Grab && !IsFinish; time += Clock.Delta)
        {
            var gap = RestPosition(joint) - GrabPoint(hand);
            // The allowed distance shrinks in a straight line: with a starting gap of 2 and 0.4
            // seconds to close it, 1.5 is left after 0.1 seconds. From 0.4 on it is 0 and the
            // joint stays on the hand. The comparison also keeps a time of 0 from dividing.
            var remaining = time >= config.timeToReachDragTargetIfBehind ? 0 : 1 - time / config.timeToReachDragTargetIfBehind;
            // Subtracting the gap would put the joint right on the hand; the first term keeps it
            // off by the remaining distance, on the side where it is now.
            TargetMovement.Move(gap.Normalized * (initialRadius * remaining) - gap);
            yield return Wait.Frame;
        }
    }

    private Vector2 GrabPoint(Transform hand) => (Vector2)hand.Position + Caster.Mirrored(config.grabOffset);

    /// <summary>Where the joint is without the offset of a vibration.</summary>
    private Vector2 RestPosition(Transform joint)
    {
        var body = Carrier.SceneObject;
        return joint.Position - (body.Children[0].Transform.Position - body.Transform.Position);
    }

    private void Drop()
    {
        State = MainModifierState.Air;
        TargetAnimation.PlayAnimation(clips.FALL_LOOP);
        SetLimp(false);
        var movement = TargetMovement;
        movement.UpdateGround();
        movement.AbortAllRequests();
        var time = config.timeToFall;
        // Solves height = speed * time + gravity * time² / 2 for gravity, taking Y as the height.
        // Height 3, speed 2 and time 0.5 give 2 * (3 - 1) / 0.25 = 16. Without a fall time the
        // movement's own gravity is used, which avoids dividing by 0.
        var gravity = time > 0 ? 2 * (movement.Position.Y - time * config.initSpeedOfFall) / (time * time) : movement.Gravity;
        fallRequest = new(gravity);
        movement.AddMovementRequest(fallRequest);
    }

    private void Lie()
    {
        State = MainModifierState.Ground;
        TargetAnimation.PlayAnimation(clips.FALL_TO_LIE);
        TargetAnimation.JumpToFrame(config.onGroundAnimationStartFrame);
        TargetAnimation.QueueAnimation(clips.LIE_LOOP);
        UndoOnExit(() => TargetAnimation.Unqueue(clips.LIE_LOOP));
    }

    private void GetUp()
    {
        // Set before the check for life, so a dead target is not tried again on later updates; it
        // stays down until the lifetime ends.
        isReturnToIdleStarted = true;
        if (!TargetHealth.IsAlive)
            return;
        TargetAnimation.Unqueue(clips.LIE_LOOP);
        TargetAnimation.PlayAnimation(clips.LIE_TO_IDLE, 1, PlayMethod.Crossfade, GetUpFade);
    }
}
