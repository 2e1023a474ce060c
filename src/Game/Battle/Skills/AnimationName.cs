/*
 * Holds the clip names that code uses to play animations. Single clips are constants, while the
 * clips of a thrown body come in sets that ThrowAnimations builds from a family name. Trip and the
 * three Knockdown sets are created once and shared, and Knockdown.Of chooses among those three by
 * the profile of a blast. The values have to match the names of the clips exactly, as nothing here
 * checks them.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>The clips that code plays by name.</summary>
public static class AnimationName
{
    public const string SPAWN = "Spawn";
    public const string IDLE = "Idle";
    public const string IDLE_RELAX = "Idle_Relax";
    public const string IDLE_RELAX_1 = "Idle_Relax_1";
    public const string IDLE_RELAX_2 = "Idle_Relax_2";
    public const string IDLE_RELAX_3 = "Idle_Relax_3";
    public const string MOVE = "Move";
    public const string MOVE_1 = "Move1";
    public const string MOVE_2 = "Move2";
    public const string MOVE_3 = "Move3";
    public const string DASH = "Dash";
    public const string DIE = "Die";
    /// <summary>
    /// The value differs from the constant's name here and in others, such as JUMP_FALL, so look
    /// for a clip by its value.
    /// </summary>
    public const string JUMP = "JumpUpper";
    public const string JUMP_2 = "Jump2";
    public const string JUMP_LOOP = "Jump_Loop";
    public const string JUMP_FALL = "JumpUpper2Fall";
    public const string FALL_LOOP = "JumpFallLoop";
    public const string FALL_IDLE = "JumpFall2Idle";
    public const string ATTACK = "Attack";
    public const string ATTACK1 = "Attack1";
    public const string ATTACK2 = "Attack2";
    public const string ATTACK3 = "Attack3";
    public const string ATTACK4 = "Attack4";
    public const string PREVIEW_1 = "Preview_1";
    public const string PREVIEW_2 = "Preview_2";
    public const string PREVIEW_3 = "Preview_3";
    /// <summary>
    /// The clip has no number, unlike the constant: "DashAttack", not "DashAttack1".
    /// </summary>
    public const string DASH_ATTACK1 = "DashAttack";
    public const string JUMP_ATTACK1 = "JumpAttack1";
    public const string JUMP_ATTACK2 = "JumpAttack2";
    public const string SKILL_1 = "Skill1";
    public const string SKILL_2 = "Skill2";
    public const string SKILL_3 = "Skill3";
    public const string SKILL_3_Air = "Skill3_Air";
    public const string SKILL_4 = "Skill4";
    public const string SKILL_4_Air = "Skill4_Air";
    public const string SKILL_5 = "Skill5";
    public const string SKILL_5_Air = "Skill5_Air";
    public const string SKILL_6 = "Skill6";
    public const string SKILL_7 = "Skill7";
    public const string TAUNT = "Taunt";
    public const string STUN = "Stun";
    public const string TIER_1_SKILL_1 = "Tier1_Skill1";
    public const string TIER_1_SKILL_3 = "Tier1_Skill3";
    public const string SHACKLE = "Shackle";
    public const string VICTORY = "Victory";
    public const string IDLE_AFK = "Idle_AFK";
    public const string IDLE_AFK_1 = "Idle_AFK_1";
    public const string IDLE_AFK_2 = "Idle_AFK_2";
    public const string IDLE_AFK_3 = "Idle_AFK_3";
    public const string ENTRANCE_1 = "Entrance_1";
    public const string ENTRANCE_2 = "Entrance_2";
    public const string ENTRANCE_3 = "Entrance_3";

    /// <summary>
    /// A family of its own beside Knockdown, so Knockdown.Of never returns it.
    /// </summary>
    public static ThrowAnimations Trip { get; } = new("Trip");

    public static class Knockdown
    {
        public static ThrowAnimations Medium { get; } = new("Knockdown");
        public static ThrowAnimations High { get; } = new("Launcher");
        public static ThrowAnimations Far { get; } = new("Blast");

        /// <summary>
        /// Far also takes any profile without a case here, so a new profile plays the "Blast"
        /// clips, with no error, until it gets its own case.
        /// </summary>
        public static ThrowAnimations Of(BlastModifierConfig.AnimationProfile profile) =>
            profile switch
            {
                BlastModifierConfig.AnimationProfile.Medium => Medium,
                BlastModifierConfig.AnimationProfile.High => High,
                _ => Far,
            };
    }

    public static class Stagger
    {
        public const string SOFT = "Stagger_Soft";
        public const string HARD = "Stagger_Hard";
    }

    /// <summary>The five clips of a body that is thrown, lands and gets up.</summary>
    public sealed class ThrowAnimations(string family)
    {
        /// <summary>
        /// Built when the set is created: the family "Launcher" gives "Launcher_Upper",
        /// "Launcher_FallLoop" and so on. As properties and not constants, these names can't serve
        /// as case labels or attribute arguments.
        /// </summary>
        public string UPPER { get; } = family + "_Upper";
        public string FALL_LOOP { get; } = family + "_FallLoop";
        public string FALL_TO_LIE { get; } = family + "_Fall2Lie";
        public string LIE_LOOP { get; } = family + "_LieLoop";
        public string LIE_TO_IDLE { get; } = family + "_Lie2Idle";
    }
}
