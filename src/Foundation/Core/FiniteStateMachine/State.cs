namespace Vitrail.Foundation;

/// <summary>One state of a combatant.</summary>
public interface State
{
    string Name { get; }

    /// <summary>One update while the state runs; it may change the machine's state.</summary>
    /// <param name="dt">Seconds.</param>
    void Execute(float dt, StateMachine stateMachine);

    /// <param name="isGoingBack">The state above this one in the history has ended.</param>
    /// <param name="previousState">The name of the state that was left.</param>
    void Enter(bool isGoingBack, string previousState);

    void Exit();
}
