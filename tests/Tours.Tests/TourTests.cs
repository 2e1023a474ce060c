using Vitrail.Backend;
using Vitrail.Bot;
using Vitrail.Showroom;

namespace Vitrail.Tests;

/// <summary>Plays every path of tests/tours without a window.</summary>
public class TourTests
{
    private static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "tours");
    private static readonly HashSet<string> PlayedTours = [];
    private static readonly HashSet<string> UsedTemplates = [];

    public static TheoryData<string> Files =>
        [.. from file in Directory.EnumerateFiles(Folder, "*.tour").Order() select Path.GetFileNameWithoutExtension(file)];

    public static IEnumerable<object[]> Replays =>
        from file in Directory.EnumerateFiles(Folder, "*.tour").Order()
        let tour = Tour.Read(file, FightStep.Kind)
        from code in tour.ReplayLanguages
        select new object[] { tour.Name, code };

    [Theory]
    [MemberData(nameof(Files))]
    public void Can_be_played(string name) => Play(name, SystemLanguage.English, 1280, 720);

    [Theory]
    [MemberData(nameof(Replays))]
    public void Can_be_replayed_in_another_language_at_4_to_3(string name, string code) =>
        Play(name, LanguageCodeMethod.FromCode(code) ?? throw new ArgumentException($"There is no language {code}"), 1024, 768);

    private static void Play(string name, SystemLanguage language, int width, int height)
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
            Screen.SetSize(width, height);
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
            ExpectEveryPopupAfterLastTour(name);
        }
        data.Delete(recursive: true);
    }

    /// <summary>The tours together open every popup. Whichever completes the set checks that, so that none is played twice for it.</summary>
    private static void ExpectEveryPopupAfterLastTour(string name)
    {
        UsedTemplates.UnionWith(Templates.Paths.Where(Templates.IsBuilt));
        if (!PlayedTours.Add(name) || PlayedTours.Count < Files.Count)
            return;
        var unopened = Templates.Paths.Except(UsedTemplates).Where(path => Templates.Find(path)!.Get<AbsPopup>() != null).ToList();
        Assert.True(unopened.Count == 0, $"No tour opens {string.Join(", ", unopened)}");
    }
}
