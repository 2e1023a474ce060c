namespace Vitrail.Battle;

public sealed class EntityHealthRecoveryArgs(Entity entity, IReadOnlyList<HealthComponent.HealthRecovery> healthRecoveryHistory) : EventArgs
{
    public Entity Entity { get; } = entity;

    /// <summary>The component's own list; it is cleared after the event.</summary>
    public IReadOnlyList<HealthComponent.HealthRecovery> HealthRecoveryHistory { get; } = healthRecoveryHistory;
}
