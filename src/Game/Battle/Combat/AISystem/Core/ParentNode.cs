/*
 * Base for nodes with children: it carries serialization, recycling, reset, moving and start down
 * the tree, handling the node itself before its children. Subclasses supply Children, and deeper
 * levels are reached because a child that is a parent does the same. Ticking isn't passed on here;
 * a subclass decides in OnExecute which child runs.
 */
namespace Vitrail.Battle.AI;

/// <summary>A node that passes the life cycle of the tree on to its children.</summary>
public abstract class ParentNode : AINode
{
    protected abstract ReadOnlySpan<AINode> Children { get; }

    /// <summary>
    /// Depth first, parent before children. The span is copied to an array because a lazy query
    /// can't hold a span.
    /// </summary>
    public override IEnumerable<AINode> SelfAndDescendants() =>
        Children.ToArray().SelectMany(node => node.SelfAndDescendants()).Prepend(this);

    public override void OnBeforeSerialize(AIAsset asset)
    {
        base.OnBeforeSerialize(asset);
        foreach (var node in Children)
            node.OnBeforeSerialize(asset);
    }

    public override void OnAfterDeserialize(BehaviourTree tree)
    {
        base.OnAfterDeserialize(tree);
        foreach (var node in Children)
            node.OnAfterDeserialize(tree);
    }

    public override void OnRecycle()
    {
        base.OnRecycle();
        foreach (var node in Children)
            node.OnRecycle();
    }

    public override void OnReset()
    {
        base.OnReset();
        foreach (var node in Children)
            node.OnReset();
    }

    public override void MoveDeltaPosition(Vector2 delta)
    {
        base.MoveDeltaPosition(delta);
        foreach (var node in Children)
            node.MoveDeltaPosition(delta);
    }

    /// <summary>
    /// An override must call this base method, as Limiter does, or the sub-tree is never started.
    /// </summary>
    protected override void OnStart(AIAgent agent)
    {
        foreach (var node in Children)
            node.Start(agent);
    }

    /// <summary>Exits the running actions below, even those that a composite has just exited itself.</summary>
    protected override void OnExitByConstraint(AIAgent agent)
    {
        foreach (var node in Children)
        {
            if (node.Status != NodeStatus.Running)
                continue;
            // An action is exited directly; any other node passes the forced exit further down.
            if (node is Action)
                node.Exit(agent);
            else
                node.ExitByConstraint(agent);
        }
    }
}
