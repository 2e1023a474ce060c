/*
 * Runs one skill per entry and decides at each step how the state ends. Enter casts the requested
 * or chained skill, unless AttachToSkill supplied one beforehand; Execute then tries chaining,
 * steering and leaving, in that order. A chain re-enters this same state, so Exit clears the timer
 * and flags but keeps skillIdToChain for the next Enter. Modifier events can cut the state short
 * at any moment.
 */
namespace Vitrail.Battle;

/// <summary>Casts the requested skill and holds the character until the skill releases it. Leaving does not end the skill.</summary>
/// <param name="transitToFallStateAtMidAir">A character that is released in the air changes to "Fall" instead of going back.</param>
public class SkillState(StateContext context, bool transitToFallStateAtMidAir) : HeroState(context, StateName.SKILL)
{
    private Skill? skill;
    private SkillId? skillIdToChain;
    private float elapsed;
    private bool isSkillInputRecognized;
    private bool isChainingTime;
    private bool isUnderAttachmentMode;

    /// <summary>A skill that is requested within the running skill's input window follows it.</summary>
    public bool CanChain { get; init; } = true;

    /// <summary>Follows a skill that other code has cast; the next entry casts nothing.</summary>
    public void AttachToSkill(Skill castSkill)
    {
        // Must be set before Enter, which reads it to skip the cast; Exit clears it, so it covers
        // one entry.
        isUnderAttachmentMode = true;
        skill = castSkill;
    }

    public override void Enter(bool isGoingBack, string previousState)
    {
        Subscribe();
        if (isUnderAttachmentMode)
            return;
        // Going back to this state is no chain, so the skill then comes from the input.
        var isChained = !isGoingBack && previousState == StateName.SKILL;
        skill = Context.CastRequested((isChained ? skillIdToChain : UserInput.SkillId())!);
    }

    public override void Execute(float dt, StateMachine stateMachine)
    {
        elapsed += dt;
        if (CanChain && skill != null)
            ReadChainRequest(skill);
        // The id is non-null here because ReadChainRequest sets it together with
        // isSkillInputRecognized.
        if (isSkillInputRecognized && isChainingTime && Character.IsSkillCastable(skillIdToChain!))
        {
            Character.InterruptChannelingSkill();
            stateMachine.ReplaceCurrentStateBy(StateName.SKILL);
        }
        else if (UserInput.IsInputRun() && Character.IsChannelingSkillMoveable)
        {
            SteerByRunInput();
        }
        else if (skill?.IsStateBindingFinish ?? true)
        {
            Leave(stateMachine);
        }
    }

    public override void Exit()
    {
        Hero.ModifierStateHandler -= OnModifierState;
        Movement.FallEndHandler -= OnFallEnd;
        elapsed = 0;
        isUnderAttachmentMode = isSkillInputRecognized = isChainingTime = false;
    }

    protected void Subscribe()
    {
        Hero.ModifierStateHandler += OnModifierState;
        Movement.FallEndHandler += OnFallEnd;
    }

    private void ReadChainRequest(Skill running)
    {
        var request = running.InputAcceptWindow.IsAccept(elapsed) ? Context.ReadSkillRequest() : null;
        if (request != null)
        {
            isSkillInputRecognized = true;
            skillIdToChain = request;
        }
        // A request in this step keeps chaining time open once reached; otherwise the transition
        // window alone decides. With input taken from 0.2 to 0.6 and transitions from 0.5, a
        // request at 0.3 is remembered and chains at 0.5 if castable.
        isChainingTime = request != null && isChainingTime || running.AttackStateWindow.IsTransitionAvailable(elapsed);
    }

    private void Leave(StateMachine stateMachine)
    {
        if (transitToFallStateAtMidAir && Movement.IsInTheAir())
            stateMachine.ReplaceCurrentStateBy(StateName.FALL);
        else
            stateMachine.GoBackToPreviousState();
    }

    private void OnModifierState(object? sender, ModifierStateEventArgs args)
    {
        // A return to Default is ignored; the skill then goes on.
        if (Context.IsActive && args.NewState != CharacterState.Default)
            Context.Machine.ReplaceCurrentStateBy(StateName.MODIFIER);
    }

    private void OnFallEnd(object? sender, FallEndEventArgs args)
    {
        if (Context.IsActive)
            Character.NotifyJumpEnd();
    }
}
