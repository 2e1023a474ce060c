namespace Vitrail.Battle.AI;

/// <summary>A guard that is checked before every tick of its node, and ends the node with a failure when it doesn't hold.</summary>
[WritableMembersOnly]
public abstract class Constraint
{
    private bool result = true;

    public bool IsExpanded { get; set; } = true;
    public bool Enable { get; set; } = true;
    public virtual string Title => GetType().Name;

    public bool GetCurrentResult() => result;

    public virtual void OnBeforeSerialize(AIAsset asset) { }

    public virtual void OnAfterDeserialize(BehaviourTree tree) { }

    /// <inheritdoc cref="AINode.OnRecycle"/>
    public virtual void OnRecycle() { }

    public virtual void OnStart(AIAgent agent, AINode node) { }

    public virtual void OnEnter(AIAgent agent, AINode node) => result = true;

    /// <summary>A disabled constraint always holds, but is still evaluated so that its timers advance.</summary>
    public bool OnExecute(AIAgent agent, AINode node, float dt) => result = Evaluate(agent, node, dt) || !Enable;

    public virtual void OnExit(AIAgent agent, AINode node) { }

    protected abstract bool Evaluate(AIAgent agent, AINode node, float dt);
}
