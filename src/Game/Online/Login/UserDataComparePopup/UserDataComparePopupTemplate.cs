/*
 * Builds the tree that UserDataComparePopup drives: two previews with an arrow between them, a tip
 * and the two buttons. The names given here are those of the [Child] fields in the popup and in
 * UserDataPreview, so a rename has to be made on both sides.
 */
namespace Vitrail.Online;

[Template(AssetPaths.USER_DATA_COMPARER_POPUP)]
internal sealed class UserDataComparePopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Dialog(
                "UserDataComparePopup",
                "",
                Kit.Row(Preview("left", "ACCOUNT_THIS_DEVICE"), Kit.Icon("sp_direction", "arrow-right"), Preview("right", "ACCOUNT")),
                Kit.Text("lb_tip"),
                Kit.Row("grid_button", Kit.Button("btn_cancel", "CANCEL", Tone.Violet), Kit.Button("btn_accept", "", label: "lb_accept"))
                    .Gap(Look.Margin)
            )
            .With(new UserDataComparePopup());

    private static SceneObject Preview(string name, string heading)
    {
        // Gives hero_1 to hero_5, in the order in which UserDataPreview.Show matches rows to
        // groups.
        var rows = Enumerable.Range(1, UserDataPreview.maxChar).Select(group => UserDataCompareItemViewTemplate.Make($"hero_{group}"));
        return Kit.Glass(name, Kit.Text("lb_heading", heading, TextLook.Heading), Kit.Column("grid_mainCharacterData", rows).Gap(4))
            .Gap(6)
            .Width(500)
            .With(new UserDataPreview());
    }
}
