namespace Vitrail.Battle.AI;

/// <summary>Seen from itself, a combatant approaches while it moves to the right.</summary>
[AddNodeMenu("Condition/SelfInStateCondition")]
public sealed class SelfInStateCondition() : StateNameCondition(maxDashAndAirStyle: 1)
{
    protected override Entity Observe(AIAgent agent) => agent.Self;
}
