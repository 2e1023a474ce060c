namespace Vitrail.Tests;

public sealed class TourTests : TourTest
{
    private static readonly HashSet<string> PlayedTours = [];
    private static readonly HashSet<string> LoadedTemplates = [];
    private static readonly HashSet<string> LoadedPieces = [];

    public static TheoryData<string> Files { get; } = [.. Tours.Select(tour => tour.Name)];

    [Theory]
    [MemberData(nameof(Files))]
    public void Can_be_played(string name) => Play(name, SystemLanguage.English, 1280, 720, () => ExpectEveryTemplateAfterLastTour(name));

    /// <summary>
    /// The tours together load every interface template, by its path or as a piece that another template builds inline. Whichever tour
    /// completes the set checks that, so that none is played twice for it.
    /// </summary>
    private static void ExpectEveryTemplateAfterLastTour(string name)
    {
        foreach (var path in Templates.Paths.Where(Templates.IsBuilt).Where(LoadedTemplates.Add))
            LoadedPieces.UnionWith(Templates.Find(path)!.WithDescendants().Skip(1).Select(Describe));
        if (!PlayedTours.Add(name) || PlayedTours.Count < Files.Count)
            return;
        var unopened = Templates.Paths.Except(LoadedTemplates).Where(path => IsUnseenInterface(Templates.Find(path)!)).ToList();
        Assert.True(unopened.Count == 0, $"No tour opens {string.Join(", ", unopened)}");
    }

    private static bool IsUnseenInterface(SceneObject template) =>
        template.WithDescendants().Any(part => part.Get<Widget>() != null) && !LoadedPieces.Contains(Describe(template));

    /// <summary>A piece is known by its components and the names of its parts; its own name is the parent's choice.</summary>
    private static string Describe(SceneObject piece) =>
        string.Join(
            ' ',
            piece.Components.Select(each => each.GetType().Name).Concat(piece.WithDescendants().Skip(1).Select(part => part.Name))
        );
}
