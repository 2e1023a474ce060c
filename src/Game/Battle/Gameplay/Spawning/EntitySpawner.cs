/*
 * Turns a character id and a place into an entity of the battle's world. SpawnEntity looks up the
 * stats, settles the height and fills the template arguments with shared services and defaults.
 * AppendSpecificArgs then lets a subclass add or replace entries, and the private Spawn creates
 * the entity, queues its facing and raises the event. The caller receives the entity's own
 * readiness promise.
 */
namespace Vitrail.Battle;

/// <summary>Brings characters into a battle.</summary>
public class EntitySpawner(
    PromiseWorld world,
    ConfigManager configManager,
    MapColliderBoundariesConfig mapCollider,
    Skills.Environment environment,
    SimplePool characterSceneObjectPool,
    BehaviourTreePool behaviourTreePool,
    DungeonId dungeonId,
    SkillId[] buffSkillIds
) : Spawner
{
    /// <summary>Groups whose facing is controlled only by their skills.</summary>
    private static readonly int[] facingControlledBySkill = [50000];

    /// <summary>
    /// This and the next four are fields because the copying constructor reads them through another
    /// instance, which primary constructor parameters do not allow.
    /// </summary>
    private readonly PromiseWorld world = world;
    private readonly MapColliderBoundariesConfig mapCollider = mapCollider;
    private readonly SimplePool characterSceneObjectPool = characterSceneObjectPool;
    private readonly BehaviourTreePool behaviourTreePool = behaviourTreePool;
    private readonly DungeonId dungeonId = dungeonId;

    /// <summary>Spawns into the same battle as another spawner, without its listeners.</summary>
    protected EntitySpawner(EntitySpawner other, SkillId[] buffSkillIds)
        : this(
            other.world,
            other.ConfigManager,
            other.mapCollider,
            other.Environment,
            other.characterSceneObjectPool,
            other.behaviourTreePool,
            other.dungeonId,
            buffSkillIds
        ) { }

    /// <summary>Raised for every entity before it is ready.</summary>
    public event EventHandler<EntitySpawnEventArgs>? EntitySpawnEventHandler;

    protected ConfigManager ConfigManager { get; } = configManager;
    protected Skills.Environment Environment { get; } = environment;

    public override Promise<Entity> SpawnEntity(
        CharacterId id,
        int level,
        float spawnX,
        float spawnY,
        SpawnSource source,
        Direction facing,
        int[] pool,
        string entityGroup
    )
    {
        // An unknown id throws here, before anything is created, and not through the returned
        // promise.
        if (!ConfigManager.GetConfig<HeroAndMonsterConfig>().FindBasicStats(id, out var stats))
            throw new KeyNotFoundException($"EntitySpawner: Cannot find basic stats for character id '{id}' from HeroAndMonsterConfig");

        // Nodes name heights above the ground, which may rise. Skills name those of the caster, who may stand lower.
        var place = new Vector3(spawnX, spawnY);
        var ground = mapCollider.ClampPositionToGround(place).Y;
        // With the ground at 2, a dungeon node's spawnY of 1 gives 3, while a skill's spawnY of 1
        // is raised to 2 and one of 5 stays 5.
        place.Y = source == SpawnSource.Dungeon_System ? ground + spawnY : MathF.Max(spawnY, ground);
        var args = new TemplateArgs();
        args.SetEntry(TemplateArgsName.Position, place);
        args.SetEntry(TemplateArgsName.CharacterId, id);
        args.SetEntry(TemplateArgsName.Level, level);
        args.SetEntry(TemplateArgsName.SpawnSkillLevelPool, pool);
        args.SetEntry(TemplateArgsName.MapColliderBoundaries, mapCollider);
        args.SetEntry(TemplateArgsName.PromiseWorld, world);
        args.SetEntry(TemplateArgsName.SkillComponent_Environment, Environment);
        args.SetEntry(TemplateArgsName.ConfigManager, ConfigManager);
        args.SetEntry(TemplateArgsName.DungeonId, dungeonId);
        args.SetEntry(TemplateArgsName.Group, entityGroup);
        args.SetEntry(TemplateArgsName.EntityType, EntityType.Creature);
        // A saved hero's spawner replaces this entry with the general one. Otherwise whatever the
        // hero summons would pass through the hero's own AppendSpecificArgs and receive the hero's
        // stats.
        args.SetEntry(TemplateArgsName.EntitySpawner, this);
        args.SetEntry(TemplateArgsName.SpawnSource, source);
        args.SetEntry(TemplateArgsName.CharacterSceneObjectPool, characterSceneObjectPool);
        args.SetEntry<HashSet<int>>(TemplateArgsName.PlayStyle, [stats.defaultPlayStyle]);
        args.SetEntry(TemplateArgsName.BehaviourTreePool, behaviourTreePool);
        args.SetEntry<List<(HeroConfig.SkillStats, EquipmentSkillBonusValue)>>(TemplateArgsName.SkillsStatsFromEquipments, []);
        args.SetEntry(TemplateArgsName.InputRunDirection, facing);
        args.SetEntry(TemplateArgsName.BuffSkill, buffSkillIds);
        args.SetEntry(TemplateArgsName.AiTag, true);
        // Has to follow the defaults above, since subclasses set some of the same names again:
        // HeroSpawner turns AiTag off, and SavedHeroSpawner gives the weapon's styles as
        // PlayStyle.
        AppendSpecificArgs(args);
        return Spawn(args, stats, facing);
    }

    /// <summary>The unique id that the next entity is to have; none takes the next free one.</summary>
    protected virtual uint? ShowEntityUniqueId() => null;

    /// <summary>Adds the arguments specific to this spawner's characters.</summary>
    protected virtual void AppendSpecificArgs(TemplateArgs args) => args.SetEntry(TemplateArgsName.EntityTag, EntityTag.None);

    private Promise<Entity> Spawn(TemplateArgs args, HeroConfig.BasicStats stats, Direction facing)
    {
        var entity = world.CreateEntity(ShowEntityUniqueId(), stats.ShowTemplateName(), args);
        var ready = entity.GetComponent<EntityCreationPromiseComponent>()!.Promise;
        // Groups on the list still get the facing as InputRunDirection, but it is not forced on
        // them once they are ready.
        if (!facingControlledBySkill.Contains(stats.groupId))
            ready.Then(created => Face(created, facing), _ => { });
        // Raised after the facing is queued, so that handler is registered ahead of those the
        // listeners add to the same promise.
        EntitySpawnEventHandler?.Invoke(this, new(entity, ready, stats));
        return ready;
    }

    private static void Face(Entity entity, Direction facing)
    {
        var movement = entity.GetComponent<MovementComponent>()!;
        // Looking and moving directions are set together so that the two agree from the start.
        movement.FacingDirection = facing;
        movement.MovingDirection = facing.ToNormalizedVector2();
    }
}
