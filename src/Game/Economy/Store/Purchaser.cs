using System.Globalization;

namespace Vitrail.Economy;

/// <summary>The game's side of the store. Features ask it for prices, and buy with <see cref="PurchaseIAPSignal"/>.</summary>
public sealed class Purchaser
{
    public const string PurchaseFunction = "store-purchase";

    /// <summary>The price that the remote settings give under the product id, such as "EUR 4.99"; null without one.</summary>
    public (string Currency, double Amount)? FindLocalizedPrice(string sku) =>
        Service.Get<PlatformServices>()?.Settings.Find(sku)?.Split(' ') is [var currency, var text]
        && double.TryParse(text, CultureInfo.InvariantCulture, out var amount)
            ? (currency, amount)
            : null;

    /// <param name="price">The configured price in US dollars, which is shown unless the store has one in another currency.</param>
    public string GetPriceText(string sku, double price) =>
        FindLocalizedPrice(sku) is (not "USD" and var currency, var amount)
            ? $"{currency} {amount.ToReadable("0.##")}"
            : $"${price.ToReadable("0.##")}";

    /// <summary>The seller grants the goods, so what is paid without them waits until the same is bought again, for no further payment.</summary>
    internal static ServerOrder Purchase(string sku) => new(PurchaseFunction, new() { ["sku"] = sku }) { waitsForPlayer = true };
}
