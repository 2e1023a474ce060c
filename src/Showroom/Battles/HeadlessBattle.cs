namespace Vitrail.Showroom;

/// <summary>
/// The whole game without a window, for tests and tools. It starts at the title and enters battles as the game does:
/// <code>
/// using var battle = new HeadlessBattle();
/// battle.Enter(new("4_1_Normal"), BattleLauncher.CreateHero(groupId: 2));
/// battle.StepUntil(() => battle.Monsters.Count > 0);
/// </code>
/// </summary>
public sealed class HeadlessBattle : IDisposable
{
    private const int FramesPerSecond = 60;

    private readonly DirectoryInfo data = Directory.CreateTempSubdirectory("vitrail");

    /// <param name="configure">Changes the options, for example the seed, the server or the content folder.</param>
    public HeadlessBattle(Func<GameRunOptions, GameRunOptions>? configure = null)
    {
        var options = new GameRunOptions
        {
            ContentFolder = GameFolders.FindContent(),
            DataFolder = data.FullName,
            Seed = 1,
            LogToConsole = false,
        };
        Game = GameRun.Start(configure?.Invoke(options) ?? options);
        Log.Written += Record;
        StepUntil(() => Scenes.FindFirst<TitleSceneView>() != null);
    }

    public GameRun Game { get; }

    /// <summary>Everything that was logged as an error.</summary>
    public List<string> Errors { get; } = [];

    public DungeonLogicBehaviour Driver =>
        (DungeonLogicBehaviour?)Logic.instance ?? throw new InvalidOperationException("No battle is running");
    public Entity Hero => Driver.EntityToControl!;
    public DefaultUserInput HeroInput => (DefaultUserInput)Hero.GetComponent<HeroStateMachineComponent>()!.UserInput;
    public DungeonResult Result => Driver.dungeonLogic.Result;

    /// <summary>The living enemies, without hazards and pick-ups.</summary>
    public List<Entity> Monsters => FoesOf(Hero, Driver);

    /// <summary>The battle stands and the loading screen is gone.</summary>
    public bool IsRunning => Logic.instance?.EntityToControl != null && !Get<SceneLoader>().IsLoading;

    /// <summary>A binding of the battle, or of the scene that is open instead.</summary>
    public T Get<T>(object? name = null) => GameContext.Latest.InjectionBinder.GetInstance<T>(name);

    /// <summary>Returns when the loading screen is gone. Throws if the battle cannot be loaded.</summary>
    /// <param name="hero">By default a new first hero.</param>
    public void Enter(DungeonId id, MainCharacterData? hero = null, EnterDungeonFrom? from = null, MainCharacterData? opponent = null)
    {
        BattleLauncher.Enter(id, hero ?? BattleLauncher.CreateHero(), from, opponent);
        StepUntil(() => IsRunning);
    }

    public void Step(int frames = 1)
    {
        for (var frame = 0; frame < frames; frame++)
            Game.Step();
    }

    /// <summary>Throws, with the errors logged so far, if the condition does not become true in time.</summary>
    public void StepUntil(Func<bool> condition, float maxSeconds = 20)
    {
        for (var frame = 0; !condition(); frame++)
        {
            if (frame >= maxSeconds * FramesPerSecond)
                throw new TimeoutException(
                    $"The condition was not met within {maxSeconds} s.\n{string.Join('\n', Errors.Distinct().Take(10))}"
                );
            Game.Step();
        }
    }

    /// <summary>Queues a hit that takes all of the target's health.</summary>
    public void Kill(Entity target, Entity? killer = null) => DieSystem.Kill(target, killer ?? Hero);

    public static List<Entity> FoesOf(Entity hero, DungeonLogicBehaviour driver) =>
        BattleUtils.GetTargetsByGroup(hero, driver.World, Battle.AI.TargetGroup.OPPONENT_TEAM).FindAll(BattleUtils.IsAlive);

    public void Dispose()
    {
        Log.Written -= Record;
        Game.Dispose();
        data.Delete(recursive: true);
    }

    private void Record(LogEntry entry)
    {
        if (entry.Level >= LogLevel.Error)
            Errors.Add(entry.Text);
    }
}
