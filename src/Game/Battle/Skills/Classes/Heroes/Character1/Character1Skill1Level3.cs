/*
 * Remembers the newest effect that has a spawned object, so that a phase switch can move its
 * animator to another state; without such an effect or animator the switch does nothing.
 */
namespace Vitrail.Battle;

/// <summary>Lets its latest effect play "Disappear" when the phase switches.</summary>
public class Character1Skill1Level3(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private Vfx? latest;

    public override void OnPhaseSwitched()
    {
        if (latest?.SpawnedObject?.GetInChildren<StateAnimator>() is not { } animator)
            return;
        // Zero weights take layers 0 and 2 out of the blend with layer 1.
        animator.SetLayerWeight(0, 0);
        animator.SetLayerWeight(2, 0);
        animator.Play("Disappear", layer: 1);
    }

    protected override void OnLoopableElementProduction(BaseEvent skillEvent, Loopable element)
    {
        base.OnLoopableElementProduction(skillEvent, element);
        if (element is Vfx { SpawnedObject: not null } vfx)
            latest = vfx;
    }
}
