namespace Vitrail.Battle;

/// <summary>Everything that one combatant can perform, by role.</summary>
public sealed class EquippedSkills(CharacterId? characterId)
{
    private EquippedSkill? jump;

    /// <summary>In the order in which they were added.</summary>
    public List<EquippedSkill> AllEquippedSkills { get; } = [];

    public bool IsJumpEquipped() => jump != null;

    public EquippedSkill GetJump() => jump ?? throw new InvalidOperationException($"Jump has not been set: {characterId}");

    public void AddJump(EquippedSkill skill)
    {
        jump = skill;
        AllEquippedSkills.Add(skill);
    }
}
