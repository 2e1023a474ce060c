namespace Vitrail.Battle.AI;

/// <summary>Passes when the skill in a slot of the weapon in hand can be cast.</summary>
[AddNodeMenu("Condition/CanCastSkill")]
public sealed class CanCastSkill : Condition
{
    /// <summary>From 1.</summary>
    public int skillSlot = 1;

    /// <summary>Stored in trees, but without effect.</summary>
    public int level;

    private WeaponSlotSkills skills;

    public override bool Evaluate(AIAgent agent, float dt) => agent.CanCast(skills.InHand(agent));

    protected override void OnStart(AIAgent agent) => skills = new(agent, skillSlot);
}
