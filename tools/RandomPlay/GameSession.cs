using Vitrail.Backend;

namespace Vitrail.RandomPlay;

/// <summary>The game on a save folder and a clock of its own, closed and started again at will.</summary>
internal sealed class GameSession(System.Random random) : IDisposable
{
    private const double SecondsPerFrame = 1 / 30.0;
    private const int MaxFramesUntilTitle = 6000;

    /// <summary>Otherwise a video is a break that can only be closed early, and nothing that it pays for is tried.</summary>
    private const double ShareOfShortBreaks = 0.8;

    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("vitrail");
    private GameRun? game;
    private volatile bool isKilled;

    /// <summary>A hero has been chosen, no battle runs and no tutorial leads the way.</summary>
    public static bool IsInLobby =>
        !IsAtTitle
        && !Get<PopupManager>().FirstSelectCharacter
        && Logic.instance is not DungeonLogicBehaviour
        && Scenes.FindFirst<TutorialPopup>() is not { IsActive: true };

    public static bool IsAtTitle => Scenes.FindFirst<TitleSceneView>() != null;

    public static IEnumerable<AbsPopup> OpenPopups => Scenes.FindAll<AbsPopup>().Where(popup => popup.IsActive);

    /// <summary>All that is open, without what comes and goes by itself.</summary>
    public static IEnumerable<Type> OpenScreens =>
        OpenPopups.Select(popup => popup.GetType()).Except([typeof(TooltipPopup), typeof(AchivementUnlockNotifyPopup)]);

    public static string ScreenName => string.Join('+', OpenScreens.Select(screen => screen.Name));

    public static MainCharacterData? Hero => GameContext.Latest.InjectionBinder.Find<MainCharacterData>();

    public TourClock Time { get; } = new();
    public int Frame { get; private set; }

    /// <summary>From now on nothing is written, and what the game logs says nothing about it.</summary>
    public bool IsKilled
    {
        get => isKilled;
        set => isKilled = value;
    }

    public event Action<LogEntry>? Logged;

    /// <summary>Raised after each frame, but not while the game starts.</summary>
    public event Action? Stepped;

    public static T Get<T>() => GameContext.Latest.InjectionBinder.GetInstance<T>();

    public void Start()
    {
        IsKilled = false;
        var services = LocalServices.Create();
        if (random.NextDouble() < ShareOfShortBreaks)
            ((LocalAds)services.Ads!).BreakSeconds = 0;
        game = GameRun.Start(
            new()
            {
                ContentFolder = GameFolders.FindContent(),
                DataFolder = folder.FullName,
                TimeProvider = Time,
                Seed = random.Next(),
                Server = new LocalFunctions(),
                Services = services,
                LogToConsole = false,
            }
        );
        Log.Written += OnLogged;
        Application.OpenLinksWith(_ => true);
        // How long that takes depends on the machine, so that these frames must not count.
        for (var left = MaxFramesUntilTitle; left > 0 && !IsAtTitle; left--)
            game.Step(SecondsPerFrame);
    }

    public void Stop()
    {
        game?.Dispose();
        Log.Written -= OnLogged;
    }

    public void Step(int frames = 1)
    {
        for (var end = Frame + frames; Frame < end; Frame++)
        {
            Time.Advance(TimeSpan.FromSeconds(SecondsPerFrame));
            game!.Step(SecondsPerFrame);
            Stepped?.Invoke();
        }
    }

    public void Dispose()
    {
        Stop();
        folder.Delete(recursive: true);
    }

    private void OnLogged(LogEntry entry)
    {
        if (!IsKilled)
            Logged?.Invoke(entry);
    }
}
