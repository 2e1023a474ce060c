namespace Vitrail.Events;

public static class SaleOffEventSku
{
    private const int Steps = 5;

    private static readonly string[] Rarities = ["common", "uncommon", "magic", "rare", "legendary"];

    /// <summary>The store's ids of the sale's packs, by rarity and then by step of discount.</summary>
    public static string[] GetSkuOfPackForSaleOffEvent() =>
        [.. from rarity in Rarities from step in Enumerable.Range(1, Steps) select Sku.GetFinalSku($"sale.off.{rarity}.discount.{step}")];
}
