namespace Vitrail.Economy;

/// <summary>What a bundle holds.</summary>
public static class BundleContents
{
    /// <summary>Draws each row's reward anew. A row that names none is logged and left out.</summary>
    /// <param name="bonus">Per cent on top of each quantity, rounded down.</param>
    public static List<(AbsRewardLogic Reward, bool Shines)> Draw(
        BundleProductInfo bundle,
        MainCharacterData hero,
        ConfigManager configManager,
        int bonus = 0
    )
    {
        List<(AbsRewardLogic, bool)> contents = [];
        foreach (var row in configManager.GetConfig<PackConfig>().GetAllRewardOfBundle(bundle.Id))
        {
            var quantity = row.Reward.GetRandomQuantity();
            quantity += (int)((long)quantity * bonus / 100);
            var type = Enum.TryParse<ItemType>($"{row.Reward.RewardType}", out var known) ? known : ItemType.Undefinied;
            if (ShopUtils.CreateReward(type, row.Reward.GetRandomValue(), quantity, hero, configManager) is { } reward)
                contents.Add((reward, row.EnableVfx));
        }
        return contents;
    }

    /// <summary>A hero's first Soul for money is doubled.</summary>
    public static bool IsDoubled(BundleProductInfo bundle, MainCharacterData hero, ConfigManager configManager) =>
        bundle.ShopType == ShopItemType.Money
        && PackUtils.GroupOf(bundle, configManager).PackCategory == PackCategory.Soul
        && !configManager
            .GetConfig<PackConfig>()
            .GetAllProductBundleBy(PackCategory.Soul)
            .Exists(other =>
                other.ShopType == ShopItemType.Money
                && ShopUtils.GetLastTimeClaimItemInShop(other, hero) >= 0
                && hero.firstBundleData.GetPurchasedCount(other.Id) > 0
            );
}
