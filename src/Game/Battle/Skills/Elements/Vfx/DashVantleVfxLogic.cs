namespace Vitrail.Battle;

/// <summary>Gives the caster afterimages, which appear with their clips until others replace them.</summary>
public sealed class DashVantleVfxLogic : Vfx.Logic
{
    public DashVantleVfxLogic(VfxAction.DashVantleVfx dsv, Skills.Character caster)
    {
        if (caster.SceneObject.GetInChildren<ClipPlayer>() is { } animation)
            caster.SceneObject.GetOrAdd<DashVantle>().Begin(dsv, animation);
    }

    public bool IsFinish => false;
    public float TimeToLive => 0;

    public void Update(float dt) { }

    public void Interrupt() { }

    public void DestroyVfx() { }

    public void IncreaseTimeToLiveBy(float seconds) { }
}
