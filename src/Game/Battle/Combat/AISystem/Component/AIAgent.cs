namespace Vitrail.Battle.AI;

/// <summary>Runs one tree instance for one combatant, with its own blackboard and clock.</summary>
public sealed partial class AIAgent
{
    private readonly HashSet<AINode> reportedNodes = [];
    private readonly AIAsset? aiAsset;

    /// <param name="tree">Without one, the agent builds its own from the asset.</param>
    public AIAgent(Entity entity, AIAsset? asset, PromiseWorld world, float aggressiveValue, BehaviourTree? tree = null)
    {
        Self = entity;
        World = world;
        Hits = new(this);
        aiAsset = asset;
        Tree = tree ?? asset?.CreateRuntimeTree(aggressiveValue);
        AiBlackboard.SetValue(entity, BlackboardKey.ENTITY_SELF);
        AiBlackboard.SetValue(world, BlackboardKey.PROMISE_WORLD);
        AiBlackboard.SetValue(entity.GetComponent<MovementComponent>()?.Position ?? default, BlackboardKey.SPAWN_POSITION);
        AiBlackboard.SetValue(AIPhase.Phase1, BlackboardKey.AI_PHASE_KEY);
    }

    private event Action<float>? BeforeUpdate;
    private event Action<float>? AfterUpdate;

    public BehaviourTree? Tree { get; }
    public AIBlackboard AiBlackboard { get; set; } = new();
    public HitCounter Hits { get; }

    /// <summary>Seconds for which the agent has been ticked. Cooldowns and timed states are stored as times of this clock.</summary>
    public float LifeTime { get; private set; }

    /// <summary>For observers only; ticking doesn't depend on it.</summary>
    public bool IsRunning { get; private set; }
    public bool DebugMode { get; set; }

    /// <summary>The innermost node that is being run; after an exception, the one that threw.</summary>
    internal AINode? CurrentNode { get; set; }

    public float GetLifeTime() => LifeTime;

    public void Start()
    {
        IsRunning = true;
        Tree?.Recycle();
        Tree?.Root.Start(this);
    }

    public void Update(float dt)
    {
        LifeTime += dt;
        if (Tree?.Root is not { } root)
            return;
        CurrentNode = null;
        try
        {
            RaiseBeforeUpdateEvent(dt);
            if (root.Status != NodeStatus.Running)
                root.OnReset();
            root.Run(this, dt);
            RaiseAfterUpdateEvent(dt);
        }
        catch (Exception error)
        {
            ReportFailure(CurrentNode ?? root, error);
        }
    }

    public void Stop()
    {
        IsRunning = false;
        Tree?.Root.OnReset();
    }

    public void Pause() => IsRunning = false;

    public void Resume() => IsRunning = true;

    public void ListenBeforeUpdate(Action<float> listener) => BeforeUpdate += listener;

    public void ListenAfterUpdate(Action<float> listener) => AfterUpdate += listener;

    public void RaiseBeforeUpdateEvent(float dt) => BeforeUpdate?.Invoke(dt);

    public void RaiseAfterUpdateEvent(float dt) => AfterUpdate?.Invoke(dt);

    /// <summary>Logs only the first failure of each node, since it is likely to repeat in every frame.</summary>
    internal void ReportFailure(AINode node, Exception error)
    {
        if (!reportedNodes.Add(node))
            return;
        var creature = Self.GetComponent<SkillComponent>()?.CharacterId.StringValue ?? Self.ToString();
        DLog.LogError($"Tree {aiAsset?.Name} of {creature} failed at {node.GetType().Name} '{node.UniqueName.TrimEnd()}': {error}");
    }
}
