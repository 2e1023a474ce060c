/*
 * Draws in two passes: PickMultipleEquipment fixes the rarity weights and picks a rarity per card,
 * then turns the rarities into equipment. The counters belong to the hero's data and change with
 * each card, so a pack continues where the last one stopped.
 */
namespace Vitrail.Economy;

/// <summary>Draws the cards of one pack and advances the hero's guarantee counters.</summary>
public sealed class SupplyCardPicker(ShopCardPackType packType, ShopCardConfig config, ShopCardData counters, RandomSource random)
{
    /// <summary>
    /// Ascending, so that the last match in CheckGuaranteeRarity is the highest.
    /// </summary>
    private readonly List<Rarity> counted = [.. config.GetRaritiesNeedCheckDrawCount(packType).Order()];

    public enum SupplyCardRateType
    {
        Purchase = 0,
        Free = 1,
    }

    public List<AbsRewardLogic> PickMultipleEquipment(int quantity, SupplyCardRateType rateType)
    {
        // Fixed before the first card: a threshold that is passed within a pack counts from the next pack.
        var weights = config.GetEquipmentRairityRateConfigs().ConvertAll(rate => (rate.Rarity, WeightOf(rate, rateType)));
        List<Rarity> rarities = [];
        for (var i = 0; i < quantity; i++)
            rarities.Add(PickRarity(weights));
        return rarities.ConvertAll(PickEquipment);
    }

    private int WeightOf(EquipmentRairityRateConfig rate, SupplyCardRateType rateType)
    {
        var threshold = config.GetThresholdEquipmentDraw(packType, rate.Rarity);
        // With a threshold of 10, a count of 10 still gives weight 0 and 11 unlocks the rarity;
        // below 1 there is no lock.
        if (threshold >= 1 && counters.GetDrawCount(packType, rate.Rarity) <= threshold)
            return 0;
        return rateType == SupplyCardRateType.Free ? rate.RateFree : rate.Rate;
    }

    private Rarity PickRarity(List<(Rarity Rarity, int Weight)> weights)
    {
        // Counting comes before the check, so the current card is included: with a guarantee of 10
        // and a count of 9, this card is certain.
        counters.IncreaseDrawCount(packType, counted);
        if (CheckGuaranteeRarity() is { } guaranteed)
            return guaranteed;
        var rarity = weights.DrawByRate(entry => entry.Weight, random).Rarity;
        // A lucky draw restarts its own counter and leaves the others running.
        if (counted.Contains(rarity))
            counters.ResetDrawCount(packType, rarity);
        return rarity;
    }

    /// <summary>Resets every counter that has reached its guarantee and returns the highest of those rarities.</summary>
    private Rarity? CheckGuaranteeRarity()
    {
        Rarity? highest = null;
        foreach (var rarity in counted)
        {
            var guarantee = config.GetGuaranteeEquipmentDraw(packType, rarity);
            if (guarantee < 1 || counters.GetDrawCount(packType, rarity) < guarantee)
                continue;
            counters.ResetDrawCount(packType, rarity);
            highest = rarity;
        }
        return highest;
    }

    private AbsRewardLogic PickEquipment(Rarity rarity)
    {
        var slot = config.GetEquipmentTypeRateConfigs(packType)!.DrawByRate(entry => entry.Rate, random);
        // Ids and rates are paired by index; surplus entries of the longer list are dropped.
        var (visualId, _) = slot.VisualIds.Zip(slot.RateVisualID).ToList().DrawByRate(visual => visual.Second, random);
        return new EquipmentRewardLogic(new(slot.EquipmentType, rarity, visualId));
    }
}
