/*
 * Builds the reward popup with two faces in "wgItem": a window for a single item and a card for
 * several, of which RewardPopup activates one at each showing. The descriptions and the continue
 * button follow below. "btn_anywhere" is an invisible mask with a button, so that a press beside
 * the content can close the popup too.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.REWARD_POPUP)]
internal sealed class RewardPopupTemplate : ITemplate
{
    /// <summary>
    /// RoseSize serves both the window and the rose in it, so the two change together.
    /// </summary>
    private const int RoseSize = 400,
        ItemSize = 160;

    /// <summary>
    /// The order of the children matters: "btn_anywhere" comes after the dark mask but before the
    /// content, which therefore lies over it.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.Column(
                "RewardPopup",
                Kit.Mask(alpha: 0.92f).FadeIn(),
                Kit.Mask("btn_anywhere", 0).With(new Button { Scales = false }),
                Kit.Column(
                    "wgItem",
                    InFront(
                        Kit.Group("window", RoseSize, RoseSize).With(Kit.Rose("rose", RoseSize), Kit.Item("itemView", ItemSize)),
                        Kit.Frame("card", Kit.Text("lb_title", "OBTAINED", TextLook.Title), ReceivedList.Build("received"))
                            .Stretch(false)
                            .ForPointers()
                    )
                ),
                InFront(Kit.Text("lb_desc", TextLook.Title), Kit.Text("lb_story"), Kit.Button("btn", "BTN_CONTINUE", width: 240))
                    .Gap(18)
                    .Width(760)
            )
            .Gap(Look.Margin)
            .With(new Panel())
            .With(new CustomSound())
            .With(new RewardPopup());

    /// <summary>A panel of its own keeps the light of "wgItem" behind it.</summary>
    private static SceneObject InFront(params IEnumerable<SceneObject> children) => Kit.Column("front", children).With(new Panel());
}
