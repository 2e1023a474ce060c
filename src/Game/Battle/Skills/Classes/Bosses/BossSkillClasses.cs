/*
 * Fills the registry that ties a skill's name to the code that builds it. Each skill entry pairs a
 * name with a factory that makes a new skill from its dependencies, and the generic form also
 * gives the type of the settings. Names taken with nameof follow a rename of the class, so data
 * that still holds the old name would no longer match.
 */
namespace Vitrail.Battle;

/// <summary>The skill classes that belong to single bosses.</summary>
public static class BossSkillClasses
{
    public static void Define()
    {
        // Registered as a bare type under its name, with no factory, unlike the skills below.
        TypeNames.Register(nameof(PhysicsSpikedChainAttachment), typeof(PhysicsSpikedChainAttachment));
        SkillClasses.Register<Character40011Skill2.Info>(nameof(Character40011Skill2), d => new Character40011Skill2(d));
        SkillClasses.Register<Character40011Skill3.Info>(nameof(Character40011Skill3), d => new Character40011Skill3(d));
        // The name is a literal because the general EmitterSkill is built for it, with its own
        // settings type.
        SkillClasses.Register<EmitterSkill.Info>("Character40012Skill2", d => new EmitterSkill(d));
        SkillClasses.Register<Character50000Skill1.Info>(nameof(Character50000Skill1), d => new Character50000Skill1(d));
        SkillClasses.Register<Character50000Skill4.Info>(nameof(Character50000Skill4), d => new Character50000Skill4(d));
        SkillClasses.Register<Character50000Skill7.Info>(nameof(Character50000Skill7), d => new Character50000Skill7(d));
        SkillClasses.Register<Character50000SkillGuardBreak1_0.Info>(
            nameof(Character50000SkillGuardBreak1_0),
            d => new Character50000SkillGuardBreak1_0(d)
        );
        SkillClasses.Register<Character50020Skill1.Info>(nameof(Character50020Skill1), d => new Character50020Skill1(d));
        SkillClasses.Register<Character50020Skill2.Info>(nameof(Character50020Skill2), d => new Character50020Skill2(d));
        // The settings type belongs to another skill class, so a change to
        // Character1102Skill2.Info also reaches this skill.
        SkillClasses.Register<Character1102Skill2.Info>(nameof(Character60010ShieldBlockSkill), d => new Character60010ShieldBlockSkill(d));
        // Builds the same class that is registered under its own name further down.
        SkillClasses.Register("Character60010ShockPassiveSkill", d => new Character60020PassiveSkill1(d));
        SkillClasses.Register<Character60010Skill6.Info>(nameof(Character60010Skill6), d => new Character60010Skill6(d));
        SkillClasses.Register<Character60010StanceSwappingSkill.Info>(
            nameof(Character60010StanceSwappingSkill),
            d => new Character60010StanceSwappingSkill(d)
        );
        SkillClasses.Register(nameof(Character60020PassiveSkill1), d => new Character60020PassiveSkill1(d));
        SkillClasses.Register<Character60021BaseSkill.Info>(nameof(Character60021BaseSkill), d => new Character60021BaseSkill(d));
        SkillClasses.Register(nameof(Character60021PassiveSkill1), d => new Character60021PassiveSkill1(d));
        SkillClasses.Register<Character60021Skill3.Info>(nameof(Character60021Skill3), d => new Character60021Skill3(d));
    }
}
