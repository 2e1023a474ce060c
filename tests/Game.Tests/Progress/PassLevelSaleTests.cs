namespace Vitrail.Game.Tests;

public sealed class PassLevelSaleTests : SavedGameRun
{
    [Fact]
    public void The_window_that_sells_levels_closes_with_the_sale_and_can_be_left_without_one()
    {
        Enter();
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

    private void SellALevel<T>(Action open)
        where T : AbsPopup
    {
        Hero.ConsumeSoul(Hero.GetSoul(), ConsumeReason.BuyLevelBattlePass);
        open();
        PressIn<T>("btnBuyPrice");
        Assert.True(IsShown<T>());
        PressIn<T>("btnCancel");
        Assert.False(IsShown<T>());

        const int purse = 10_000;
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
        Assert.Equal(button, Interface.Press(Scenes.FindFirst<T>()!.Owner.FindDeepChild(button)!)?.Name);
        Step(0.5);
    }
}
