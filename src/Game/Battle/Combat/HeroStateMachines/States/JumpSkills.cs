namespace Vitrail.Battle;

/// <summary>The skills of the air states. The first jump stands in for a missing second or super jump.</summary>
/// <param name="SuperJump">The jump out of a dash.</param>
public sealed record JumpSkills(
    EquippedSkill Jump1,
    EquippedSkill? Jump2 = null,
    EquippedSkill? SuperJump = null,
    EquippedSkill? Fall = null
);
