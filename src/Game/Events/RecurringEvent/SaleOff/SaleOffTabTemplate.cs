/*
 * Builds two scene trees for the sale: the tab, with a grid of packs and a strip for purchase
 * progress and the chest button, and the card of one pack. Build picks the tree by path, and each
 * ends with the view that drives it. Views look up their [Child] fields by node name, so a rename
 * here has to be matched there.
 */
namespace Vitrail.Events;

[Template(RecurringEventUtils.PrefabFolder + "SaleOffTab")]
[Template(PackPath)]
internal sealed class SaleOffTabTemplate : ITemplate
{
    /// <summary>
    /// Serves both as an attribute argument and as the path that Build compares, so it must stay a
    /// constant.
    /// </summary>
    public const string PackPath = RecurringEventUtils.PrefabFolder + "SaleOffItemView";

    /// <summary>
    /// The group, the card and the secret mask share this size, so the mask matches the card. Three
    /// packs in a row with gaps of 14 take 3 × 384 + 2 × 14 = 1180.
    /// </summary>
    private const int PackWidth = 384;
    private const int PackHeight = 440;

    /// <summary>
    /// Any path other than PackPath gets the tab, so a third template would need its own case.
    /// </summary>
    public SceneObject Build(string path) => path == PackPath ? Pack() : Tab();

    private static SceneObject Tab() =>
        Kit.EventTab(
                "SaleOffTab",
                "",
                null,
                Kit.List("scrollView", Kit.Grid("table", 3).Gap(14).Align(Pivot.Center)),
                Kit.Strip(
                        "bonus",
                        Kit.Icon("sp_chest", "chest", 52),
                        Kit.Text("lbPurchases", "SALE_PURCHASES", TextLook.Strong),
                        Kit.Bar("sp_ProgressPurchase", height: 26, tone: Tone.Amber, label: "lb_ProgressPurchase").Grow(),
                        Kit.Button("btnShowChest", "SALE_CHESTS", Tone.Blue).With(Kit.RedDot("lb_Chest_Active_Effect"))
                    )
                    .Padding(16, 8)
            )
            .With(new BlackFridayTabContainer());

    /// <summary>
    /// The mask has its own press area and button, apart from btnBuy on the card. The icon's size
    /// comes from the view's IconSize, so the two agree.
    /// </summary>
    private static SceneObject Pack() =>
        Kit.Group("SaleOffItemView", PackWidth, PackHeight)
            .With(
                Kit.Glass(
                        "itemContainer",
                        Kit.Icon("spIcon", "", RecurringEventSaleOffItemView.IconSize),
                        Kit.Column(Kit.Text("lbProgress", TextLook.Title), Kit.Text("lbName", TextLook.Strong)).Gap(2),
                        Kit.OfferButton("btnBuy").Stretch(),
                        Kit.Row("soldOutTag", Kit.Icon("sp_check", "check", 36), Kit.Text("lbSold", "ITEM_WAS_SOLD", TextLook.Heading))
                            .Height(56)
                    )
                    .Padding(16)
                    .Gap(20)
                    .Size(PackWidth, PackHeight),
                Kit.Container(
                        "secretMask",
                        new GlassForm(Look.Glass),
                        new RowFlow(),
                        [Kit.Rose("seal", 264).With(Kit.Medal("medal", 132), Kit.Icon("sp_secret", "question", 81))]
                    )
                    .Size(PackWidth, PackHeight)
                    .With(new PressArea())
                    .With(new Button { Scales = false }),
                Kit.Group("activeVfx")
            )
            .With(new RecurringEventSaleOffItemView());
}
