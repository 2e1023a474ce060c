/*
 * Builds the card for each way of paying. Build picks tone, extra parts and view component by
 * asset path, on top of the layout that Card shares between them. Names such as "mask" and
 * "btnShowDetail" repeat the [Child] fields of the views, so rename both together.
 */
namespace Vitrail.Economy;

[Template(AssetPaths.SHOP_FREE_ITEM_VIEW)]
[Template(AssetPaths.SHOP_AD_ITEM_VIEW)]
[Template(AssetPaths.SHOP_SOUL_ITEM_VIEW)]
[Template(AssetPaths.SHOP_BLOOD_ITEM_VIEW)]
[Template(AssetPaths.SHOP_MONEY_ITEM_VIEW)]
internal sealed class ShopItemViewTemplate : ITemplate
{
    private const int InnerWidth = 164;

    /// <summary>
    /// The enum member's name becomes part of the path: Free gives
    /// "UIPrefabs/Shop/FreeShopItemView". Renaming a ShopItemType member therefore changes which
    /// template GridShopLayoutController asks for.
    /// </summary>
    public static string PathOf(ShopItemType kind) => $"UIPrefabs/Shop/{kind}ShopItemView";

    /// <summary>
    /// The Soul and Blood paths both reach the default case, since SoulShopItemView tells the
    /// currencies apart by the offer itself.
    /// </summary>
    public SceneObject Build(string path) =>
        path switch
        {
            AssetPaths.SHOP_FREE_ITEM_VIEW => Card(Tone.Green).With(Locked(), Kit.RedDot(isShown: true)).With(new FreeShopItemView()),
            AssetPaths.SHOP_AD_ITEM_VIEW => Card(Tone.Blue).With(Locked()).With(new AdShopItemView()),
            AssetPaths.SHOP_MONEY_ITEM_VIEW => Card(Tone.Amber)
                .With(
                    Kit.Row("bought", Kit.Icon("sp_bought", "check", 28), Kit.Text("lb_bought", "SHOP_BOUGHT", TextLook.Strong))
                        .Gap(6)
                        .Height(56)
                        .Hidden(),
                    Kit.Text("lbBonus", TextLook.Growth).Dock(Pivot.BottomLeft, 16, 124),
                    Kit.IconButton("btnShowDetail", "info", size: 34).Dock(Pivot.BottomRight, 14, 84)
                )
                .With(new MoneyShopItemView()),
            _ => Card(Tone.Violet).With(new SoulShopItemView()),
        };

    /// <summary>
    /// Texts and icon start empty and are filled when an offer is shown. The button is blue on the
    /// blue card and green on the others, whatever their tone.
    /// </summary>
    private static SceneObject Card(Tone tone) =>
        Kit.Glass(
                "offer",
                Kit.Text("lbName", "", TextLook.Heading, InnerWidth, 46).FontSize(17),
                Kit.Showcase("art", Look.Of(tone), InnerWidth, 206)
                    .With(
                        Kit.Icon("spIcon", "", 156).At(0, 4),
                        Kit.Text("lbNameCount", "", TextLook.Title, InnerWidth).Dock(Pivot.Bottom, 0, 12),
                        Kit.Text("lbLeft", TextLook.Value).Dock(Pivot.TopRight, 10, 16),
                        Kit.Tag("obTag", "lbTag").Dock(Pivot.TopLeft, -6, -12)
                    ),
                Kit.OfferButton("btnBuy", tone == Tone.Blue ? Tone.Blue : Tone.Green).Width(InnerWidth)
            )
            .Padding(8, 10)
            .Gap(10);

    /// <summary>
    /// Starts hidden; FreeShopItemView.OnShow swaps it with the buy button once the offer is
    /// claimed for the day.
    /// </summary>
    private static SceneObject Locked() =>
        Kit.Column("mask", Kit.Text("lb_claimIn", "CLAIM_IN"), Kit.Countdown("lbLock")).Gap(0).Align(Pivot.Center).Height(56).Hidden();
}
