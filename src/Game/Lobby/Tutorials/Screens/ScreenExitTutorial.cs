namespace Vitrail.Lobby;

/// <summary>Points at the back button of a screen's resource bar.</summary>
public sealed class ScreenExitTutorial<TScreen>(TutorialName name, TutorialManager manager) : HighlightTutorial(name, manager)
    where TScreen : AbsPopup
{
    public string Label { get; init; } = "TUTORIAL_BACK_TO_LOBBY";

    /// <summary>If false, it runs at every request.</summary>
    public bool Completes { get; init; }

    /// <summary>The map then stays open, because no lesson waits in the lobby, and another node may be easier.</summary>
    private static bool HasLostNextNode => Hero.worldMapData.GetHighestNodePlayable() is { nodeCombatLogInfo.tryCount: > 0 };

    protected override void ActionChains()
    {
        if (ShapePoint is not CircleTutorialShapePoint { View: TScreen screen })
            return;
        var bar = screen.Owner.GetInChildren<UserResourcesView>();
        Add(
            new("_Show exit", ShapePointType.CIRCLE, () => bar?.btn_back.Owner, Label)
            {
                Completes = Completes,
                Blocks = screen is not WorldmapPopup || !HasLostNextNode,
            }
        );
    }
}
