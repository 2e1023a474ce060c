/*
 * Checks the sale's tab, chests, packs and discounts, and the gifts of the check-in. Both parts
 * hand their prizes to ExpectPrizes, which passes them one by one to RewardCheck under the file
 * they came from.
 */
using Vitrail.Backend;

namespace Vitrail.ContentChecks;

/// <summary>The sale and the check-in of the local backend.</summary>
public sealed class CalendarEventCheck : IContentCheck
{
    private const string SaleFile = "Backend/Sale",
        CheckInFile = "Backend/CheckIn";

    public void Run(ContentCheck check)
    {
        check.Try(SaleFile, "", () => CheckSale(check, SaleRules.Current));
        check.Try(
            CheckInFile,
            "",
            () => ExpectPrizes(check, CheckInFile, CheckIn.GiftsFor(Difficulty.Normal).SelectMany(gift => gift.items))
        );
    }

    private static void CheckSale(ContentCheck check, SaleRules rules)
    {
        check.ExpectResource(RecurringEventUtils.PrefabFolder + rules.Tab.prefabId, SaleFile, "Tab");
        // A chest that requires 0 could be had without buying anything.
        check.Expect(rules.Chests.All(chest => chest.totalSaleOffBonusRequire > 0), SaleFile, "Chests", "a chest needs no purchase");
        foreach (var pack in rules.Packs)
        {
            check.ExpectText(pack.Name, SaleFile, "Packs");
            // Rates are percentages and are tried on each pack: 20 on a price of 5 gives 100 and
            // passes, 30 gives 150, which is one and a half dollars and a fault.
            check.Expect(rules.Discounts.All(rate => rate * pack.Price % 100 == 0), SaleFile, pack.Name, "a discount is no whole dollar");
        }
        ExpectPrizes(check, SaleFile, [.. rules.Packs.Select(pack => pack.Item), .. rules.Chests.SelectMany(chest => chest.items)]);
    }

    private static void ExpectPrizes(ContentCheck check, string file, IEnumerable<RecurringEventRewardData> prizes)
    {
        foreach (var prize in prizes)
            RewardCheck.ExpectPrize(check, file, $"{prize.type}", $"{prize.type}", prize.variant);
    }
}
