/*
 * Shows one row of the rate table, with gem, name and percentage coloured by rarity.
 */
namespace Vitrail.Economy;

public sealed class ShopCardRateView : Component
{
    [Child]
    private readonly Sprite sp_gem;

    [Child]
    private readonly Label lb_name;

    [Child]
    private readonly Label lb_rate;

    public void SetLabel(Rarity rarity, float percent)
    {
        sp_gem.Accent = Look.Rarity((int)rarity);
        lb_name.Color = lb_rate.Color = rarity.TextColor();
        lb_name.Text = rarity.LocalizedName();
        // The format drops an empty decimal: 12.5 keeps it, 12 has none.
        lb_rate.Text = $"{percent.ToReadable("0.#")} %";
    }
}
