/*
 * Turns a DungeonConfig into a DungeonLogic whose parts share one environment. CreateDungeon walks
 * the configuration and lets DungeonKinds construct the named parts, while waves, challenges and
 * spawners are created directly. The longer constructor also subscribes to creation, death and
 * spawn events and copies them into the environment, from which goals, losing conditions and
 * triggers can read the state of the battle.
 */
namespace Vitrail.Battle.Dungeons;

/// <summary>Builds the <see cref="DungeonLogic"/> of a battle and keeps its environment informed about the entity world.</summary>
public sealed class DungeonFactory(DungeonConfig dungeonConfig, DefaultDungeonEnvironment environment, ConfigManager configManager)
{
    private readonly DungeonConfig dungeonConfig = NotNullReference.Require(dungeonConfig);
    private readonly HeroAndMonsterConfig heroAndMonsterConfig = NotNullReference.Require(configManager).GetConfig<HeroAndMonsterConfig>();

    /// <summary>
    /// Creates the environment itself and subscribes to the entity events. The primary constructor
    /// subscribes to nothing, so its caller has to keep the environment informed.
    /// </summary>
    public DungeonFactory(
        DungeonConfig dungeonConfig,
        EntitySpawner spawner,
        IReadOnlyList<(int Id, SceneObject Gate)> gateAndId,
        DamageSystem damageSystem,
        PromiseWorld world,
        ConfigManager configManager
    )
        : this(dungeonConfig, new DefaultDungeonEnvironment(spawner, gateAndId), configManager)
    {
        NotNullReference.Require(damageSystem).EntityDeathEventHandler_Late += OnEntityDeath;
        // The lambda carries damageSystem along, because the characters made in OnEntityCreation
        // need it and the factory has no field for it.
        world.EntityCreationEventHandler += (_, creation) => OnEntityCreation(creation, damageSystem);
        spawner.EntitySpawnEventHandler += OnEntitySpawn;
    }

    public DefaultDungeonEnvironment DefaultEnvironment { get; } = environment;

    /// <summary>The logic is not started.</summary>
    public DungeonLogic CreateDungeon()
    {
        var dungeon = new DungeonLogic();
        // Added first, so in each tick the environment's time moves on before the stage, which
        // StartUp appends later, is updated.
        dungeon.AddComponent(new EnvironmentComponent(DefaultEnvironment));
        // Stages, gates and activators are matched by position in DungeonLogic, so all three loops
        // must keep the configured order.
        foreach (var stage in dungeonConfig.StageList)
            dungeon.AddStage(CreateStage(stage));
        foreach (var gate in dungeonConfig.ShowGateList)
            dungeon.AddGate(Create<GateController>(gate));
        foreach (var activator in dungeonConfig.StageActivatorList)
            dungeon.AddStageActivator(Create<StageActivator>(activator));
        return dungeon;
    }

    private DefaultStage CreateStage(StageConfig config)
    {
        var stage = new DefaultStage(DefaultEnvironment);
        foreach (var goal in config.GoalList)
            stage.AddGoal(Create<Goal>(goal));
        foreach (var condition in config.LosingConditionList)
            stage.AddLosingCondition(Create<LosingCondition>(condition));
        // Wave orders are 1-based: index 0 becomes wave 1.
        foreach (var (index, wave) in config.WaveList.Index())
            stage.AddWave(CreateWave(wave, index + 1));
        return stage;
    }

    private DefaultWaveLogic CreateWave(WaveConfig config, int order)
    {
        var wave = new DefaultWaveLogic(order);
        foreach (var challenge in config.ChallengeList)
            wave.AddChallenge(new DefaultChallenge(Create<Trigger>(challenge.StartTrigger), CreateSpawnOverTime(challenge.SpawnConfig)));
        return wave;
    }

    private SpawnOverTime CreateSpawnOverTime(SpawnConfig config)
    {
        var spawn = new SpawnOverTime(DefaultEnvironment, dungeonConfig.Map, heroAndMonsterConfig);
        // Must come before the spawner is used, since its fields are empty until the cookies are
        // read.
        spawn.SetCookies(config.CookiesList);
        return spawn;
    }

    private T Create<T>(KindConfig config) => DungeonKinds.Create<T>(config, DefaultEnvironment);

    private void OnEntityCreation(EntityCreationEventArg creation, DamageSystem damageSystem)
    {
        // Creatures without a tag component are skipped as well, since they cannot be told apart
        // as hero or second player.
        if (creation.EntityType != EntityType.Creature || creation.Entity.GetComponent<EntityTagComponent>() is not { } tag)
            return;

        if (tag.IsMainCharacter)
            DefaultEnvironment.SetHero(new DefaultDungeonCharacter(creation.Entity, damageSystem));
        else if (tag.IsPlayer2)
            DefaultEnvironment.SetPlayer2(new DefaultDungeonCharacter(creation.Entity, damageSystem));
    }

    private void OnEntityDeath(object? sender, EntityDeathEventArgs death)
    {
        // Requires a SkillComponent on the entity, which supplies the character id.
        var id = death.Entity.GetComponent<SkillComponent>()!.CharacterId;
        // Passes on the same UniqueId by which SpawnOverTime recognises its own monsters.
        DefaultEnvironment.AddDeadMonster(
            new EntityMonster((float)Clock.SinceSceneLoad, id, death.Entity.UniqueId),
            spawnedByOthers: false
        );
    }

    private void OnEntitySpawn(object? sender, EntitySpawnEventArgs spawn)
    {
        // Entities of GROUP_A do not count as spawned monsters.
        if (spawn.Entity.Group == EntityGroup.GROUP_A)
            return;

        // Registered before the creation has finished, so a monster still on its way is already
        // counted; a failed creation takes the entry back.
        DefaultEnvironment.AddSpawnedMonster(spawn.UniqueId, spawn.BasicStats);
        spawn.EntityPromise.Catch(_ => DefaultEnvironment.RemoveSpawnedMonster(spawn.UniqueId));
    }
}
