namespace Vitrail.Lobby;

/// <summary>Offers a retry that costs no stamina.</summary>
/// <param name="isOnce">The offer is made until it has been taken once.</param>
public sealed class CombatLoseTutorial(TutorialName name, TutorialManager manager, bool isOnce) : HighlightTutorial(name, manager)
{
    protected override void ActionChains()
    {
        if (ShapePoint is not CircleTutorialShapePoint { View: DungeonLosePopup popup })
            return;
        popup.OfferFreeRetry();
        Add(
            new("_Force click to inventory", ShapePointType.RECTANGLE, () => popup.btn_retry.Owner, Label: null)
            {
                Completes = isOnce,
                Blocks = false,
            }
        );
    }

    protected override void Report(string stepName) { }
}
