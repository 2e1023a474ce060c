/*
 * Registers skill classes by name, each with a factory that builds the skill from its dependencies
 * and, where one is given, the type of its settings. Define must run before a skill can be looked
 * up by these names.
 */
namespace Vitrail.Battle;

/// <summary>The skill classes that react to the battle or support others.</summary>
public static class PassiveSkillClasses
{
    public static void Define()
    {
        // The settings of EventBasedSkill hold the abstract types Cooldown and Action, whose
        // concrete classes are nested in it, so the nested types are registered along with it.
        TypeNames.RegisterWithNested(SkillClassFullName.NAME_SPACE, typeof(EventBasedSkill));
        SkillClasses.Register<EventBasedSkill.Info>(nameof(EventBasedSkill), d => new EventBasedSkill(d));
        // Info2 extends EventBasedSkill.Info, because the base class reads its events from the
        // same settings.
        SkillClasses.Register<EventSkillCombo.Info2>(nameof(EventSkillCombo), d => new EventSkillCombo(d));
        SkillClasses.Register<ApplyModifierOnHitSkill.Info>(nameof(ApplyModifierOnHitSkill), d => new ApplyModifierOnHitSkill(d));
        SkillClasses.Register<BossTraitPassiveSkill.Info>(nameof(BossTraitPassiveSkill), d => new BossTraitPassiveSkill(d));
        SkillClasses.Register<BonusHitSkill.Info>(nameof(BonusHitSkill), d => new BonusHitSkill(d));
        SkillClasses.Register<DominanceSkill.Info>(nameof(DominanceSkill), d => new DominanceSkill(d));
        SkillClasses.Register<Dominance2Skill.Info>(nameof(Dominance2Skill), d => new Dominance2Skill(d));
        SkillClasses.Register<PunisherSkill.Info>(nameof(PunisherSkill), d => new PunisherSkill(d));
        SkillClasses.Register<HealthBoundSkill.Info>(nameof(HealthBoundSkill), d => new HealthBoundSkill(d));
        // Has no settings type, since the class reads no extras.
        SkillClasses.Register(nameof(MaxHealthSkill), d => new MaxHealthSkill(d));
        SkillClasses.Register(nameof(DuelSkill), d => new DuelSkill(d));
        // The key is a literal, unlike the nameof keys here, so it does not follow a rename of the
        // class.
        SkillClasses.Register<FirstBloodSkill.Info>("Character40012PassiveSkill1", d => new FirstBloodSkill(d));

        SkillClasses.Register<AoeBuffSkill.Info>(nameof(AoeBuffSkill), d => new AoeBuffSkill(d));
        SkillClasses.Register(nameof(ArenaBuffSkill), d => new ArenaBuffSkill(d));
        SkillClasses.Register<TeleportAroundTeamMateSkill.Info>(
            nameof(TeleportAroundTeamMateSkill),
            d => new TeleportAroundTeamMateSkill(d)
        );
        SkillClasses.Register<OwnerBuffSkill.Info>(nameof(OwnerBuffSkill), d => new OwnerBuffSkill(d));
        SkillClasses.Register<SpawnPetSkill.Info>(nameof(SpawnPetSkill), d => new SpawnPetSkill(d));
    }
}
