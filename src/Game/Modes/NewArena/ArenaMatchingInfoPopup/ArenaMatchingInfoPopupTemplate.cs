/*
 * Builds the page on which two duellists face each other, with crossed-swords art between two
 * mirrored sides. The object names match the child fields of ArenaMatchingInfoPopup and
 * ArenaUserInfoView, so a name must change in both places. Texts start empty and are filled when
 * the popup is shown.
 */
namespace Vitrail.Modes;

[Template(AssetPaths.ARENA_INFO_POPUP)]
internal sealed class ArenaMatchingInfoPopupTemplate : ITemplate
{
    private const int SideWidth = 480,
        FigureScale = 150,
        FeetY = -190;

    public SceneObject Build(string path) =>
        Kit.Page(
                "ArenaMatchingInfoPopup",
                Kit.Row(
                    Side("view1", Tone.Blue, facesLeft: false),
                    Kit.Group("versus", 220, 220)
                        .With(Kit.Rose("rose", 220), Kit.Medal("medal", 132), Kit.Icon("sp_swords", "swords", 100)),
                    Side("view2", Tone.Red, facesLeft: true)
                )
            )
            .With(new ArenaMatchingInfoPopup());

    private static SceneObject Side(string name, Tone tone, bool facesLeft)
    {
        // Placed at the same height as the pedestal, so that the figure stands on it.
        // ArenaUserInfoView destroys whatever is in this container before it adds a figure, so
        // nothing lasting may go here.
        var model = Kit.Group("modelContainer").At(0, FeetY);
        // A negative X scale mirrors the figure, which turns the right-hand duellist towards the
        // left one.
        model.Transform.LocalScale = new(facesLeft ? -FigureScale : FigureScale, FigureScale, FigureScale);
        return Kit.Column(name, Kit.Group("stage", SideWidth, 460).With(Kit.Pedestal("pedestal", 300).At(0, FeetY), model), Card(tone))
            .Width(SideWidth)
            .With(new ArenaUserInfoView());
    }

    private static SceneObject Card(Tone tone) =>
        Kit.Strip(
                "card",
                ArenaKit.RowBed("bed", tone),
                ArenaRankView.Build("rank", 84),
                Kit.Column(
                        Kit.Text("lb_name", "", TextLook.Title, 340, 38, Pivot.Left),
                        Kit.Row(Kit.Text("lb_level", TextLook.Strong), Kit.Text("lb_power", TextLook.Heading)).Align(Pivot.Left)
                    )
                    .Gap(2)
            )
            .Height(108);
}
