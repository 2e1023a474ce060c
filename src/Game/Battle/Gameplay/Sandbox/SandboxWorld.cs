/*
 * Loads the map of one fixed dungeon node, builds an entity world with combat systems on it, and
 * puts a hero and one foe there. Load comes first and resolves with the finished world once the
 * map's templates have arrived; Populate then registers the bodies and spawns both fighters. The
 * hero's unique id is shared by the combat systems and the hero's spawner, so that both mean the
 * same entity.
 */
namespace Vitrail.Battle;

/// <summary>The sandbox's map and entity world, with only the systems that a fight needs.</summary>
public sealed class SandboxWorld
{
    /// <summary>
    /// The fighters start 5 units apart and face each other: the hero at 5 looks right, the foe at
    /// 10 looks left.
    /// </summary>
    private const float HeroStartPosition = 5,
        MonsterStartPosition = 10;

    private static readonly DungeonId Place = new(4, 1, Difficulty.Normal);
    private static readonly CharacterId HeroId = new(1, 1),
        EnemyId = new(1100, 1);

    private readonly SimplePool bodies = new(Logic.SceneName);
    private readonly ConfigManager configManager;
    private readonly uint heroUniqueId;

    private SandboxWorld(ConfigManager configManager, SceneObject camera, MapColliderBoundariesConfig mapCollider)
    {
        this.configManager = configManager;
        Camera = camera;
        // The id is reserved before the hero exists, because the combat systems need it now and
        // Populate spawns him later. World is already there, since property initializers run
        // before the constructor's body.
        heroUniqueId = World.ObtainNextEntityUniqueId();
        var environment = new DefaultEnvironment(
            camera.Get<Camera2D>()!,
            CameraUtils.GetCamera(CameraGroup.UI_1),
            World,
            HeroId,
            bossId: null,
            new GameLoop("", 60),
            mapCollider,
            ScriptableObjectData.WeaponMaterialConfig
        );
        var characters = configManager.GetConfig<HeroAndMonsterConfig>();
        DamageSystem = CombatSystems.AddTo(World, characters, heroUniqueId, environment, CombatContext.PlayMode.Dungeon);
        Spawner = new(World, configManager, mapCollider, environment, bodies, new(), Place, buffSkillIds: []);
    }

    public PromiseWorld World { get; } = new();

    public SceneObject Camera { get; }

    public DamageSystem DamageSystem { get; }

    public EntitySpawner Spawner { get; }

    public static Promise<SandboxWorld> Load(ConfigManager configManager)
    {
        var node = configManager.GetConfig<DungeonConfig>().FindNode(Place);
        return Promise<SceneObject>
            .All([
                DungeonTemplateConfigLoader.LoadCameraTemplate(Place.MapId, node.camera),
                DungeonTemplateConfigLoader.LoadTerrainColliderTemplate(Place.MapId, node.terrainCollider),
                DungeonTemplateConfigLoader.LoadTerrainTemplate(Place.MapId, node.terrain),
            ])
            .Then(templates =>
            {
                // The results keep the order of the list above, so 0 is the camera and 1 the
                // collider; reordering the loads would break these indexes. ToArray runs the lazy
                // Select at once, which also puts the terrain in the scene although no index reads
                // it.
                var parts = templates.Select(template => Templates.Instantiate(template)).ToArray();
                return new SandboxWorld(configManager, parts[0], parts[1].Get<MapColliderBoundariesConfig>()!);
            });
    }

    /// <summary>Spawns the hero and the foe, and resolves with the hero.</summary>
    public Promise<Entity> Populate()
    {
        // The spawner holds this same pool, so both bodies are defined in it before the first
        // spawn.
        foreach (var id in new[] { HeroId, EnemyId })
            bodies.AddDefinition(new(id.StringValue, Templates.Find(CharacterTemplateLoader.ShowPath(id))!));
        var heroData = UserDataUtils.CreateCharacter(HeroId.GroupId, HeroId.SubId, configManager);
        var hero = new HeroSpawner(Spawner, heroData, heroUniqueId, buffSkillIds: []).SpawnEntity(
            HeroId,
            1,
            HeroStartPosition,
            0,
            SpawnSource.Hero,
            Direction.Right,
            [1],
            EntityGroup.GROUP_A
        );
        // The foe's promise ends here and is not part of the result, so the caller must not assume
        // that the foe is present when the hero arrives.
        Spawner
            .SpawnEntity(EnemyId, 1, MonsterStartPosition, 0, SpawnSource.Dungeon_System, Direction.Left, [1], EntityGroup.GROUP_B)
            .Done();
        return hero;
    }
}
