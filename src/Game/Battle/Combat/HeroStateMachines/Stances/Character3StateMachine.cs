namespace Vitrail.Battle;

/// <summary>The machine of heroes 2 to 5, who have one stance for each weapon style.</summary>
public sealed class Character3StateMachine : StanceStateMachine
{
    public Character3StateMachine(StateContext context, IReadOnlyList<SkillId> instantSkills)
        : base(ForEachStance(context, (level, spawn) => CreateBuilder(context.ForStance(instantSkills), spawn, level)))
    {
        var style = context.Hero.ShowCurrentComboStyle();
        ChangeToStance(style);
    }

    private static HeroStateMachineBuilder CreateBuilder(StateContext context, SpawnState spawn, int level) =>
        new(context, spawn) { Level = level };
}
