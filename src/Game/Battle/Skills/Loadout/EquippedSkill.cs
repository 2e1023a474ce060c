namespace Vitrail.Battle;

/// <summary>One skill of a loadout, and how it runs.</summary>
public sealed class EquippedSkill(SkillId skillId, SkillFrameConfig skillConfig)
{
    public SkillId SkillId { get; } = skillId;
    public SkillFrameConfig SkillConfig { get; } = skillConfig;

    public override string ToString() => SkillId.ToString();
}
