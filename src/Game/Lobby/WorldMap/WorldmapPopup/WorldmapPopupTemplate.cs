/*
 * Builds the object tree of the world map popup: the region with its nodes at the back, and the
 * resource bar, arrows, chests, difficulty drop-down and challenge button over it. WorldmapPopup
 * and the views inside it find their children by the names given here, which must match their
 * Child fields. Texts and states are left to those views; this code fixes only structure, size and
 * place.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.WORLDMAP_POPUP)]
internal sealed class WorldmapPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Page(
                "WorldMapPopup",
                RegionView(),
                Kit.ResourceBar("ADVENTURE"),
                Kit.Column(
                    Kit.Spacer(),
                    Kit.Row(StarChests(), Kit.Spacer(), CommonButtonContainerTemplate.Make("wg_commonButton"), Challenge())
                        .Align(Pivot.Bottom),
                    Arrow("btn_left", "arrow-left", "label_Previous").Dock(Pivot.Left, 0, 20),
                    Arrow("btn_right", "arrow-right", "label_Next").Dock(Pivot.Right, 0, 20),
                    DifficultySelectionViewTemplate.Make("wg_difficulty").Dock(Pivot.TopRight)
                )
            )
            .With(new WorldmapPopup());

    /// <summary>
    /// Makes ten anchors, one for each node of a chapter. The same ten serve whichever chapter is
    /// shown, so their numbers count places within the chapter: in the second one, node1 stands for
    /// node 11 of the map.
    /// </summary>
    private static SceneObject RegionView() =>
        new SceneObject("RegionView", new Widget(), new PressArea(), new WorldmapRegionView())
            .FillScreen(2)
            .With(
                new SceneObject("bg", new Panorama()),
                Kit.Group("nodes").With(Enumerable.Range(1, WorldMapUtils.NUM_OF_NODE_IN_CHAPTER).Select(NodeAnchor)),
                Kit.Glass(
                        "heading",
                        Kit.Text("lb_name", TextLook.Title),
                        Kit.Row(Kit.Text("lb_chapter", TextLook.Value), Kit.Text("lb_place", TextLook.Heading))
                    )
                    .Gap(0)
                    .Padding(Look.Margin, 8)
                    .Dock(Pivot.TopLeft, PageKit.SideMargin + 2, PageKit.TopMargin + PageKit.HeaderHeight + Look.Gap + 2)
            );

    /// <summary>Tutorials find a node by this name. The chapter's picture gives the position.</summary>
    private static SceneObject NodeAnchor(int number) =>
        Kit.Group($"node{number}", WorldmapNodeViewTemplate.Size, WorldmapNodeViewTemplate.Size).With(WorldmapNodeViewTemplate.Make());

    /// <summary>
    /// The label argument is the name of the text object, not its text; WorldmapPopup writes a
    /// short name such as "4-10" into it.
    /// </summary>
    private static SceneObject Arrow(string name, string icon, string label) =>
        Kit.IconButton(name, icon, Tone.Violet, 58)
            .With(
                Kit.Container("plate", new PlateForm(Look.Plate), new RowFlow(), [Kit.Text(label, TextLook.Value)]).Size(62, 26).At(0, -42)
            );

    /// <summary>
    /// The chests line up with the bar's thirds. Each is 52 wide with gaps of 44, so aligned right
    /// their right edges fall at 88, 184 and 280 of the bar's 280, close to where 10, 20 and 30
    /// stars fill it.
    /// </summary>
    private static SceneObject StarChests() =>
        Kit.Glass(
                "progressRewardView",
                Kit.Row(
                    Kit.Icon("sp_star", "star", 40),
                    Kit.Text("lbProgress", TextLook.Title).Width(46),
                    Kit.Column(
                            Kit.Row("chests", Enumerable.Range(0, StarChestView.Count).Select(Chest)).Gap(44).Align(Pivot.Right),
                            Kit.Bar("progress", 280, 12, Tone.Amber)
                        )
                        .Gap(2)
                )
            )
            .Padding(16, 8)
            .With(new StarProgressRewardView());

    /// <summary>
    /// The order of the chests is the index by which StarProgressRewardView sets the required stars
    /// and the claim key. The Button must sit on the same object as StarChestView, which fetches it
    /// from there. Depth 1 keeps the icon, tick and number in front of the effect, which plays at
    /// depth 0.
    /// </summary>
    private static SceneObject Chest(int index) =>
        Kit.Group($"chest{index}", 52, 52)
            .With(new PressArea())
            .With(new Button())
            .With(new StarChestView())
            .With(
                Kit.Group("fx").Scaled(0.42f),
                Kit.Icon("icon", "chest", 52).Depth(1),
                Kit.Icon("tick", "check", 34).Depth(1),
                Kit.Text("lb_stars", "", TextLook.Value, 30).At(-38, -14).Depth(1)
            );

    /// <summary>
    /// The label above the button holds the unlock requirement; WorldmapPopup hides it once a
    /// challenge is open.
    /// </summary>
    private static SceneObject Challenge() =>
        Kit.Column(Kit.Text("maskChallenge", TextLook.Value), Kit.Button("btnChallenge", "CHALLENGES", Tone.Violet, height: 58))
            .Gap(2)
            .Align(Pivot.Bottom);
}
