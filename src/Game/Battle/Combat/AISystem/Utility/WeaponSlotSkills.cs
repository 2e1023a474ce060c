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
        return info == null ? null : GetEquippedSkill(agent, info, agent.StyleOf(weapon))?.SkillId;
    }

    private static EquippedSkill? GetEquippedSkill(AIAgent agent, EquipmentSkillInfo info, int playStyle)
    {
        var loadout = agent.Self.GetComponent<EquippedSkillsComponent>()!;
        var category = info.EquipmentType.ToSkillCategory(agent.ConfigManager);
        return loadout.EquippedSkills.Actives.Find(skill => IsSame(skill.SkillId));

        bool IsSame(SkillId id) =>
            id.MinorId == info.SkillId
            && id.Category == category
            && (info.EquipmentSkillType != EquipmentSkillType.Active || loadout.GetPlayStyleBySkillId(id) == playStyle);
    }
}
