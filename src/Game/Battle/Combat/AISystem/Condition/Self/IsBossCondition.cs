/*
 * Passes when the combatant's tag component, which it must have, marks it as a boss.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Condition/IsBossCondition")]
public sealed class IsBossCondition : Condition
{
    public override bool Evaluate(AIAgent agent, float dt) => agent.Self.GetComponent<EntityTagComponent>()!.IsBoss;
}
