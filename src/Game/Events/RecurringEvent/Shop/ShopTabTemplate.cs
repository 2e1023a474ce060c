/*
 * Builds the scene for two asset paths: the card of a single offer, or the shop tab with its
 * container for the other path.
 */
namespace Vitrail.Events;

[Template(RecurringEventUtils.PrefabFolder + "ShopTab")]
[Template(AssetPaths.RECURRING_EVENT_SHOPITEM_VIEW)]
internal sealed class ShopTabTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        path == AssetPaths.RECURRING_EVENT_SHOPITEM_VIEW ? Card() : Kit.EventStall("ShopTab").With(new ShopTabContainer());

    /// <summary>
    /// Names here must equal the Child fields of RecurringEventShopItemView. The soldOutTag starts
    /// hidden, and Show turns it on when no units are left.
    /// </summary>
    private static SceneObject Card() =>
        Kit.Glass(
                "RecurringEventShopItemView",
                Kit.Group("goods", EventKit.CardContentWidth, 104)
                    .With(Kit.Item("itemView", 88), Kit.Tag("soldOutTag", "lb_soldOut", "ITEM_WAS_SOLD").At(0, 0).Hidden()),
                Kit.Text("lbName", "", TextLook.Strong, EventKit.CardContentWidth, 46),
                Kit.OfferButton("btnBuy").Size(EventKit.CardContentWidth, 50),
                Kit.Text("lbProgress", "", TextLook.Value, 40, pivot: Pivot.Right).Dock(Pivot.TopRight, 7, 8)
            )
            .Gap(4)
            .Padding(10, 12)
            .With(new RecurringEventShopItemView());
}
