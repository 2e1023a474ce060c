/*
 * Builds the small settings popup from rows that size themselves: music and sound side by side,
 * then the language grid and the version text.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.SETTING_POPUP + "1")]
internal sealed class SettingPopup1Template : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "SettingPopup1",
                "SETTINGS",
                Kit.Row(SettingRows.Music().Grow(), SettingRows.Sound().Grow()),
                Kit.Text("lb_languages", "LANGUAGES", TextLook.Heading),
                LanguagesTabDetailInfo.Build(),
                Kit.Text("lb_version", TextLook.Small)
            )
            .With(new SettingPopup1());
}
