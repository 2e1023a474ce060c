namespace Vitrail.Battle;

/// <summary>Makes a fighter flash when it is hit.</summary>
public sealed class FlashingColorComponent : PromiseComponent
{
    private readonly Promise p;

    public FlashingColorComponent(Entity entity, SceneObjectComponent sceneObjectComponent) => p = sceneObjectComponent.GetCreationPromise();

    public Promise GetCreationPromise() => p;
}
