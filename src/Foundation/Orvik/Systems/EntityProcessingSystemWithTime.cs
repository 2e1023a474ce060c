namespace Orvik;

/// <summary>Processes its entities one by one with the time of the step, except those about to be deleted.</summary>
/// <param name="subscribeSimTime">Takes the time of the world's steps, not that of its drawing passes.</param>
public abstract class EntityProcessingSystemWithTime(Aspect aspect, bool subscribeSimTime) : EntitySystem(aspect)
{
    /// <summary>Seconds of this pass.</summary>
    protected float deltaTime { get; private set; }

    public abstract void Process(Entity entity, float deltaTime);

    protected override void ProcessEntities(EntityMap entities)
    {
        deltaTime = subscribeSimTime ? EntityWorld.SimTimeDelta : EntityWorld.ViewTimeDelta;
        foreach (var entity in entities)
            if (!entity.DeletingState)
                Process(entity, deltaTime);
    }
}

/// <summary>Works on time alone, in every pass, disabled or not.</summary>
public abstract class EntitySystemWithTime : EntitySystem
{
    public abstract void Process(float deltaTime);

    public override void Process() => Process(EntityWorld.SimTimeDelta);
}
