/*
 * Checks that spins, bundles and shop goods are paid for and granted exactly once when calls are
 * refused, lost, late or unreadable. A test opens a tab, sets a fault for one of the named calls,
 * presses the button and then compares the hero's goods, Tokens, Tickets, the last toast and the
 * lock. A fault has to be set before the press and serves a single call, which is why the same
 * press succeeds afterwards.
 */
using Vitrail.Backend;
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public sealed class FestivalGoodsTests : FestivalGame
{
    private const string Spin = "recurringEvent-spinGacha",
        Report = "recurringEvent-purchaseShopBundle",
        Exchange = "recurringEvent-exchangeShopItem",
        Chest = "recurringEvent-claimGachaChest";

    /// <summary>The player no longer waits for the reply.</summary>
    private const float LateSeconds = WaitResponseManager.TIMEOUT + 2;

    private static bool IsLocked => Scenes.FindFirst<LockScreenPopup>() != null;
    private static int Tokens => Store.GetLocalEventToken(Id);
    private static int Tickets => Store.GetLocalSpinTicket(Id);

    [Fact]
    public void The_highlight_speeds_up_to_its_limit_and_halves_its_speed_in_the_last_four_steps()
    {
        // The speed starts at 5 steps a second and grows by 1 each step: step 10 takes 1/15 s, and
        // from step 15 the limit of 20 gives 0.05 s. Steps 43 to 46 each double the time: 0.1,
        // 0.2, 0.4 and 0.8 s.
        var seconds = RecurringEventSpinWheelController.StepSeconds(new(5, 20, 1, 3), 47).ToArray();
        Assert.Equal([0.2f, 1 / 15f, 0.05f, 0.05f, 0.1f, 0.8f], new[] { 0, 10, 15, 42, 43, 46 }.Select(step => seconds[step]));
    }

    [Fact]
    public void A_failed_spin_unlocks_the_screen_and_the_ways_to_pay_follow_each_other()
    {
        OpenTab("tab_SPIN");
        var button = Scenes.FindFirst<SpinX1RequestButtonView>()!;
        (Action Fault, double Seconds, ErrorCode Toast)[] failures =
        [
            (() => Server.IsReachable = false, 0, ErrorCode.NO_INTERNET),
            (() => Server.Faults.Refuse(Spin, ErrorCode.EVENT_MAINTAINING), 0.3, ErrorCode.EVENT_MAINTAINING),
            (() => Server.Faults.Silence(Spin), 31, ErrorCode.UNKNOWN_F),
            (() => Server.Faults.Answer(Spin, Drawn("")), 0.3, ErrorCode.ERROR_PARSE_DATA),
        ];
        // The server is reachable again right after the press, so the outage meets only that one
        // request. The silent call gets 31 seconds because the lock screen gives up only after
        // more than 29.
        foreach (var (fault, seconds, toast) in failures)
        {
            fault();
            Press("spinX1Button");
            Server.IsReachable = true;
            Pass(seconds);
            Assert.Equal((Text(toast), false), (Toasts[^1], IsLocked));
        }

        // After an unreadable reply the spin is sent again, and pays without the wheel.
        Claim(Scenes.FindFirst<AllRewardPopup>()!, "btnCancel");
        // The free spin is now spent, so the button offers the ad. Once that is used and there is
        // no ticket, nothing is left to pay with; spinCount is 2 because the failed tries are not
        // counted.
        Assert.Equal(SPIN_X1_BUTTON_STATUS.DAILY_ADS, button.buttonStatus);
        Press("spinX1Button");
        FinishSpin();
        Assert.Equal((SPIN_X1_BUTTON_STATUS.CAN_NOT_REQUEST, 2), (button.buttonStatus, Local.spinCount));

        Popup!.BackPopup();
        // Tickets put into the local changes reach the server when the festival is opened, hence
        // the closing and reopening. Ten of the twelve pay for the big spin and 2 remain.
        Local.localChangeSpinTicket = 12;
        Open();
        Press("tab_SPIN");
        Pass(0.3);
        Press("spinX10Button");
        FinishSpin();
        var before = Tokens;
        // The chest's reply comes after the player has stopped waiting. It must still show its
        // reward, and together with a second press of the button the tokens grow by exactly 60.
        Server.Faults.Delay(Chest, LateSeconds);
        Claim(Popup!, "btnSpinChest");
        Pass(LateSeconds);
        Scenes.FindFirst<RewardPopup>()!.ExecuteBack();
        Claim(Popup!, "btnSpinChest");
        Assert.Equal((2, before + 60), (Tickets, Tokens));

        // Half a second in, the screen is still locked by the turning wheel. Leaving the mode at
        // that point has to unlock it and leave no reward undelivered.
        Press("spinX1Button");
        Pass(0.5);
        InternetManager.ExitMode();
        Pass(0.5);
        Assert.Equal((false, 0), (IsLocked, Store.undeliveredSpinRewards.Count));
    }

    [Fact]
    public void A_spin_and_a_paid_bundle_that_the_end_of_the_run_interrupts_are_granted_once_at_the_next_start()
    {
        OpenTab("tab_BUNDLE");
        var soul = Hero.GetSoul();
        // The purchase goes through the store, but the reply to its report is lost, so nothing of
        // the bundle has reached the hero when the run ends.
        Server.Faults.LoseReply(Report);
        Buy("bundle_2");
        Pass(31);
        Press("tab_SPIN");
        Pass(0.3);
        Server.Faults.Answer(Spin, Drawn("""{"type":"Soul","amount":7,"parentId":99}"""));
        Press("spinX1Button");
        Pass(0.5);
        // The reply with 7 souls is in, but the wheel still turns and the hero's souls are
        // unchanged. The save made next must carry the debt.
        Assert.Equal((true, soul), (IsLocked, Hero.GetSoul()));

        // The first start grants the 7 souls of the spin and the 10 of the bundle. The second
        // begins from the save made after that and must add nothing.
        for (var start = 0; start < 2; start++)
        {
            Shared<SaveAndLoadController>().ForceSave();
            StartAtTitle();
            Play(Shared<SaveAndLoadController>().LoadUserData());
            Lobbies.Enter(Hero);
            StepUntilShown<MainScenePopup>();
            Pass(0.5);
            Assert.Equal(soul + 7 + 10, Hero.GetSoul());
        }
        Open();
        Assert.Equal((1, 20), (Tickets, Tokens));
    }

    [Fact]
    public void A_refused_bundle_is_claimed_without_paying_again_and_its_tokens_buy_what_the_stock_allows()
    {
        OpenTab("tab_BUNDLE");
        Hero.AddSoul(500, AddReason.Developer);
        var soul = Hero.GetSoul();
        Server.Faults.Refuse(Report, ErrorCode.EVENT_MAINTAINING);
        Claim(Popup!, "bundle_1");
        // The 50 souls are gone although the report was refused and no ticket came. The next press
        // only repeats the report: it costs nothing and brings the 2 tickets.
        Assert.Equal((soul - 50, 0, Text(ErrorCode.EVENT_MAINTAINING)), (Hero.GetSoul(), Tickets, Toasts[^1]));
        Claim(Popup!, "bundle_1");
        Assert.Equal((soul - 50, 2), (Hero.GetSoul(), Tickets));
        foreach (var bundle in new[] { "bundle_1", "bundle_1", "bundle_0" })
            Claim(Popup!, bundle);
        // Of the three further presses just one costs another 50 souls, and the stock of bundle_1
        // ends there.
        Assert.Equal((soul - 100, 4, 65, Text("ITEM_WAS_SOLD")), (Hero.GetSoul(), Tickets, Tokens, Toasts[^1]));

        Press("tab_SHOP");
        Claim(Popup!, "offer_1");
        Assert.Equal(Text("NOT_ENOUGH_EVENT_TOKEN"), Toasts[^1]);
        Claim(Popup!, "offer_10");
        var amount = Scenes.FindFirst<RecurringEventBuyItemScrollPopup>()!;
        var picker = amount.Owner.GetInChildren<CurrencyModifierContainer>()!;
        // Three units cost 60 of the 65 tokens, 20 apiece, so four would need 80.
        picker.SetValue(4);
        Claim(amount, "btn_sell");
        Press("btn_left");
        picker.SetValue(3);
        var dust = Hero.GetBlood();
        Server.Faults.Refuse(Exchange, ErrorCode.EVENT_MAINTAINING);
        Claim(amount, "btn_sell");
        // A refusal leaves the dust untouched and the popup open, so the same amount can be tried
        // again.
        Assert.Equal((dust, true), (Hero.GetBlood(), amount.IsActive));
        // From then on the server may be told of the hero.
        var dustWhenBooked = 0L;
        Latest<RecurringEventSuccessBuyItemSignal>().AddListener(_ => dustWhenBooked = Hero.GetBlood());
        Server.Faults.Delay(Exchange, LateSeconds);
        Claim(amount, "btn_sell");
        Pass(LateSeconds);
        // The late reply still delivers 3 × 3000 dust and closes the popup. The value read inside
        // the listener shows that the dust was in hand before the signal went out.
        Assert.Equal((dust + 9000, dust + 9000, 5, false), (dustWhenBooked, Hero.GetBlood(), Tokens, amount.IsActive));

        Latest<GetSpinRateRequestSignal>().Dispatch(Id, new(10, 10));
        Pass(0.3);
        // Rows are counted from 0 and gacha ids from 1, so row_13 shows id 14.
        Assert.StartsWith("GachaId : 14 Rate : ", Popup!.Owner.FindDeepChild("row_13")!.Get<Label>()!.Text);
        Assert.DoesNotContain(Lines, line => line.StartsWith('!'));
    }

    /// <summary>
    /// In a raw string with two dollar signs only double braces insert a value; single ones are
    /// plain JSON. Without rewards the text is valid JSON, yet the spin reports it as
    /// ERROR_PARSE_DATA.
    /// </summary>
    private static string Drawn(string rewards) =>
        $$"""{"rewardItems":[{{rewards}}],"userData":{},"gachaGuaranteedCount":{},"shopItems":[]}""";

    /// <summary>
    /// The break of the local ads is set to zero before the festival opens, so that a spin paid by
    /// an ad need not wait for it.
    /// </summary>
    private void OpenTab(string tab)
    {
        EnterLobby();
        ((LocalAds)Service.Get<PlatformServices>()!.Ads).BreakSeconds = 0;
        Open();
        Press(tab);
        Pass(0.3);
    }

    /// <summary>
    /// Only for bundles that bring up the StorePopup, where the purchase is confirmed by a second
    /// press.
    /// </summary>
    private void Buy(string bundle)
    {
        Claim(Popup!, bundle);
        Claim(Scenes.FindFirst<StorePopup>()!, "btn_purchase");
    }

    /// <summary>
    /// Call it right after the press: it expects the wheel to hold the lock for at least a second,
    /// and the lock to be gone as soon as the rewards are shown.
    /// </summary>
    private void FinishSpin()
    {
        Pass(1);
        Assert.True(IsLocked);
        StepUntil(() => Scenes.FindFirst<AllRewardPopup>() != null);
        Assert.False(IsLocked);
        Claim(Scenes.FindFirst<AllRewardPopup>()!, "btnCancel");
    }
}
