using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>
/// A dash can be cancelled at any time, so the next one protects only when this one would have been over. Otherwise dashing
/// to and fro would be endless safety.
/// </summary>
public class DashSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    /// <summary>Between two dashes that run to their end the hero stands for a step; cancelling must not save it.</summary>
    private const float StandingSeconds = 0.01f;

    public override void AddEventFrame(int phase, BaseEvent skillEvent)
    {
        if (skillEvent.action is ModifierAction { modifierConfig: ImmuneModifierConfig })
            OffsetEvent(skillEvent, Caster.SecondsUntilDashProtects);
        base.AddEventFrame(phase, skillEvent);
    }

    protected override void OnLoopableElementProduction(BaseEvent skillEvent, Loopable element)
    {
        base.OnLoopableElementProduction(skillEvent, element);
        if (element is ModifierLoopable { Modifier: ImmuneModifier })
            Caster.SecondsUntilDashProtects = Context.Config.StateBindingDuration + StandingSeconds;
    }
}
