namespace Vitrail.Battle.AI;

/// <summary>Watches any skill, from the first entry at which it is running.</summary>
[AddConstraintMenu("NotCastSkillConstraint")]
public sealed class NotCastSkillConstraint : SkillHitConstraint
{
    public string skillId = "6008_Passive1_1";

    private SkillId? watched;

    public override void OnStart(AIAgent agent, AINode node) => watched ??= new(skillId);

    public override void OnEnter(AIAgent agent, AINode node)
    {
        base.OnEnter(agent, node);
        Subscribe(agent, watched!);
    }
}
