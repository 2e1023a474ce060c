/*
 * Controls a character in the air from Enter, which subscribes to the landing event, to Exit,
 * which unsubscribes. Each step steers and then acts on at most one request, trying jump, dash and
 * attack in that order. Landing arrives as an event between Enter and Exit and returns to the
 * previous state. Subclasses can refuse jump input or landing and hook into InterruptJump.
 */
namespace Vitrail.Battle;

/// <summary>What jumping and falling share: steering, a further jump, the air dash, air attacks and the landing.</summary>
public abstract class AirState(StateContext context, string name, JumpSkills jumps) : HeroState(context, name)
{
    /// <summary>Keeps an air attack from starting before the character has left the ground.</summary>
    private const int FirstStepWithAttack = 4;
    private const float LandingToRunFade = 0.1f;

    private int elapsedFrames;

    protected JumpSkills Jumps => jumps;
    /// <summary>
    /// Any order but 1 takes Jump2, even 0, and Jump1 stands in when there is no Jump2.
    /// </summary>
    protected EquippedSkill JumpByOrder => Hero.JumpOrder == 1 ? jumps.Jump1 : jumps.Jump2 ?? jumps.Jump1;
    protected virtual bool AcceptsJumpInput => true;
    protected virtual bool AcceptsLanding => true;

    public override void Enter(bool isGoingBack, string previousState)
    {
        elapsedFrames = 0;
        Movement.FallEndHandler += OnFallEnd;
    }

    public override void Execute(float dt, StateMachine stateMachine)
    {
        // Counted before the test below, so steps 1 to 3 refuse an air attack and step 4 is the
        // first to allow it.
        elapsedFrames++;
        SteerByRunInput();
        if (UserInput.IsInputJump() && Hero.HasEnoughJumpCharge() && AcceptsJumpInput)
        {
            InterruptJump();
            // Replacing keeps the earlier jump out of the history that landing goes back through.
            stateMachine.ReplaceCurrentStateBy(StateName.JUMP_FALL);
        }
        else if (UserInput.IsInputDash() && Hero.HasEnoughAirDashCharge())
        {
            UserInput.OnDashInputConsumed();
            stateMachine.ChangeStateWithHistory(StateName.DASH);
            InterruptJump();
        }
        else if (elapsedFrames >= FirstStepWithAttack && IsAirAttackRequested())
        {
            InterruptJump();
            stateMachine.ChangeStateWithHistory(FirstAttack(StateName.JUMP_ATTACK));
        }
    }

    public override void Exit() => Movement.FallEndHandler -= OnFallEnd;

    protected virtual void InterruptJump() { }

    /// <summary>Falls as from the peak of the last jump.</summary>
    protected void StartFalling()
    {
        if (FindEvent(JumpByOrder, ActionType.Jump)?.action is JumpAction jump)
            Movement.Fall(MathF.Abs(BetterJump.GravityForGrounding(jump.height, jump.timeToGround)));
        if (jumps.Fall != null)
            Context.Cast(jumps.Fall.SkillId);
    }

    private void OnFallEnd(object? sender, FallEndEventArgs args)
    {
        // Stances share one Movement and a stance change exits no state, so a stance that is not
        // current can still receive this event and must ignore it.
        if (!Context.IsActive || !AcceptsLanding)
            return;
        if (UserInput.IsInputRun())
            Animation.PlayAnimation(AnimationName.MOVE, 1, PlayMethod.Crossfade, LandingToRunFade);
        else
            Animation.PlayFallIdle();
        Context.Machine.GoBackToPreviousState();
    }
}
