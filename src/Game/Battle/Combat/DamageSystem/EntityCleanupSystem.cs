namespace Vitrail.Battle;

/// <summary>Removes the entities whose clean-up tickets have all been released.</summary>
public sealed class EntityCleanupSystem() : EntityProcessingSystem(Aspect.All(typeof(CleanupComponent)))
{
    public override void Process(Entity entity)
    {
        // Late systems keep running while the world is paused, so a deleted entity can come by again.
        if (entity.DeletingState || !entity.GetComponent<CleanupComponent>()!.IsEligibleToCleanup)
            return;
        entity.GetComponent<EntitySceneObjectComponent>()?.Destroy();
        entity.GetComponent<AIComponent>()?.Destroy();
        entity.GetComponent<HUDMediatorComponent>()?.Destroy();
        entity.Delete();
    }
}
