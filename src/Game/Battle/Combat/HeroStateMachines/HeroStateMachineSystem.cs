namespace Vitrail.Battle;

/// <summary>Steps the state machine of every character, after the skills and before the animation.</summary>
public sealed class HeroStateMachineSystem()
    : EntityProcessingSystemWithLocalTimeScale(Aspect.All(typeof(HeroStateMachineComponent)), subscribeSimTime: true)
{
    protected override void OnProcess(Entity entity, float deltaTime) =>
        entity.GetComponent<HeroStateMachineComponent>()!.HeroStateMachine!.Update(deltaTime);
}
