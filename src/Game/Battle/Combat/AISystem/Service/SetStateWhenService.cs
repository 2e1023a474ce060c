namespace Vitrail.Battle.AI;

/// <summary>Begins a timed state in every tick of its node in which something has happened.</summary>
public abstract class SetStateWhenService : Service
{
    public string stateName = BlackboardKey.DEFAULT;
    public float stateDuration;

    public sealed override void OnExecute(AIAgent agent, AINode node, float dt)
    {
        if (HasHappened(agent))
            agent.SetState(stateName, stateDuration);
    }

    protected abstract bool HasHappened(AIAgent agent);
}
