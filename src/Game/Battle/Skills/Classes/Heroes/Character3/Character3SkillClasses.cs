/*
 * Fills the SkillClasses registry with a factory for each skill class name of hero 3. Define runs
 * two halves. The passives are mostly shared classes, tuned by a modifier type or a predicate and
 * registered under literal names; the actives have classes of their own, registered under nameof.
 * Where Register has a type argument, it names the Info class that goes with the skill.
 */
namespace Vitrail.Battle;

/// <summary>The skill classes of hero 3.</summary>
public static class Character3SkillClasses
{
    public static void Define()
    {
        DefinePassives();
        DefineActives();
    }

    private static void DefinePassives()
    {
        SkillClasses.Register<ApplyModifierOnHitSkill.Info>(
            "Character3PassiveEvent1Level1",
            d => new ApplyModifierOnHitSkill(d, ModifierType.MovementSpeed)
        );
        SkillClasses.Register<ApplyModifierOnHitSkill.Info>(
            "Character3PassiveEvent2Level1",
            d => new ApplyModifierOnHitSkill(d, ModifierType.Stats)
        );
        // The literal on the left is the lookup key and is not tied to the class name, so one
        // shared class can serve several keys with different arguments.
        SkillClasses.Register<Dominance2Skill.Info>("Character3PassiveEvent3Level1", d => new Dominance2Skill(d, isPowerScaled: true));
        SkillClasses.Register<EventBasedSkill.Info>("Character3PassiveEvent4Level1", d => new EventBasedSkill(d, ModifierType.HpShield));
        SkillClasses.Register("Character3PassiveEvent5Level1", d => new PowerScaledSkill(d, each => each is LifeStealModifier));
        // The predicate picks the modifiers by pattern: a StatsModifier passes with any StatsType
        // except DefScale, and a modifier of another class fails.
        SkillClasses.Register(
            "Character3PassiveStat",
            d => new PowerScaledSkill(d, each => each is StatsModifier { StatsType: not StatsType.DefScale })
        );
        SkillClasses.Register("Character3PassiveStat3Level1", d => new PowerScaledSkill(d, each => each is CooldownModifier));
        SkillClasses.Register("Character3PassiveStat5Level1", d => new PowerScaledSkill(d, each => each is AetherRecoveryModifier));
        // PowerScaledRecoverySkill declares no Info and inherits the one of RecoverySkill, so that
        // is the type named here.
        SkillClasses.Register<RecoverySkill.Info>("Character3PassiveRecovery", d => new PowerScaledRecoverySkill(d));
        // With nameof the key follows the class: renaming the class changes the name under which
        // the skill is found.
        SkillClasses.Register<RecoverySkill.Info>(nameof(Character3PassiveRecovery3Level1), d => new Character3PassiveRecovery3Level1(d));
    }

    private static void DefineActives()
    {
        // Registers the type names of this class and its nested types under a "Character3" prefix.
        // The skill itself still needs its own Register call below.
        TypeNames.RegisterWithNested($"{SkillClassFullName.NAME_SPACE}.Character3", typeof(Character3Skill3Level2));
        SkillClasses.Register<Character3AirSwap1Level2.Info>(nameof(Character3AirSwap1Level2), d => new Character3AirSwap1Level2(d));
        SkillClasses.Register(nameof(Character3Skill1Level3), d => new Character3Skill1Level3(d));
        SkillClasses.Register<Character3Skill2Level3.Info>(nameof(Character3Skill2Level3), d => new Character3Skill2Level3(d));
        SkillClasses.Register<Character3Skill3Level1.Info>(nameof(Character3Skill3Level1), d => new Character3Skill3Level1(d));
        SkillClasses.Register<Character3Skill3Level2.Info>(nameof(Character3Skill3Level2), d => new Character3Skill3Level2(d));
        SkillClasses.Register(nameof(Character3Skill3Level3), d => new Character3Skill3Level3(d));
        // The two phases are separate skills, each with its own key and Info.
        SkillClasses.Register<Character3Skill4Level1Phase1.Info>(
            nameof(Character3Skill4Level1Phase1),
            d => new Character3Skill4Level1Phase1(d)
        );
        SkillClasses.Register<Character3Skill4Level1Phase2.Info>(
            nameof(Character3Skill4Level1Phase2),
            d => new Character3Skill4Level1Phase2(d)
        );
        // The Info comes from the base class ChargeSkill, because the air combo adds no settings.
        SkillClasses.Register<ChargeSkill.Info>(nameof(Character3Style3AirCombo), d => new Character3Style3AirCombo(d));
    }
}
