/*
 * Swaps the weapon's material on construction and puts the old one back when the time is up. If
 * the material or the weapon renderer is missing there is no swap, but the time still runs and the
 * effect finishes as usual.
 */
namespace Vitrail.Battle;

/// <summary>Draws the weapon with a material of its own for a while. A weapon that has none keeps its look.</summary>
public sealed class ChangeWeaponMaterialLogic : Vfx.Logic
{
    private readonly MaterialSwap? swap;
    private float elapsed;
    private bool isInterrupted;

    public ChangeWeaponMaterialLogic(
        VfxAction.ChangeWeaponMaterialVfx config,
        float timeToLive,
        Skills.Character caster,
        Skills.Environment environment
    )
    {
        TimeToLive = timeToLive;
        if (environment.FindMaterialByName(caster.CharacterId, caster.WeaponVisualId(), config.name) is not { } material)
            return;
        if (caster.Entity.GetComponent<EntitySceneObjectComponent>() is not SceneObjectComponent { WeaponRenderer: { } weapon })
            return;
        swap = new(caster, weapon.Owner.Name, [weapon], material, config.valueModifiers, config.colorModifiers);
    }

    public float TimeToLive { get; private set; }
    public bool IsFinish => isInterrupted || elapsed >= TimeToLive;

    public void Update(float dt)
    {
        elapsed += dt;
        swap?.Update(dt);
        if (IsFinish)
            DestroyVfx();
    }

    /// <summary>
    /// Only sets the flag; the material returns with the next Update or a direct call of
    /// DestroyVfx.
    /// </summary>
    public void Interrupt() => isInterrupted = true;

    public void DestroyVfx() => swap?.ReturnToOriginalMaterial();

    /// <summary>
    /// Moves the end that IsFinish compares with, so time already elapsed still counts: 2 seconds
    /// extended by 1 end at 3.
    /// </summary>
    public void IncreaseTimeToLiveBy(float seconds) => TimeToLive += seconds;
}
