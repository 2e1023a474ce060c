/*
 * Holds while the combatant can take movement input, with no allowance for combo attacks or
 * dashes.
 */
namespace Vitrail.Battle.AI;

[AddConstraintMenu("CanInputConstraint")]
public sealed class CanInputConstraint : Constraint
{
    protected override bool Evaluate(AIAgent agent, AINode node, float dt) =>
        BattleUtils.IsAvailableInputMove(agent.Self, allowInputWhenComboAttack: false, allowInputWhenDash: false);
}
