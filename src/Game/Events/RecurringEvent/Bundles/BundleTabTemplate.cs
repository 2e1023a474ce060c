/*
 * Builds the bundle tab and the card that fills it, chosen by the path. Each tree ends with the
 * component that drives it, and the names of the card's children are those of the child fields in
 * RecurringEventShopBunldeView.
 */
namespace Vitrail.Events;

[Template(RecurringEventUtils.PrefabFolder + "BundleTab")]
[Template(AssetPaths.RECURRING_EVENT_SHOP_BUNDLE)]
internal sealed class BundleTabTemplate : ITemplate
{
    /// <summary>
    /// Four cells of 70, two by two with a gap of 6, take 146 of the 148 units of height that the
    /// card reserves. More cells would need a taller block.
    /// </summary>
    private const int MAX_ITEM_REWARD = 4,
        Width = EventKit.CardContentWidth;

    public SceneObject Build(string path) =>
        path == AssetPaths.RECURRING_EVENT_SHOP_BUNDLE ? Card() : Kit.EventStall("BundleTab").With(new BundleTabContainer());

    private static SceneObject Card() =>
        Kit.Glass(
                "RecurringEventShopBundleView",
                Kit.Text("lbName", "", TextLook.Heading, Width),
                Kit.Showcase("showcase", Look.Of(Tone.Violet), Width, 164)
                    .With(BundleHeap.Build("heap"), Kit.Tag("soldOutTag", "lb_soldOut", "ITEM_WAS_SOLD").At(0, 0).Hidden()),
                Kit.Column(
                        Kit.Grid("listItemView", 2, Enumerable.Range(0, MAX_ITEM_REWARD).Select(i => Kit.Item($"item_{i}", 70)))
                            .Gap(6)
                            .Align(Pivot.Center)
                    )
                    .Align(Pivot.Center)
                    .Size(Width, 148),
                Kit.Text("lbProgress", "", TextLook.Body, Width),
                Kit.OfferButton("btnBuy").Width(Width)
            )
            .Gap(6)
            .Padding(10, 12)
            .With(new RecurringEventShopBunldeView());
}
