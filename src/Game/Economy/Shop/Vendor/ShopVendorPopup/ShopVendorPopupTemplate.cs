/*
 * Builds the scene objects of the vendor popup: a side column with the wagon and the free ticket,
 * and a frame with the stock timer, the refresh button and the grid of offers. Names such as
 * btnBuy, lbName and stockTimer match the [Child] fields of the views attached here, so rename
 * both together.
 */
namespace Vitrail.Economy;

[Template(AssetPaths.SHOP_VENDOR_POPUP)]
internal sealed class ShopVendorPopupTemplate : ITemplate
{
    private const int SideWidth = 290,
        SlotWidth = 150;

    public SceneObject Build(string path) =>
        Kit.Page("ShopVendorPopup", Kit.ResourceBar("SHOP_VENDOR"), Kit.Row(Side(), Stock().Grow())).With(new ShopVendorPopup());

    /// <summary>
    /// The ticket button and its timer are both built, and VendorFreeTicketView shows one of them
    /// at a time. The red dot can be built as shown, since it belongs to a button that appears only
    /// when a ticket is available.
    /// </summary>
    private static SceneObject Side() =>
        Kit.Column(
                Kit.Column(new SceneObject("wagon", new Sprite(AtlasNames.SHOP_ICON, "caravan", SideWidth))).Align(Pivot.Center).Grow(),
                Kit.Frame(
                        "freeTicket",
                        Kit.Row(Kit.Item("itemView"), Kit.Text("lb_gift", "FREE_ADS_REWARD_DECS", TextLook.Strong).Grow()),
                        Kit.OfferButton("btnFreeTicket", Tone.Blue).With(Kit.RedDot(isShown: true)),
                        Kit.Countdown("ticketTimer", "ARCANA_FREE_IN").Height(56)
                    )
                    .With(new VendorFreeTicketView())
            )
            .Width(SideWidth)
            .Stretch();

    /// <summary>
    /// VendorSlots sets both the number of slots and the grid's size: 10 slots give 10 / 2 = 5, a
    /// grid of 5 by 2. An odd number would be halved downwards.
    /// </summary>
    private static SceneObject Stock() =>
        Kit.Frame(
            "frame",
            Kit.Row(
                Kit.Countdown("stockTimer", "SHOP_VENDOR_TIME_LEFT"),
                Kit.Spacer(),
                Kit.Button("btnRefresh", "REFRESH", Tone.Blue, height: 44)
            ),
            Kit.Column(Kit.Grid("grid", ShopUtils.VendorSlots / 2, Enumerable.Range(0, ShopUtils.VendorSlots).Select(Slot)).Gap(10))
                .Align(Pivot.Center)
                .Grow()
        );

    /// <summary>
    /// The index serves only to name the slot; the offer comes later through
    /// ShopVendorItemView.Show. The soldOut layer fills the slot at 65% opacity, so the offer can
    /// still be made out.
    /// </summary>
    private static SceneObject Slot(int index) =>
        Kit.Glass(
                $"slot_{index}",
                Kit.Text("lbName", "", TextLook.Strong, SlotWidth, 44).FontSize(16),
                Kit.Showcase("art", Look.Of(Tone.Violet), SlotWidth, 124).With(Kit.Item("itemView", 100)),
                Kit.OfferButton("btnBuy").Width(SlotWidth),
                Kit.Container(
                        "soldOut",
                        new PlainForm(Look.Night.WithAlpha(0.65f), 12),
                        new RowFlow(),
                        [Kit.Tag("tag", "lb_soldOut", "ITEM_WAS_SOLD").Stretch(false)]
                    )
                    .Fill()
            )
            .Padding(8, 10)
            .Gap(6)
            .With(new ShopVendorItemView());
}
