/*
 * Turns the short class name in a skill file into a full name, which SkillClasses uses as its key
 * both to register and to find a class, so the two agree.
 */
namespace Vitrail.Battle;

/// <summary>The full names behind the class names that skill files use.</summary>
public static class SkillClassFullName
{
    public const string NAME_SPACE = "Tevk.Combat.Skills";

    /// <summary>
    /// A shared class has to be listed: "Dominance2Skill" would otherwise be split at its number
    /// and placed under "Dominance2". Matching is case-sensitive.
    /// </summary>
    private static readonly HashSet<string> SHORT_CLASS_NAMES =
    [
        "Skill",
        "DefaultSkill",
        "MoveSkill",
        "JumpSkill",
        "JumpAttackSkill",
        "DieSkill",
        "VictorySkill",
        "ExplosiveDieSkill",
        "ResurrectionSkill",
        "PowerUpRuneSkill",
        "BloodParticleSkill",
        "ParrySkill",
        "ChargeSkill",
        "AetherSkill",
        "RecoverySkill",
        "EventBasedSkill",
        "PunisherSkill",
        "HealingSkill",
        "DashSkill",
        "AirDashSkill",
        "FallSkill",
        "BossTraitPassiveSkill",
        "TeleportAroundTeamMateSkill",
        "TimerSuicideSkill",
        "SpawnPetSkill",
        "OwnerBuffSkill",
        "ApplyModifierOnHitSkill",
        "BonusHitSkill",
        "AoeBuffSkill",
        "DominanceSkill",
        "Dominance2Skill",
        "HealthBoundSkill",
        "MaxHealthSkill",
        "DuelSkill",
        "ArenaBuffSkill",
        "EventSkillCombo",
        "SteeringBulletSkill",
    ];

    /// <summary>Any other class belongs to the combatant that its name begins with, as in "Character3Skill1".</summary>
    public static string ObtainFrom(string className)
    {
        if (SHORT_CLASS_NAMES.Contains(className))
            return $"{NAME_SPACE}.{className}";
        // Needs at least a word and a number: "Character3Skill1" gives
        // "Tevk.Combat.Skills.Character3.Character3Skill1". A name without them throws, which
        // SkillLibrary.Read turns into a fault of the file.
        return className.SplitOnDigitOrLetter() is [var word, var number, ..]
            ? $"{NAME_SPACE}.{word}{number}.{className}"
            : throw new FormatException($"\"{className}\" is neither a shared skill class nor that of a combatant");
    }
}
