/*
 * Checks when offers begin and end, how the lobby announces them, and what bundles for money
 * grant. The first test swaps the pack table for small ones written by Table and asks PackUtils
 * after each step whether the offer is active. The other two use the game's own table and go
 * through the lobby, the signals and the store. All of the first test's cases share one hero and
 * one map node, so progress made in one case is still there in the next and their order matters.
 */
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public sealed class OfferTests : ShopRun
{
    private static PackConfig Packs => Tables.GetConfig<PackConfig>();

    [Fact]
    public void Offers_begin_and_end_on_their_conditions()
    {
        Enter();
        var node = Hero.worldMapData.GetNodeProgress(new("5_2_Normal"));
        var id = 0;

        // Unlocking the node is not enough, the first star is. The star stays for the cases below.
        BeginsWith("WinMap:5_2_Normal", () => node.status = NodeStatus.Unlocked, () => node.status = NodeStatus.OneStar);
        // The trace is false, false, true: nothing done, one try, two tries.
        BeginsWith("TryMap:5_2_Normal;2", () => node.nodeCombatLogInfo.AddTryCount(1), () => node.nodeCombatLogInfo.AddTryCount(1));
        BeginsWith("LoseMap:5_2_Normal;1", () => node.nodeCombatLogInfo.AddLoseCount(1));
        BeginsWith("LoopLose:", () => StaticDataRunTime.SetShouldAutoShowFirstPurchase(true));
        // The 2 stamina spent before the video do not count. After it, 1 leaves the offer closed
        // and the second 1 reaches the 2 asked for.
        BeginsWith(
            "ConsumeStaminaAfterOpenAds:2",
            () => Spend(2),
            () => PackUtils.TriggerStaminaWhenOpenVideoAds(Hero),
            () => Spend(1),
            () => Spend(1)
        );
        // Stamina spent between the two purchases does not begin the offer; it takes both bundles
        // and then 1 more stamina.
        BeginsWith("ConsumeStaminaAfterBuyPack:101_102;1", () => Bought(101), () => Spend(1), () => Bought(102), () => Spend(1));
        // The node got its star in the first case, so the purchase is all that is missing.
        BeginsWith("UnlockMapAndBuyPack:5_2_Normal;103", () => Bought(103));

        Use("AlwaysTrue:", "Cooldown:60");
        // In hours from the start the clock stands at 0, -2, 0.99, 1.01 and 0.01. The 60 minutes
        // end between 0.99 and 1.01, and turning back afterwards does not reopen the offer.
        Assert.Equal(
            [true, true, true, false, false],
            Trace(() => { }, () => PassHours(-2), () => PassHours(2.99), () => PassHours(0.02), () => PassHours(-1))
        );
        Assert.True(Hero.FindByKey($"Pack: Cooldown: condition: [group: {id}, id: 1, category: AlwaysTrue, values: [\"\"]]", out _));
        PassHours(24 * 365);
        Use("AlwaysTrue:", "Cooldown:60");
        // After a jump back of a whole year the hour runs from the new time: still open 0.99 hours
        // later, closed at 1.01. The offer does not stay for the year the clock has lost.
        Assert.Equal([true, true, true, false], Trace(() => { }, () => PassHours(-24 * 365), () => PassHours(0.99), () => PassHours(0.02)));
        Spend(1);
        Assert.True(PackUtils.CheckStaminaWhenExpiredPack(1, Packs.GetBundleProductBy(id)!, Hero));

        // The second On condition brings the group back with its full time.
        Use("AlwaysTrue:", "PlayingTime:5", secondOn: "LoseMap:5_2_Normal;2");
        // The value 5 means 300 seconds of play, the last of them included: 300 is still open and
        // 301 is closed. An earlier case left one loss on the node, so one more makes the 2 of the
        // second condition, and another 300 seconds follow.
        Assert.Equal(
            [true, true, false, true, true, false],
            Trace(
                () => { },
                () => Hero.AddPlayTime(300),
                () => Hero.AddPlayTime(1),
                () => node.nodeCombatLogInfo.AddLoseCount(1),
                () => Hero.AddPlayTime(300),
                () => Hero.AddPlayTime(1)
            )
        );

        Use("AlwaysTrue:", "Unknown:");
        // With this end condition the offer stays until its own bundle is bought.
        Assert.Equal([true, false], Trace(() => { }, () => Bought(id)));

        void BeginsWith(string on, params Action[] steps)
        {
            Use(on, "Unknown:");
            // Expects false for the start and for each step but the last, so a condition that is
            // met too early fails as well.
            Assert.Equal([.. steps.Select(_ => false), true], Trace([() => { }, .. steps]));
        }

        // Each table gets a new id, since the hero keeps marks by group id and an old mark would
        // decide the new case.
        void Use(string on, string off, string secondOn = "Unknown:") =>
            Tables.OverrideConfig(Table(++id, on, off, secondOn), nameof(PackConfig));
        void Spend(int stamina) => Hero.StaminaKeyData.ConsumeKey(stamina);
        void Bought(int bundle) => PackUtils.TriggerStaminaWhenBuyPack(Packs.GetBundleProductBy(bundle)!, Hero, Tables);

        // Counts to one because the table has a single group in the Offer category; bundles 101 to
        // 103 are in another.
        bool[] Trace(params Action[] steps) =>
            Array.ConvertAll(
                steps,
                step =>
                {
                    step();
                    return PackUtils.GetAllBundleSatisfyActive(PackCategory.Offer, Hero, Tables).Count == 1;
                }
            );
    }

    [Fact]
    public void Notices_wait_for_the_tenth_node_and_open_each_offer_once()
    {
        Enter();
        Lobbies.Advance(Hero, 9);
        // Without these marks the groups begin afresh when the lobby is shown.
        Hero.keyValues.RemoveAll(mark => mark.key.StartsWith("Pack: OnGroup", StringComparison.Ordinal));
        ShowLobby();
        var news = LobbyAnnouncementsStaticData.listAnnouncementData;
        Assert.Equal(LocalizationText.GetString(news[0].title), Part("banner_0", "lbName").Get<Label>()!.Text);
        // Takes the banners from the news, so that banner_0 is an offer from here on.
        Array.ForEach(news, announcement => announcement.bannerConfig = null);
        ShowLobby();
        // Nine nodes done: the button and the banner are there, but no window opens by itself.
        Assert.False(IsShown<FirstPurchasePopup>() || IsShown<OfferPackPopup>());
        Assert.True(Part("btnPackStarted").Active);
        Assert.True(Part("banner_0", "notification").Active);
        Click("banner_0");
        Click("OfferPackPopup", "btn_close");
        Assert.False(Part("banner_0", "notification").Active);

        foreach (var node in (string[])["4_10_Normal", "5_7_Normal"])
            Hero.worldMapData.GetNodeProgress(new(node)).status = NodeStatus.OneStar;
        ShowLobby();
        var soul = Hero.GetSoul();
        Click("FirstPurchasePopup", "btnBuy");
        Pay();
        // Read from the saved hero, so the 30 must have been written and not just shown.
        Assert.Equal(soul + 30, SavedHero.GetSoul());
        Assert.False(IsShown<FirstPurchasePopup>() || IsShown<OfferPackPopup>() || Part("MainScenePopup", "btnPackStarted").Active);

        CloseRewards();
        Step(0.3);
        // Closing the reward must not bring up the next offer's window in the same visit.
        Assert.False(IsShown<OfferPackPopup>());
        // As on the next day.
        PlayerPrefsX.SetBool(PlayerPrefsX.HAS_SHOW_OFFER, false);
        ShowLobby();
        Assert.Equal(LocalizationText.GetString("BUNDLE_TIDE"), Part("OfferPackPopup", "lb_title").Get<Label>()!.Text);
        Click("OfferPackPopup", "btn_close");
        ShowLobby();
        Assert.False(IsShown<FirstPurchasePopup>() || IsShown<OfferPackPopup>());

        // Long enough for the row of banners to move on to the second one without a press.
        Step(5.5);
        Assert.True(Part("offerPackContainer", "scrollView").Get<ScrollView>()!.IsInView(Part("banner_1")));
        Click("banner_1");
        // An hour past the week: the open window must close and the frame of the banners
        // disappear.
        PassHours(7 * 24 + 1);
        Step(0.1);
        Assert.False(IsShown<OfferPackPopup>() || Part("offerPackContainer", "frame").Active);

        void ShowLobby()
        {
            Get<ShowMainScenePopupSignal>().Dispatch();
            Step(0.5);
        }
    }

    [Fact]
    public void Every_bundle_for_money_is_granted_once_and_the_first_sapphires_are_doubled()
    {
        Enter();
        List<int> gains = [];
        var bundles = Packs.GetAllProductBundle().FindAll(bundle => bundle.ShopType == ShopItemType.Money);
        foreach (var bundle in bundles)
        {
            var before = Hero.GetSoul();
            // The list of contents shown to the player must have as many entries as the table
            // grants.
            Assert.Equal(Packs.GetAllRewardOfBundle(bundle.Id).Count, BundleContents.Find(bundle, Hero, Tables).Count);
            Get<BuyFirstPurchaseSignal>().Dispatch(bundle);
            Pay();
            Assert.Equal(1, SavedHero.firstBundleData.GetPurchasedCount(bundle.Id));
            // Closed before the Sapphires are compared, and so that the next bundle starts without
            // a window in the way.
            CloseRewards();
            if (bundle.ShopFilter)
                gains.Add(Hero.GetSoul() - before);
        }
        Assert.Equal([60, 100, 180], gains);

        // The first bundle was bought in the loop. Another attempt ends in a message before the
        // store opens.
        Get<BuyFirstPurchaseSignal>().Dispatch(bundles[0]);
        Assert.Equal([LocalizationText.GetString("PURCHASE_LIMITED")], Toasts);
        Assert.False(IsShown<StorePopup>());
    }

    /// <summary>One bundle on offer, and three more that conditions can name. Conditions are written as "type:value".</summary>
    private static string Table(int id, string on, string off, string secondOn)
    {
        // Conditions are numbered from 1 in the order on, off, secondOn. The text needs its colon
        // even without a value, because the part after it is read.
        var conditions = new[] { on, off, secondOn }.Select(
            (text, index) =>
                $$""" "{{index + 1}}": { "id": {{index + 1}}, "type": "{{text.Split(':')[0]}}", "value": "{{text.Split(':')[1]}}" }"""
        );
        var packs = new[] { id, 101, 102, 103 }.Select(pack =>
            $$""" "{{pack}}": { "id": {{pack}}, "buyType": "Money", "sku": "s", "limit": -1 }"""
        );
        // The group begins on condition 1 or 3 and ends on 2. Its only pack has the same id as the
        // group, so a test can use one number for both.
        return $$"""
            {
              "conditions": { {{string.Join(',', conditions)}} }, "packs": { {{string.Join(',', packs)}} },
              "groups": {
                "a": { "groupId": {{id}}, "category": "Offer", "packIds": "{{id}}", "onCondition": "1_x;3", "offCondition": "2" },
                "b": { "groupId": 100, "category": "Soul", "packIds": "101;102;103" }
              }
            }
            """;
    }

    private void Pay() => Click("StorePopup", "btn_purchase");
}
