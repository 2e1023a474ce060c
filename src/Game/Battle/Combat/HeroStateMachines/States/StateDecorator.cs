namespace Vitrail.Battle;

/// <summary>Wraps a state to add a reaction that may interrupt it. Forwards everything by default.</summary>
public abstract class StateDecorator(State original) : State
{
    public string Name => original.Name;

    public State ShowOriginalState() => original;

    public virtual void Execute(float dt, StateMachine stateMachine) => original.Execute(dt, stateMachine);

    public virtual void Enter(bool isGoingBack, string previousState) => original.Enter(isGoingBack, previousState);

    public virtual void Exit() => original.Exit();
}
