namespace Vitrail.Battle;

/// <summary>Makes a fighter flash when it is hit.</summary>
public sealed class FlashingColorComponent(Entity entity, SceneObjectComponent sceneObjectComponent) : PromiseComponent
{
    public Entity Entity { get; } = entity;

    public Promise GetCreationPromise() => sceneObjectComponent.GetCreationPromise();
}
