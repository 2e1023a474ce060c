namespace Vitrail.Economy;

public static partial class ShopUtils
{
    /// <summary>The price texts of a store product: what it costs, and what it would cost without the sale.</summary>
    /// <param name="price">In US dollars.</param>
    /// <param name="sale">The percentage that was taken off.</param>
    public static void GetPriceLocalize(Purchaser store, string sku, double price, double sale, out string discounted, out string basePrice)
    {
        var factor = (float)((100 - sale) / 100);
        discounted = $"[b]{store.GetPriceText(sku, price)}";
        basePrice = store.FindLocalizedPrice(sku) is (not "USD" and var currency, var amount)
            ? $"[b]{currency} {Numbers.ToInt((float)amount / factor).ToNumberQuantityFormat()}"
            : $"[b]${Numbers.Round((float)price / factor)}";
    }
}
