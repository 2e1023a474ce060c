namespace Vitrail.Battle;

/// <summary>Drops every skill request but a resurrection, after which it goes back. The battle casts the die skill.</summary>
public sealed class DieState(StateContext context) : HeroState(context, StateName.DIE)
{
    private Skill? resurrectSkill;

    public override void Enter(bool isGoingBack, string previousState) => resurrectSkill = null;

    public override void Execute(float dt, StateMachine stateMachine)
    {
        if (Context.ReadSkillRequest() is { } skillId)
        {
            UserInput.OnSkillCastingRequestConsumed();
            if (skillId.Category == SkillCategory.Resurrect)
                resurrectSkill = Context.Cast(skillId);
        }
        if (resurrectSkill is { IsChannelingFinish: true })
            stateMachine.GoBackToPreviousState();
    }
}
