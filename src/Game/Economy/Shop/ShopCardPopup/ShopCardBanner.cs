/*
 * Fills the banner from ShopCardConfig on each call of Show: equipment types and looks come from
 * the rate configs, rarities from the two guarantee configs.
 */
namespace Vitrail.Economy;

/// <summary>The hero beside a fan of pieces that the pack can really give.</summary>
public sealed class ShopCardBanner : View
{
    [Child]
    private readonly HeroFigureView heroFigure;

    [Child]
    private readonly List<ItemInfo3DCoreView> samples;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public void Show(ShopCardPackType packType)
    {
        heroFigure.Show();
        var config = ConfigManager.GetConfig<ShopCardConfig>();
        var slots = config.GetEquipmentTypeRateConfigs(packType)!;
        var best = config.GetHigherGuaranteeConfig(packType).Element1;
        var second = config.GetLowerGuaranteeConfig(packType).Element1;
        for (var i = 0; i < samples.Count; i++)
        {
            // Wraps around, so a pack type with a single slot still fills every sample.
            var slot = slots[i % slots.Count];
            var visuals = slot.VisualIds;
            // Only the last sample gets the higher guarantee's rarity.
            var rarity = i == samples.Count - 1 ? best : second;
            // Counts looks from the end and wraps: with two visuals, samples 0, 1 and 2 take the
            // last, the first and the last again.
            samples[i].Show(new EquipmentRewardLogic(new(slot.EquipmentType, rarity, visuals[^(1 + i % visuals.Count)])));
        }
    }
}
