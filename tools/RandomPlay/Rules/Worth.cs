namespace Vitrail.RandomPlay;

/// <summary>
/// Selling, merging, dismantling and buying for dust never raise the total selling price of what a hero owns.
/// </summary>
internal sealed class Worth : Rule
{
    /// <summary>In dust. Catalysts aren't sold, but pieces give them back, and merged ones bring a few more.</summary>
    private const int PriceOfCatalyst = 100;

    /// <summary>More than worn pieces can add to what a sale brings, so that putting them on or off changes nothing here.</summary>
    private const double HighestSaleBonus = 0.2;

    private (Moment Moment, long Worth)? before;

    public override void BeforePress(Moment now, SceneObject? control) => before = (now, WorthOf(now));

    public override IEnumerable<string> AfterPress(Moment now)
    {
        if (before is not var (earlier, worth) || now.IsInBattle || !now.Follows(earlier))
            yield break;
        var left = now.Owned.ChangesSince(earlier.Owned).Where(change => change.Amount < 0).Select(change => change.Icon).ToList();
        var isTrade = left.Count > 0 && left.TrueForAll(icon => icon == CountedReward.Blood.Icon || !Holdings.IsCurrency(icon));
        if (isTrade && WorthOf(now) is var after && after > worth)
            yield return $"All that the hero owns sells for {after - worth} more after giving away {string.Join(", ", left)}";
    }

    public override void Forget() => before = null;

    private static long WorthOf(Moment now)
    {
        var (hero, bag) = (now.Hero, now.Hero.inventoryData);
        var goods =
            bag.equipmentCatalystCollectDatas.Values.Sum(stack => (long)stack.Quantity * PriceOfCatalyst)
            + bag.equipmentFragmentCollectDatas.Values.Sum(stack => PriceOf(stack, stack.Quantity))
            + bag.equipmentEssenceCollectDatas.Values.Sum(stack => PriceOf(stack, stack.Quantity))
            + bag.equipmentCollectDatas.Values.SelectMany(piece => EquipmentUtils.GetSellRewards(piece, hero, now.Tables))
                .Sum(PriceOfReward);
        return hero.GetBlood() + (long)(goods * (1 + HighestSaleBonus));

        long PriceOf(ICollectData stack, int quantity) =>
            EquipmentUtils.GetEquipmentMaterialSellPrice(stack, quantity, hero.CharacterId(), now.Tables);

        long PriceOfReward(AbsRewardLogic reward) =>
            reward switch
            {
                EquipmentFragmentRewardLogic fragments => PriceOf(
                    new EquipmentFragmentCollectData(fragments.fragmentId),
                    fragments.Quantity()
                ),
                EquipmentEssenceRewardLogic essence => PriceOf(
                    new EquipmentEssenceCollectData(essence.equipmentEssenceId),
                    essence.Quantity()
                ),
                EquipmentCatalystRewardLogic catalysts => (long)catalysts.Quantity() * PriceOfCatalyst,
                _ => reward.Quantity(),
            };
    }
}
