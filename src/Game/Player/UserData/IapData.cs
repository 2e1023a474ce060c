/*
 * Keeps purchases in the order they were added; the same sku may occur twice and counts twice.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Player;

/// <summary>What the player has bought in the store.</summary>
public sealed class IapData
{
    public List<PurchasedProduct> validPurchasedProducts = [];

    public void AddValidPurchasedProduct(PurchasedProduct? product)
    {
        // A null product is dropped, so the count covers real entries only.
        if (product != null)
            validPurchasedProducts.Add(product);
    }

    public int CountValidPurchasedProducts() => validPurchasedProducts.Count;
}

public sealed class PurchasedProduct
{
    public static readonly PurchasedProduct Default = new("-1");

    /// <summary>
    /// Private, so only JsonInclude gets it into the save.
    /// </summary>
    [JsonInclude]
    private string sku = "";

    public PurchasedProduct() { }

    public PurchasedProduct(string? sku) => this.sku = sku ?? "";

    public string ShowSku() => sku;
}
