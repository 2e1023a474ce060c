/*
 * Casts a move skill on entry and watches it in each step, going back when it ends. Dash, jump and
 * attack replace this state, so the run is not resumed after them.
 */
namespace Vitrail.Battle;

/// <summary>Lasts as long as the move skill, which moves the character and plays its clip.</summary>
public sealed class RunState(StateContext context, EquippedSkill forwardMove, EquippedSkill? backwardMove)
    : HeroState(context, StateName.RUN)
{
    private Skill? moveSkill;

    public override void Enter(bool isGoingBack, string previousState)
    {
        // A missing backward move does not fall back on the forward one: nothing is cast, and the
        // first step goes back.
        if ((UserInput.IsBackward() ? backwardMove : forwardMove) is { } move)
            moveSkill = Context.Cast(move.SkillId);
    }

    public override void Execute(float dt, StateMachine stateMachine)
    {
        if (moveSkill == null || moveSkill.IsFinish)
        {
            stateMachine.GoBackToPreviousState();
        }
        else if (UserInput.IsInputDash())
        {
            UserInput.OnDashInputConsumed();
            stateMachine.ReplaceCurrentStateBy(StateName.DASH);
        }
        else if (UserInput.IsInputJump() && Hero.IsJumpAvailable())
        {
            stateMachine.ReplaceCurrentStateBy(StateName.JUMP_FALL);
        }
        else if (UserInput.IsInputAttack())
        {
            stateMachine.ReplaceCurrentStateBy(FirstAttack(StateName.COMBO_ATTACK));
        }
    }

    public override void Exit()
    {
        if (moveSkill != null)
            Character.InterruptSkill(moveSkill);
        // Enter leaves the field alone when it casts nothing, so an old skill must not remain
        // here.
        moveSkill = null;
    }
}
