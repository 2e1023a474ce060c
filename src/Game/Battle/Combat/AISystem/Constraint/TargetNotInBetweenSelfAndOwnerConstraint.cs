namespace Vitrail.Battle.AI;

/// <summary>For pets: fails when the target is close and stands between pet and owner, or when either is missing.</summary>
[AddConstraintMenu("TargetNotInBetweenSelfAndOwnerConstraint")]
public sealed class TargetNotInBetweenSelfAndOwnerConstraint : Constraint
{
    public float distanceToTargetAllow;

    protected override bool Evaluate(AIAgent agent, AINode node, float dt)
    {
        if (agent.Self.GetComponent<PetOwnerComponent>() is not { Owner: var owner } || agent.TargetMovement == null)
            return false;
        var toOwner = BattleUtils.Distance(agent.Self, owner);
        var toTarget = BattleUtils.Distance(agent.Self, agent.Target!);
        return toOwner < toTarget || toOwner < BattleUtils.Distance(agent.Target!, owner) || toTarget > distanceToTargetAllow;
    }
}
