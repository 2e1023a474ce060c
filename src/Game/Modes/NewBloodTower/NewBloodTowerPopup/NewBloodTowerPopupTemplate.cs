/*
 * Builds two prefabs from one description of the room preview. The popup's path gives the whole
 * page, with the list of floors on the left and the preview, including the pass button, on the
 * right. The other path gives the preview alone. The views find their parts by the names set here,
 * so these have to stay equal to the names of the Child fields in NewBloodTowerPopup and
 * NewBloodTowerRoomView.
 */
namespace Vitrail.Modes;

[Template(AssetPaths.NEW_BLOODTOWER_POPUP)]
[Template(RoomViewPath)]
internal sealed class NewBloodTowerPopupTemplate : ITemplate
{
    /// <summary>The room preview alone, for the win screen.</summary>
    public const string RoomViewPath = "UIPrefabs/NewBloodTower/NewBloodTowerRoomView";

    private const int FloorsWidth = 380,
        RoomViewWidth = 850,
        ItemSize = 64,
        RewardCount = 5;
    /// <summary>
    /// Also the limit of enemies that the preview can show, since the view fills only the portraits
    /// built here.
    /// </summary>
    private const int PortraitCount = 3,
        PortraitSize = 176;

    /// <summary>
    /// Alone, the preview has nothing beside it to share the width with and gets a fixed one; on
    /// the page it grows into the space that the floors leave.
    /// </summary>
    public SceneObject Build(string path) => path == RoomViewPath ? RoomView().Width(RoomViewWidth).Dock(Pivot.Center) : Page();

    private static SceneObject Page() =>
        Kit.Page("NewBloodTowerPopup", Kit.ResourceBar("BLOOD_TOWER"), Kit.Row(Floors().Stretch(), RoomView(Pass()).Grow().Stretch()))
            .With(new NewBloodTowerPopup());

    /// <summary>
    /// Belongs to the popup, which handles its click, although it sits in the preview's title row.
    /// NewBloodTowerRoomView has no field for it and so works without it.
    /// </summary>
    private static SceneObject Pass() =>
        Kit.Button("pass", "BLOODTOWER_PASS", Tone.Amber, height: 44).With(Kit.RedDot()).With(new BloodTowerPassIconNotify());

    /// <summary>
    /// The column tbFloor starts empty; the popup fills it with one row per floor, from the top
    /// floor down.
    /// </summary>
    private static SceneObject Floors() =>
        Kit.Frame(
                "floors",
                Kit.Row(
                    Kit.Column(Kit.Text("lbInfo", TextLook.Value), Kit.Countdown("seasonCountdown")).Gap(2).Grow(),
                    Kit.IconButton("obInfo", "info", Tone.Blue, 42)
                ),
                Kit.List("scFloor", Kit.Column("tbFloor").Gap(8))
            )
            .Gap(8)
            .Padding(16, 20)
            .Width(FloorsWidth);

    /// <summary>
    /// The extra buttons end up at the right of the title, because the title grows and pushes them
    /// there. Without arguments the row ends with the title.
    /// </summary>
    private static SceneObject RoomView(params SceneObject[] buttons) =>
        Kit.Frame(
                "roomView",
                Kit.Row([Kit.Icon("sp_tower", "tower", 40), Kit.Text("lbTitle", TextLook.Title).Grow(), .. buttons]),
                NewBloodTowerRoomNode.BuildPath("roomViews", size: 62, gap: 14, isPressable: true),
                Kit.Row(
                        Section(
                                "BLOODTOWER_ENEMIES",
                                Kit.Row(
                                        "portraits",
                                        Enumerable.Range(0, PortraitCount).Select(_ => BloodTowerEnemyView.Build(PortraitSize))
                                    )
                                    .Gap(Look.Margin)
                            )
                            .Grow(),
                        Section("POTION", Kit.Row("tbConsumable", PotionUtils.ListPotionTypeAllow.Select(type => Kit.Item($"slot_{type}"))))
                    )
                    .Grow(),
                Kit.Row(
                    Section("FIRST_CLEAR_REWARDS_FLOOR", Kit.Items("tbFirstReward", RewardCount, ItemSize)).Grow(),
                    Section("POSSIBLE_FINDS", Kit.Items("tbObtainReward", RewardCount, ItemSize)).Grow()
                ),
                Kit.Row(ButtonSweepView.Build("sweepView"), Kit.Text("lbRequireCP", TextLook.Value).Align(Pivot.Right).Grow(), Start())
            )
            .Gap(10)
            .Padding(Look.Margin, 16)
            .With(new NewBloodTowerRoomView());

    private static SceneObject Section(string title, SceneObject content) =>
        Kit.Glass("section", Kit.Text("lb_heading", title, TextLook.Heading), content.Grow()).Gap(4).Padding(14, 8).Stretch();

    /// <summary>
    /// The label is only a starting text: NewBloodTowerRoomView rewrites lbStart and hides the
    /// price while a run can be continued.
    /// </summary>
    private static SceneObject Start() => Kit.PriceButton("btnStart", "TO_BATTLE", "spire-key", "-1", width: 250, label: "lbStart");
}
