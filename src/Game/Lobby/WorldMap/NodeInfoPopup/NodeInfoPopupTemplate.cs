/*
 * Builds the object tree of the node popup: objectives and potion slots, first-clear rewards,
 * drops, and a bottom row with instant clear and the start button. The object names match the
 * [Child] fields of the views, so a name has to change on both sides together. Each view component
 * is attached to the object that holds its parts, which is why NodeDropsView sits on the drops row
 * and InstantClearView on its own column.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.NODE_INFO_POPUP)]
internal sealed class NodeInfoPopupTemplate : ITemplate
{
    private const int ItemSize = 72;
    private const int ButtonWidth = 250;
    private const int ContentWidth = 820;

    public SceneObject Build(string path) =>
        Kit.Popup(
                "NodeInfoPopup",
                "",
                Kit.Column(
                        Kit.Row(Objectives().Grow(), Section("potions", "POTION", Slots())),
                        Section("firstClear", "FIRST_CLEAR_REWARDS", Kit.Items("table_firstTime", 5, ItemSize).Align(Pivot.Left)),
                        Kit.Row(
                                "drops",
                                Section("finds", "POSSIBLE_FINDS", Kit.Items("table_obtainable", 7, ItemSize).Align(Pivot.Left)).Grow(),
                                Section("battleFinds", "BATTLE_FINDS", Kit.Items("table_battle", 2, ItemSize).Align(Pivot.Left))
                            )
                            .With(new NodeDropsView())
                    )
                    .Gap(8)
                    .Width(ContentWidth),
                Kit.Row(
                    InstantClear(),
                    Kit.Spacer(),
                    Kit.Column(
                            Kit.Text("lblRecomendedCP", TextLook.Value),
                            Kit.StaminaButton("btn_start", "TO_BATTLE", Tone.Green, "costStaminaView", ButtonWidth)
                        )
                        .Gap(4)
                        .Align(Pivot.Bottom)
                )
            )
            .Gap(Look.Gap)
            .With(new NodeInfoPopup());

    /// <summary>
    /// Puts a left-aligned heading above the content. The heading has the same object name in each
    /// section, so only the name of the section tells them apart.
    /// </summary>
    private static SceneObject Section(string name, string title, SceneObject content) =>
        Kit.Glass(name, Kit.Text("lb_heading", title, TextLook.Heading).Align(Pivot.Left), content).Gap(4).Padding(14, 8);

    /// <summary>
    /// NodeInfoPopup writes to objective[0], [1] and [2], so with fewer than three rows its
    /// ShowObjectives would fail on the index.
    /// </summary>
    private static SceneObject Objectives() =>
        Kit.Glass("objective", Enumerable.Range(0, 3).Select(_ => DungeonGetStarConditionViewTemplate.Make("condition")))
            .Gap(8)
            .Align(Pivot.Center);

    /// <summary>
    /// The slots follow ListPotionTypeAllow in number and order, so a type added to that list gets
    /// a slot without a change here.
    /// </summary>
    private static SceneObject Slots() =>
        Kit.Row("table_consumable", PotionUtils.ListPotionTypeAllow.Select(type => Kit.Item($"slot_{type}", ItemSize)));

    /// <summary>
    /// The popup reaches this column by its name and passes it the progress and the cost; the
    /// labels and the button inside are left to InstantClearView.
    /// </summary>
    private static SceneObject InstantClear() =>
        Kit.Column(
                "instantClear",
                Kit.Row(Kit.Text("lb_instantClearCount", TextLook.Value), Kit.Text("lb_instantClearCountdown", TextLook.Value)),
                Kit.StaminaButton("btn_instantClear", "BTN_INSTANT_CLEAR", Tone.Blue, "raidCostStaminaView", ButtonWidth)
                    .With(Kit.Icon("sp_video", "video", 30).Dock(Pivot.TopLeft, 8, -12))
                    .With(new VideoSign())
            )
            .Gap(4)
            .Align(Pivot.Bottom)
            .With(new InstantClearView());
}
