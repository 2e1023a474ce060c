/*
 * Runs the game with its real tables around an empty scene, so that derived tests can spawn
 * entities into a world of their own. The constructor starts the game, loads the empty scene and
 * the tables, and only then makes the world and the map that Spawner passes on. Tests create
 * entities through the spawners, advance with Steps and look at Errors.
 */
namespace Vitrail.Game.Tests;

/// <summary>A run of the game with the real tables and an empty battle in the practice yard.</summary>
public abstract class BattleRun : IDisposable
{
    private const string EmptyBattle = nameof(EmptyBattle);

    private readonly DirectoryInfo data = Directory.CreateTempSubdirectory("vitrail");
    private readonly GameRun game;

    protected BattleRun()
    {
        game = GameRun.Start(
            new()
            {
                ContentFolder = GameFolders.FindContent(),
                DataFolder = data.FullName,
                Seed = 1,
                LogToConsole = false,
                FirstScene = null,
            }
        );
        Scenes.Register(EmptyBattle, () => []);
        Scenes.Load(EmptyBattle);
        game.Step();
        // Listens only from here, so errors from loading the tables count, but those of the start
        // and the first step do not.
        Log.Written += Note;
        // Loading instantly has to resolve the promise within this call, as no frame runs to
        // complete it.
        Assert.True(ConfigManager.Init(ResourceContext.Dungeon, ResourceLoadMode.Instantly).IsResolved);
        SkillLibrary.IgnoreFiles();
        World = new();
        Map = Templates.Instantiate(Templates.Find("Maps/Map0/TerrainCollider/PracticeYard")!).Get<MapColliderBoundariesConfig>()!;
    }

    protected ConfigManager ConfigManager { get; } = new();
    protected PromiseWorld World { get; }
    protected MapColliderBoundariesConfig Map { get; }
    protected SimplePool Pool { get; } = new("Bodies");
    protected List<string> Errors { get; } = [];
    protected virtual DungeonId DungeonId => new(4, 1, Difficulty.Normal);

    protected EntitySpawner Spawner(string? battle = null) =>
        new(World, ConfigManager, Map, new StubEnvironment(), Pool, new(), battle == null ? DungeonId : new(battle), []);

    protected PetSpawner PetSpawner(MainCharacterData hero) => new(Spawner(), hero);

    protected static Promise<Entity> Spawn(EntitySpawner spawner, string id, float x = 0, string group = EntityGroup.GROUP_B) =>
        spawner.SpawnEntity(new(id), 1, x, 0, SpawnSource.Dungeon_System, Direction.Left, [1], group);

    protected void Steps(int frames)
    {
        // The game steps first and then the entity world by the same 1/60 second, with LateUpdate
        // after Update.
        for (; frames > 0; frames--)
        {
            game.Step();
            World.EntityWorld.Update(1 / 60f);
            World.EntityWorld.LateUpdate();
        }
    }

    public void Dispose()
    {
        // The log outlives this run, so a handler left behind would go on collecting entries from
        // later tests.
        Log.Written -= Note;
        game.Dispose();
        data.Delete(recursive: true);
        GC.SuppressFinalize(this);
    }

    private void Note(LogEntry entry)
    {
        if (entry.Level >= LogLevel.Error)
            Errors.Add(entry.Text);
    }
}
