namespace Vitrail.Economy;

/// <summary>What a bundle holds.</summary>
public static class BundleContents
{
    /// <summary>A row that names no reward is logged and left out.</summary>
    /// <param name="bonus">Per cent on top of each quantity, rounded down.</param>
    public static List<(AbsRewardLogic Reward, bool Shines)> Find(
        BundleProductInfo bundle,
        MainCharacterData hero,
        ConfigManager configManager,
        int bonus = 0
    )
    {
        List<(AbsRewardLogic, bool)> contents = [];
        foreach (var row in configManager.GetConfig<PackConfig>().GetAllRewardOfBundle(bundle.Id))
            if (FindReward(row.Reward, hero, configManager, bonus) is { } reward)
                contents.Add((reward, row.EnableVfx));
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

    /// <summary>Several values stand for companions, of which one is paid that the hero doesn't have.</summary>
    private static AbsRewardLogic? FindReward(BasicReward row, MainCharacterData hero, ConfigManager configManager, int bonus)
    {
        var quantity = row.GetQuantity(0);
        quantity += (int)((long)quantity * bonus / 100);
        var type = Enum.TryParse<ItemType>($"{row.RewardType}", out var known) ? known : ItemType.Undefinied;
        var options = row.Values.Select(value => ShopUtils.CreateReward(type, value, quantity, configManager));
        return row.Values.Count > 1
            ? RandomPetRewardLogic.Create(options.OfType<PetRewardLogic>().Where(pet => !pet.IsCopy(hero)))
            : options.Single();
    }
}
