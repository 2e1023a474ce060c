/*
 * Gives a fighter its hit flash by passing calls on to a Flashing, which is created once the body
 * exists and an enabled OnHit config is found. Before that, or without a config, every call does
 * nothing.
 */
namespace Vitrail.Battle;

/// <summary>Makes a fighter flash when it is hit.</summary>
public sealed class FlashingColorComponent : PromiseComponent
{
    /// <summary>
    /// Completes after the callback below has run, so flashing is already set up for whoever waits
    /// on it.
    /// </summary>
    private readonly Promise creationPromise;
    private Flashing? flashing;

    public FlashingColorComponent(SceneObjectComponent sceneObjectComponent) =>
        creationPromise = sceneObjectComponent
            .GetCreationPromise()
            .Then(() =>
            {
                if (ScriptableObjectData.FlashingColorConfig.FindConfig(FlashingColorConfig.FlashType.OnHit) is { } info)
                    flashing = new(sceneObjectComponent.SceneObject!, info);
            });

    public Promise GetCreationPromise() => creationPromise;

    public void StartFlashing() => flashing?.Start();

    public void StopFlashing() => flashing?.Stop();

    /// <summary>A running flash continues on the fighter's new materials.</summary>
    public void SwitchMaterials() => flashing?.ChangeMaterials();
}
