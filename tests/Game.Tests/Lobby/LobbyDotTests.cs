/*
 * Tests when the notice dots on the lobby's buttons light up and go dark: for the offer against
 * breaks, the pass, the card shop and the achievements. A test enters the lobby, changes the
 * hero's progress or opens a popup through its signal, and reads the dot through IsLit. That
 * reading is not passive: it closes rewards, shows the main screen again and steps the game.
 */
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public sealed class LobbyDotTests : ShopRun
{
    [Fact]
    public void The_offer_against_breaks_calls_once_a_day_and_the_pass_from_its_first_look_on()
    {
        Enter();
        Lobbies.Win(Hero, 15);
        Assert.Equal((true, false), (IsLit("btnSkipAds"), IsLit("btnBattlePass")));
        Get<ShowRemoveAdsPopupSignal>().Dispatch(new());
        Assert.False(IsLit("btnSkipAds"));
        Get<ShowBattlePassPopupSignal>().Dispatch();
        Step(0.5);
        Assert.True(IsLit("btnBattlePass"));
        Get<ClaimAllBattlePassRewardSignal>().Dispatch();
        Step(0.5);
        Assert.False(IsLit("btnBattlePass"));
        // Claiming has just darkened the dot, so the quest filled here is what lights it again.
        var quest = Hero.battlePass.GetDailyQuests()[0];
        quest.SetProgressValue(quest.MaxValue);
        Assert.True(IsLit("btnBattlePass"));
        // The offer's dot went dark when its popup was shown; a day later it is due again.
        PassHours(24);
        Assert.True(IsLit("btnSkipAds"));
    }

    [Fact]
    public void The_card_shop_calls_for_the_days_free_card_alone()
    {
        Enter();
        Lobbies.Advance(Hero, WorldMapUtils.NUM_OF_NODE_IN_MAP);
        Enter();
        Assert.True(IsLit("btnShopCard"));
        Get<ShowShopCardPopupSignal>().Dispatch(new(ShopCardPackType.Weapon, TriggerReason.LOBBY));
        Click("btn_openFree");
        Assert.False(IsLit("btnShopCard"));
        PassHours(24);
        Assert.True(IsLit("btnShopCard"));
    }

    [Fact]
    public void Claiming_all_darkens_the_dot_of_the_achievements()
    {
        Enter();
        Lobbies.Advance(Hero, WorldMapUtils.NUM_OF_NODE_IN_MAP);
        Enter();
        Get<AchievementLogic>().UpdateMetric(MetricName.CLEAR_A_DUNGEON, 5);
        Assert.True(IsLit("btnAchievement"));
        Click("btnAchievement");
        // The signal claims one tab at a time, while a single dot stands for them all.
        foreach (var tab in Enum.GetValues<AchievementTabType>())
            Get<ClaimAllAchievementSignal>().Dispatch(tab);
        Assert.False(IsLit("btnAchievement"));
    }

    private bool IsLit(string button)
    {
        CloseRewards();
        Get<ShowMainScenePopupSignal>().Dispatch();
        Step(1.5);
        return Part(button, "icon_notify").Active;
    }
}
