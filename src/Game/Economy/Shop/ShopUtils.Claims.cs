namespace Vitrail.Economy;

/// <summary>An offer as a tab of the shop lists it.</summary>
public sealed record ShopMappingData(ShopItemType ShopItemType, ShopTabType ShopTabType, BundleProductInfo Bundle);

public static partial class ShopUtils
{
    /// <summary>Empty for the tabs that list no bundles.</summary>
    public static ShopMappingData[] GenerateMapping(ShopTabType tab, ConfigManager configManager) =>
        Enum.TryParse<PackCategory>(tab.ToString(), out var category)
            ?
            [
                .. from bundle in configManager.GetConfig<PackConfig>().GetAllProductBundleBy(category)
                where bundle.ShopFilter
                select new ShopMappingData(bundle.ShopType, tab, bundle),
            ]
            : [];

    /// <summary>Epoch seconds; -1 if the offer was never claimed. The record is the JSON array [count, time].</summary>
    public static int GetLastTimeClaimItemInShop(ShopMappingData offer, MainCharacterData hero) =>
        hero.FindByKey($"{offer.ShopItemType}_{offer.Bundle.Id}", out var record)
            ? System.Text.Json.JsonSerializer.Deserialize<int[]>(record.value)![1]
            : -1;

    /// <summary>Whether a free or video offer can be claimed today.</summary>
    public static bool CheckEnableItemAvailableInMainScene(ShopMappingData offer, MainCharacterData hero) =>
        offer.ShopItemType is ShopItemType.Free or ShopItemType.Ad
        && TimeUtils.ParseToDateTime(GetLastTimeClaimItemInShop(offer, hero)).Date < TimeUtils.CurrentTime().Date;
}
