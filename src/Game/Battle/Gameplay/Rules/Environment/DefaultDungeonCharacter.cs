namespace Vitrail.Battle.Dungeons;

/// <summary>A hero's entity, dead from its death event until its resurrection.</summary>
public sealed class DefaultDungeonCharacter : Character
{
    /// <summary>Kept because the entity object is reused once the hero has left the world.</summary>
    private readonly long uniqueId;
    private readonly MovementComponent movement;

    public DefaultDungeonCharacter(Entity entity, DamageSystem damageSystem)
    {
        uniqueId = entity.UniqueId;
        movement = entity.GetComponent<MovementComponent>()!;
        damageSystem.EntityDeathEventHandler_Late += (_, death) => IsDead |= death.Entity.UniqueId == uniqueId;
        entity.GetComponent<HeroStateMachineComponent>()!.StateMachineHero!.ResurrectionHandler += (_, _) => IsDead = false;
    }

    public Vector2 Position => movement.Position;
    public bool IsDead { get; private set; }
}
