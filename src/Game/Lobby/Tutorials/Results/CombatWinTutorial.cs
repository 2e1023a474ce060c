namespace Vitrail.Lobby;

/// <summary>Points at one way out of the win popup; by default the next battle.</summary>
public class CombatWinTutorial(TutorialName name, TutorialManager manager, int nodeId) : HighlightTutorial(name, manager)
{
    protected const string NextSuffix = "_Force click to next";

    /// <summary>After the last guided node the popup shows its buttons only when it has counted all rewards.</summary>
    protected override float MaxSecondsWithoutTarget => 30;

    protected sealed override void ActionChains()
    {
        if (ShapePoint is not CircleTutorialShapePoint { View: DungeonWinPopup popup })
            return;
        var step = ChooseStep(popup);
        // The hint has room only at the left of all buttons, and stands beside its own if that is the first.
        step.FindTarget()?.SiblingIndex = 0;
        Add(step with { Completes = true });
    }

    protected virtual HighlightStep ChooseStep(DungeonWinPopup popup) =>
        GoOn(popup) with
        {
            Then = () => Analytics.SendTutorialNextNode(new(WorldMapUtils.MAP_START, nodeId, Difficulty.Normal)),
        };

    protected sealed override void Report(string stepName) { }

    protected static HighlightStep GoOn(DungeonWinPopup popup) =>
        new(NextSuffix, ShapePointType.RECTANGLE, () => popup.btn_next?.Owner, "TUTORIAL_CONTINUE_ADVENTURE_2");

    /// <summary>The exit leads to the world map, where another tutorial leads on to the lobby.</summary>
    protected static HighlightStep LeaveToLobby(DungeonWinPopup popup, string suffix, string label) =>
        new(suffix, ShapePointType.CIRCLE, () => popup.btn_exit.Owner, label) { Then = () => TutorialUtils.IsForceBackInWorldMap = true };
}
