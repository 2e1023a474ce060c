/*
 * Plays purchases with real money and with lanterns against the local backend, and checks that
 * each payment yields its goods once, also after failures, late replies and restarts. Tests enter
 * the lobby, plant a fault for a named server function where they need one, press the buttons of
 * the store, and compare the hero and the purchase record. BuyAndConfirm and Confirm hold the
 * waiting times between those presses.
 */
using Vitrail.Backend;

namespace Vitrail.Game.Tests;

public sealed class StoreTests : SavedGameRun
{
    private const string BuyPack = "adInterstitial-buyPack";

    private static Faults Faults => LocalFunctions.Current.Faults;
    /// <summary>
    /// Rounds to the nearest day, so a pack bought a few seconds ago still counts in full: 604,790
    /// seconds / 86,400 = 6.9999, which gives 7. An expired pack gives 0, not a negative number.
    /// </summary>
    private static int DaysLeft =>
        Numbers.Round((float)Math.Max(0, AdsInterstitialUtils.GetRemainingSeconds(Hero)) / TimeSpan.SecondsPerDay);

    /// <summary>A kill loses the battle that was paid for, but not its price.</summary>
    [Fact]
    public void Lanterns_come_back_if_the_game_ends_before_their_battle_begins()
    {
        Enter();
        var lanterns = Hero.StaminaKeyData.CurrentKeyNow();
        Get<ConsumeStaminaKeySignal>().Dispatch(new(6, () => { }, new("4_1_Normal")));
        Shared<SaveAndLoadController>().Save();
        Assert.Equal(lanterns - 6, Hero.StaminaKeyData.CurrentKeyNow());
        // The first restart must bring the 6 lanterns back, and the second must not add them
        // again.
        for (var start = 0; start < 2; start++)
        {
            Enter();
            Assert.Equal(lanterns, Hero.StaminaKeyData.CurrentKeyNow());
        }
    }

    [Fact]
    public void A_purchase_succeeds_or_fails_once_and_is_saved_with_its_goods()
    {
        Enter();
        List<string> results = [];
        var soul = Hero.GetSoul();
        Purchase("btn_decline");
        // The refusal hits one call only: the second purchase fails with a toast, and the third,
        // with the same arguments, goes through. Declining before it fails without a toast, hence
        // the count of 1.
        Faults.Refuse(Purchaser.PurchaseFunction, ErrorCode.INVALID_ITEM);
        Purchase("btn_purchase");
        Assert.Equal((0, 1), (Player.iapData.CountValidPurchasedProducts(), Toasts.Count));
        Purchase("btn_purchase");
        Assert.Equal(["failed", "failed", "bought"], results);

        // Reads the save instead of the running game, so goods that were granted but not stored
        // would fail here.
        var saved = Shared<SaveAndLoadController>().LoadUserData();
        Assert.Equal("gems", Assert.Single(saved.iapData.validPurchasedProducts).ShowSku());
        Assert.Equal((soul + 9, 4.99), (saved.GetCurrentCharacter()!.GetSoul(), saved.GetCurrentCharacter()!.realMoneySpend));

        void Purchase(string button)
        {
            Get<PurchaseIAPSignal>().Dispatch(new("gems", 4.99, Grant, () => results.Add("failed")));
            Step(0.3);
            Press(button);
            Step(0.3);
        }

        void Grant()
        {
            results.Add("bought");
            Hero.AddSoul(9, AddReason.Developer);
        }
    }

    [Fact]
    public void A_subscription_brings_its_daily_keys()
    {
        Enter();
        var product = Tables.GetConfig<ShopResourceConfig>().GetAllSubscriptionItemProducts()[0];
        var keys = LocalFunctions.Current.Tickets.Of(ServerAPI.UserId(Hero), ItemType.BossEntryKey);
        // The ticket object is live: the same reference is read again after the purchase, so only
        // the number has to be kept.
        var before = keys.Count;
        Get<PurchaseIAPSignal>().Dispatch(new(product.Sku(), product.Price, () => { }));
        Confirm();
        Assert.True(keys.Count > before);
    }

    [Fact]
    public void Prices_follow_the_store_unless_it_counts_in_dollars()
    {
        Enter(
            """
            "euro": "EUR 129000", "dollar": "USD 0.99"
            """
        );
        (string Sku, double Price, double Sale, string Now, string Before)[] rows =
        [
            ("unknown", 1.99, 50, "[b]$1.99", "[b]$4"),
            ("dollar", 2.5, 0, "[b]$2.5", "[b]$2"),
            ("euro", 4.99, 30, "[b]EUR 129000", "[b]EUR 184,285"),
        ];
        // The price before the sale is the price now / (1 - sale / 100). For "unknown", 1.99 / 0.5
        // = 3.98 shows as 4; for "euro", 129000 / 0.7 = 184285.7 shows as 184,285. The "dollar"
        // row keeps the table's 2.5 although the store says 0.99, and its earlier price of 2.5
        // shows as 2.
        foreach (var row in rows)
        {
            ShopUtils.GetPriceLocalize(Get<Purchaser>(), row.Sku, row.Price, row.Sale, out var now, out var before);
            Assert.Equal((row.Now, row.Before), (now, before));
        }
    }

    [Fact]
    public void Days_without_ads_add_up_and_a_running_pack_is_not_sold_again()
    {
        Enter();
        Press("btnSkipAds");
        BuyAndConfirm("pack_1");
        BuyAndConfirm("pack_2");
        // The first pack brings 7 days and the second adds 30 to them instead of replacing them.
        Assert.Equal(37, DaysLeft);
        Assert.False(BuyButton("pack_1").Active);
        // One hour beyond the first pack's 7 days: it can be bought again, while the second still
        // runs and stays closed.
        PassHours(7 * 24 + 1);
        Step(0.1);
        Assert.Equal((true, false), (BuyButton("pack_1").Active, BuyButton("pack_2").Active));
    }

    [Theory]
    [InlineData("refused")]
    [InlineData("garbled")]
    [InlineData("empty")]
    [InlineData("lost")]
    public void A_paid_pack_whose_report_fails_is_delivered_once_at_the_next_start(string mishap)
    {
        Enter();
        var soul = Hero.GetSoul();
        // Each mishap strikes the call that reports the pack after the payment, so the player has
        // paid but receives neither days nor sapphires yet.
        if (mishap == "refused")
            Faults.Refuse(BuyPack, ErrorCode.EVENT_MAINTAINING);
        else if (mishap == "garbled")
            Faults.Answer(BuyPack, "[1]");
        else if (mishap == "empty")
            Faults.Answer(BuyPack, "{}");
        else
            Faults.LoseReply(BuyPack);
        Press("btnSkipAds");
        BuyAndConfirm("pack_1");
        Assert.Equal((0, soul), (DaysLeft, Hero.GetSoul()));

        // The restart and the request for the pack's state together may deliver it only once: 7
        // days and 20 sapphires, not 14 and 40.
        Enter();
        Get<GetRemoveAdsPackSubSignal>().Dispatch();
        Step(0.2);
        Assert.Equal((7, soul + 20), (DaysLeft, Hero.GetSoul()));
    }

    [Fact]
    public void A_late_reply_and_a_retry_deliver_one_pack_for_one_payment()
    {
        Enter();
        var soul = Hero.GetSoul();
        // The delay outlasts the first wait. About 11.5 seconds after the payment the button is
        // pressed again, and that press brings the 7 days within 0.3 seconds without a second
        // payment dialog. The last 3 seconds pass the 13, so the late reply arrives too and must
        // add nothing.
        Faults.Delay(BuyPack, 13);
        Press("btnSkipAds");
        BuyAndConfirm("pack_1");
        Step(11);
        Interface.Press(BuyButton("pack_1"));
        Step(0.3);
        Assert.Equal(7, DaysLeft);
        Step(3);
        Assert.Equal((7, soul + 20, 1), (DaysLeft, Hero.GetSoul(), Player.iapData.CountValidPurchasedProducts()));
    }

    [Fact]
    public void Paid_days_stay_when_the_server_has_lost_them()
    {
        Enter();
        // The days are written to the hero alone, so the server knows of no pack. The flag checked
        // below proves that its answer was processed and still did not erase them.
        Hero.SetEndTimeRemoveAds(TimeUtils.CurrentUtcTimeInSecond() + 7 * TimeSpan.SecondsPerDay);
        Get<GetRemoveAdsPackSubSignal>().Dispatch();
        Step(0.2);
        Assert.Equal((true, 7), (AdsInterstitialUtils.HasUpdateSubInfoFromServer, DaysLeft));
    }

    private static SceneObject BuyButton(string pack) => Scenes.Find(pack)!.FindChild("btn_buy")!;

    private void BuyAndConfirm(string pack)
    {
        Step(0.3);
        Interface.Press(BuyButton(pack));
        Confirm();
    }

    private void Confirm()
    {
        // The first wait lets the payment dialog open, the second lets the reply arrive. Rewards
        // are closed last, as they would cover the next button.
        Step(0.3);
        Press("btn_purchase");
        Step(0.5);
        CloseRewards();
    }
}
