/*
 * Builds the small settings popup at a fixed size of 790 by 470, with each part placed by its own
 * offset.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.SETTING_POPUP + "1")]
internal sealed class SettingPopup1Template : ITemplate
{
    public SceneObject Build(string path)
    {
        var popup = Kit.Popup("SettingPopup1", 790, 470)
            .With(new SettingPopup1())
            .With(
                SettingRows.Music().At(-178, 120),
                SettingRows.Sound().At(178, 120),
                Kit.Text("lb_languages", "", TextLook.Heading, 600).At(0, 66).Localized("LANGUAGES"),
                LanguagesTabDetailInfo.Build().At(0, -66),
                Kit.Text("lb_version", "", TextLook.Small, 600).At(0, -206)
            );
        // Kit.Popup is given no title here, so its title label is looked up by name and assigned
        // its key afterwards.
        popup.FindChild("lb_title")!.Localized("SETTINGS");
        return popup;
    }
}
