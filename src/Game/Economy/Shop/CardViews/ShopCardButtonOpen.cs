namespace Vitrail.Economy;

/// <summary>A draw button with its price. Its dot shows while the hero holds enough tokens.</summary>
public sealed class ShopCardButtonOpen : AbsHeroIconNotify
{
    private const int IconSize = 28;

    [Child]
    private readonly Label lb_price;

    [Child]
    private readonly Sprite sp_price;

    private ShopCardPackageInfo? shown;

    public Button Button => Get<Button>()!;

    protected override float delay => 0;

    public void ShowPrice(ShopCardPackageInfo package)
    {
        shown = package;
        var currency = DrawToken.Find(package.Currency)?.Currency ?? CountedReward.VantleTicket;
        lb_price.Text = package.Price > 0 ? package.Price.ToNumberQuantityFormat() : "";
        sp_price.Show(currency.Atlas, currency.Icon);
        sp_price.FitInto(IconSize, IconSize);
    }

    protected override bool IsNotify() => shown != null && ShopCardUtils.IsEnoughToResourcesToDraw(shown.Price, shown.Currency, Hero);
}
