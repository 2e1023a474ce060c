/*
 * Follows a subscription through buying, daily claims and expiry by moving the game's clock
 * between signals and presses. Claim sends the claim signal and turns its callback into a yes or
 * no, while SavedHero shows what reached the save. The shared product is the first one in the
 * shop's table.
 */
using Vitrail.Backend;

namespace Vitrail.Game.Tests;

public sealed class SubscriptionTests : ShopRun
{
    private const string Clock = "getCurrentTimestamp";

    private static SubscriptionItemProduct Week => Tables.GetConfig<ShopResourceConfig>().GetAllSubscriptionItemProducts()[0];

    [Fact]
    public void A_subscription_pays_once_on_each_of_its_days()
    {
        Enter();
        Assert.False(Claim());
        Get<ShowSubscriptionPopupSignal>().Dispatch();
        Step(0.3);
        Click("pack_1", "btnBuy");
        Click("btn_purchase");
        CloseRewards();
        Assert.NotNull(SavedHero.subscriptionData.CheckLogBuy(Week));

        var lanterns = Hero.StaminaKeyData.CurrentKeyNow();
        Click("pack_1", "btnClaim");
        CloseRewards();
        // Entry 2 of the daily rewards is the one paid in lanterns. The tolerance of 0.5 is less
        // than one lantern, so a missing or doubled reward still fails.
        Assert.Equal(lanterns + Week.RewardReceiveEachDay()[2].Quantity(), SavedHero.StaminaKeyData.CurrentKeyNow(), 0.5);
        // Setting this preference must not open a second claim on the same day.
        PlayerPrefsX.SetInt(SubscriptionUtils.SUBSCRIPTION_KEY, 1);
        Assert.False(Claim());

        string? refusal = null;
        Get<BuySubscriptionSignal>().Dispatch(new(Week, text => refusal = text));
        Step(0.2);
        Assert.Equal("Error buy!", refusal);

        // Lands on the last paid day: an expiry of 7 days moves the clock by 6. One more day ends
        // the subscription, and the buy button returns.
        PassHours(24 * (Week.GetExpiryTime() - 1));
        Assert.True(Claim());
        PassHours(24);
        Assert.False(Claim());
        Assert.True(Part("pack_1", "btnBuy").Active);
    }

    [Fact]
    public void A_question_that_is_answered_after_midnight_costs_no_day()
    {
        Enter();
        Get<BuySubscriptionSignal>().Dispatch(new(Week, _ => { }));
        Step(0.3);
        // The day changes while the payment dialog is open. The last claim below succeeds only if
        // the days count from the confirmation, not from the question.
        PassHours(24);
        Click("btn_purchase");
        CloseRewards();
        PassHours(24 * (Week.GetExpiryTime() - 1));
        Assert.True(Claim());
    }

    [Fact]
    public void A_day_without_a_claim_is_lost()
    {
        Enter();
        var today = Engine.Clock.UtcNow.Date;
        Hero.subscriptionData.SaveLogBuy(Week, today);
        PassHours(24);
        Step(1.2);
        // No claim was logged for the first day, and the lanterns stand at their maximum, so its
        // reward was not paid later by itself. The claim below adds one day's reward, not two.
        Assert.Null(Hero.subscriptionData.CheckLogClaim(Week));
        Assert.Equal(Hero.StaminaKeyData.MaxKey, Hero.StaminaKeyData.CurrentKeyNow(), 0.5);
        Assert.True(Claim());
        Assert.Equal(Hero.StaminaKeyData.MaxKey + Week.RewardReceiveEachDay()[2].Quantity(), Hero.StaminaKeyData.CurrentKeyNow(), 0.5);
    }

    [Fact]
    public void The_popup_closes_without_the_date()
    {
        Enter();
        LocalFunctions.Current.Faults.Refuse(Clock, ErrorCode.INVALID_ITEM);
        Get<ShowSubscriptionPopupSignal>().Dispatch();
        Step(0.3);
        Assert.Equal((false, 1), (IsShown<SubscriptionPopup>(), Toasts.Count));

        // The reply comes too late for the popup, which must close with a second toast instead of
        // waiting on.
        LocalFunctions.Current.Faults.Delay(Clock, 11);
        Get<ShowSubscriptionPopupSignal>().Dispatch();
        Step(11.5);
        Assert.Equal((false, 2), (IsShown<SubscriptionPopup>(), Toasts.Count));
    }

    private bool Claim()
    {
        string? error = null;
        Get<ClaimSubscriptionRewardSignal>().Dispatch(new(Week, text => error = text));
        Step(0.2);
        CloseRewards();
        // Only an empty text means success. A refusal brings a message, and a callback that never
        // came leaves null; both give false.
        return error == "";
    }
}
