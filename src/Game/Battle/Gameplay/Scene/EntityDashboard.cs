namespace Vitrail.Battle;

/// <summary>For developers: finds the battle driver on its own object.</summary>
public sealed class EntityDashboard : Component
{
    /// <summary>Null until the object has a driver.</summary>
    public LogicInterface? li { get; private set; }

    protected override void OnFrame() => li ??= Get<LogicInterface>();
}
