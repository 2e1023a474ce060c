/*
 * Plays the idle clip and turns input into the name of the next state, which is pushed on top so
 * that the others can come back here. A run that is already held on entry skips the clip and goes
 * straight on to running.
 */
namespace Vitrail.Battle;

/// <summary>Stands and waits for input. It is the bottom of the history, so it pushes whatever follows.</summary>
public sealed class IdleState(StateContext context) : HeroState(context, StateName.IDLE)
{
    public override void Enter(bool isGoingBack, string previousState)
    {
        if (UserInput.IsInputRun())
            Context.Machine.ChangeStateWithHistory(StateName.RUN);
        else
            Animation.PlayIdle();
    }

    public override void Execute(float dt, StateMachine stateMachine)
    {
        if (!Animation.IsIdlePlaying())
            Animation.QueueIdle();
        if (TakeInput() is { } next)
            stateMachine.ChangeStateWithHistory(next);
    }

    public override void Exit() => Animation.UnqueueIdle();

    private string? TakeInput()
    {
        // The order is the priority: with run and dash both held, the run wins and the dash
        // request is not consumed here.
        if (UserInput.IsInputRun())
            return StateName.RUN;
        if (UserInput.IsInputDash())
        {
            UserInput.OnDashInputConsumed();
            return StateName.DASH;
        }
        if (UserInput.IsInputJump() && Hero.IsJumpAvailable())
            return StateName.JUMP_FALL;
        return UserInput.IsInputAttack() && Context.EquippedSkills.IsComboEquipped(1) ? FirstAttack(StateName.COMBO_ATTACK) : null;
    }
}
