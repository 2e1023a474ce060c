/*
 * Checks how a price is charged to the hero: a request made of a cost, an amount and callbacks is
 * dispatched, and its visible outcome is compared as text. The constructor listens for the two
 * popup signals a shortage can raise, and Pay adds the words "paid" and "failure" from the
 * callbacks to the same list. That list is shared, so Pay empties it before each request and joins
 * it afterwards. Rewards are granted and saves detected through the inherited helpers.
 */
namespace Vitrail.Game.Tests;

public sealed class PriceTests : RewardRun
{
    private readonly List<string> reported = [];

    public PriceTests()
    {
        Binder.GetInstance<ShowTooltipPopupSignal>().AddListener(toast => reported.Add(toast.text));
        Binder
            .GetInstance<ShowEquipmentMaterialLocationPopupSignal>()
            .AddListener(place => reported.Add($"{place.ItemType} {place.Value}"));
    }

    /// <summary>Each kind of price with 5 of what it is paid in: paid to the last one, then short of one.</summary>
    [Fact]
    public void Every_kind_of_price_is_taken_or_refused()
    {
        var (essence, catalyst) = (
            new EquipmentEssenceId(EquipmentEssenceType.Atk, Rarity.Rare),
            new EquipmentCatalystId(EquipmentCatalystType.Hp, Rarity.Common)
        );
        // The price is in common pant fragments, while the grant below gives rare helmet ones. The
        // payment succeeds only because both draw on one stock.
        var (fragment, potion) = (new EquipmentFragmentID(EquipmentType.Pant, Rarity.Common), new PotionConfigId(PotionType.Resurrect, 1));
        // A new hero may already hold blood and soul. Both are emptied so that the grant leaves
        // exactly 5; with more, the price of 1 after paying 5 would not fall short.
        Hero.ConsumeBlood(Hero.GetBlood(), ConsumeReason.BuyShop);
        Hero.ConsumeSoul(Hero.GetSoul(), ConsumeReason.BuyShop);
        Grant(
            AddReason.GiftCode,
            new BloodRewardLogic(5),
            new SoulRewardLogic(5),
            new NectarRewardLogic(5),
            new AeonOculusRewardLogic(5),
            new ArenaCoinRewardLogic(5),
            new GoldenCardRewardLogic(5),
            new VantleTicketRewardLogic(5),
            new WingTokenRewardLogic(5),
            new EquipmentEssenceRewardLogic(essence, 5),
            new EquipmentCatalystRewardLogic(catalyst, 5),
            new EquipmentFragmentRewardLogic(new(EquipmentType.Helmet, Rarity.Rare), 5),
            new PotionRewardLogic(potion, 5)
        );
        // This also uses up the save caused by the grant, so the next check answers for the
        // payments alone.
        Assert.True(IsSaved());

        (Func<int, Action, CheckAndConsumeResourcesParameter> Price, string Shortage)[] kinds =
        [
            (In(ResourcesType.Blood), "Not enough Ruby Dust"),
            (In(ResourcesType.Soul), "Not enough Sapphires, failure"),
            (In(ResourcesType.Nectar), "Not enough Amber Honey"),
            (In(ResourcesType.Oculus), "No Oculus left"),
            (In(ResourcesType.ArenaCoin), "Not enough Laurels"),
            (In(ResourcesType.GoldenCard), "failure"),
            (In(ResourcesType.VantleTicket), "failure"),
            (In(ResourcesType.WingToken), "failure"),
            ((price, success) => new(essence, price, ConsumeReason.BuyShop, success), "Not enough Essence"),
            ((price, success) => new(catalyst, price, ConsumeReason.BuyShop, success), "Not enough Flux"),
            ((price, success) => new(fragment, price, ConsumeReason.BuyShop, success), "Not enough Shards"),
            ((price, success) => new(potion, price, ConsumeReason.BuyShop, success), "No such potion left"),
        ];
        // The order matters: 5 of 5 is paid and leaves 0, then 1 falls short, then 0 is still paid
        // with nothing held. The expected text also fixes which channels are used: blood only
        // shows a message, golden cards only run the failure callback, and soul does both.
        foreach (var (price, shortage) in kinds)
        {
            Assert.Equal("paid", Pay(price, 5));
            Assert.Equal(shortage, Pay(price, 1));
            Assert.Equal("paid", Pay(price, 0));
        }
        Assert.True(IsSaved());
        // These types are not paid from the hero's stock here: neither callback runs and no
        // message appears, so the joined text is empty.
        foreach (var elsewhere in new[] { ResourcesType.Ads, ResourcesType.Iap, ResourcesType.Free, ResourcesType.TokenEvent })
            Assert.Equal("", Pay(In(elsewhere), 1));
        Assert.True(IsSaved());

        Func<int, Action, CheckAndConsumeResourcesParameter> In(ResourcesType type) =>
            (price, success) => new(type, price, ConsumeReason.BuyShop, success);
    }

    [Fact]
    public void A_negative_price_is_rejected()
    {
        // The balance is kept for comparison because subtracting a price of -1 would hand out one
        // soul. The request has to end like a shortage, although the hero could afford it.
        var soul = Hero.GetSoul();
        Assert.Equal(
            "Not enough Sapphires, failure",
            Pay((price, success) => new(ResourcesType.Soul, price, ConsumeReason.SubStat, success), -1)
        );
        Assert.Equal(soul, Hero.GetSoul());
    }

    [Fact]
    public void A_shortage_shows_where_to_find_more()
    {
        // The hero has none of this catalyst. With shouldShowLocation set, the location popup is
        // all that is reported: neither the shortage message nor the failure callback comes with
        // it.
        var catalyst = new EquipmentCatalystId(EquipmentCatalystType.Hp, Rarity.Common);
        Assert.Equal(
            "EquipmentCatalyst 3",
            Pay((price, success) => new(catalyst, price, ConsumeReason.SubStat, success, shouldShowLocation: true), 1)
        );
        Assert.Equal("Oculus 1", Pay((price, success) => new(ResourcesType.Oculus, price, ConsumeReason.UpgradePet, success, true), 1));
    }

    [Fact]
    public void Only_whole_keys_count()
    {
        // 2.9 would round to 3, yet a price of 3 is refused and 2 is paid, so the fraction is cut
        // off. The refusal comes first and must leave the keys untouched for the second request.
        Hero.goldenCardData.SetCurrentKey(2.9f);
        Assert.Equal("failure", Pay((price, success) => new(ResourcesType.GoldenCard, price, ConsumeReason.BuyShopCard, success), 3));
        Assert.Equal("paid", Pay((price, success) => new(ResourcesType.GoldenCard, price, ConsumeReason.BuyShopCard, success), 2));
    }

    /// <summary>
    /// Builds the request with a success callback, attaches the failure callback and dispatches it.
    /// The list is read right after Dispatch, so this works only for outcomes reported during the
    /// call. Entries keep the order in which they arrived.
    /// </summary>
    private string Pay(Func<int, Action, CheckAndConsumeResourcesParameter> price, int amount)
    {
        reported.Clear();
        Binder
            .GetInstance<CheckAndConsumeResourcesSignal>()
            .Dispatch(price(amount, () => reported.Add("paid")).ListenOnFailure(() => reported.Add("failure")));
        return string.Join(", ", reported);
    }

    /// <summary>
    /// Shortens an event to its key and the values of three entries, in the order the event holds
    /// them, for example "resource_vantle_token_out BuyShopCard 3 2".
    /// </summary>
    private sealed class Receiver(List<string> received) : Vitrail.Online.Analytics.Receiver
    {
        public void Obtain(string key, Vitrail.Online.Analytics.Data data) =>
            received.Add(
                string.Join(
                    ' ',
                    data.Entries.Where(entry => entry.Name is "source" or "vantle_token" or "quantity")
                        .Select(entry => entry.Value)
                        .Prepend(key)
                )
            );
    }

    [Fact]
    public void Vantle_tickets_are_reported_with_the_remaining_balance()
    {
        var (metrics, received) = (new Metrics(), new List<string>());
        metrics.AddReceiver(new Receiver(received));
        // Takes the place of the metrics bound by the base constructor, so it has to happen before
        // the grant and the payment.
        Binder.BindShared(metrics);
        Grant(AddReason.GiftCode, new VantleTicketRewardLogic(5));
        Pay((price, success) => new(ResourcesType.VantleTicket, price, ConsumeReason.BuyShopCard, success), 2);
        // The balance comes before the quantity and is read after the change: 5 granted leaves 5,
        // and 2 spent leaves 3.
        Assert.Equal(["resource_vantle_token_in GiftCode 5 5", "resource_vantle_token_out BuyShopCard 3 2"], received);
    }
}
