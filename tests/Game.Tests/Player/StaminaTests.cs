/*
 * Checks how the hero's stamina keys regenerate, pay for battles and are bought. The constructor
 * leaves each test with 4 keys at the moment Noon, a limit of 60 and one new key every 300
 * seconds. Tests then move the clock or dispatch the game's own signals and read the hero's
 * counters. Toasts and started battles go into one list, so their order can be checked too.
 */
using Vitrail.Backend;

namespace Vitrail.Game.Tests;

public sealed class StaminaTests : RewardRun
{
    private const int Noon = 1_700_000_000,
        SecondsForOne = 300;

    private readonly List<string> reported = [];

    public StaminaTests()
    {
        Binder.GetInstance<ShowTooltipPopupSignal>().AddListener(toast => reported.Add(toast.text));
        TimeUtils.SetTimeStamp(Noon);
        Hero.SetStaminaTicketConfig(60, SecondsForOne);
        // A full counter begins to count again from here.
        Hero.StaminaKeyData.SetKeyToMax();
        Hero.StaminaKeyData.CurrentKeyNow();
        Hero.StaminaKeyData.SetCurrentKey(4);
    }

    private StaminaShopConfig Shop => Tables.GetConfig<StaminaShopConfig>();

    [Fact]
    public void A_battle_consumes_whole_keys_and_they_regenerate()
    {
        // After 270 seconds there are 4.9 keys. The fraction doesn't round up, so a price of 5 is
        // refused and the shop opens instead.
        TimeUtils.SetTimeStamp(Noon + SecondsForOne * 9 / 10);
        Pay(5);
        Assert.Equal(["Not enough Lanterns to light the way"], reported);
        Assert.NotNull(Scenes.FindFirst<BuyStaminaKeyPopup>());

        // 450 seconds give 5.5 keys. The battle takes 5, and the begun half key stays.
        TimeUtils.SetTimeStamp(Noon + SecondsForOne * 3 / 2);
        Pay(5);
        Assert.Equal("fight", reported[^1]);
        Assert.Equal(0.5f, Hero.StaminaKeyData.CurrentKeyNow(), 0.01f);
        // A thousand intervals would give far more than the limit, so this shows the cap.
        TimeUtils.SetTimeStamp(Noon + 1000 * SecondsForOne);
        Assert.Equal(60, Hero.StaminaKeyData.CurrentKeyNow());
    }

    [Fact]
    public void What_was_paid_for_a_battle_that_never_began_pays_for_the_next_one()
    {
        // The first payment takes all 4 keys, but no battle begins. The second costs 3 and is met
        // from those 4, which leaves 1.
        Pay(4);
        Pay(3);
        Assert.Equal(["fight", "fight"], reported);
        Assert.Equal(1, Hero.StaminaKeyData.CurrentKeyNow());
    }

    [Fact]
    public void Stacks_are_sold_a_few_times_a_day_for_sapphires_and_for_videos()
    {
        Grant(AddReason.GiftCode, new SoulRewardLogic(100_000));
        // A break of 0 seconds lets a video end within the next step.
        _ = new AdsController(Binder, null, new LocalAds { BreakSeconds = 0 });
        Binder.GetInstance<ShowBuyStaminaKeyPopupSignal>().Dispatch();
        Step(0.1);

        // Both are read before buying, as the expected price and stack depend on the shipped
        // tables and on the hero's limit.
        var (soul, max) = (Hero.GetSoul(), StaminaUtils.GetMaxStamina(Hero, Tables));
        Binder.GetInstance<BuyStaminaKeySignal>().Dispatch(new(0, ResourcesType.Soul));
        Assert.Equal(soul - Shop.GetBuyStaminaPriceAtNum(0, max), Hero.GetSoul());
        Assert.Equal(4 + Shop.GetBuyStaminaValueAtNum(0, max), Hero.StaminaKeyData.CurrentKeyNow());
        Assert.Equal([$"{Shop.GetMaxBuy - 1}/{Shop.GetMaxBuy}", $"{Shop.GetMaxBuy}/{Shop.GetMaxBuy}"], Left());

        // A video that is not watched to its end changes nothing.
        Binder.GetInstance<BuyStaminaKeySignal>().Dispatch(new(0, ResourcesType.Ads));
        // Hiding the popup before any step abandons the video, so neither the count nor the
        // stamina may move.
        Scenes.FindFirst<AdBreakPopup>()!.Hide();
        Assert.Equal(0, Hero.staminaData.numWatchAds);
        Binder.GetInstance<BuyStaminaKeySignal>().Dispatch(new(0, ResourcesType.Ads));
        Step(0.1);
        Assert.Equal(1, Hero.staminaData.numWatchAds);

        // With one stack already bought, this asks for one more than the daily limit in addition
        // to those still allowed. The surplus requests must be refused without being counted.
        for (var bought = 1; bought < Shop.GetMaxBuy + 2; bought++)
            Binder.GetInstance<BuyStaminaKeySignal>().Dispatch(new(bought, ResourcesType.Soul));
        Assert.Equal(Shop.GetMaxBuy, Hero.staminaData.numBuy);
        Assert.Equal($"0/{Shop.GetMaxBuy}", Left()[0]);
        Assert.False(Scenes.Find("buy_button")!.Get<Button>()!.CanBePressed);

        // Reads the text shown on the cards: the first sells for sapphires, the second for videos.
        static string[] Left() =>
            [.. Scenes.FindAll<BuyTicketView>().Select(card => card.Owner.FindNearest("lbRemainPurChase")!.Get<Label>()!.Text)];
    }

    /// <summary>
    /// The callback runs only if the keys were paid, so "fight" in the list stands for an accepted
    /// payment.
    /// </summary>
    private void Pay(int cost) =>
        Binder.GetInstance<ConsumeStaminaKeySignal>().Dispatch(new(cost, () => reported.Add("fight"), new(4, 1, Difficulty.Normal)));

    /// <summary>The first step sells a half of what the hero can hold, every later one a third.</summary>
    [Theory]
    [InlineData(0, 60, 30, 225)]
    [InlineData(0, 50, 30, 225)]
    [InlineData(1, 60, 20, 80)]
    [InlineData(7, 100, 30, 120)]
    public void Stamina_is_sold_in_tens_and_priced_in_fives(int bought, int max, int keys, int price)
    {
        // The rows are deliberately out of order, and id decides which comes first. With none
        // bought, half of 50 is 25, sold as 30, and 30 × 1.5 × 5 gives 225. With 7 bought the last
        // row still applies: a third of 100 is sold as 30, and 30 × 0.8 × 5 gives 120.
        Tables.OverrideConfig(
            """
            {
              "staminaShop": {
                "a": { "id": 2, "adStaminaValue": 5, "buyStaminaValueConst": 3, "buyStaminaPriceRate": 0.8 },
                "b": { "id": 1, "adStaminaValue": 5, "buyStaminaValueConst": 2, "buyStaminaPriceRate": 1.5 }
              }
            }
            """,
            nameof(StaminaShopConfig)
        );
        Assert.Equal((keys, price), (Shop.GetBuyStaminaValueAtNum(bought, max), Shop.GetBuyStaminaPriceAtNum(bought, max)));
    }
}
