/*
 * Builds the battle interface for two template paths, the one from AssetPaths and ArenaPath. Both
 * get the same tree; only the flag handed to the status template differs.
 */
namespace Vitrail.Battle;

[Template(AssetPaths.BATTLE_UI_INTERFACE)]
[Template(ArenaPath)]
internal sealed class BattleUIViewTemplate : ITemplate
{
    public const string ArenaPath = "UIPrefabs/Battle/ArenaBattleUIView";

    /// <summary>
    /// The arena flag is an exact comparison with ArenaPath, so a further path attached to this
    /// class would get the ordinary status.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.Group("BattleInterface")
            .FillScreen()
            .With(new Panel { AcceptsFocus = false })
            .With(new BattleUIView())
            .With(ArenaFatalityView.Build("fatalityView").Dock(Pivot.Top, 0, 140))
            .With(BattleStatusTemplate.Build(isArena: path == ArenaPath), Progress().Dock(Pivot.TopRight, 22, 16));

    private static SceneObject Progress() =>
        Kit.Row(
            "TopRightContainer",
            Kit.Column(Kit.Text("lb_stageName", TextLook.Heading), Kit.Text("lb_stage", TextLook.Value)).Gap(0).Align(Pivot.Right),
            Kit.Text("lb_playTime", TextLook.Title).Width(88),
            Kit.IconButton("btn_pause", "pause").ForPointers().With(Kit.KeyLabel(GameControls.Back, TextLook.Value).At(0, -32))
        );
}
