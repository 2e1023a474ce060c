namespace Vitrail.Battle;

/// <summary>Resolves when the whole entity is ready, or rejects with the reason.</summary>
public sealed class EntityCreationPromiseComponent(Entity entity) : IComponent
{
    public Promise<Entity> Promise { get; } = new();
    public bool IsCompleted { get; private set; }

    public void OnCreationComplete()
    {
        IsCompleted = true;
        Promise.Resolve(entity);
    }

    public void OnCreationFailed(Exception reason) => Promise.Reject(reason);
}
