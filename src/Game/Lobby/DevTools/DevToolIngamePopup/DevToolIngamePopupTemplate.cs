/*
 * Builds the battle's developer popup and attaches DevToolIngamePopup to it. The names are the
 * contract with that class: it looks up the grid's buttons by name, and its child fields carry the
 * names of the three pages. Entities and interface parts get independent switches, while the
 * background colours are radio items, since one colour applies at a time.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.DEV_TOOL_INGAME_POPUP)]
internal sealed class DevToolIngamePopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "DevToolIngamePopup",
                "DEVELOPER",
                Kit.Grid(
                    "wgButton",
                    2,
                    DeveloperScreenTemplate.Say(Kit.Button("btn_toggleTerrain", "", Tone.Blue), "Toggle Terrain"),
                    DeveloperScreenTemplate.Say(Kit.Button("btn_showChangeBgColor", "", Tone.Blue), "Change BG Color"),
                    DeveloperScreenTemplate.Say(Kit.Button("btn_toggleUI", "", Tone.Blue), "Open UI Tool"),
                    DeveloperScreenTemplate.Say(Kit.Button("btn_toggleEntity", "", Tone.Blue), "Open Entity Tool")
                ),
                DevToolToggleContainer.Switches<DevToolToggleEntityType>("toggleEntityContainer"),
                DevToolToggleContainer.Switches<DevToolToggleUIGameplayType>("toggleUIGameplayContainer"),
                DevToolToggleContainer.Radio<DevToolColor>("changeBgColorContainer")
            )
            .With(new DevToolIngamePopup());
}
