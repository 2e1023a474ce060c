namespace Vitrail.Battle;

/// <summary>The skill classes that belong to single creatures of map 4.</summary>
public static class EmberQuarterSkillClasses
{
    public static void Define() => SkillClasses.Register(nameof(Character4006PassiveSkill1), d => new Character4006PassiveSkill1(d));
}
