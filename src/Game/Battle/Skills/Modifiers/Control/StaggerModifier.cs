/*
 * Applies a hit reaction on attach in a fixed order: directions, skill interruption, push, hit
 * animation. The updates then count down and crossfade once to the loop animation. Subclasses
 * decide through the virtual properties whether the skill is interrupted and the animations are
 * played, and can pass a duration of their own to the protected constructor.
 */
namespace Vitrail.Battle;

/// <summary>A hit reaction: pushes and turns the target and interrupts its skill.</summary>
public class StaggerModifier : BaseModifier
{
    private readonly StaggerInfo info;
    private float timeUntilLoop;
    private bool isLoopAnimationPlayed;

    public StaggerModifier(StaggerInfo info, ModifierContext context)
        : this(info, context, info.Config.modifierDuration) { }

    protected StaggerModifier(StaggerInfo info, ModifierContext context, float duration)
        : base(info, context, duration)
    {
        this.info = info;
        // The crossfade starts early so that it is complete when the movement ends: a movement of
        // 0.5 s with a crossfade of 0.1 s starts it after 0.4 s.
        timeUntilLoop = info.Config.movementDuration - info.CrossfadeLength;
    }

    public override string Name => $"{Type}({ShowAttachType()})";
    public override bool IsBuff => false;

    protected virtual bool ShouldInterruptTargetSkill => true;
    protected virtual bool ShouldPlayAnimation => true;

    private string HitAnimation =>
        !string.IsNullOrEmpty(info.Config.overrideAnimation) ? info.Config.overrideAnimation
        : info.Behaviors.Contains(StaggerInfo.Behavior.InterruptTargetSkill) ? AnimationName.Stagger.HARD
        : AnimationName.Stagger.SOFT;

    protected override void OnDelayedAttachAsMain()
    {
        HitDirections.Apply(Caster, TargetMovement, Context.ProjectilePosition, info.MovementBehavior, info.FacingBehavior);
        // Built before the interruption and the push, since both can change the velocity and the
        // movement requests that it is made from.
        var fall = new FallRequest(FindGravity(), TargetMovement.Velocity.Length);

        // Before the push: an interrupted skill aborts the dashes of its caster.
        if (ShouldInterruptTargetSkill)
            Carrier.InterruptChannelingSkill();
        Push(fall);
        if (!ShouldPlayAnimation)
            return;
        TargetAnimation.PlayAnimation(HitAnimation, 1, PlayMethod.Play, fadeLength: 0);
        TargetAnimation.JumpToFrame(info.AnimFrame);
    }

    protected override void OnUpdate(float dt)
    {
        if (IsFinish || isLoopAnimationPlayed)
            return;
        timeUntilLoop -= dt;
        if (timeUntilLoop > 0)
            return;
        // Set even when there is no loop animation to play, so this step is reached only once.
        isLoopAnimationPlayed = true;
        if (ShouldPlayAnimation && !string.IsNullOrEmpty(info.LoopAnimation))
            TargetAnimation.PlayAnimation(info.LoopAnimation, 1, PlayMethod.Crossfade, info.CrossfadeLength);
    }

    /// <summary>A target that is hit in a jump falls as it would have from that jump.</summary>
    private float FindGravity() =>
        TargetMovement.MovementRequests.FindLast(request => request is StationaryJumpRequest) is StationaryJumpRequest jump
            ? jump.GroundingGravity
            : TargetMovement.Gravity;

    private void Push(FallRequest fall)
    {
        // A distance of zero adds no dash and leaves only the fall. Otherwise the fall is
        // registered as co-running, so that the target can drop while it is pushed.
        if (info.Config.distance != 0)
        {
            var dash = new DashRequest(info.Config.distance, info.Config.movementDuration, blendTime: 0, constantSpeed: false);
            dash.AddCorunningRequest(fall);
            TargetMovement.AddMovementRequest(dash);
        }
        if (TargetMovement.IsFallable)
            TargetMovement.AddMovementRequest(fall);
    }
}
