/*
 * Covers the windows that sell pass levels and the premium track, including offers left open while
 * the day or the season turns. Tests enter the game, set up the pass, show a window and press its
 * buttons by name, with steps in between for popups to open and close. Prices are paid from the
 * hero's soul balance, which the level sale empties first so that both outcomes can be seen.
 */
namespace Vitrail.Game.Tests;

public sealed class PassLevelSaleTests : SavedGameRun
{
    [Fact]
    public void The_window_that_sells_levels_closes_with_the_sale_and_can_be_left_without_one()
    {
        Enter();
        // Opening both passes once sets up their seasons. Saving and entering again lets the sale
        // windows open without a pass behind them.
        Get<ShowBattlePassPopupSignal>().Dispatch();
        Get<ShowNewBloodTowerPopupSignal>().Dispatch(TriggerReason.LOBBY);
        Step(0.3);
        Shared<SaveAndLoadController>().ForceSave();
        Enter();
        SellALevel<BuyLevelBloodTowerPassPopup>(() =>
            ShowPopupUtils.Show<BuyLevelBloodTowerPassPopup>(AssetPaths.PURCHASE_LEVEL_BLOOD_TOWER_PASS_POPUP, CameraGroup.UI_3)
        );
        SellALevel<BuyLevelBattlePassPopup>(BuyLevelBattlePassPopup.Open);
    }

    [Fact]
    public void A_level_that_a_new_day_has_brought_can_no_longer_be_bought()
    {
        Enter();
        Get<ShowNewBloodTowerPopupSignal>().Dispatch(TriggerReason.LOBBY);
        Step(0.3);
        var pass = new BloodTowerPass(Hero, Tables);
        pass.AddLevels(pass.MaxLevel);
        // One point below the last level, so one level is still for sale. The finished quests
        // bring the missing point when the day turns, which leaves nothing to sell and must close
        // the window.
        pass.Data.Point--;
        pass.Data.GetAllQuests().ForEach(quest => quest.progress = quest.count);
        ShowPopupUtils.Show<BuyLevelBloodTowerPassPopup>(AssetPaths.PURCHASE_LEVEL_BLOOD_TOWER_PASS_POPUP, CameraGroup.UI_3);
        Step(0.5);
        Assert.True(IsShown<BuyLevelBloodTowerPassPopup>());
        PassHours(24);
        Step(2);
        Assert.Equal(pass.MaxLevel, pass.Level);
        Assert.False(IsShown<BuyLevelBloodTowerPassPopup>());
    }

    /// <summary>The first visit to a season shows the offer without the pass, whose countdown would close both.</summary>
    [Fact]
    public void The_premium_track_of_an_ended_season_is_no_longer_on_sale()
    {
        Enter();
        Get<ShowBattlePassPopupSignal>().Dispatch();
        Step(0.5);
        var season = Hero.battlePass.SeasonId;
        // Stops an hour before the end, so the pass opens in the old season. Dividing by 3600.0
        // keeps the fraction of an hour, and the later 1.1 hours end six minutes into the next
        // season.
        PassHours((Hero.battlePass.EndTimeEvent - TimeUtils.CurrentUtcTimeInSecond()) / 3600.0 - 1);
        Step(2);
        Assert.True(IsShown<PanelBattlePassPopup>());
        PassHours(1.1);
        Step(2);
        // A reward popup may or may not have appeared; if it did, it would lie over the button.
        Scenes.FindFirst<AllRewardPopup>()?.Hide();
        PressIn<PanelBattlePassPopup>("btnPremiumUnlock");
        PressIn<StorePopup>("btn_purchase");
        Get<ShowBattlePassPopupSignal>().Dispatch();
        Step(0.5);
        // The purchase made from the old window counts for the new season.
        Assert.Equal((season + 1, true), (Hero.battlePass.SeasonId, Hero.battlePass.IsUnlockPremium));
    }

    private void SellALevel<T>(Action open)
        where T : AbsPopup
    {
        // With an empty balance the purchase fails and the window stays, so it must be possible to
        // leave by cancelling.
        Hero.ConsumeSoul(Hero.GetSoul(), ConsumeReason.BuyLevelBattlePass);
        open();
        PressIn<T>("btnBuyPrice");
        Assert.True(IsShown<T>());
        PressIn<T>("btnCancel");
        Assert.False(IsShown<T>());

        const int purse = 10_000;
        // The balance was emptied above, so these 10,000 are all there is, and anything less
        // afterwards proves that the level was paid for.
        Hero.AddSoul(purse, AddReason.Developer);
        open();
        PressIn<T>("btnBuyPrice");
        Assert.False(IsShown<T>());
        Assert.True(Hero.GetSoul() < purse);
    }

    private void PressIn<T>(string button)
        where T : AbsPopup
    {
        Step(0.5);
        // Comparing the name of what took the press with the wanted button catches a press that
        // landed on something else.
        Assert.Equal(button, Interface.Press(Scenes.FindFirst<T>()!.Owner.FindDeepChild(button)!)?.Name);
        Step(0.5);
    }
}
