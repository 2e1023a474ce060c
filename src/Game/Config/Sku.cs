namespace Vitrail.Configuration;

/// <summary>Tables leave out what the ids of all products in the store begin with.</summary>
public static class Sku
{
    public const string StorePrefix = "game.and.";

    public static string GetFinalSku(string sku) => StorePrefix + sku;
}
