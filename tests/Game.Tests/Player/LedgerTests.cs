/*
 * Checks three kinds of bookkeeping that a hero's save carries: currency ledgers, keys that refill
 * with time, and seeds for random draws.
 */
namespace Vitrail.Game.Tests;

public class LedgerTests
{
    [Fact]
    public void A_ledger_never_goes_negative_and_reports_purchases_that_spent_zero()
    {
        var hero = new MainCharacterData();
        hero.AddBlood(10, AddReason.AdventureWin);
        hero.AddBlood(-5, AddReason.AdventureWin);

        // The full price is recorded though only 10 were held. The balance reads 0 instead of -20,
        // and as something was spent, no report is made.
        hero.ConsumeBlood(30, ConsumeReason.BuyShop);
        Assert.Equal(0, hero.GetBlood());
        Assert.DoesNotContain("\"BuyShop\"]", Json.Write(hero.bloodData));

        hero.ConsumeBlood(5, ConsumeReason.BuyShop);
        hero.AddBlood(30, AddReason.AdventureWin);
        // The negative gain was ignored, so 10 + 30 = 40 came in. Against 30 + 5 spent, 5 remain:
        // the earlier shortfall is still paid off.
        Assert.Equal((40L, 5), (hero.bloodData.TotalValue, hero.GetBlood()));
        Assert.Contains("\"buyItemButNotConsume\":[\"BuyShop\"]", Json.Write(hero.bloodData));
    }

    [Fact]
    public void Keys_grow_with_time_up_to_their_maximum()
    {
        var keys = new KeyData();
        keys.SetupConfig(maxKey: 10, intervalInSeconds: 400, enableAuto: true);
        Assert.Equal(0, keys.CurrentKey(now: 0, 10, 400));
        keys.AddKey(4);
        // With a maximum of 0 nothing grows, but time now counts from 1000: at 1900 it is 4 + 900
        // / 400 = 6.25.
        keys.CurrentKey(now: 1000, 0, 400);

        Assert.Equal(6.25f, keys.CurrentKey(now: 1900, 10, 400));
        Assert.Equal(10, keys.CurrentKey(now: 5000, 10, 400));
        keys.ConsumeKey(1);
        Assert.Equal(9.25f, keys.CurrentKey(now: 5100, 10, 400));
        Assert.Equal(9, keys.CurrentKey(now: 4000, 10, 400));

        keys.SetupConfig(maxKey: 10, intervalInSeconds: 400, enableAuto: false);
        Assert.Equal(9, keys.CurrentKey(now: 9000, 10, 400));
    }

    [Fact]
    public void Random_draws_continue_from_the_saved_seed()
    {
        var hero = new MainCharacterData { timeCreateCharacter = 1000 };
        var tenWeapons = new ShopCardRandomSeedKey(ShopCardPackType.Weapon, 10);

        Assert.Equal(1151, hero.RandomSeedData.shopCardRandomSeedData.GetRandomSeed(tenWeapons));
        Assert.Equal(1106, hero.RandomSeedData.shopCardRandomSeedData.GetRandomSeed(tenWeapons with { Quantity = 1 }));
        // The seed moved from 1151 to 1152, and the copy goes on from there.
        Assert.Equal(1152, Json.Copy(hero).RandomSeedData.shopCardRandomSeedData.GetRandomSeed(tenWeapons));
    }
}
