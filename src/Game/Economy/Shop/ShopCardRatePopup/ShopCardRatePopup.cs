/*
 * Fills a fixed table of rows from the rarity weights in ShopCardConfig, turning them into
 * percentages.
 */
namespace Vitrail.Economy;

/// <summary>Lists the chance of each rarity for a purchased card.</summary>
public sealed class ShopCardRatePopup : AbsPopup<ShopCardRateParameter>
{
    [Child]
    private readonly List<ShopCardRateView> table;

    [Child]
    private readonly Button btn_close;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
    }

    protected override void OnShowPopup(ShopCardRateParameter parameter)
    {
        // Weights below 1 are left out of both the rows and the total. Aeon gets an empty list,
        // which hides the whole table.
        var rates =
            parameter.PackType == ShopCardPackType.Aeon
                ? []
                : ConfigManager.GetConfig<ShopCardConfig>().GetEquipmentRairityRateConfigs().FindAll(rate => rate.Rate >= 1);
        var total = rates.Sum(rate => rate.Rate);
        for (var i = 0; i < table.Count; i++)
        {
            table[i].Owner.Active = i < rates.Count;
            // Weights 3 and 1 give 75 and 25 percent. With an empty list the total is 0, and this
            // check keeps the division from being reached.
            if (i < rates.Count)
                table[i].SetLabel(rates[i].Rarity, 100f * rates[i].Rate / total);
        }
    }
}
