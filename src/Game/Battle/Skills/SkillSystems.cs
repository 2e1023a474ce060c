namespace Vitrail.Battle;

/// <summary>Steps the skills and modifiers of every entity.</summary>
public sealed class SkillSystem() : EntityProcessingSystemWithLocalTimeScale(Aspect.All(typeof(SkillComponent)), subscribeSimTime: true)
{
    protected override void OnProcess(Entity entity, float deltaTime) =>
        entity.GetComponent<SkillComponent>()!.Character!.Update(deltaTime);
}

/// <summary>The second half of the step, after all entities have moved.</summary>
public sealed class SkillLateUpdateSystem()
    : EntityProcessingSystemWithLocalTimeScale(Aspect.All(typeof(SkillComponent)), subscribeSimTime: true)
{
    protected override void OnProcess(Entity entity, float deltaTime) =>
        entity.GetComponent<SkillComponent>()!.Character!.LateUpdate(deltaTime);
}
