namespace Vitrail.Battle.AI;

/// <summary>Passes when the hero has a sub weapon and the swap skill of the weapon in hand can be cast.</summary>
[AddNodeMenu("Condition/CanSwitchWeapon")]
public sealed class CanSwitchWeapon : Condition
{
    private bool isAvailable;

    public override bool Evaluate(AIAgent agent, float dt) =>
        isAvailable && agent.CanCast(agent.AiBlackboard.GetValue<SkillId>(BlackboardKey.CURRENT_WEAPON_SKILL_ID));

    protected override void OnStart(AIAgent agent) => isAvailable = EquipmentUtils.GetSubWeapon(agent.HeroData) != null;
}
