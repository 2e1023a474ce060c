namespace Vitrail.Battle;

/// <summary>Makes an entity a projectile.</summary>
public class ProjectileComponent(Entity entity) : IComponent
{
    /// <summary>The side from which a shield blocks.</summary>
    public enum BlockDirection
    {
        Front = 0,
        Back = 1,
        Any = 2,
    }

    /// <summary>What the number of blocked hits is counted from.</summary>
    public enum Source
    {
        Stats = 0,
        PlainValue = 1,
    }

    public Entity Entity { get; } = entity;
    public bool IsDestroyed { get; private set; }

    public void Destroy()
    {
        IsDestroyed = true;
        Entity.Delete();
    }
}
