using System.Text.Json.Serialization;

namespace Vitrail.Battle.AI;

/// <summary>Runs another tree for the same agent; fails without one.</summary>
[AddNodeMenu("Action/Run Behaviour")]
public sealed class RunBehaviour : Action
{
    /// <summary>The key of the sub-tree in the table of the owning asset.</summary>
    public string? behaviourTreeID;

    [JsonIgnore]
    public AIAsset? BehaviourTreeAsset { get; set; }

    [JsonIgnore]
    public BehaviourTree? BehaviourTree { get; private set; }

    public override string Title => "Run Behaviour";

    public override void OnBeforeSerialize(AIAsset asset)
    {
        base.OnBeforeSerialize(asset);
        if (string.IsNullOrEmpty(behaviourTreeID))
            behaviourTreeID = AIUtils.GenerateUniqueStringID();
        asset.SetSubtreeAsset(behaviourTreeID, BehaviourTreeAsset);
    }

    public override void OnAfterDeserialize(BehaviourTree tree)
    {
        base.OnAfterDeserialize(tree);
        if (tree.Asset is not { } owner || owner.GetSubtreeAsset(behaviourTreeID) is not { } subtree)
            return;
        if (subtree.Contains(owner))
            DLog.LogError($"Tree {owner.Name} contains itself through {subtree.Name}");
        else
            BehaviourTreeAsset = subtree;
    }

    public override void OnRecycle()
    {
        base.OnRecycle();
        BehaviourTree?.Recycle();
    }

    public override void OnReset()
    {
        base.OnReset();
        BehaviourTree?.Root.OnReset();
    }

    protected override void OnStart(AIAgent agent)
    {
        BehaviourTree ??= BehaviourTreeAsset?.CreateRuntimeTree(aggressiveValue: 1);
        BehaviourTree?.Root.Start(agent);
    }

    protected override NodeStatus OnExecute(AIAgent agent, float dt) => BehaviourTree?.Root.Run(agent, dt) ?? NodeStatus.Failure;

    /// <summary>When a parent cuts this node off, the actions of the sub-tree have to release their buttons too.</summary>
    protected override void OnExit(AIAgent agent)
    {
        if (BehaviourTree?.Root is { Status: NodeStatus.Running } root)
            root.ExitByConstraint(agent);
    }
}
