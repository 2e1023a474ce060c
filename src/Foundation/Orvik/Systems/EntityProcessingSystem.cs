/*
 * Calls Process for each active entity in the map's order, in passes where the system is enabled.
 */
namespace Orvik;

/// <summary>Processes its entities one by one.</summary>
public abstract class EntityProcessingSystem(Aspect aspect) : EntitySystem(aspect)
{
    public abstract void Process(Entity entity);

    protected override void ProcessEntities(EntityMap entities)
    {
        foreach (var entity in entities)
            Process(entity);
    }
}
