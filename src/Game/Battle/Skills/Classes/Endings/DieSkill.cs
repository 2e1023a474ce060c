namespace Vitrail.Battle;

/// <summary>The neutral death. A combatant that is already thrown down does not fall over a second time.</summary>
public class DieSkill(DefaultSkill.Dependencies dependencies) : BaseDieSkill(dependencies)
{
    protected override bool ShouldPlayCastingAnimation => !IsThrown;

    protected override bool IsRevivable => Entity.GetComponent<EntityTagComponent>() is { IsMainCharacter: true };

    private bool IsThrown =>
        Caster.GetListModifiers().Any(modifier => modifier.IsThrow() && modifier.ShowAttachType() == ModifierAttachType.Main);

    public override void AddEventFrame(int phase, BaseEvent skillEvent)
    {
        if (skillEvent.action is not AnimationAction { name: AnimationName.DIE } || !IsThrown)
            base.AddEventFrame(phase, skillEvent);
    }
}
