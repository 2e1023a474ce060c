namespace Vitrail.Battle.AI;

[AddNodeMenu("Condition/HasModifierCondition")]
public sealed class HasModifierCondition : Condition
{
    public ModifierType type;

    public override bool Evaluate(AIAgent agent, float dt)
    {
        var modifiers = agent.SkillHost.GetListModifiers();
        for (var i = 0; i < modifiers.Count; i++)
            if (modifiers[i].Type == type)
                return true;
        return false;
    }
}
