/*
 * Asks priceOf for each purchase from 1 up to and including the given number, and reports prices
 * of zero or less.
 */
namespace Vitrail.ContentChecks;

/// <summary>Prices that go up with each purchase.</summary>
public static class PriceCheck
{
    public static void Expect(ContentCheck check, string file, string key, int purchases, Func<int, int> priceOf)
    {
        for (var purchase = 1; purchase <= purchases; purchase++)
            check.Expect(priceOf(purchase) > 0, file, $"{key} {purchase}", "it costs nothing");
    }
}
