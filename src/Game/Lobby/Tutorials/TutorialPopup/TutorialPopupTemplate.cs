/*
 * Builds the hidden object tree that TutorialPopup, TutorialHighlight and TutorialHint work on.
 * Their [Child] fields look objects up by name, so a renamed object here needs the same change
 * there. Build joins the mask, the highlight, the hint and the skip button; showing, placing and
 * wiring them is left to those components.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.TUTORIAL_POPUP)]
internal sealed class TutorialPopupTemplate : ITemplate
{
    private const int ArrowSize = 48;

    public SceneObject Build(string path) =>
        Kit.Group(nameof(TutorialPopup))
            .FillScreen()
            .With(new Panel())
            .With(new TutorialPopup())
            .With(new CustomSound())
            .With(Kit.Mask("spBackground", alpha: 1), Highlight().Hidden(), Hint().Hidden(), Skip().Dock(Pivot.TopRight, 22, 16))
            .Hidden();

    /// <summary>
    /// TutorialPopup takes the PressArea and the KeyBinding from this object, so both must sit here
    /// and not on a child. The circle is a first form that TutorialHighlight.Show replaces, as it
    /// does for the empty Shape of the focus effect.
    /// </summary>
    private static SceneObject Highlight() =>
        Kit.Group("spPoint")
            .With(new PressArea())
            .With(new Button())
            .With(new KeyBinding())
            .With(new TutorialHighlight())
            .With(Kit.Group("picture"), Kit.HighlightRing("spChildPoint", ShapePointType.CIRCLE).Fill(), FocusEffect());

    /// <summary>Closes in on the highlight when it appears and when the player presses elsewhere.</summary>
    private static SceneObject FocusEffect() =>
        new SceneObject(
            "pointFocusVfx",
            new Shape(),
            new TweenAlpha
            {
                From = 1,
                To = 0,
                Duration = 0.45f,
            },
            new TweenScale
            {
                From = Vector3.One * 1.8f,
                To = Vector3.One,
                Duration = 0.35f,
                Easing = Easing.EaseOutCubic,
            }
        ).Fill();

    /// <summary>
    /// The group has no size because TutorialHint places the arrow and the text box separately.
    /// "key" starts in "lines", below the text; TutorialHint moves it to "line" when the hint has
    /// to fit in one line.
    /// </summary>
    private static SceneObject Hint() =>
        Kit.Group("hint", 0, 0)
            .With(new TutorialHint())
            .With(
                Kit.BobbingArrow("Arrow", "arrow-down", ArrowSize, new(0, 10)),
                Kit.Notice(
                    "containLabel",
                    Kit.Row(
                            "line",
                            Kit.Column(
                                    "lines",
                                    Kit.Text("lbDescription", TextLook.Question),
                                    Kit.Row("key", Kit.KeyCap("keyCap"), Kit.Text("lb_orClick", "TUTORIAL_OR_CLICK", TextLook.Body))
                                        .Gap(8)
                                        .Align(Pivot.Center)
                                )
                                .Gap(8)
                        )
                        .Gap(16)
                )
            )
            .FadeIn();

    /// <summary>
    /// The label names the back key because TutorialPopup.ExecuteBack leads to the same
    /// SkipTutorial as a click during the first tutorial.
    /// </summary>
    private static SceneObject Skip() =>
        Kit.Button("btnSkip", "BTN_SKIP", Tone.Violet, height: 40)
            .ForPointers()
            .With(Kit.KeyLabel(GameControls.Back, TextLook.Value).At(0, -32));
}
