/*
 * Builds the popup that presents one reward, with the item in front of a rose, two texts below it
 * and a button to continue. The texts start empty.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.REWARD_POPUP)]
internal sealed class RewardPopupTemplate : ITemplate
{
    private const int RoseSize = 400, ItemSize = 128;

    /// <summary>
    /// The second mask has alpha 0 and carries a Button, so it takes presses without being seen.
    /// </summary>
    public SceneObject Build(string path) => new SceneObject("RewardPopup", new Panel(), new RewardPopup()).With(
        Kit.Mask(alpha: 0.8f),
        Kit.Mask("btn_anywhere", 0).With(new Button { Scales = false }),
        Kit.Group("wgItem").At(0, 70).With(
            Kit.Rose("rose", RoseSize),
            // A panel of its own keeps it before the light.
            ItemViewTemplate.Make("itemView", ItemSize).With(new Panel { TakesFocus = false })),
        Kit.Text("lb_desc", "", TextLook.Title, 760).At(0, -172),
        Kit.Text("lb_story", "", TextLook.Body, 560, 44).At(0, -212),
        Kit.Button("btn", "CONTINUE").At(0, -268).Says("BTN_CONTINUE"));
}
