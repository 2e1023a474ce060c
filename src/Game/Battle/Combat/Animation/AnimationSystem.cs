/*
 * Hands each entity's time step to its Animation, which must have been created before the first
 * step, as null isn't checked.
 */
namespace Vitrail.Battle;

/// <summary>Advances every entity's clips by one step.</summary>
public sealed class AnimationSystem()
    : EntityProcessingSystemWithLocalTimeScale(Aspect.All(typeof(AnimationComponent)), subscribeSimTime: true)
{
    protected override void OnProcess(Entity entity, float deltaTime) =>
        entity.GetComponent<AnimationComponent>()!.Animation!.Update(deltaTime);
}
