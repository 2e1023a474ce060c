namespace Vitrail.Battle.AI;

/// <summary>A side task that is entered, ticked and exited with its node, and keeps the blackboard up to date.</summary>
[WritableMembersOnly]
public abstract class Service
{
    public bool isExpanded = true;

    private BehaviourTree? behaviourTree;

    public virtual string Title => GetType().Name;

    public float GetAggressiveValue() => behaviourTree?.AggressiveValue ?? 0;

    public CooldownPreset? GetCooldownPreset(string? key) => string.IsNullOrEmpty(key) ? null : behaviourTree?.GetCooldownPreset(key);

    public virtual void OnBeforeSerialize(AIAsset asset) { }

    public virtual void OnAfterDeserialize(BehaviourTree? tree) => behaviourTree = tree;

    /// <inheritdoc cref="AINode.OnRecycle"/>
    public virtual void OnRecycle() { }

    public virtual void OnStart(AIAgent agent, AINode node) { }

    public virtual void OnEnter(AIAgent agent, AINode node) { }

    public abstract void OnExecute(AIAgent agent, AINode node, float dt);

    public virtual void OnExit(AIAgent agent, AINode node) { }
}
