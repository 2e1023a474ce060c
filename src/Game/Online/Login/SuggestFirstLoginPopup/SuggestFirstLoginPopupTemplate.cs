/*
 * Builds the node tree for the first-link reward popup and attaches the SuggestFirstLoginPopup
 * component. The node names must equal the child fields of that class, such as androidLogin or
 * claimGlow, so rename both together.
 */
namespace Vitrail.Online;

[Template(AssetPaths.SUGGEST_FIRST_LOGIN_POPUP)]
internal sealed class SuggestFirstLoginPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "SuggestFirstLoginPopup",
                "ACCOUNT",
                Kit.Column(
                        Kit.Text("lbDescription"),
                        Kit.Items("itemViews", 2),
                        LinkProviderItemViewTemplate.Make("androidLogin"),
                        LinkProviderItemViewTemplate.Make("iosLogin").Hidden(),
                        LinkProviderItemViewTemplate.Make("facebookLogin"),
                        Kit.Text("lb_notice", "ACCOUNT_IS_LOCAL")
                    )
                    .Width(560),
                Kit.Row(new SceneObject("claimGlow", new Shape { Form = new GlowForm(Look.Gold) }).Fill(), Kit.Button("btnClaim", "CLAIM"))
                    .Stretch(false)
            )
            .With(new SuggestFirstLoginPopup());
}
