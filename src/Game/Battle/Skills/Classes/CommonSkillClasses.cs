/*
 * Fills the registry that ties a skill class's name to a function that creates the skill from its
 * dependencies. Registrations with a type argument also name the Info class that holds the skill's
 * settings. Names mostly come from nameof, so renaming a class changes its key too.
 */
namespace Vitrail.Battle;

/// <summary>The skill classes for moving, dying, charging, parrying and healing.</summary>
public static class CommonSkillClasses
{
    private const int HeroCount = 5;

    public static void Define()
    {
        SkillClasses.Register(nameof(DefaultSkill), d => new DefaultSkill(d));

        SkillClasses.Register<MoveSkill.MoveInfo>(nameof(MoveSkill), d => new MoveSkill(d));
        SkillClasses.Register(nameof(JumpSkill), d => new JumpSkill(d));
        SkillClasses.Register<JumpAttackSkill.JumpAttackInfo>(nameof(JumpAttackSkill), d => new JumpAttackSkill(d));
        SkillClasses.Register(nameof(DashSkill), d => new DashSkill(d));
        SkillClasses.Register<AirDashSkill.Info>(nameof(AirDashSkill), d => new AirDashSkill(d));
        // Falling has no settings class of its own here and shares that of the air dash.
        SkillClasses.Register<AirDashSkill.Info>(nameof(FallSkill), d => new FallSkill(d));

        SkillClasses.Register(nameof(DieSkill), d => new DieSkill(d));
        SkillClasses.Register(nameof(ExplosiveDieSkill), d => new ExplosiveDieSkill(d));
        // Registers Character1SkillFinishMove to Character5SkillFinishMove, all for the same
        // class. These names are built from the number, so they do not follow a renamed class, and
        // a higher HeroCount adds further ones.
        for (var hero = 1; hero <= HeroCount; hero++)
            SkillClasses.Register<FinishMoveSkill.Info>($"Character{hero}SkillFinishMove", d => new FinishMoveSkill(d));
        SkillClasses.Register(nameof(VictorySkill), d => new VictorySkill(d));
        SkillClasses.Register<TimerSuicideSkill.Info>(nameof(TimerSuicideSkill), d => new TimerSuicideSkill(d));

        SkillClasses.Register<ChargeSkill.Info>(nameof(ChargeSkill), d => new ChargeSkill(d));
        SkillClasses.Register<ParrySkill.Info>(nameof(ParrySkill), d => new ParrySkill(d));
        SkillClasses.Register<AetherSkill.Info>(nameof(AetherSkill), d => new AetherSkill(d));

        SkillClasses.Register<RecoverySkill.Info>(nameof(RecoverySkill), d => new RecoverySkill(d));
        SkillClasses.Register(nameof(HealingSkill), d => new HealingSkill(d));
        SkillClasses.Register<ResurrectionSkill.Info>(nameof(ResurrectionSkill), d => new ResurrectionSkill(d));
    }
}
