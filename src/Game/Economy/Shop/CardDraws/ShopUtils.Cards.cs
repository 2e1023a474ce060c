/*
 * Turns a bought package into reward cards and classifies rewards for the reveal.
 */
using static Vitrail.Economy.SupplyCardPicker;

namespace Vitrail.Economy;

public static partial class ShopUtils
{
    private const int TutorialRewardId = 3002;

    /// <summary>
    /// The picker lives for one call, but it advances the counters in hero.shopCardData, so
    /// guarantees carry over between purchases. A price of 0 selects the free rates.
    /// </summary>
    public static List<AbsRewardLogic> GenerateReward(
        ShopCardPackageInfo package,
        MainCharacterData hero,
        ConfigManager configManager,
        RandomSource random
    ) =>
        new SupplyCardPicker(package.PackType, configManager.GetConfig<ShopCardConfig>(), hero.shopCardData, random).PickMultipleEquipment(
            package.Quantity,
            package.Price == 0 ? SupplyCardRateType.Free : SupplyCardRateType.Purchase
        );

    /// <summary>
    /// Gives an empty list if no reward is found for the id.
    /// </summary>
    public static List<AbsRewardLogic> GenerateRewardForTutorial(ConfigManager configManager) =>
        RewardUtils.FindReward(TutorialRewardId, 1, configManager) is { } reward ? [reward] : [];

    public static Card ConvertToCard(ShopVendorProductInfo product) => new(product.ProductId, product.Weight);

    /// <summary>
    /// Magic equipment counts here, although its card is not IsSpecial.
    /// </summary>
    public static bool IsRareCard(AbsRewardLogic reward) =>
        reward.Rarity() >= (reward is EquipmentRewardLogic ? Rarity.Magic : Rarity.Rare);
}
