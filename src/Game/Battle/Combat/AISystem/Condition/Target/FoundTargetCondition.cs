/*
 * Searches for the nearest target. Evaluate keeps the find in a field, and OnExit makes it the
 * agent's target if the node succeeded and updating isn't disabled.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Condition/FoundTargetCondition")]
public sealed class FoundTargetCondition : TargetSearchCondition
{
    public bool disableUpdateTarget;

    private Entity? target;

    public override bool Evaluate(AIAgent agent, float dt) => (target = FindNearest(agent)) != null;

    protected override void OnExit(AIAgent agent)
    {
        if (Status == NodeStatus.Success && !disableUpdateTarget)
            Publish(agent, target);
    }
}
