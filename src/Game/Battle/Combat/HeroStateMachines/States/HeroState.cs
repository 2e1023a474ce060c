namespace Vitrail.Battle;

/// <summary>The base of a character's states: their collaborators, and the moves that several of them offer.</summary>
public abstract class HeroState(StateContext context, string name) : State
{
    public string Name => name;

    protected StateContext Context => context;
    protected UserInput UserInput => context.UserInput;
    protected Animation Animation => context.Animation;
    protected Movement Movement => context.Movement;
    protected Hero Hero => context.Hero;
    protected Skills.Character Character => context.Character;

    public abstract void Enter(bool isGoingBack, string previousState);

    public abstract void Execute(float dt, StateMachine stateMachine);

    public virtual void Exit() { }

    /// <summary>The name of the first attack of a kind in the current style.</summary>
    protected string FirstAttack(string kind) => StateName.Attack(kind, 1, Hero.ShowCurrentComboStyle());

    protected bool IsAirAttackRequested() =>
        UserInput.IsInputAttack()
        && Hero.HasEnoughJumpAttackCharge()
        && context.EquippedSkills.GetJumpAtksByStyle().ContainsKey(Hero.ShowCurrentComboStyle());

    protected void SteerByRunInput()
    {
        if (UserInput.IsInputRun())
            Movement.Run(UserInput.RunDirection(), isBackward: false);
    }

    /// <summary>Uses the direction that was requested last, whether or not the run is still held.</summary>
    protected void FaceRunDirection()
    {
        if (UserInput.IsInputRunInOppositeDirection())
            Hero.FaceOppositeDirection();
    }

    protected void InterruptIfChanneling(Skill? skill)
    {
        if (skill is { IsChannelingFinish: false })
            Character.InterruptSkill(skill);
    }

    /// <summary>The first event of a kind in the skill's first phase, or null.</summary>
    protected static BaseEvent? FindEvent(EquippedSkill skill, ActionType type) =>
        skill.SkillConfig.eventCollection is [var phase, ..] ? phase.events.Find(each => each.action.ShowActionType() == type) : null;
}
