namespace Vitrail.Battle;

/// <summary>A jump from take-off to landing. When it is returned to, after an air dash or attack, only the fall is left.</summary>
public sealed class JumpFallState(StateContext context, JumpSkills jumps) : AirState(context, StateName.JUMP_FALL, jumps)
{
    /// <summary>Seconds before the peak at which the clip turns from rising to falling.</summary>
    private const float JumpToFallAnimationOffset = 0.09f;

    /// <summary>Seconds after a take-off from the ground in which a second jump has to wait.</summary>
    private const float DelayToCheckJumpInput = 0.1f;
    private const float AttackToLandingFade = 0.2f;

    /// <summary>Air attacks whose clips end in the air and need the landing clip after them.</summary>
    private static readonly SkillId[] AirAttacksWithLanding =
    [
        new(1, SkillCategory.AirAttack, 1, 1),
        new(1, SkillCategory.AirAttack, 2, 1),
        new(1, SkillCategory.AirAttack, 3, 1),
        new(1, SkillCategory.AirAttack, 1, 2),
        new(1, SkillCategory.AirAttack, 2, 2),
    ];

    private Phase phase;
    private Tracker? jumpFallTracker;
    private bool isResumed;
    private bool isEnteredOnGround;
    private float elapsed;
    private float timeToPeak;
    private float jumpAtTime;

    private enum Phase
    {
        Rising,
        Turning,
        Turned,
        Falling,
    }

    protected override bool AcceptsJumpInput => !isEnteredOnGround || elapsed >= DelayToCheckJumpInput;

    /// <summary>A landing before the take-off frame belongs to an earlier jump.</summary>
    protected override bool AcceptsLanding => isResumed || elapsed > jumpAtTime;

    public override void Enter(bool isGoingBack, string previousState)
    {
        base.Enter(isGoingBack, previousState);
        Animation.JumpFallAnimationEndHandler += OnJumpFallAnimationEnd;
        elapsed = 0;
        isResumed = isGoingBack;
        isEnteredOnGround = !Movement.IsInTheAir();
        var isJumping = !isGoingBack && TryStartJump(isFromDash: previousState == StateName.DASH);
        phase = isJumping ? Phase.Rising : Phase.Turned;
        if (!isJumping && !isEnteredOnGround)
            StartFalling();
        SteerByRunInput();
        if (!isJumping && isEnteredOnGround)
            LeaveOnGround(previousState);
    }

    public override void Execute(float dt, StateMachine stateMachine)
    {
        elapsed += dt;
        if (phase == Phase.Rising && elapsed + JumpToFallAnimationOffset >= timeToPeak)
        {
            phase = Phase.Turning;
            jumpFallTracker = Animation.PlayJumpFall();
        }
        else if (phase == Phase.Turned)
        {
            phase = Phase.Falling;
            Animation.PlayFallLoop();
        }
        base.Execute(dt, stateMachine);
    }

    public override void Exit()
    {
        // A blow in the step of the jump comes before the take-off, which would lift a staggering hero.
        if (phase == Phase.Rising && elapsed == 0 && Character.State.IsInputBlocked())
            InterruptJump();
        jumpFallTracker = null;
        Animation.JumpFallAnimationEndHandler -= OnJumpFallAnimationEnd;
        base.Exit();
    }

    protected override void InterruptJump()
    {
        if (Character.FindOngoingSkill(Jumps.Jump1.SkillId) is { } jump)
            Character.InterruptSkill(jump);
    }

    /// <summary>False for a skill without a jump action, whose landing would never come.</summary>
    private bool TryStartJump(bool isFromDash)
    {
        UserInput.OnJumpInputConsumed();
        // A skill or a blow may have kept the last jump on the ground, so that no landing followed it.
        if (!Movement.IsInTheAir())
            Hero.RefillAirCharges();
        Hero.IncreaseJumpOrder();
        var jump = isFromDash ? Jumps.SuperJump ?? Jumps.Jump1 : JumpByOrder;
        if (FindEvent(jump, ActionType.Jump) is not { action: JumpAction action } jumpEvent)
            return false;
        if (!isFromDash)
            Movement.AbortDash();
        Context.Cast(jump.SkillId);
        timeToPeak = action.timeToPeak;
        // The cast has given the trigger its time scale.
        jumpAtTime = (jumpEvent.trigger as TimelineTrigger)?.ShowScaledFrameInSeconds() ?? 0;
        return true;
    }

    private void LeaveOnGround(string previousState)
    {
        if (previousState.Contains(StateName.JUMP_ATTACK) && AirAttacksWithLanding.Contains(Hero.GetLastUsedAirAttack()))
            Animation.PlayAnimation(AnimationName.FALL_IDLE, 1, PlayMethod.Crossfade, AttackToLandingFade);
        Context.Machine.GoBackToPreviousState();
    }

    private void OnJumpFallAnimationEnd(object? sender, AnimationEndEventArgs end)
    {
        if (end.Tracker == jumpFallTracker && end.Reason == AnimationEndReason.EndOfLifeCycle)
            phase = Phase.Turned;
    }
}
