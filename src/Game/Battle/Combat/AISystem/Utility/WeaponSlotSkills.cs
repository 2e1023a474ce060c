namespace Vitrail.Battle.AI;

/// <summary>The equipped skills that a hero's two weapons have in one slot.</summary>
/// <param name="slot">From 1.</param>
public readonly struct WeaponSlotSkills(AIAgent agent, int slot)
{
    private readonly SkillId? mainWeaponSkillId = Find(agent, EquipmentUtils.GetMainWeapon(agent.HeroData), slot);
    private readonly SkillId? subWeaponSkillId = Find(agent, EquipmentUtils.GetSubWeapon(agent.HeroData), slot);

    /// <summary>Only <see cref="SwitchWeapon"/> says which weapon is in hand; in a tree without one it is the sub weapon.</summary>
    public SkillId? InHand(AIAgent owner) =>
        owner.AiBlackboard.GetValue<bool>(BlackboardKey.CURRENT_IS_MAIN_WEAPON) ? mainWeaponSkillId : subWeaponSkillId;

    private static SkillId? Find(AIAgent agent, EquipmentCollectData? weapon, int slot)
    {
        if (weapon == null)
            return null;
        var info = EquipmentUtils.GetEquipmentSkillInfo(weapon, agent.HeroData!, agent.ConfigManager).ElementAtOrDefault(slot - 1);
        var loadout = agent.Self.GetComponent<EquippedSkillsComponent>()!;
        return info == null ? null : loadout.FindLentSkill(info, isActive: true, agent.ConfigManager)?.SkillId;
    }
}
