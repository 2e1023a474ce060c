namespace Vitrail.Battle;

/// <summary>Replaces a combo attack whose button is still held in this attack's input window, and ends the chain.</summary>
public sealed class ChargeAttackState(StateContext context, string name, EquippedSkill attack) : AttackState(context, name, attack)
{
    public override void Enter(bool isGoingBack, string previousState)
    {
        if (isGoingBack)
            Context.Machine.GoBackToPreviousState();
        else
            CastAttack();
    }

    public override void Execute(float dt, StateMachine stateMachine)
    {
        if (IsAttackOver)
            stateMachine.GoBackToPreviousState();
    }
}
