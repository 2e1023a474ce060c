/*
 * Holds an entity world with a movement system and assembles creatures for it. The constructor
 * sets up the system; Add then builds each creature from a template, a position and a speed, and
 * returns its movement component, through which the caller steers it. All creatures share one pool
 * and one map. The caller has to step the world, as nothing here does.
 */
namespace Vitrail.Showroom;

/// <summary>Creatures that only move, without skills or state machines.</summary>
public sealed class PracticeWorld
{
    private readonly SimplePool bodies = new("Practice");
    private readonly MapColliderBoundariesConfig map;

    public PracticeWorld(MapColliderBoundariesConfig map)
    {
        this.map = map;
        Movement = Entities.SystemManager.SetSystem(new MovementSystem_(), GameLoopType.Update, 8);
    }

    public EntityWorld Entities { get; } = new();
    public MovementSystem_ Movement { get; }

    public MovementComponent Add(CharacterId character, SceneObject template, Vector3 position, float speed)
    {
        // The body below is given only the character's id and the pool, so the template is
        // registered under that id first.
        bodies.AddDefinition(new(character.StringValue, template));
        var entity = Entities.CreateEntity();
        var body = new SceneObjectComponent(character, entity, position, bodies);
        var movement = new MovementComponent(Stats(speed), RotationMode.Rotation, body, map);
        entity.AddComponent<EntitySceneObjectComponent>(body);
        entity.AddComponent(movement);
        entity.AddComponent(new TimeScaleComponent(1));
        // Comes last, when all three components are attached.
        body.OnCreationComplete();
        return movement;
    }

    private static BakedStatsContainer Stats(float speed)
    {
        var stats = new BakedStatsContainer();
        stats.AddStats(Battle.Stats.FloatStats(StatsType.MoveSpeed, speed));
        stats.AddStats(Battle.Stats.BoolStats(StatsType.Fallable, true));
        stats.AddStats(Battle.Stats.BoolStats(StatsType.Immovable, false));
        return stats;
    }
}
