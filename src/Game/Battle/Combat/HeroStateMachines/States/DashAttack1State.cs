/*
 * Casts its attack on entry, then in each step remembers presses and takes the first exit that
 * applies: chain, jump, dash or end of the attack. The first three replace this state, so whatever
 * lay beneath it in the history is still there to go back to.
 */
namespace Vitrail.Battle;

/// <summary>An attack out of a dash, forward or backward.</summary>
/// <param name="nextState">Null when the attack never chains.</param>
public sealed class DashAttack1State(StateContext context, string name, string? nextState, EquippedSkill attack)
    : AttackState(context, name, attack)
{
    public override void Enter(bool isGoingBack, string previousState)
    {
        Character.StopDash();
        CastAttack();
    }

    public override void Execute(float dt, StateMachine stateMachine)
    {
        Elapsed += dt;
        // An attack press counts only inside the input window, but is then kept until the chain
        // window opens. Jump and dash presses count from the first step.
        IsAttackInputRecognized |= UserInput.IsInputAttack() && IsInputWindowOpen;
        IsJumpInputRecognized |= UserInput.IsInputJump();
        IsDashInputRecognized |= UserInput.IsInputDash();
        if (nextState != null && IsAttackInputRecognized && IsChainWindowOpen)
        {
            stateMachine.ReplaceCurrentStateBy(nextState);
        }
        else if (IsJumpInputRecognized)
        {
            TurnAndInterrupt();
            stateMachine.ReplaceCurrentStateBy(StateName.JUMP_FALL);
        }
        else if (IsDashInputRecognized)
        {
            UserInput.OnDashInputConsumed();
            TurnAndInterrupt();
            stateMachine.ReplaceCurrentStateBy(StateName.DASH);
        }
        else if (IsAttackOver)
        {
            stateMachine.GoBackToPreviousState();
        }
    }
}
