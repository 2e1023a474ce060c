namespace Vitrail.Battle.AI;

/// <summary>Passes while a modifier throws the combatant about, even below a stronger one.</summary>
[AddNodeMenu("Condition/IsModifierCompareCondition")]
public sealed class IsModifierCompareCondition : Condition
{
    public override bool Evaluate(AIAgent agent, float dt)
    {
        var modifiers = agent.SkillHost.GetListModifiers();
        for (var i = 0; i < modifiers.Count; i++)
            if (modifiers[i].Type is ModifierType.Launcher or ModifierType.Blast or ModifierType.Knockdown or ModifierType.Ragdoll)
                return true;
        return false;
    }
}
