/*
 * Leaves the decision to BattleUtils.IsAvailableInputMove and hands it both switches unchanged.
 * CanInputConstraint makes the same call with both of them off.
 */
namespace Vitrail.Battle.AI;

/// <summary>Passes while the combatant can take movement input.</summary>
[AddNodeMenu("Condition/CanInputCondition")]
public sealed class CanInputCondition : Condition
{
    public bool allowInputWhenComboAttack;
    public bool allowInputWhenDash;

    public override bool Evaluate(AIAgent agent, float dt) =>
        BattleUtils.IsAvailableInputMove(agent.Self, allowInputWhenComboAttack, allowInputWhenDash);
}
