namespace Vitrail.Battle.AI;

/// <summary>An action whose work depends on how many ticks its run has lasted.</summary>
public abstract class SteppedAction : Action
{
    private int ticks;

    protected override void OnEnter(AIAgent agent) => ticks = 0;

    protected sealed override NodeStatus OnExecute(AIAgent agent, float dt) => OnTick(agent, ticks++, dt);

    /// <param name="tick">0 on the first tick of a run.</param>
    protected abstract NodeStatus OnTick(AIAgent agent, int tick, float dt);
}
