/*
 * Writes the table DailyDealConfig: a single season whose rows follow Offers, with ids from 1.
 * Each row takes its price from PriceIn, reduced by Discount, while sale is the Discount itself
 * and not worked out from the price.
 */
namespace Vitrail.Tables;

/// <summary>One thing a day, for a fifth less.</summary>
public sealed class DailyDeals : ITables
{
    /// <summary>
    /// In percent, as sale takes it. The price needs the share 0.2, and dividing by 100.0 keeps the
    /// result from being cut to 0.
    /// </summary>
    private const int Discount = 20;
    private const int Day = 24 * 3600;

    private static readonly (Good Good, int Rate)[] Offers =
    [
        (Goods.GuildTicket(3), 10),
        (Goods.GoldenCard(2), 8),
        (Goods.Feather(1), 4),
        (Goods.Oculus(1), 4),
        (Goods.Honey(500), 10),
        (Goods.Flux(5), 8),
        (Goods.Lantern(50), 10),
    ];

    public IEnumerable<(string Name, object Table)> Make()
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
                sale = Discount,
            }),
        });
    }
}
