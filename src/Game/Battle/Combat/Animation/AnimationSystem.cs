namespace Vitrail.Battle;

/// <summary>Tells the clips of every entity that a step has passed.</summary>
public sealed class AnimationSystem()
    : EntityProcessingSystemWithLocalTimeScale(Aspect.All(typeof(AnimationComponent)), subscribeSimTime: true)
{
    protected override void OnProcess(Entity entity, float deltaTime) =>
        entity.GetComponent<AnimationComponent>()!.Animation!.Update(deltaTime);
}
