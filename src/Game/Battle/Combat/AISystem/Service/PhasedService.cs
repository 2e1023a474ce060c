namespace Vitrail.Battle.AI;

/// <summary>Applies its effect at most once in each run of its node.</summary>
public abstract class PhasedService : Service
{
    public ProcessPhase _phase = ProcessPhase.OnExit;

    private bool hasExecuted;

    public ProcessPhase Phase => _phase;

    /// <summary>Whether an exit counts although a constraint ended the node before its first tick.</summary>
    protected virtual bool AppliesWithoutExecution => false;

    public override void OnEnter(AIAgent agent, AINode node)
    {
        hasExecuted = false;
        if (_phase == ProcessPhase.OnEnter)
            Apply(agent);
    }

    public override void OnExecute(AIAgent agent, AINode node, float dt)
    {
        if (!hasExecuted && _phase == ProcessPhase.AfterExcute)
            Apply(agent);
        hasExecuted = true;
    }

    public override void OnExit(AIAgent agent, AINode node)
    {
        if (_phase == ProcessPhase.OnExit && (hasExecuted || AppliesWithoutExecution))
            Apply(agent);
    }

    protected abstract void Apply(AIAgent agent);
}
