/*
 * Builds three stance machines for one character, starts in the stance of the hero's current combo
 * style and, for groups 2 and 4, gives stance 2 a skill state that can recall a projectile.
 */
namespace Vitrail.Battle;

/// <summary>The machine of heroes 2 to 5, who have one stance for each weapon style.</summary>
public sealed class Character3StateMachine : StanceStateMachine
{
    public Character3StateMachine(StateContext context, IReadOnlyList<SkillId> instantSkills)
        : base(ForEachStance(context, (level, spawn) => CreateBuilder(context.ForStance(instantSkills), spawn, level)))
    {
        var style = context.Hero.ShowCurrentComboStyle();
        ChangeToStance(style);
        // The swap skill is matched by level: style 2 takes the idle animation of the level 2
        // swap, and without a match no override is set.
        var swap = context.EquippedSkills.Actives.Find(skill =>
            skill.SkillId.Category == SkillCategory.Swap && skill.SkillId.Level == style
        );
        if (swap?.SkillConfig.extrasObject is Character3StanceSwappingSkill.Info info)
            context.Animation.OverrideIdleAnimation(info.idle);
    }

    private static HeroStateMachineBuilder CreateBuilder(StateContext context, SpawnState spawn, int level) =>
        new(context, spawn)
        {
            Level = level,
            SkillState = level == 2 && context.Hero.GroupId is 2 or 4 ? new Character4Stance2SkillState(context) : null,
        };
}
