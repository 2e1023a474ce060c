namespace Vitrail.Lobby;

[Template(AssetPaths.REWARD_POPUP)]
internal sealed class RewardPopupTemplate : ITemplate
{
    private const int RoseSize = 400,
        ItemSize = 128,
        Middle = 70;

    /// <summary>What is to be read and pressed has a panel of its own, so that the light lies behind it.</summary>
    public SceneObject Build(string path) =>
        new SceneObject("RewardPopup", new Panel(), new CustomSound(), new RewardPopup()).With(
            Kit.Mask(alpha: 0.92f).FadeIn(),
            Kit.Mask("btn_anywhere", 0).With(new Button { Scales = false }),
            Kit.Group("wgItem").At(0, Middle),
            new SceneObject("front", new Panel()).With(
                Kit.Rose("rose", RoseSize).At(0, Middle),
                ItemViewTemplate.Make("itemView", ItemSize).At(0, Middle),
                Kit.Text("lb_desc", "", TextLook.Title, 760).At(0, -172),
                Kit.Text("lb_story", "", TextLook.Body, 800, 44).At(0, -212),
                Kit.Button("btn", "CONTINUE").At(0, -268).Localized("BTN_CONTINUE")
            )
        );
}
