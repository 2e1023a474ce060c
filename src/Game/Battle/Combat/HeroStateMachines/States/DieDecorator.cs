namespace Vitrail.Battle;

/// <summary>Changes to "Die" in the step after the character's death.</summary>
public sealed class DieDecorator(State original, StateContext context) : StateDecorator(original)
{
    public override void Enter(bool isGoingBack, string previousState)
    {
        context.Hero.DieHandler += OnDie;
        base.Enter(isGoingBack, previousState);
    }

    public override void Execute(float dt, StateMachine stateMachine)
    {
        if (!context.IsDeathPending)
        {
            base.Execute(dt, stateMachine);
            return;
        }
        context.IsDeathPending = false;
        // The bottom of the history has to stay, for a resurrection to go back to.
        if (Name is StateName.IDLE or StateName.SPAWN)
            stateMachine.ChangeStateWithHistory(StateName.DIE);
        else
            stateMachine.ReplaceCurrentStateBy(StateName.DIE);
    }

    public override void Exit()
    {
        context.Hero.DieHandler -= OnDie;
        base.Exit();
    }

    private void OnDie(object? sender, EventArgs args) => context.IsDeathPending |= context.IsActive;
}
