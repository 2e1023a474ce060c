/*
 * Writes the table DailyDealConfig with one season of offers, numbered by their place in Offers.
 * PriceIn gives the reduced price in the good's own currency, and Saving works out the sale from
 * that price and the full one.
 */
namespace Vitrail.Tables;

/// <summary>One thing a day, for a fifth less.</summary>
public sealed class DailyDealTables : ITableGenerator
{
    /// <summary>
    /// In percent; Generate divides by 100.0, because with whole numbers 20 / 100 would be 0.
    /// </summary>
    private const int Discount = 20;
    /// <summary>
    /// In seconds, 86400.
    /// </summary>
    private const int Day = 24 * 3600;

    private static readonly (ShopItem Good, int Rate)[] Offers =
    [
        (ShopItems.VantleTicket(3), 10),
        (ShopItems.GoldenCard(2), 8),
        (ShopItems.WingToken(1), 4),
        (ShopItems.Oculus(1), 4),
        (ShopItems.Nectar(500), 10),
        (ShopItems.Catalyst(5), 8),
        (ShopItems.StaminaKey(50), 10),
    ];

    public IEnumerable<(string Name, object Table)> Generate()
    {
        yield return ("DailyDealConfig", new
        {
            season1 = Offers.Index().ToDictionary(offer => $"{offer.Index + 1}", offer => new
            {
                id = offer.Index + 1,
                itemtype = offer.Item.Good.Type,
                itemid = offer.Item.Good.Value,
                rate = offer.Item.Rate,
                quantity = offer.Item.Good.Quantity,
                currency = offer.Item.Good.Currency,
                price = offer.Item.Good.PriceIn(offer.Item.Good.Currency, Discount / 100.0),
                sku = "",
                time = Day,
                sale = ShopItems.Saving(offer.Item.Good.PriceIn(offer.Item.Good.Currency, Discount / 100.0), offer.Item.Good.Price),
            }),
        });
    }
}
