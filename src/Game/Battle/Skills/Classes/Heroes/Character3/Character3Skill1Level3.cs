/*
 * Keeps the latest playback from a "travel" event and interrupts it when a projectile of this
 * skill ends, whichever projectile that is.
 */
namespace Vitrail.Battle;

/// <summary>Stops the sound tagged "travel" when one of its projectiles ends.</summary>
public class Character3Skill1Level3(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private AudioClipPlayback? travelSound;

    public override void OnProjectileDestroy(ProjectileComponent projectile)
    {
        base.OnProjectileDestroy(projectile);
        // The reference is kept afterwards, so the end of a second projectile interrupts the same
        // playback again.
        travelSound?.Interrupt();
    }

    protected override void OnLoopableElementProduction(BaseEvent skillEvent, Loopable element)
    {
        base.OnLoopableElementProduction(skillEvent, element);
        if (skillEvent.tag == "travel" && element is AudioClipPlayback sound)
            travelSound = sound;
    }
}
