/*
 * Registers the skill classes of single heroes: two heroes have a Define of their own, and two
 * more classes are added here under their type names, each with its Info.
 */
namespace Vitrail.Battle;

/// <summary>The skill classes that belong to single heroes.</summary>
public static class HeroSkillClasses
{
    public static void Define()
    {
        Character1SkillClasses.Define();
        Character3SkillClasses.Define();
        SkillClasses.Register<Character3StanceSwappingSkill.Info>(
            nameof(Character3StanceSwappingSkill),
            d => new Character3StanceSwappingSkill(d)
        );
        SkillClasses.Register<Character4Skill3Level2Skill.Info>(
            nameof(Character4Skill3Level2Skill),
            d => new Character4Skill3Level2Skill(d)
        );
    }
}
