/*
 * Turns battle events into lines of text by subscribing to the battle's handlers in the
 * constructor. Follow handles the fighters already there and then each entity created later, while
 * the damage system reports deaths and the hero's losses. Every event ends in Write, which adds
 * the time and the entity's description to Lines.
 */
namespace Vitrail.Playtest;

/// <summary>Writes down the events of a battle with their time and place.</summary>
internal sealed class BattleTrace
{
    /// <summary>
    /// Field initialisers run before the constructor's body, so the first lines written there
    /// already count from this time.
    /// </summary>
    private readonly double start = Clock.Time;

    public BattleTrace(HeadlessBattle battle)
    {
        Follow(battle.Hero);
        battle.Monsters.ForEach(Follow);
        battle.Driver.World.EntityCreationEventHandler += (_, created) =>
        {
            Follow(created.Entity);
            // A new projectile is noted as a strike if it has a parent character other than the
            // hero; the hero's own show up only as casts.
            if (
                created.Entity.GetComponent<ProjectileComponent>() is { ParentCharacter.Entity: var striker } blow
                && striker != battle.Hero
            )
                Write(striker, $"strikes with {blow.IdOfParentSkill} at {DescribePlace(battle.Hero, striker)}");
        };
        var damage = battle.Driver.GetSystem<DamageSystem>();
        damage.EntityDeathEventHandler_Early += (_, death) => Write(death.Entity, "dies");
        damage.EntityBeHitEventHandler += (_, hit) =>
        {
            if (hit.Target == battle.Hero)
                Write(hit.Target, $"loses {hit.HealthDrop:0} to {Describe(hit.Caster)}");
        };
    }

    public List<string> Lines { get; } = [];

    public static string DescribeFighters(HeadlessBattle battle) =>
        battle.Driver.LiveHero is { } hero
            ? string.Join("; ", battle.Monsters.Prepend(hero).Select(fighter => $"{Describe(fighter)} {StateOf(fighter)}"))
            : "The hero has left the world";

    private static string? StateOf(Entity entity) =>
        entity.GetComponent<HeroStateMachineComponent>()?.HeroStateMachine?.GetCurrentStateName();

    /// <summary>How far ahead of the striker, and how high, the victim's feet are.</summary>
    private static string DescribePlace(Entity victim, Entity striker)
    {
        // The sign follows the striker's facing: at X 5 facing left, a victim at X 3 is 2.0 ahead,
        // and one at X 6 is -1.0, behind him. Both need a MovementComponent.
        var (own, other) = (striker.GetComponent<MovementComponent>()!, victim.GetComponent<MovementComponent>()!);
        var ahead = (other.Position.X - own.Position.X) * (own.FacingDirection == Direction.Right ? 1 : -1);
        return $"{ahead:0.0}, {other.Position.Y:0.0}";
    }

    private static string Describe(Entity entity)
    {
        // Missing components leave blanks in the text instead of throwing. The unique id tells
        // fighters of one name apart.
        var position = entity.GetComponent<MovementComponent>()?.Position;
        return $"{entity.GetComponent<StatsComponent>()?.BasicStatsFromConfig.name} #{entity.UniqueId} ({position?.X:0.0}, {position?.Y:0.0})";
    }

    private void Follow(Entity entity)
    {
        // Entities without a skill character, such as plain projectiles, are not followed and get
        // no line.
        if (entity.GetComponent<SkillComponent>()?.Character is not { } character)
            return;
        Write(entity, "appears");
        character.PostSkillCastEventHandler += (_, cast) => Write(entity, $"casts {cast.SkillId}");
    }

    private void Write(Entity entity, string what) => Lines.Add($"{Clock.Time - start, 6:0.00} {Describe(entity)} {what}");
}
