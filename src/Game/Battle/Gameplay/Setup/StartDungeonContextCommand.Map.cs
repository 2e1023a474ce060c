/*
 * Builds the map and the rules of a dungeon in two asynchronous steps. InitMapVisual finds the
 * node, loads its four parts and fills the fields for layout, camera and colliders.
 * InitDungeonLogic must come after it: it hands those fields to the driver, creates the gates and
 * starts the dungeon logic. From then on the logic's events lead back here, to protect the hero
 * and to dispatch the win or lose signal.
 */
using Vitrail.Battle.Dungeons;
using DungeonConfig = Vitrail.Configuration.DungeonConfig;

namespace Vitrail.Battle;

// The steps that build the map and its rules.
public sealed partial class StartDungeonContextCommand
{
    /// <summary>
    /// Distance along X that stays open between the hero's start and the left edge once the first
    /// stage is closed.
    /// </summary>
    private const float RoomBehindStart = 4;

    private DungeonConfig.Node node;
    private DungeonSpawnConfig dungeonSpawnConfig;
    private SceneObject cameraSceneObject;
    private MapColliderBoundariesConfig mapCollider;

    [Inject]
    private OnWinSignal OnWinSignal { get; set; }

    [Inject]
    private OnLoseSignal OnLoseSignal { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    /// <summary>
    /// Needs mapCollider, because the configured location is clamped to the ground before the gate
    /// is placed there.
    /// </summary>
    private Promise<SceneObject> CreateGate(DungeonSpawnConfig.Gate record) =>
        ResourceLoaderPromise
            .Load<SceneObject>(record.templatePath, ResourceContext.Dungeon, ResourceLoadMode.Async)
            .Then(template =>
            {
                var gate = Templates.Instantiate(template!);
                gate.Transform.Position = mapCollider.ClampPositionToGround(record.location);
                return gate;
            });

    private Promise InitMapVisual()
    {
        node = ConfigManager.GetConfig<DungeonConfig>().FindNode(DungeonId);
        InjectionBinder.BindValue(node);
        // The four loads are started one after another without waiting, so they overlap. The
        // continuation runs when all have resolved, which is why it can read each Value; if one
        // fails, nothing is instantiated.
        var spawner = LoadSpawnConfig();
        var camera = DungeonTemplateConfigLoader.LoadCameraTemplate(DungeonId.MapId, node.camera);
        var terrain = DungeonTemplateConfigLoader.LoadTerrainTemplate(DungeonId.MapId, node.terrain);
        var terrainCollider = DungeonTemplateConfigLoader.LoadTerrainColliderTemplate(DungeonId.MapId, node.terrainCollider);
        return Promise
            .All(spawner, camera, terrain, terrainCollider)
            .Then(() =>
            {
                InjectionBinder.BindValue(dungeonSpawnConfig = spawner.Value);
                cameraSceneObject = Templates.Instantiate(camera.Value);
                InjectionBinder.BindValue(Templates.Instantiate(terrain.Value), DungeonContextInjectionName.MapTerrain);
                mapCollider = Templates.Instantiate(terrainCollider.Value).Get<MapColliderBoundariesConfig>()!;
                // Comes last, as it reads the layout and moves both the camera bounds and the
                // collider set above.
                CloseFirstStage();
            });
    }

    /// <summary>No gate stands behind the hero's start, and foes who retreat would draw him far back from the first one.</summary>
    private void CloseFirstStage()
    {
        var (layout, view) = (dungeonSpawnConfig.configObject, cameraSceneObject.Get<CameraBounds>()!);
        // With the hero at 10 and the left bound at 0, the surplus is 10 - 4 - 0 = 6, and the edge
        // moves to 6, four behind the hero. With the hero at 3 it is -1, and the edge stays, since
        // the bound is never moved outwards.
        var surplus = layout.heroPosition.X - RoomBehindStart - view.Left;
        if (layout.gates.Count == 0 || surplus <= 0)
            return;
        view.Left += surplus;
        // The wall moves by the same amount as the camera bound, so the hero cannot walk out of
        // view on the left.
        mapCollider.left.Transform.Position += new Vector3(surplus, 0);
    }

    /// <summary>
    /// Picks the source of the foes by mode: the last chosen boss and level, the node's own spawner
    /// template, or the waves of a tower room.
    /// </summary>
    private Promise<DungeonSpawnConfig> LoadSpawnConfig()
    {
        if (DungeonId.IsBossMode())
            return DungeonTemplateConfigLoader.LoadSpawnBossMode(
                NewBossModeUtils.LastMonsterId,
                NewBossModeUtils.LastMonsterLevel,
                ConfigManager
            );
        if (!DungeonId.IsBloodTowerMode())
            return DungeonTemplateConfigLoader.LoadSpawnDefault(DungeonId.MapId, node.spawner);

        var (floor, room) = (NewBloodTowerUtils.GetFloorByDungeonId(DungeonId), NewBloodTowerUtils.GetRoomByDungeonId(DungeonId));
        // A room without waves is an error, not an empty battle; the message names the floor and
        // room to look up.
        var waves =
            ConfigManager.GetConfig<NewBloodTowerConfig>().GetSpawnInfo(floor, room)
            ?? throw new KeyNotFoundException($"The tower has no waves for floor {floor}, room {room}");
        return DungeonTemplateConfigLoader.LoadSpawnBloodTower(waves, ConfigManager);
    }

    private Promise InitDungeonLogic()
    {
        // Must precede the gates' continuation, which takes the entity spawner from the driver.
        InitDriver();
        // Index() pairs each gate with its position in the results, counted from 0, and the
        // factory receives that number as the gate's id.
        return Promise<SceneObject>
            .All(dungeonSpawnConfig.configObject.gates.Select(CreateGate))
            .Then(gates => CreateDungeonLogic([.. gates.Index()]));
    }

    private void InitDriver()
    {
        // The driver is a component already present in the scene, so it is found by name and
        // filled rather than created.
        driver = Scenes.Find(DungeonScene.LogicName)!.Get<DungeonLogicBehaviour>()!;
        driver.World = world;
        driver.dungeonSpawnConfig = dungeonSpawnConfig;
        driver.camera = cameraSceneObject;
        driver.mapCollider = mapCollider;
        driver.dungeonContextView = DungeonContextView;
        driver.enterDungeonFrom = GlobalData.GetEnterDungeonFrom();
        driver.player1Controller = player1Controller;
        driver.dungeonId = DungeonId;
        driver.configManager = ConfigManager;
        driver.EntitySpawner = new(
            world,
            ConfigManager,
            mapCollider,
            environment,
            characterPool,
            behaviourTreePool,
            DungeonId,
            buffSkillIds: []
        );
        // Bound after its fields are set, so whoever injects the driver gets it with world, map
        // and spawner in place.
        InjectionBinder.BindValue(driver);
        InjectionBinder.BindValue(driver.EntitySpawner);
    }

    /// <summary>
    /// Runs when all gates exist. The factory's environment is shared by the stage camera and the
    /// driver, and the logic is bound for injection only after it has started and its events are
    /// connected.
    /// </summary>
    private void CreateDungeonLogic(List<(int Id, SceneObject Gate)> gates)
    {
        var config = new DefaultDungeonConfig(DungeonId.MapId, DungeonId.NodeId, dungeonSpawnConfig);
        var factory = new DungeonFactory(config, driver.EntitySpawner, gates, damageSystem, world, ConfigManager);
        var logic = factory.CreateDungeon();
        _ = new StageCameraController(cameraSceneObject.Get<Camera>()!, logic, factory.DefaultEnvironment);
        logic.StartUp();
        logic.Start();
        // Does nothing if no hero is alive at that moment.
        logic.Beaten += ProtectHero;
        logic.DungeonResultEventHandler += OnDungeonResult;
        driver.dungeonEnvironment = factory.DefaultEnvironment;
        InjectionBinder.BindValue(driver.dungeonLogic = logic);
    }

    /// <summary>A shot that is still in the air must not turn a victory into a defeat, or cost a star.</summary>
    private void ProtectHero() =>
        driver
            .LiveHero?.GetComponent<StatsComponent>()!
            .CharacterStats.FindStats(StatsType.IgnoreDamage)!
            .AddModifier(StatsModifierOperator.Addition, 1);

    /// <summary>
    /// Metrics are sent for every result, ahead of the signal; a result other than Completed or
    /// Failed dispatches nothing.
    /// </summary>
    private void OnDungeonResult(object? sender, DungeonResult result)
    {
        SendMetrics();
        if (result == DungeonResult.Completed)
            OnWinSignal.Dispatch();
        else if (result == DungeonResult.Failed)
            OnLoseSignal.Dispatch();
    }

    private void SendMetrics()
    {
        // The frame counter is optional: without its object or component, the statistics go out
        // with default values.
        var frames = Scenes.Find(DungeonScene.FpsCounterName)?.Get<FPSCounter>()?.GetEndGameStatistics() ?? default;
        Metrics.System.SendEndGameStatistics($"{DungeonId.GetDungeonMode()}", frames.minFPS, frames.maxFPS, frames.avgFPS);
    }
}
