namespace Vitrail.Battle;

/// <summary>A jump that the player steers: it covers its distance only while the run input is held.</summary>
public class JumpSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    /// <summary>Skips the base, so a hit stop does not freeze the jump's effects.</summary>
    protected override void OnLoopableElementProduction(BaseEvent skillEvent, Loopable element)
    {
        if (element is Jump jump)
            jump.JumpOverDistance = false;
    }
}
