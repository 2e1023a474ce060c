using System.Text.Json.Serialization;

namespace Vitrail.Battle.AI;

/// <summary>A node of a behaviour tree. Public fields are the parameters that the tree's JSON stores.</summary>
[WritableMembersOnly]
public abstract class AINode
{
    private readonly AIBlackboard blackboard = new();
    private bool hasFailedToStart;

    /// <summary>On the editor's canvas.</summary>
    public Vector2 Position { get; set; }
    public string? Name { get; set; }

    /// <summary>The chance to be chosen by a <see cref="WeightedRandom"/> parent.</summary>
    public float Weight { get; set; }
    public Breakpoint Breakpoint { get; set; } = Breakpoint.None;
    public bool Enable { get; set; } = true;
    public List<Constraint> Constraints { get; set; } = [];
    public List<Service> Services { get; set; } = [];

    /// <summary>Takes the weight from the agent's blackboard, under <see cref="KeyGetWeight"/>.</summary>
    [JsonPropertyName("GetWeightFromnkey")]
    public bool GetWeightFromKey { get; set; }
    public string KeyGetWeight { get; set; } = BlackboardKey.DEFAULT;
    public bool IsShowChildren { get; set; } = true;

    /// <summary>The result of the last run.</summary>
    [JsonIgnore]
    public NodeStatus Status { get; protected set; } = NodeStatus.None;

    /// <summary>Holds this node's own values, those under the key "self".</summary>
    [JsonIgnore]
    public IBlackboard Blackboard => blackboard;

    /// <summary>The tree that owns the node; null until it is linked.</summary>
    [JsonIgnore]
    public BehaviourTree? Tree { get; private set; }

    public virtual string Title => GetType().Name;
    public string UniqueName => $"{Title} {Name}";

    public float GetAggressiveValue() => Tree?.AggressiveValue ?? 0;

    /// <summary>The node and everything below it, parents first.</summary>
    public virtual IEnumerable<AINode> SelfAndDescendants() => [this];

    public virtual void OnBeforeSerialize(AIAsset asset)
    {
        foreach (var constraint in Constraints)
            constraint.OnBeforeSerialize(asset);
        foreach (var service in Services)
            service.OnBeforeSerialize(asset);
    }

    public virtual void OnAfterDeserialize(BehaviourTree tree)
    {
        Tree = tree;
        foreach (var constraint in Constraints ??= [])
            constraint.OnAfterDeserialize(tree);
        foreach (var service in Services ??= [])
            service.OnAfterDeserialize(tree);
    }

    /// <summary>Forgets all that an earlier agent left behind; called before a new agent starts the tree.</summary>
    public virtual void OnRecycle()
    {
        Status = NodeStatus.None;
        blackboard.Clear();
        foreach (var constraint in Constraints)
            constraint.OnRecycle();
        foreach (var service in Services)
            service.OnRecycle();
    }

    public virtual void OnReset() => Status = NodeStatus.None;

    public virtual void MoveDeltaPosition(Vector2 delta) => Position += delta;

    public void AddService(Service service)
    {
        Services.Add(service);
        service.OnAfterDeserialize(Tree);
    }

    /// <summary>A node that cannot start is reported and fails from then on; the rest of the tree still works.</summary>
    public void Start(AIAgent agent)
    {
        hasFailedToStart = false;
        try
        {
            OnStart(agent);
            foreach (var service in Services)
                service.OnStart(agent, this);
            foreach (var constraint in Constraints)
                constraint.OnStart(agent, this);
        }
        catch (Exception error)
        {
            hasFailedToStart = true;
            agent.ReportFailure(this, error);
        }
    }

    /// <summary>One tick. A new run begins unless the last one is still going on.</summary>
    public NodeStatus Run(AIAgent agent, float dt)
    {
        if (!Enable)
            return StatusOnDisable();
        if (hasFailedToStart)
            return Status = NodeStatus.Failure;
        var parent = agent.CurrentNode;
        agent.CurrentNode = this;
        Tick(agent, dt);
        agent.CurrentNode = parent;
        return Status;
    }

    /// <summary>Stops at the first constraint that fails.</summary>
    public bool CheckConstraints(AIAgent agent, float dt)
    {
        foreach (var constraint in Constraints)
            if (!constraint.OnExecute(agent, this, dt))
                return false;
        return true;
    }

    /// <summary>Leaves the status as it is.</summary>
    public void Exit(AIAgent agent)
    {
        OnExit(agent);
        foreach (var constraint in Constraints)
            constraint.OnExit(agent, this);
        foreach (var service in Services)
            service.OnExit(agent, this);
    }

    public void ForceExit(AIAgent agent)
    {
        if (Status == NodeStatus.Running)
            Exit(agent);
    }

    public void ExitByConstraint(AIAgent agent) => OnExitByConstraint(agent);

    protected static NodeStatus SuccessIf(bool isMet) => isMet ? NodeStatus.Success : NodeStatus.Failure;

    protected static NodeStatus RunUntil(bool isDone) => isDone ? NodeStatus.Success : NodeStatus.Running;

    protected virtual void OnStart(AIAgent agent) { }

    protected virtual void OnEnter(AIAgent agent) { }

    protected abstract NodeStatus OnExecute(AIAgent agent, float dt);

    protected virtual void OnExit(AIAgent agent) { }

    /// <summary>Follows <see cref="OnExit"/> when a constraint ended the run.</summary>
    protected virtual void OnExitByConstraint(AIAgent agent) { }

    protected virtual NodeStatus StatusOnDisable() => NodeStatus.Failure;

    private void Tick(AIAgent agent, float dt)
    {
        if (Status != NodeStatus.Running)
            Enter(agent);
        if (!CheckConstraints(agent, dt))
        {
            Status = NodeStatus.Failure;
            Exit(agent);
            OnExitByConstraint(agent);
            return;
        }
        Status = OnExecute(agent, dt);
        foreach (var service in Services)
            service.OnExecute(agent, this, dt);
        if (Status != NodeStatus.Running)
            Exit(agent);
    }

    private void Enter(AIAgent agent)
    {
        OnEnter(agent);
        foreach (var constraint in Constraints)
            constraint.OnEnter(agent, this);
        foreach (var service in Services)
            service.OnEnter(agent, this);
    }
}
