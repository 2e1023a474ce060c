/*
 * Builds the account popup's node tree, a local-account notice above two blue buttons without
 * captions, and attaches a new LoginPopup component to the finished root.
 */
namespace Vitrail.Online;

[Template(AssetPaths.LOGIN_POPUP)]
internal sealed class LoginPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "LoginPopup",
                "ACCOUNT",
                Kit.Text("lb_notice", "ACCOUNT_IS_LOCAL").Width(460),
                Kit.Row(Kit.Button("btn_google", "", Tone.Blue), Kit.Button("btn_facebook", "", Tone.Blue)).Gap(Look.Margin)
            )
            .With(new LoginPopup());
}
