namespace Vitrail.ContentChecks;

/// <summary>Hints, conversations and storyboards find their texts, faces and scenes.</summary>
public sealed class StoryboardCheck : IContentCheck
{
    private const string Tutorials = "TutorialTextPopupConfig",
        Storyboards = "StoryboardConfig";

    private ContentCheck check;

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        var tutorials = check.Tables.GetConfig<TutorialTextPopupConfig>();
        foreach (var sheet in new[] { "textEnhancePopup", "textBloodTowerPopup", "textArenaPopup" })
        foreach (var (key, hint) in check.Rows(Tutorials, sheet))
            check.ExpectText((string)hint["localizedText"]!, Tutorials, $"{sheet} {key}");
        foreach (var name in new[] { "enhanceTutorial", "bloodTowerTutorial", "arenaTutorial" })
            check.Try(
                Tutorials,
                name,
                () =>
                {
                    foreach (var (i, lines) in tutorials.GetAllDialog(name).Index())
                    {
                        check.Expect(lines.Count > 0, Tutorials, $"{name} step {i + 1}", "the dialog has no lines");
                        foreach (var line in lines)
                            CheckLine(tutorials, line, $"{name} step {i + 1}");
                    }
                }
            );

        foreach (var (key, row) in check.Rows(Storyboards, "info"))
        {
            DungeonCheck.Expect(check, Storyboards, key, (string)row["dungeonRequire"]!);
            check.ExpectResource((string)row["path"]!, Storyboards, key);
        }
    }

    private void CheckLine(TutorialTextPopupConfig tutorials, DialogPopupInfo line, string key)
    {
        check.ExpectText(line.LocalizedDialogText, Tutorials, key);
        check.ExpectResource($"Pictures/IconAtlas/{line.IconName}", Tutorials, key);
        check.Expect(
            line.GetPosition() is PivotTutorialText.Left or PivotTutorialText.Right,
            Tutorials,
            key,
            "a speaker stands left or right"
        );
        check.Expect(line is { PositionLeft.Count: 2, PositionRight.Count: 2 }, Tutorials, key, "a position is x and y");
        check.Expect(line.HasReward == line.GetAllReward().Count > 0, Tutorials, key, "hasReward and itemReward contradict each other");
        check.Expect(
            !tutorials.GetRewardInDialog(line.GetAllReward(), line.GetAllQuantity()).Contains(null),
            Tutorials,
            key,
            "such a reward can't be handed over"
        );
    }
}
