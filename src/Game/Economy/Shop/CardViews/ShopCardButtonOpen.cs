/*
 * Shows the name and price of a draw button and answers whether its notification is due. ShowPrice
 * keeps the price and currency that IsNotify later checks against the hero's resources, so it has
 * to run before that answer means anything.
 */
namespace Vitrail.Economy;

/// <summary>A draw button with its price. Its dot shows while the hero holds enough tokens.</summary>
public sealed class ShopCardButtonOpen : AbsHeroIconNotify
{
    private const int IconSize = 28;

    [Child("lb_button")]
    private readonly Label lb_name;

    [Child]
    private readonly Label lb_price;

    [Child]
    private readonly Sprite sp_price;

    private int localPrice;
    private ResourcesType localCurrency;

    public Button Button => Get<Button>()!;

    protected override float delay => 0;

    public void ShowPrice(ShopCardPackageInfo package) => ShowPrice(package.Price, package.Currency);

    public void ShowPrice(int price, ResourcesType type)
    {
        (localPrice, localCurrency) = (price, type);
        // A type without a draw token falls back to the VantleTicket picture. This affects the
        // icon only, as IsNotify checks the type itself.
        var currency = DrawToken.Find(type)?.Currency ?? CountedReward.VantleTicket;
        // A price of zero or less leaves the label empty, though the icon is still shown.
        lb_price.Text = price > 0 ? price.ToNumberQuantityFormat() : "";
        sp_price.Show(currency.Atlas, currency.Icon);
        sp_price.FitInto(IconSize, IconSize);
    }

    public void SetButtonName(string text) => lb_name.Text = text;

    public void SetActiveButton(bool isActive) => Button.SetUsable(isActive);

    protected override bool IsNotify() => ShopCardUtils.IsEnoughToResourcesToDraw(localPrice, localCurrency, Hero);
}
