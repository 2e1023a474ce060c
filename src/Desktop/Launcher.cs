using System.Runtime.InteropServices;
using Raylib_cs;
using Vitrail.Backend;
using Vitrail.Battle;
using Vitrail.Bot;
using Vitrail.Engine;
using Vitrail.Shell;
using Vitrail.Showroom;

namespace Vitrail.Desktop;

/// <summary>Puts a window around a run of the game, for a player or for a tour.</summary>
internal static class Launcher
{
    public static string TourUsage => Tour.Usage(FightStep.Kind);

    public static int RunGame(Options options)
    {
        GameRun? game = null;
        GameWindow? window = null;
        SoundDevice? sound = null;
        IDisposable? sessionEnd = null;
        try
        {
            var folder = options.DataFolder ?? GameFolders.Data;
            StartupProfile.Begin(folder);
            Start(options, folder, out game, out window);
            Application.UseClipboard(Raylib.GetClipboardText_, Raylib.SetClipboardText);
            using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, RequestQuit);
            using var termination = PosixSignalRegistration.Create(PosixSignal.SIGTERM, RequestQuit);
            using var closedTerminal = PosixSignalRegistration.Create(PosixSignal.SIGHUP, RequestQuit);
            if (OperatingSystem.IsWindows())
                sessionEnd = new SessionEnd();
            if (!options.IsSilent)
                sound = new();
            var player = new FrameRunner(game.Step, new WindowDevice());
            var isStarting = true;
            while (!window.IsClosed && !Application.QuitRequested)
            {
                window.FeedEvents();
                window.FeedInput();
                PlayFrames(game, player, window.ReadElapsedSeconds());
                sound?.Sync();
                window.WaitWhileMinimised();
                if (isStarting && Scenes.ActiveName != EntryScene.SceneName)
                {
                    StartupProfile.End();
                    // Not earlier: two threads that compile slow each other down, and the title would come later.
                    BattleWarmUp.CompileInBackground();
                    isStarting = false;
                }
            }
            return 0;
        }
        catch (Exception error)
        {
            Log.Info($"The game had to end: {error}");
            var message =
                game == null
                    ? $"Vitrail can't start: {error.Message}"
                    : $"Vitrail had to end: {error.Message}. More is written in {Log.FilePath}";
            Console.Error.WriteLine(message);
            window ??= new(options);
            window.ShowFatalError(message);
            return 1;
        }
        finally
        {
            // Must run before the window closes: quit listeners may still use it.
            game?.Dispose();
            sessionEnd?.Dispose();
            sound?.Dispose();
            window?.Dispose();
        }
    }

    /// <summary>
    /// Opens the window on this thread while another starts the game and plays the first frames: both are slow, and neither needs the other.
    /// </summary>
    /// <param name="game">Also set when a frame or the window throws, so that the game can end properly.</param>
    /// <param name="window">Also set when the game throws, so that the error can be shown in it.</param>
    private static void Start(Options options, string folder, out GameRun game, out GameWindow window)
    {
        // Fewer than the loading screen lasts, so that the player misses nothing. In the window each would wait for the screen.
        const int hiddenFrames = 12;
        GameRun? started = null;
        var starting = Task.Run(() =>
        {
            started = GameRun.Start(RunOptions(options, folder) with { Language = options.Language ?? DeviceLanguage.Read() });
            for (var frame = 0; frame < hiddenFrames; frame++)
                started.Step();
        });
        try
        {
            window = new(options);
        }
        finally
        {
            Task.WaitAny(starting);
            game = started!;
        }
        starting.GetAwaiter().GetResult();
    }

    /// <summary>Much of the game counts frames, so on a slow screen it plays several for each that is shown.</summary>
    private static void PlayFrames(GameRun game, FrameRunner player, double seconds)
    {
        const int maxAtOnce = 3;
        var frames = Math.Clamp(Numbers.Round(seconds * Clock.TargetFramesPerSecond), 1, maxAtOnce);
        for (var i = 1; i < frames; i++)
            game.Step(seconds / frames);
        player.Play(seconds / frames);
    }

    /// <param name="path">A tour, or a folder of tours.</param>
    public static int RunTours(Options options, string path)
    {
        if (!Directory.Exists(path))
            return RunTour(options, path) ? 0 : 1;
        var files = Directory.GetFiles(path, "*.tour");
        var passed = files.Order().Count(file => RunTour(options, file));
        Console.WriteLine($"{passed} of {files.Length} tours passed");
        return passed == files.Length ? 0 : 1;
    }

    /// <summary>Plays a tour as fast as the machine can, with settings, saves and a calendar of its own.</summary>
    private static bool RunTour(Options options, string file)
    {
        var tour = Engine.Tour.Read(file, FightStep.Kind);
        var pictures = Path.GetFullPath(Path.Combine("pictures", options.Language is { } language ? $"{tour.Name}-{language}" : tour.Name));
        var ownData = options.DataFolder == null ? Directory.CreateTempSubdirectory("vitrail") : null;
        try
        {
            var clock = new TourClock();
            using var game = GameRun.Start(
                RunOptions(options, options.DataFolder ?? ownData!.FullName) with
                {
                    TimeProvider = clock,
                    Seed = 1,
                    Language = options.Language ?? SystemLanguage.English,
                    LogToConsole = false,
                }
            );
            if (tour.IsMeasuring)
                BattleWarmUp.CompileInBackground();
            using var window = options.IsHeadless ? null : new GameWindow(options, isHurried: true);
            Action<int, int> resize = window == null ? Screen.SetSize : window.Resize;
            if (window == null && options.Size is var (width, height))
                resize(width, height);
            tour.Play(
                new()
                {
                    Player = new(Step, window == null ? new SoftwareDevice() : new WindowDevice()),
                    Clock = clock,
                    PictureFolder = pictures,
                    KeepsPictures = options.KeepsPictures,
                    Print = Console.WriteLine,
                    Resize = resize,
                    Translate = new TourTexts().Translate,
                }
            );
            Console.WriteLine(options.KeepsPictures ? $"{file} passed; its pictures are in {pictures}" : $"{file} passed");
            return true;

            void Step(double seconds)
            {
                if (window is { IsClosed: true })
                    throw new TourException("the window was closed");
                window?.FeedEvents();
                game.Step(seconds);
            }
        }
        catch (TourException failure)
        {
            Console.Error.WriteLine(failure.Message);
            return false;
        }
        finally
        {
            ownData?.Delete(recursive: true);
        }
    }

    private static GameRunOptions RunOptions(Options options, string dataFolder) =>
        new()
        {
            ContentFolder = FindContent(options),
            DataFolder = dataFolder,
            TimeProvider = TimeProvider.System,
            Server = new LocalFunctions { IsReachable = !options.IsOffline },
            Services = LocalServices.Create(),
            ShowsGizmos = options.ShowsGizmos,
            IsDeveloper = options.IsDeveloper,
            RegisterExtraScenes = options.IsDeveloper || options.TourFile != null ? RegisterShowroom : null,
            FirstScene = options.FirstScene ?? EntryScene.SceneName,
        };

    /// <summary>A method of its own, so that a player's run never loads the assembly.</summary>
    private static void RegisterShowroom() => ShowroomScenes.Register();

    private static string FindContent(Options options)
    {
        if (options.ContentFolder is not { } folder)
            return GameFolders.FindContent();
        return Directory.Exists(folder) ? folder : throw new DirectoryNotFoundException($"There is no folder {folder}");
    }

    /// <summary>The game must also be saved when the user logs out.</summary>
    private static void RequestQuit(PosixSignalContext signal)
    {
        signal.Cancel = true;
        Application.Quit();
    }
}
