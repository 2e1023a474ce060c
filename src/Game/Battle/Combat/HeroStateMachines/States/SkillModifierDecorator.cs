namespace Vitrail.Battle;

/// <summary>Changes to "Modifier" the moment that crowd control takes hold of the character.</summary>
/// <param name="isReplaceCurrentState">False keeps the wrapped state in the history.</param>
public sealed class SkillModifierDecorator(State origin, StateContext context, bool isReplaceCurrentState) : StateDecorator(origin)
{
    public override void Enter(bool isGoingBack, string previousState)
    {
        context.Hero.ModifierStateHandler += OnModifierState;
        base.Enter(isGoingBack, previousState);
    }

    public override void Exit()
    {
        context.Hero.ModifierStateHandler -= OnModifierState;
        base.Exit();
    }

    private void OnModifierState(object? sender, ModifierStateEventArgs args)
    {
        if (!context.IsActive || args.NewState == CharacterState.Default)
            return;
        if (isReplaceCurrentState)
            context.Machine.ReplaceCurrentStateBy(StateName.MODIFIER);
        else
            context.Machine.ChangeStateWithHistory(StateName.MODIFIER);
    }
}
