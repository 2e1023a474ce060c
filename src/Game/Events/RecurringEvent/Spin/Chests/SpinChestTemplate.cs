/*
 * Builds the chest bar and the chests that stand on it. Bar creates the track with an empty
 * container, into which RecurringEventChestContainer later puts the chests that Build makes. The
 * asset path changes only a chest's metal colour.
 */
namespace Vitrail.Events;

[Template(AssetPaths.RECURRING_EVENT_CHESTITEM_VIEW_BRONZE)]
[Template(AssetPaths.RECURRING_EVENT_CHESTITEM_VIEW_SILVER)]
[Template(AssetPaths.RECURRING_EVENT_CHESTITEM_VIEW_GOLD)]
internal sealed class SpinChestTemplate : ITemplate
{
    private const int ChestSize = 56,
        BarLength = 372;

    /// <summary>
    /// The container has the bar's length and height offset, so chest positions line up with the
    /// fill. The last chest is centred on the bar's end, so half of its 56 sticks out; the 28 wide
    /// overhang leaves room for it.
    /// </summary>
    public static SceneObject Bar(string name) =>
        Kit.Row(
                name,
                Kit.Group("track", BarLength, 124)
                    .With(Kit.Bar("spProgress", BarLength, 20, Tone.Amber).At(0, -16), Kit.Group("container", BarLength, 1).At(0, -16)),
                Kit.Group("overhang", ChestSize / 2, 1)
            )
            .Gap(0)
            .With(Kit.Text("lb_SpinCount", "", TextLook.Heading, 154).Dock(Pivot.TopRight, 10, -52))
            .With(new RecurringEventChestContainer());

    public SceneObject Build(string path) =>
        Kit.Group("RecurringEventChestItemView", ChestSize, ChestSize)
            .With(
                new SceneObject("highlight", new Shape(new GlowForm(Look.Gold, 14), ChestSize, ChestSize - 8)),
                Kit.Item("itemView", 50).At(0, 52),
                Kit.Icon("btnSpinChest", "spin-chest", ChestSize, MetalOf(path))
                    .With(new PressArea())
                    .With(new Button())
                    .With(Kit.RedDot("notify"))
                    .Size(ChestSize, 50),
                Kit.Icon("claimedObj", "check", 36),
                Kit.Text("lbValue", "", TextLook.Strong, ChestSize).At(0, -36)
            )
            .With(new RecurringEventChestItemView());

    /// <summary>
    /// Gold has no case of its own: it is the default for the remaining path.
    /// </summary>
    private static Color MetalOf(string path) =>
        path switch
        {
            AssetPaths.RECURRING_EVENT_CHESTITEM_VIEW_BRONZE => Color.Parse("c9793a"),
            AssetPaths.RECURRING_EVENT_CHESTITEM_VIEW_SILVER => Color.Parse("c8d2e6"),
            _ => Look.Gold,
        };
}
