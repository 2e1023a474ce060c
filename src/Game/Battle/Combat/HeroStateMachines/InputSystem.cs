namespace Vitrail.Battle;

/// <summary>Ages buffered jumps and dashes in the late phase, in world time: also for slowed and paused characters.</summary>
public sealed class InputSystem() : EntityProcessingSystemWithTime(Aspect.All(typeof(HeroStateMachineComponent)), subscribeSimTime: true)
{
    public override void Process(Entity entity, float deltaTime) =>
        ((DefaultUserInput)entity.GetComponent<HeroStateMachineComponent>()!.UserInput).Update(deltaTime);
}
