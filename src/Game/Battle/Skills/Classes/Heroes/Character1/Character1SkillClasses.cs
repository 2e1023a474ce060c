/*
 * Registers a factory under a string key for each skill listed here; the generic overloads also
 * name the Info type that goes with the skill. Several keys share one general class and differ by
 * the arguments passed to it.
 */
namespace Vitrail.Battle;

/// <summary>The skill classes of hero 1.</summary>
public static class Character1SkillClasses
{
    public static void Define()
    {
        TypeNames.Register(nameof(Skills.Anchor), typeof(Skills.Anchor));

        SkillClasses.Register("Character1PassiveStat", d => new PowerScaledSkill(d, each => each.Type == ModifierType.Stats));
        SkillClasses.Register("Character1PassiveEvent5Level1", d => new PowerScaledSkill(d, each => each is AetherOnDamagedModifier));
        SkillClasses.Register<EventBasedSkill.Info>(
            "Character1PassiveEventStats",
            d => new EventBasedSkill(d, ModifierType.Stats, ModifierType.Healing)
        );
        SkillClasses.Register<RecoverySkill.Info>("Character1PassiveRecovery1Level1", d => new PowerScaledRecoverySkill(d));
        SkillClasses.Register<RecoverySkill.Info>("Character1PassiveRecovery2Level1", d => new PowerScaledRecoverySkill(d));
        SkillClasses.Register<RecoverySkill.Info>("Character1PassiveRecovery3Level1", d => new RecoverySkill(d));

        // A key built with nameof changes when its class is renamed, while the literal keys stay
        // as they are.
        SkillClasses.Register(nameof(Character1Skill1Level3), d => new Character1Skill1Level3(d));
        SkillClasses.Register("Character1Skill3Level1", d => new StyleBoundSkill(d, comboStyle: 1));

        SkillClasses.Register<FinishMoveSkill.Info>("Character1SkillFinishMove40012", d => new FinishMoveSkill(d));
        SkillClasses.Register<Character1SkillFinishMove50000.Info>(
            nameof(Character1SkillFinishMove50000),
            d => new Character1SkillFinishMove50000(d)
        );
        // LoadCurves runs inside the factory, so the curves are requested at each creation of the
        // skill and not at registration. A null result is accepted and leaves the hero in place.
        SkillClasses.Register<Character1SkillFinishMove60010.Info>(
            nameof(Character1SkillFinishMove60010),
            d => new Character1SkillFinishMove60010(d, Character1SkillFinishMove60010.LoadCurves())
        );
    }
}
