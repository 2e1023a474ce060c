namespace Vitrail.Lobby;

/// <summary>
/// Leads from the lobby over the world map into a battle. It runs at nearly every visit of a newcomer, who can use all of the lobby meanwhile.
/// </summary>
/// <param name="fixedNodeId">Null for the highest playable node; the tutorial then never completes and runs at every request.</param>
public sealed class PlayAdventureTutorial(TutorialName name, TutorialManager manager, int? fixedNodeId) : HighlightTutorial(name, manager)
{
    private const string GoOn = "TUTORIAL_CONTINUE_ADVENTURE_2";

    protected override void ActionChains()
    {
        if (ShapePoint is not RhombusTutorialShapePoint { View: MainScenePopup lobby })
            return;
        var nodeId = fixedNodeId ?? Hero.worldMapData.GetHighestNodePlayable()?.dungeonId.NodeId;
        lobby.btnAdventure.Owner.GetInChildren<RemindClickButtonMask>()?.ForceActive(false);
        Point(new("_Click Play Adventure", ShapePointType.RHOMBUS, () => lobby.btnAdventure.Owner, "TUTORIAL_CONTINUE_ADVENTURE_1"));
        Point(new("_Click Node", ShapePointType.CIRCLE, () => FindNode(nodeId), GoOn));
        Point(
            new("_Click Start", ShapePointType.RECTANGLE, () => Shown<NodeInfoPopup>()?.btn_start.Owner, GoOn)
            {
                Completes = fixedNodeId != null,
            }
        );

        void Point(HighlightStep step) => Add(step with { Blocks = false });
    }

    protected override void Report(string stepName) => Analytics.SendTutorialPlayAdventure(stepName);

    private static SceneObject? FindNode(int? nodeId) =>
        Shown<WorldmapPopup>()?.Owner.FindNearest($"node{nodeId}")?.GetInChildren<WorldmapNodeView>()?.objectClick.Owner;
}
