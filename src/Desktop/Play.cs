/*
 * Runs the game in a window in one of two ways and turns the outcome into an exit code. Game loops
 * until the window closes or the application is asked to quit, and plays each round with the time
 * it takes from the window. Tour hands its own Step to the tour, which then decides when and by
 * how many seconds the game moves. Both start the run before they open the window, and both feed
 * window events before the game steps.
 */
using Vitrail.Engine;

namespace Vitrail.Desktop;

/// <summary>Puts a window around a run of the game, for a player or for a tour.</summary>
internal static class Play
{
    private const int FramesPerSecond = 60;

    public static int Game(Options options)
    {
        RaylibLog.Redirect();
        using var game = GameRun.Start(new()
        {
            ContentFolder = options.ContentFolder ?? GameFolders.FindContent(),
            DataFolder = options.DataFolder ?? GameFolders.Data,
            Language = DeviceLanguage.Read(),
        });
        using var window = new GameWindow(options, FramesPerSecond);
        // Errors while the game starts or the window opens pass to the caller. From here on there
        // is a window, still open in the catch, that can show the message.
        try
        {
            var player = new FramePlayer(game.Step, window.Device);
            while (!window.IsClosed && !Application.QuitRequested)
            {
                window.FeedEvents();
                window.FeedHands();
                player.Play(window.TakeTime());
            }
            // Before the window goes: whoever hears of the end may still look at it.
            game.Dispose();
            return 0;
        }
        catch (Exception error)
        {
            Log.Error("The game had to end", error);
            window.ShowEnd($"Vitrail had to end: {error.Message}\n\nMore is written in {Log.FilePath}");
            return 1;
        }
    }

    /// <summary>Plays a tour as fast as the machine can, with settings, saves and a calendar of its own.</summary>
    public static int Tour(Options options, string file)
    {
        var tour = Engine.Tour.Read(file);
        var pictures = Path.GetFullPath(Path.Combine("pictures", tour.Name));
        // Stays null when the options name a data folder, so the finally deletes the temporary
        // folder and not one the user chose. The game and the window are disposed as the try block
        // is left, before that deletion.
        var ownData = options.DataFolder == null ? Directory.CreateTempSubdirectory("vitrail") : null;
        try
        {
            RaylibLog.Redirect();
            var clock = new TourClock();
            using var game = GameRun.Start(new()
            {
                ContentFolder = options.ContentFolder ?? GameFolders.FindContent(),
                DataFolder = options.DataFolder ?? ownData!.FullName,
                TimeProvider = clock,
                Seed = 1,
                LogToConsole = false,
            });
            using var window = new GameWindow(options, framesPerSecond: 0);
            tour.Play(new()
            {
                Player = new(Step, window.Device),
                Clock = clock,
                PictureFolder = pictures,
                Print = Console.WriteLine,
                Resize = window.Resize,
            });
            Console.WriteLine($"{file} passed; its pictures are in {pictures}");
            return 0;

            void Step(double seconds)
            {
                // Ends the tour through the catch below, with exit code 1. Exceptions of other
                // kinds pass to the caller.
                if (window.IsClosed) throw new TourFailure("the window was closed");
                window.FeedEvents();
                game.Step(seconds);
            }
        }
        catch (TourFailure failure)
        {
            Console.Error.WriteLine(failure.Message);
            return 1;
        }
        finally
        {
            ownData?.Delete(recursive: true);
        }
    }
}
