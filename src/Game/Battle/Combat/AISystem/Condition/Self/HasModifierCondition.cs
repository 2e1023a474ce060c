/*
 * Passes while the combatant's skill host reports a modifier of the chosen type.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Condition/HasModifierCondition")]
public sealed class HasModifierCondition : Condition
{
    public ModifierType type;

    public override bool Evaluate(AIAgent agent, float dt) => agent.SkillHost.HasModifier(type);
}
