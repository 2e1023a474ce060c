/*
 * Extends the common confirm layout with two texts around NUM_REWARD item slots, named after the
 * BloodTowerConfirmPopup fields that receive them.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.BlOODTOWER_CONFIRM_POPUP)]
internal sealed class BloodTowerConfirmPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        ConfirmPopupTemplate
            .Make(
                "BloodTowerConfirmPopup",
                Kit.Text("label1", TextLook.Heading),
                Kit.Items("rewardViews", BloodTowerConfirmPopup.NUM_REWARD),
                Kit.Text("label2")
            )
            .With(new BloodTowerConfirmPopup());
}
