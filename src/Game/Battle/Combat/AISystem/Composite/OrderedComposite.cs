namespace Vitrail.Battle.AI;

/// <summary>Runs its children one after the other, as many in a tick as finish with the status that lets it go on.</summary>
public abstract class OrderedComposite(NodeStatus goOnAfter) : Composite
{
    private int currentChild;

    protected override void OnEnter(AIAgent agent) => currentChild = 0;

    protected override NodeStatus OnExecute(AIAgent agent, float dt)
    {
        var result = NodeStatus.Success;
        while (currentChild < children.Count && (result = children[currentChild].Run(agent, dt)) == goOnAfter)
            currentChild++;
        return result;
    }
}
