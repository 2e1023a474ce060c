/*
 * Gives derived test classes the list of tours and a single way to play one in a chosen language
 * and screen size. Play starts a game with an empty data folder and a fixed seed, shares its clock
 * with the tour, and calls inspect before the game is disposed. Only then is the folder deleted.
 */
using Vitrail.Backend;
using Vitrail.Bot;
using Vitrail.Showroom;

namespace Vitrail.Tests;

/// <summary>Plays the paths of tests/tours without a window.</summary>
public abstract class TourTest
{
    private static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "tours");

    /// <summary>
    /// The files are read again on each enumeration, in sorted order.
    /// </summary>
    protected static IEnumerable<Tour> Tours =>
        Directory.EnumerateFiles(Folder, "*.tour").Order().Select(file => Tour.Read(file, FightStep.Kind));

    /// <param name="inspect">Called after the last step, while the game still runs.</param>
    protected static void Play(string name, SystemLanguage language, int width, int height, Action? inspect = null)
    {
        var data = Directory.CreateTempSubdirectory("vitrail");
        var clock = new TourClock();
        using (
            var game = GameRun.Start(
                new()
                {
                    ContentFolder = GameFolders.FindContent(),
                    DataFolder = data.FullName,
                    TimeProvider = clock,
                    Seed = 1,
                    Language = language,
                    LogToConsole = false,
                    Server = new LocalFunctions(),
                    Services = LocalServices.Create(),
                    RegisterExtraScenes = ShowroomScenes.Register,
                }
            )
        )
        {
            // The size is set before the tour's first step, so the whole tour runs at it.
            Screen.SetSize(width, height);
            // The tour is found by its file name without extension. Hidden frames are drawn only
            // in English, which spares replays in other languages that work.
            Tour.Read(Path.Combine(Folder, name + ".tour"), FightStep.Kind)
                .Play(
                    new()
                    {
                        Player = new(game.Step, new SoftwareDevice()) { DrawsHiddenFrames = language == SystemLanguage.English },
                        Clock = clock,
                        PictureFolder = Path.Combine(AppContext.BaseDirectory, "pictures", name),
                        KeepsPictures = false,
                        Translate = new TourTexts().Translate,
                    }
                );
            inspect?.Invoke();
        }
        data.Delete(recursive: true);
    }
}
