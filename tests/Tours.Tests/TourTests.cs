namespace Vitrail.Tests;

public sealed class TourTests : TourTest
{
    private static readonly HashSet<string> PlayedTours = [];
    private static readonly HashSet<string> UsedTemplates = [];

    public static TheoryData<string> Files { get; } = [.. Tours.Select(tour => tour.Name)];

    [Theory]
    [MemberData(nameof(Files))]
    public void Can_be_played(string name) => Play(name, SystemLanguage.English, 1280, 720, () => ExpectEveryPopupAfterLastTour(name));

    /// <summary>The tours together open every popup. Whichever completes the set checks that, so that none is played twice for it.</summary>
    private static void ExpectEveryPopupAfterLastTour(string name)
    {
        UsedTemplates.UnionWith(Templates.Paths.Where(Templates.IsBuilt));
        if (!PlayedTours.Add(name) || PlayedTours.Count < Files.Count)
            return;
        var unopened = Templates.Paths.Except(UsedTemplates).ToList();
        Assert.True(unopened.Count == 0, $"No tour opens {string.Join(", ", unopened)}");
    }
}
