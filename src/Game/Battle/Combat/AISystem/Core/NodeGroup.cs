namespace Vitrail.Battle.AI;

/// <summary>Puts a sub-tree under one label.</summary>
[AddNodeMenu("Utility/Node Group")]
public class NodeGroup : Decorator
{
    protected override NodeStatus OnExecute(AIAgent agent, float dt) => child?.Run(agent, dt) ?? NodeStatus.Success;
}
