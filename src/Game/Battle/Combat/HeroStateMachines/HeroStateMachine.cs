namespace Vitrail.Battle;

/// <summary>Turns the requests of a controller into what a character does, as one of several named states.</summary>
public class HeroStateMachine
{
    private const int MaxReturnsToIdle = 100;

    public HeroStateMachine(StateContext context)
        : this(new HeroStateMachineBuilder(context, new SpawnState(context))) { }

    protected HeroStateMachine(StateMachineBuilder builder) => Context = builder.Build();

    /// <summary>That of the current stance, for characters that have several.</summary>
    public StateMachine StateMachine => Context.Machine;
    public UserInput UserInput => Context.UserInput;
    public Animation Animation => Context.Animation;
    public Movement Movement => Context.Movement;

    /// <summary>The character is under crowd control and takes no input.</summary>
    public bool IsInputBlocked => Context.Character.State.IsInputBlocked();

    public bool Debug => StateMachine.Debug;

    protected StateContext Context { get; set; }

    public virtual void SetDebug(bool value) => StateMachine.Debug = value;

    public void Update(float dt) => StateMachine.Update(dt);

    public string GetCurrentStateName() => StateMachine.CurrentStateName;

    /// <summary>The history; empty unless <see cref="Debug"/> is on.</summary>
    public string DumpStack() => StateMachine.DumpStack();

    /// <summary>Goes back through the history. The limit ends the loop when held input keeps leaving "Idle" again.</summary>
    public void ChangeToIdleState()
    {
        for (var i = 0; i < MaxReturnsToIdle && StateMachine.CanGoBack && GetCurrentStateName() != StateName.IDLE; i++)
            StateMachine.GoBackToPreviousState();
    }

    /// <summary>Enters "Skill" for a cast that is already running, as a stance swap does in its new stance.</summary>
    public void EnterSkillStateFor(Skill skill)
    {
        var state = StateMachine.FindStateByName(StateName.SKILL);
        while (state is StateDecorator decorator)
            state = decorator.ShowOriginalState();
        ((SkillState)state).AttachToSkill(skill);
        StateMachine.ChangeStateWithHistory(StateName.SKILL);
    }
}
