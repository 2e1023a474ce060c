namespace Vitrail.Lobby;

/// <summary>Offers a retry that costs no stamina.</summary>
/// <param name="isOptional">The rest of the lose popup stays usable, and the offer ends once it has been taken.</param>
public sealed class CombatLoseTutorial(TutorialName name, TutorialManager manager, bool isOptional) : HighlightTutorial(name, manager)
{
    protected override void ActionChains()
    {
        if (ShapePoint is not CircleTutorialShapePoint { View: DungeonLosePopup popup })
            return;
        Add(
            new("_Force click to inventory", ShapePointType.RECTANGLE, () => popup.btn_retry.Owner, "TUTORIAL_FREE_RETRY")
            {
                Press = popup.SetRetryFromTutorial,
                Completes = isOptional,
                Blocks = !isOptional,
            }
        );
    }

    protected override void Report(string stepName) { }
}
