/*
 * Builds the lobby's developer popup from a grid of buttons, a row of check boxes and four hidden
 * pages, and attaches DevToolPopup. That class finds the grid's buttons by name, and its child
 * fields carry the names of the pages and of three check boxes. The other three check boxes need
 * no code there, because each carries a SettingSwitch with its own preference key.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.DEV_TOOL_POPUP)]
internal sealed class DevToolPopupTemplate : ITemplate
{
    /// <summary>
    /// Each Name must equal a name that DevToolPopup passes to OnClick or Bind, so adding or
    /// renaming a button means changing both places. The order here is the order in which the grid
    /// receives them.
    /// </summary>
    private static readonly (string Name, string Text)[] Buttons =
    [
        ("btn_addSoul", "Add Soul"),
        ("btn_addBlood", "Add Blood"),
        ("btn_addExp", "Add Exp"),
        ("btn_addVantleTicket", "Add Vantle Ticket"),
        ("btn_addAeonOculus", "Add Oculus"),
        ("btn_addExpPotion", "Add Nectar"),
        ("btn_addArenaCoin", "Add Arena Coin"),
        ("btn_addEssence", "Add Essence"),
        ("btn_addCatalyst", "Add Catalyst"),
        ("btn_addFragment", "Add Fragment"),
        ("btn_addAllEquipment", "Add All Equipment"),
        ("btn_addAllSubstats", "Add All Substats"),
        ("btn_addPet", "Add Random Pet"),
        ("btn_addAllPet", "Add All Pets"),
        ("btn_unlockInventorySlot", "Add Slots"),
        ("btn_unlockTool", "Win Nodes"),
        ("btn_overrideValue", "Override Values"),
        ("btn_showChangeBg", "Change BG Color"),
        ("btn_openAdsInterSetting", "Interstitials"),
        ("btn_toggleUIMainMenu", "Hide Lobby UI"),
        ("btn_capture", "Capture"),
    ];

    /// <summary>
    /// The name wgButton sits on the column and not on the inner grid, so opening a page hides the
    /// check boxes along with the buttons. The states given here to the "Effects" and "Skill
    /// rarity" boxes are provisional: DevToolPopup starts both from the current settings.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.Popup(
                "DevToolPopup",
                "DEVELOPER",
                Kit.Column(
                    "wgButton",
                    Kit.Grid(
                        "table",
                        4,
                        Buttons.Select(button => DeveloperScreenTemplate.Say(Kit.Button(button.Name, "", Tone.Blue, 220, 44), button.Text))
                    ),
                    Kit.Row(
                            Switch("btn_disableAI", "Monster AI", PlayerPrefsX.ENABLE_AI_CONFIG),
                            Switch("btn_disableTerrain", "Terrain", PlayerPrefsX.ENABLE_TERRAIN_CONFIG),
                            Switch("btn_toggleGateEffect", "Gate effect", PlayerPrefsX.ENABLE_GATE_EFFECT),
                            DeveloperScreenTemplate.Say(Kit.CheckBox("btn_disableCharMainMenu", "", isOn: true), "Hero in lobby"),
                            DeveloperScreenTemplate.Say(Kit.CheckBox("btn_disableEffect", "", isOn: true), "Effects"),
                            DeveloperScreenTemplate.Say(Kit.CheckBox("btn_disableSkillRarity", ""), "Skill rarity")
                        )
                        .Gap(Look.Margin)
                ),
                AddResourceContainer.Build("addResourceContainer"),
                AddMaterialContainer.Build("addMaterialContainer"),
                OverridingValueContainer.Build("overridingValueContainer"),
                DevToolToggleContainer.Radio<DevToolColor>("changeBgContainer")
            )
            .With(new DevToolPopup());

    /// <summary>
    /// The preference key is all that tells these boxes apart, so a further stored setting takes
    /// one more call and no handler.
    /// </summary>
    private static SceneObject Switch(string name, string text, string key) =>
        DeveloperScreenTemplate.Say(Kit.CheckBox(name, ""), text).With(new SettingSwitch(key, true));
}
