/*
 * Makes a test case of each tour file beside the test program and plays it in a new game with an
 * empty data folder. Game and tour share one clock, and the seed is fixed, so a case runs under
 * the same conditions each time. The folder is deleted after the using block, when the game has
 * been disposed.
 */
using Vitrail.Backend;
using Vitrail.Showroom;

namespace Vitrail.Tests;

/// <summary>Plays every path of tests/tours without a window.</summary>
public class TourTests
{
    private static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "tours");

    /// <summary>
    /// Sorting keeps the order of the cases independent of the file system.
    /// </summary>
    public static TheoryData<string> Files =>
        [.. from file in Directory.EnumerateFiles(Folder, "*.tour").Order() select Path.GetFileNameWithoutExtension(file)];

    [Theory]
    [MemberData(nameof(Files))]
    public void Can_be_played(string name)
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
                    LogToConsole = false,
                    Server = new LocalFunctions(),
                    Services = LocalServices.Create(),
                    RegisterExtraScenes = ShowroomScenes.Register,
                }
            )
        )
        {
            Tour.Read(Path.Combine(Folder, name + ".tour"))
                .Play(
                    new()
                    {
                        Player = new(game.Step, new SoftwareDevice()),
                        Clock = clock,
                        PictureFolder = Path.Combine(AppContext.BaseDirectory, "pictures", name),
                        KeepsPictures = false,
                    }
                );
        }
        data.Delete(recursive: true);
    }
}
