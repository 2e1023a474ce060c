/*
 * Define ties skill class names to the factories that build them, along with the settings type
 * that each class reads from its extras, where it has one.
 */
namespace Vitrail.Battle;

/// <summary>The skill classes that multiply or steer projectiles.</summary>
public static class EmitterSkillClasses
{
    public static void Define()
    {
        // Takes the emitter's settings type, because the rune inherits the constructor that reads
        // it.
        SkillClasses.Register<EmitterSkill.Info>(nameof(PowerUpRuneSkill), d => new PowerUpRuneSkill(d));
        SkillClasses.Register<SteeringBulletSkill.Info>(nameof(SteeringBulletSkill), d => new SteeringBulletSkill(d));
        SkillClasses.Register<BloodParticleSkill.Info>(nameof(BloodParticleSkill), d => new BloodParticleSkill(d));
        SkillClasses.Register<Character5006Skill1.Info>(nameof(Character5006Skill1), d => new Character5006Skill1(d));
        SkillClasses.Register<Character5006Skill2.Info>(nameof(Character5006Skill2), d => new Character5006Skill2(d));
        SkillClasses.Register("Character202SkillNormalAttack1Level1", d => new OutlivingSkill(d));
    }
}
