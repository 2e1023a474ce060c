/*
 * Builds the rate popup with one row for each Rarity value, so that no rarity lacks a row;
 * ShopCardRatePopup hides those it doesn't fill.
 */
namespace Vitrail.Economy;

[Template(AssetPaths.SHOP_CARD_RATE_POPUP)]
internal sealed class ShopCardRatePopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup("ShopCardRatePopup", "RARITY_RATE", Kit.Column("table", Enum.GetValues<Rarity>().Select(_ => Row())).Gap(8))
            .With(new ShopCardRatePopup());

    private static SceneObject Row() =>
        Kit.Strip("view", Kit.Icon("sp_gem", "gem", 30), Kit.Text("lb_name", TextLook.Strong).Grow(), Kit.Text("lb_rate", TextLook.Strong))
            .Height(44)
            .With(new ShopCardRateView());
}
