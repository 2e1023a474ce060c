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
        PassHours(24);
        Assert.True(IsLit("btnSkipAds"));

        bool IsLit(string button)
        {
            CloseRewards();
            Get<ShowMainScenePopupSignal>().Dispatch();
            Step(1.5);
            return Part(button, "icon_notify").Active;
        }
    }
}
