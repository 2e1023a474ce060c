namespace Vitrail.Battle.AI;

/// <summary>Passes while the combatant is off its feet.</summary>
[AddNodeMenu("Condition/DownedCondition")]
public sealed class DownedCondition : Condition
{
    public override bool Evaluate(AIAgent agent, float dt) =>
        agent.SkillHost.State is CharacterState.Knockdown or CharacterState.Launcher or CharacterState.Blast or CharacterState.Trip;
}
