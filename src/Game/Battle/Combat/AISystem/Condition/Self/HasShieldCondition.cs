/*
 * Passes while the combatant's ShieldBlock stat exists with a baked value above zero; a missing
 * stat fails.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Condition/HasShieldCondition")]
public sealed class HasShieldCondition : Condition
{
    public override bool Evaluate(AIAgent agent, float dt) =>
        agent.Self.GetComponent<StatsComponent>()!.CharacterStats.FindStats(StatsType.ShieldBlock) is { BakedIntValue: > 0 };
}
