/*
 * Lays out the full settings popup. The Tabs table yields both the strip of tabs and the column of
 * panels, which keeps them in the same order; SettingPopup relies on this when it pairs them by
 * position. A new page therefore needs only one new entry. The bottom row holds the version labels
 * and the developer and credit buttons.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.SETTING_POPUP)]
internal sealed class SettingPopupTemplate : ITemplate
{
    /// <summary>The popup opens on the first.</summary>
    private static readonly (SettingPopupTabType Type, string Icon, Func<SceneObject> BuildPanel)[] Tabs =
    [
        (SettingPopupTabType.Account, "user", UserDataTabDetailInfo.Build),
        (SettingPopupTabType.Game, "gear", GameTabDetailInfo.Build),
        (SettingPopupTabType.Control, "sword", ControlTabDetailInfo.Build),
        (SettingPopupTabType.Languages, "globe", LanguagesTabDetailInfo.Build),
        (SettingPopupTabType.GiftCode, "gift", GiftCodeTabDetailInfo.Build),
    ];

    /// <summary>
    /// SettingPopup finds the gift code tab by this name, tab_GiftCode, so both sides must use this
    /// method. The tab's text is made separately, in capitals: GIFTCODE.
    /// </summary>
    public static string TabName(SettingPopupTabType type) => $"tab_{type}";

    /// <summary>
    /// Panels are built hidden; SettingPopup shows the first one when it opens.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.Popup(
                "SettingPopup",
                "SETTINGS",
                Kit.Row(
                        Kit.Column(
                            Kit.SideTabs(
                                "wg_tab",
                                Tabs.Select(tab => Kit.SideTab(TabName(tab.Type), $"{tab.Type}".ToUpperInvariant(), tab.Icon))
                            ),
                            Kit.Spacer()
                        ),
                        Kit.Column("panels", Tabs.Select(tab => tab.BuildPanel().Hidden())).Size(780, 350).Align(Pivot.Top)
                    )
                    .Gap(Look.Margin),
                Kit.Row(
                    Kit.Text("lb_version", TextLook.Small),
                    Kit.Text("lb_configVersion", TextLook.Small),
                    Kit.Text("lb_dBversion", TextLook.Small),
                    Kit.Spacer(),
                    DeveloperScreenTemplate.Say(Kit.Button("btn_devTool", "", Tone.Red, height: 40), "Dev Tool"),
                    Kit.Button("btn_Credit", "CREDIT", Tone.Violet, height: 40)
                )
            )
            .With(new SettingPopup());
}
