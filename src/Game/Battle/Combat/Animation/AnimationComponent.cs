/*
 * Builds the entity's Animation once the scene object's creation promise resolves, because only
 * then is there a body to search for a ClipPlayer. Code that needs Animation has to wait for
 * GetCreationPromise first.
 */
namespace Vitrail.Battle;

/// <summary>The clips of an entity, once its body is there.</summary>
public sealed class AnimationComponent : PromiseComponent
{
    private readonly Promise creationPromise;

    public AnimationComponent(SceneObjectComponent sceneObjectComponent, Debugable debugable)
    {
        Debugable = debugable;
        creationPromise = sceneObjectComponent
            .GetCreationPromise()
            .Then(() =>
            {
                var body = sceneObjectComponent.SceneObject!;
                // Inactive children are searched too, so a body that is still hidden yields its
                // player.
                var player = body.GetInChildren<ClipPlayer>(includeInactive: true);
                // Throwing here rejects the creation promise, and Animation stays null.
                Animation = new ClipAnimation(player ?? throw new EntityCreationException($"{body.Name} has no clip-animation player"));
            });
    }

    public Debugable Debugable { get; }

    /// <summary>Null until the component is ready.</summary>
    public Animation? Animation { get; private set; }

    public Promise GetCreationPromise() => creationPromise;
}
