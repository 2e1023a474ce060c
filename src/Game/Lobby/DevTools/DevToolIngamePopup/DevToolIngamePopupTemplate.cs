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
                    Kit.Button("btn_toggleTerrain", "Toggle Terrain", Tone.Blue),
                    Kit.Button("btn_showChangeBgColor", "Change BG Color", Tone.Blue),
                    Kit.Button("btn_toggleUI", "Open UI Tool", Tone.Blue),
                    Kit.Button("btn_toggleEntity", "Open Entity Tool", Tone.Blue)
                ),
                DevToolToggleContainer.Switches<DevToolToggleEntityType>("toggleEntityContainer"),
                DevToolToggleContainer.Switches<DevToolToggleUIGameplayType>("toggleUIGameplayContainer"),
                DevToolToggleContainer.Radio<DevToolColor>("changeBgColorContainer")
            )
            .With(new DevToolIngamePopup());
}
