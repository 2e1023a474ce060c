namespace Vitrail.Battle;

/// <summary>One skill of a loadout.</summary>
public sealed class EquippedSkill(SkillId skillId)
{
    public SkillId SkillId { get; } = skillId;

    public override string ToString() => SkillId.ToString();
}
