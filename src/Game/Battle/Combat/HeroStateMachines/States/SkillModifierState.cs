namespace Vitrail.Battle;

/// <summary>
/// Holds the character while crowd control rules it; only a recovery skill gets it out earlier. The modifier plays the clips.
/// </summary>
public sealed class SkillModifierState(StateContext context) : HeroState(context, StateName.MODIFIER)
{
    private readonly SkillId[] recoverySkills =
    [
        .. context.EquippedSkills.Passives.Select(skill => skill.SkillId).Where(id => id.Category == SkillCategory.PassiveRecovery),
    ];

    private bool isReturnToDefaultState;
    private bool isBeHitInTheAir;
    private bool isFallEnd;

    public override void Enter(bool isGoingBack, string previousState)
    {
        isReturnToDefaultState = isFallEnd = false;
        isBeHitInTheAir = Movement.IsInTheAir();
        Hero.ModifierStateHandler += OnModifierState;
        Movement.FallEndHandler += OnFallEnd;
    }

    public override void Execute(float dt, StateMachine stateMachine)
    {
        if (Context.ReadSkillRequest() is { } skillId && recoverySkills.Contains(skillId) && Character.IsSkillCastable(skillId))
        {
            stateMachine.ReplaceCurrentStateBy(StateName.SKILL);
            return;
        }
        UserInput.OnDashInputConsumed();
        UserInput.OnJumpInputConsumed();
        if (!isReturnToDefaultState)
            return;
        stateMachine.GoBackToPreviousState();
        if (isBeHitInTheAir && isFallEnd && !UserInput.IsInputRun())
            Animation.PlayIdle();
    }

    public override void Exit()
    {
        Hero.ModifierStateHandler -= OnModifierState;
        Movement.FallEndHandler -= OnFallEnd;
    }

    // One modifier may end and the next begin between two steps; the hold then goes on.
    private void OnModifierState(object? sender, ModifierStateEventArgs args) =>
        isReturnToDefaultState = args.NewState == CharacterState.Default;

    private void OnFallEnd(object? sender, FallEndEventArgs args) => isFallEnd = true;
}
