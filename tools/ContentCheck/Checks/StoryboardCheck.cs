/*
 * Follows each name in the tutorial and storyboard tables to the text, picture or template it
 * stands for. Run takes the hints of the popup sheets first, then the tutorial dialogs line by
 * line through CheckLine, and last the storyboards, whose shots go through CheckShot. Run must set
 * the shared check field before either helper is called. The key passed along tells where in the
 * table a fault lies.
 */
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
                    // Reading the dialogs happens inside Try as well, so one tutorial that fails
                    // to load is kept apart from the others. Steps are counted from 1 in the
                    // messages.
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
            var path = (string)row["path"]!;
            check.ExpectResource(path, Storyboards, key);
            // A missing template or scene gives an empty list of shots; the path itself was asked
            // for above.
            foreach (var shot in Templates.Find(path)?.Get<StoryboardScene>()?.Shots ?? [])
                CheckShot(shot, key);
        }
    }

    private void CheckShot(StoryShot shot, string key)
    {
        check.ExpectText(shot.Text, Storyboards, key);
        // Place, effect and sound are optional: OfType drops those that are null.
        foreach (var path in new[] { shot.Place, shot.Effect, shot.Sound }.OfType<string>())
            check.ExpectResource(path, Storyboards, key);
        foreach (var figure in shot.Figures.Where(figure => figure.Path != null))
        {
            var clips = Templates.Find(figure.Path!)?.Get<ClipPlayer>();
            check.Expect(clips != null, Storyboards, key, $"there is no figure {figure.Path}");
            // A figure without an act needs no clip. If the figure has no ClipPlayer, an act that
            // it names is reported too, besides the fault above.
            check.Expect(figure.Act == null || clips?.Has(figure.Act) == true, Storyboards, key, $"{figure.Path} has no clip {figure.Act}");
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
        // The comparison of the count binds tighter than ==, so this reads as hasReward being
        // equal to "there are rewards". False with one reward fails, and so does true with none.
        check.Expect(line.HasReward == line.GetAllReward().Count > 0, Tutorials, key, "hasReward and itemReward contradict each other");
        // GetRewardInDialog marks a reward it cannot make with null, so a single null in the
        // result is a fault.
        check.Expect(
            !tutorials.GetRewardInDialog(line.GetAllReward(), line.GetAllQuantity()).Contains(null),
            Tutorials,
            key,
            "such a reward can't be handed over"
        );
    }
}
