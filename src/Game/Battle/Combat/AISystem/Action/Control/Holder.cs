namespace Vitrail.Battle.AI;

/// <summary>Keeps its branch running until something else ends it.</summary>
[AddNodeMenu("Action/Holder")]
public sealed class Holder : Action
{
    protected override NodeStatus OnExecute(AIAgent agent, float dt) => NodeStatus.Running;
}
