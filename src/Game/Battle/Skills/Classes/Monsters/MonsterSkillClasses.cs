namespace Vitrail.Battle;

/// <summary>The skill classes that belong to single monsters.</summary>
public static class MonsterSkillClasses
{
    public static void Define()
    {
        TypeNames.Register(nameof(Barricade), typeof(Barricade));
        TypeNames.Register(nameof(ParasiteSlots), typeof(ParasiteSlots));
        SkillClasses.Register<Character1102Skill2.Info>(nameof(Character1102Skill2), d => new Character1102Skill2(d));
        SkillClasses.Register(nameof(Character4006PassiveSkill1), d => new Character4006PassiveSkill1(d));
        SkillClasses.Register<SuicideSkill.Info>("Character4007Skill1", d => new SuicideSkill(d));
        SkillClasses.Register(nameof(Character5003PassiveSkill1), d => new Character5003PassiveSkill1(d));
        SkillClasses.Register<Character5004Skill1.Info>(nameof(Character5004Skill1), d => new Character5004Skill1(d));
        SkillClasses.Register(nameof(Character5004Skill2), d => new Character5004Skill2(d));
        SkillClasses.Register<Character5004SkillSpawn.Info>(nameof(Character5004SkillSpawn), d => new Character5004SkillSpawn(d));
        SkillClasses.Register<Character5005Skill1.Info>(nameof(Character5005Skill1), d => new Character5005Skill1(d));
        SkillClasses.Register<Character5005Skill2.Info>(nameof(Character5005Skill2), d => new Character5005Skill2(d));
        SkillClasses.Register<Character5007Skill2.Info>(nameof(Character5007Skill2), d => new Character5007Skill2(d));
        SkillClasses.Register(nameof(Character6008PassiveSkill1), d => new Character6008PassiveSkill1(d));
        SkillClasses.Register<ScreamSkill.Info>(nameof(Character6008Skill3), d => new Character6008Skill3(d));
        SkillClasses.Register<ScreamSkill.Info>(nameof(Character7004Skill2), d => new Character7004Skill2(d));
        SkillClasses.Register(nameof(Character9000Spawn2), d => new Character9000Spawn2(d));
    }
}
