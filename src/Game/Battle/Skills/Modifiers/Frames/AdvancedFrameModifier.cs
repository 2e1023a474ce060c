/*
 * Shifts timing windows of the caster's skills when it attaches and registers the opposite call
 * for each shift, so that leaving restores them. The base class receives the caster as target,
 * which is why OfTarget reads the caster's components. The state name stored at attach decides
 * whether combos are shifted, and OnUpdate ends the modifier when the name changes.
 */
namespace Vitrail.Battle;

/// <summary>After a hit, frees the caster sooner and opens its combo windows earlier, until its state changes.</summary>
public sealed class AdvancedFrameModifier(AdvancedFrameInfo info, ModifierContext context)
    : BaseModifier(info, context with { Target = context.Caster }, new UnpredictableDurationLifetime())
{
    private readonly AdvancedFrameInfo info = info;
    private string? stateAtAttachMoment;

    public override bool IsBuff => true;

    private string? CurrentState => OfTarget<HeroStateMachineComponent>().HeroStateMachine?.GetCurrentStateName();

    protected override void OnDelayedAttachAsMain()
    {
        stateAtAttachMoment = CurrentState;
        AdvanceCombos();
        // Without a skill the combo windows stay shifted, but there is no channeling or state
        // binding to shorten.
        if (Context.Skill is not { } skill)
            return;
        skill.EndChannelingSoonerBy(info.ChannelingValue);
        UndoOnExit(skill.ReturnChannelingToOriginalValue);
        skill.EndStateBindingSoonerBy(info.StateBindingValue);
        UndoOnExit(skill.ReturnStateBindingToOriginalValue);
    }

    protected override void OnUpdate(float dt)
    {
        if (CurrentState != stateAtAttachMoment)
            Lifetime.End();
    }

    private void AdvanceCombos()
    {
        // The comparison with true also covers a null state name: no state means no combo change.
        if (stateAtAttachMoment?.StartsWith(StateName.COMBO_ATTACK, StringComparison.Ordinal) != true)
            return;
        foreach (var combo in OfTarget<EquippedSkillsComponent>().EquippedSkills.GetCombosByStyle().Values.SelectMany(combos => combos))
        {
            combo.AttackStateWindow.StartSoonerBy(info.Value);
            UndoOnExit(combo.AttackStateWindow.ReturnToOriginalValue);
        }
    }
}
