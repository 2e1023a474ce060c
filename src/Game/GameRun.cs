using Vitrail.Foundation.Gizmos;

namespace Vitrail;

/// <summary>What a run of the game is given from outside.</summary>
public sealed record GameRunOptions
{
    /// <summary>The folder that holds pictures, tables, texts and sounds.</summary>
    public required string ContentFolder { get; init; }

    /// <summary>The folder for settings, saves and the log; made when it is missing.</summary>
    public required string DataFolder { get; init; }

    /// <summary>Where dates and time zones come from. The default stands still, so that no test or tool depends on the real date.</summary>
    public TimeProvider TimeProvider { get; init; } = new TourClock();

    /// <summary>The first seed of the shared generator; another one each time unless given.</summary>
    public int? Seed { get; init; }

    /// <summary>The device language, used if the player has not chosen one.</summary>
    public SystemLanguage Language { get; init; } = SystemLanguage.English;

    /// <summary>Warnings and errors go to the console as well as to the log file.</summary>
    public bool LogToConsole { get; init; } = true;

    /// <summary>The backend of all online features; without one there is no connection.</summary>
    public IServerFunctions? Server { get; init; }

    /// <summary>The platform services; without them the game starts as for a tool.</summary>
    public PlatformServices? Services { get; init; }

    /// <summary>Outlines over the world what movement and skills test.</summary>
    public bool ShowsGizmos { get; init; }

    /// <summary>Enables the developers' panels, keys and switches.</summary>
    public bool IsDeveloper { get; init; }

    /// <summary>Registers scenes and templates of other assemblies before the first scene loads.</summary>
    public Action? RegisterExtraScenes { get; init; }

    /// <summary>The scene that the run opens with, if any.</summary>
    public string? FirstScene { get; init; } = EntryScene.SceneName;
}

/// <summary>One run of the whole game, with a window or without.</summary>
public sealed class GameRun : IDisposable
{
    private readonly EngineRun engine;
    private readonly IDisposable folderLock;

    private GameRun(EngineRun engine, IDisposable folderLock) => (this.engine, this.folderLock) = (engine, folderLock);

    /// <summary>Throws an <see cref="IOException"/>, and changes no file, if another game uses the data folder.</summary>
    public static GameRun Start(GameRunOptions options)
    {
        var folderLock = DataFolderLock.Acquire(options.DataFolder);
        try
        {
            return new(StartEngine(options), folderLock);
        }
        catch
        {
            folderLock.Dispose();
            throw;
        }
    }

    private static EngineRun StartEngine(GameRunOptions options)
    {
        var engine = EngineRun.Start(
            new()
            {
                ContentFolder = options.ContentFolder,
                DataFolder = options.DataFolder,
                TimeProvider = options.TimeProvider,
                Seed = options.Seed ?? Environment.TickCount,
                // The backend draws arena opponents from the user id, which contains the device id.
                DeviceId = options.Seed?.ToString("x32"),
                Language = options.Language,
                LogToConsole = options.LogToConsole,
            }
        );
        try
        {
            if (options.Server is { } server)
                Service.Set(server);
            if (options.Server?.Memory is { } memory)
                Service.Set(memory);
            if (options.Services is { } services)
                Service.Set(services);
            GizmosDrawer.IsShown = options.ShowsGizmos;
            DeveloperMode.IsOn = options.IsDeveloper;
            GameLayers.Define();
            GameControls.Define();
            GameTypes.Define();
            PlaceShapes.Define();
            Localization.Define();
            Templates.RegisterAll(typeof(GameLayers).Assembly);
            Templates.RegisterAll(typeof(GameRun).Assembly);
            Scenes.Register(EntryScene.SceneName, EntryScene.Build);
            Scenes.Register(nameof(SceneName.Loading), LoadingScene.Build);
            Scenes.Register(nameof(SceneName.Title), TitleScene.Build);
            Scenes.Register(nameof(SceneName.Main), MainContextView.BuildScene);
            Scenes.Register(nameof(SceneName.CharacterSelection), CharacterSelectionContextView.BuildScene);
            Templates.AddSource(CharacterTemplates.Build);
            Templates.AddSource(MapColliders.Build);
            Templates.AddSource(SpawnerTemplates.Build);
            Templates.AddSource(CostumeTemplates.Build);
            DungeonScene.Register();
            Scenes.Register(PracticeRoom.SceneName, PracticeRoom.Build);
            DeveloperScenes.Register();
            options.RegisterExtraScenes?.Invoke();
            OpenFirstScene(options.FirstScene);
            return engine;
        }
        catch
        {
            engine.Dispose();
            throw;
        }
    }

    private static void OpenFirstScene(string? name)
    {
        if (DeveloperScenes.Contains(name))
        {
            DeveloperScenes.OpenAfterStart(name!);
            name = EntryScene.SceneName;
        }
        if (name == null)
            return;
        if (!Scenes.IsKnown(name))
            throw new ArgumentException($"There is no scene \"{name}\"");
        Scenes.Load(name);
        if (name == EntryScene.SceneName)
            ReadTables();
    }

    /// <summary>They are ready when the window is.</summary>
    private static void ReadTables()
    {
        var tables = new ConfigManager();
        tables.ReadAhead(ResourceContext.Dungeon);
        Service.Set(tables);
    }

    /// <summary>Plays one frame that took the given number of real seconds.</summary>
    public void Step(double realSeconds = 1 / 60.0) => engine.Step(realSeconds);

    /// <summary>Ends the run; the game receives the quit event and saves.</summary>
    public void Dispose()
    {
        using (folderLock)
            engine.Dispose();
    }
}
