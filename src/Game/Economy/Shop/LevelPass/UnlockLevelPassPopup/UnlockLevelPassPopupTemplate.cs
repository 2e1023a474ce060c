/*
 * Builds the popup's picture, text and go button. The title is left empty because
 * UnlockLevelPassPopup writes it once the tier is known.
 */
namespace Vitrail.Economy;

[Template(AssetPaths.UNLOCK_LEVEL_PASS_POPUP)]
internal sealed class UnlockLevelPassPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "UnlockLevelPassPopup",
                "",
                Kit.Group("art", 280, 280).With(Kit.Rose("window", 280), Kit.Item("itemView", 110)),
                Kit.Text("lbDes", TextLook.Question).Width(460),
                Kit.Button("btnGo", "GO")
            )
            .With(new UnlockLevelPassPopup());
}
