/*
 * Plays rewarded videos, interstitials and time without ad breaks against a saved game. Requests
 * go out as signals, and their callbacks add to one shared list, whose length shows whether an
 * answer is missing or doubled. Time moves only through Step, StepUntil and PassHours, so pacing
 * rules can be tested at exact moments. The later tests set the end of the bought time directly or
 * buy packs, then check the screens and the remaining days.
 */
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public sealed class AdsTests : SavedGameRun
{
    /// <summary>
    /// Rewarded requests accumulate here through a whole test, while RequestInterstitial empties
    /// the list before each request.
    /// </summary>
    private readonly List<bool> answers = [];

    [Fact]
    public void Every_rewarded_request_is_answered_exactly_once()
    {
        Enter();
        Ads.BreakSeconds = 1;
        Request();
        // 0.8 s lies inside the break of 1 s and the next 0.4 s passes its end, which brackets the
        // moment of the answer.
        Step(0.8);
        Assert.Empty(answers);
        Step(0.4);
        Assert.True(Hero.FindByKey("Pack: ConsumeStaminaAfterOpenAds", out _));

        Request();
        // Leaving the break early answers false. The wait of 1.2 s then outlasts the full break,
        // so a late second answer would show up in the list.
        Scenes.FindFirst<AdBreakPopup>()!.ExecuteBack();
        Step(1.2);
        Assert.Equal([true, false], answers);
        Assert.Empty(Toasts);

        // A second request is refused, and a scene change ends the first.
        Ads.BreakSeconds = 100;
        Request();
        Request();
        Assert.Equal([LocalizationText.GetString("NO_ADS_AVAILABLE")], Toasts);
        Get<LoadMainSceneSignal>().Dispatch();
        StepUntil(() => !Shared<SceneLoader>().IsLoading);
        // The two new entries are the refusal of the second request and the end of the first.
        Assert.Equal([true, false, false, false], answers);

        Hero.SetEndTimeRemoveAds(TimeUtils.CurrentUtcTimeInSecond() + 60);
        Request();
        // With bought time the answer is true at once, and no break appears.
        Assert.Equal((5, true, false), (answers.Count, answers[^1], IsShown<AdBreakPopup>()));

        void Request() => Get<ShowAdsRewardSignal>().Dispatch(new((wasWatched, _) => answers.Add(wasWatched)));
    }

    [Fact]
    public void Interstitials_are_off_until_switched_on_and_then_paced()
    {
        Enter();
        Lobbies.Win(Hero, 6);
        Assert.False(RequestInterstitial());

        Enter(
            """
            "enable_ads_interstitial": true, "time_countdown_show_ads": 3600, "key_add_ad_inter_unlock": "4_7_Normal"
            """
        );
        // The ads are switched on, but the unlock battle 4_7_Normal has not been won yet.
        Assert.False(RequestInterstitial());
        Lobbies.Win(Hero, 7);
        Assert.True(RequestInterstitial());
        // The second request comes within the 3600 s countdown and is refused.
        Assert.False(RequestInterstitial());
        // One shown interstitial makes the offer due once. Asking again without a new interstitial
        // gives nothing.
        Assert.Equal([true, false], [TakeOffer(), TakeOffer()]);

        List<bool> offers = [];
        for (var hour = 0; hour < 2; hour++)
        {
            // 1.1 hours is just over the countdown, so each request is shown. The offer comes with
            // the first of these two and not with the second.
            PassHours(1.1);
            Assert.True(RequestInterstitial());
            offers.Add(TakeOffer());
        }
        Assert.Equal([true, false], offers);

        PassHours(24);
        // The passing of a day alone brings no offer; it takes a new interstitial first.
        Assert.False(TakeOffer());
        Assert.True(RequestInterstitial());
        PassHours(1.1);
        Assert.True(RequestInterstitial());
        Assert.Equal([true, false], [TakeOffer(), TakeOffer()]);
        Assert.Empty(Toasts);
    }

    [Fact]
    public void Interstitials_spare_protected_payers_and_bought_time()
    {
        // Context 2 spares players who have spent at least 1, so 0.99 is still shown ads. Context
        // 1 spares no payer, but bought time works in both contexts.
        Enter();
        (double Spent, int Context, int AdFreeSeconds, bool IsShown)[] rows =
        [
            (0, 2, 0, true),
            (0.99, 2, 0, true),
            (1, 1, 0, true),
            (1, 2, 0, false),
            (0, 1, 60, false),
            (1, 1, 60, false),
        ];
        foreach (var row in rows)
        {
            Player.iapData.validPurchasedProducts = row.Spent > 0 ? [new("pack")] : [];
            Hero.realMoneySpend = row.Spent;
            Hero.SetEndTimeRemoveAds(TimeUtils.CurrentUtcTimeInSecond() + row.AdFreeSeconds);
            var isShown = ShowAdsInterConditionLogic.IsShowAdsInterstitial(
                new(true, 3, 1, (ADS_INTER_PAID_CONTEXT)row.Context),
                Player,
                Hero
            );
            // Comparing whole rows puts the failing case into the message.
            Assert.Equal(row, row with { IsShown = isShown });
        }
    }

    [Fact]
    public void Bought_time_without_breaks_turns_every_announced_video_into_a_free_offer()
    {
        Enter();
        Lobbies.Win(Hero, 20);
        // Keys are offered when the free ones have been fetched.
        Get<ShowBuyBossModeEntryKeyPopupSignal>().Dispatch();
        Get<ShowBuyBloodTowerKeyPopupSignal>().Dispatch();
        Step(0.5);
        Action[] screens =
        [
            () => Get<ShowBuyStaminaKeyPopupSignal>().Dispatch(),
            () => Get<ShowBuyBossModeEntryKeyPopupSignal>().Dispatch(),
            () => Get<ShowBuyBloodTowerKeyPopupSignal>().Dispatch(),
            () => Get<ShowBuyArenaTagPopupSignal>().Dispatch(),
            () => Get<ShowShopVendorPopupSignal>().Dispatch(),
            () => Get<ShowShopVendorRefreshConfirmPopupSignal>().Dispatch(),
            () => Get<ShowShopResourceSignal>().Dispatch(new(ShopTabType.Equipment, TriggerReason.LOBBY)),
            () => Get<ShowDailyLoginClaimRewardSignal>().Dispatch(new(1, 0)),
        ];
        foreach (var (index, open) in screens.Index())
        {
            // Zero seconds runs first and also cancels the time left over from the previous
            // screen.
            foreach (var seconds in new[] { 0, 60 })
            {
                Hero.SetEndTimeRemoveAds(TimeUtils.CurrentUtcTimeInSecond() + seconds);
                open();
                Step(0.5);
                // The index sits on both sides merely to name the failing screen.
                Assert.Equal((index, seconds == 0), (index, AnnouncesVideo()));
                Shared<PopupManager>().GetLastShowPopup().Hide();
            }
        }

        // The "or" belongs to the pattern, so both sprite names require an active owner.
        static bool AnnouncesVideo() =>
            Scenes.FindAll<Sprite>().Any(sprite => sprite.Owner.ActiveInScene && sprite.SpriteName is "video" or IconNames.ICON_VIDEO);
    }

    [Fact]
    public void A_pack_of_time_without_breaks_is_sold_again_after_its_own_days()
    {
        Enter();
        var packs = Tables.GetConfig<RemoveAdsPackConfig>().GetRemoveAdsPack().OrderBy(pack => pack.Time).ToList();
        // The longest pack is bought first; each purchase must extend the time already owned.
        foreach (var pack in packs.AsEnumerable().Reverse())
        {
            Get<BuyRemoveAdsPackSignal>().Dispatch(pack);
            Step(0.5);
            CloseRewards();
        }
        Assert.All(packs, pack => Assert.False(pack.CanBeBought(Hero)));
        // One hour past the shortest pack's days puts that pack back on sale while the longer ones
        // stay closed.
        PassHours(24 * packs[0].Time + 1);

        Assert.Equal([true, false, false], packs.Select(pack => pack.CanBeBought(Hero)));
        // Bought times add up. The extra hour is about 0.04 days, within the tolerance of 0.1.
        Assert.Equal(packs.Sum(pack => pack.Time) - packs[0].Time, AdsInterstitialUtils.GetRemainingSeconds(Hero) / 86400.0, 0.1);
    }

    /// <summary>The server may have lost an earlier purchase, or have booked a gift code before a late reply.</summary>
    [Fact]
    public void A_pack_shortens_no_time_without_breaks()
    {
        Enter();
        var pack = Tables.GetConfig<RemoveAdsPackConfig>().GetRemoveAdsPack().MinBy(pack => pack.Time)!;
        // The end lies two pack lengths ahead with no purchase on record, so now plus one pack
        // would be earlier. The purchase must be recorded and leave this end alone.
        var end = TimeUtils.CurrentUtcTimeInSecond() + 2 * pack.Time * (int)TimeSpan.SecondsPerDay;
        Hero.SetEndTimeRemoveAds(end);
        Get<BuyRemoveAdsPackSignal>().Dispatch(pack);
        Step(0.5);
        Assert.False(pack.CanBeBought(Hero));
        Assert.Equal(end, Hero.GetEndTimeRemoveAds());
    }

    /// <summary>
    /// True means exactly one answer, and a positive one. A missing, negative or doubled answer
    /// counts as false.
    /// </summary>
    private bool RequestInterstitial()
    {
        answers.Clear();
        Get<ShowAdsInterstitialSignal>().Dispatch(new((wasShown, _) => answers.Add(wasShown), "test"));
        Step(0.3);
        return answers is [true];
    }

    /// <summary>
    /// Shows the offer if it is due and closes it again. The result comes from the closing
    /// callback, so a popup that hides without reporting back also counts as false.
    /// </summary>
    private static bool TakeOffer()
    {
        var (notice, isClosed) = (new RemoveAdsPackPopupNotify(), false);
        if (!notice.IsNotify(GameContext.Latest, UIContext.Main))
            return false;
        notice.Process(GameContext.Latest, () => isClosed = true, () => { });
        Scenes.FindFirst<RemoveAdsPackPopup>()!.Hide();
        return isClosed;
    }
}
