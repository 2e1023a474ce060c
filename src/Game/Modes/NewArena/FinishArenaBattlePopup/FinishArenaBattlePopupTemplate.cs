/*
 * Builds the result screen from a masked celebration, a glass panel with rank and points, and a
 * button. The names rankProgress, lbAddPoint and btnArena match [Child] fields of the popup and
 * should change together with them.
 */
namespace Vitrail.Modes;

[Template(AssetPaths.ARENA_BATTLE_POPUP)]
internal sealed class FinishArenaBattlePopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        ArenaKit
            .Celebration(
                "FinishArenaBattlePopup",
                maskAlpha: 0.6f,
                Kit.Glass(
                        "result",
                        ArenaProgressView.Build("rankProgress", roseSize: 250),
                        Kit.Row(Kit.Text("lb_points", "ARENA_POINTS", TextLook.Heading), Kit.Text("lbAddPoint", TextLook.Title))
                    )
                    .Padding(28, 20)
                    .Width(460),
                Kit.Button("btnArena", "BTN_CONTINUE", width: 280, height: 60)
            )
            .With(new FinishArenaBattlePopup());
}
