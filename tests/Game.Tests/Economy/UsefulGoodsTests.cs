namespace Vitrail.Game.Tests;

/// <summary>Nothing is sold that does nothing.</summary>
public sealed class UsefulGoodsTests : ShopRun
{
    [Fact]
    public void A_pack_of_sapphires_is_marked_once_it_is_bought()
    {
        Enter();
        Get<ShowShopResourceSignal>().Dispatch(new(ShopTabType.Soul, TriggerReason.LOBBY));
        Step(0.3);
        var pack = ShopUtils.GenerateMapping(ShopTabType.Soul, Tables).First(offer => offer.ShopItemType == ShopItemType.Money).Bundle;

        Click($"offer_{pack.Id}", "btnBuy");
        Click("btn_purchase");
        CloseRewards();

        Assert.Equal((false, true), (Part($"offer_{pack.Id}", "btnBuy").ActiveInScene, Part($"offer_{pack.Id}", "bought").ActiveInScene));
    }

    [Fact]
    public void The_towers_pass_names_the_levels_that_it_can_still_add()
    {
        Enter();
        var pass = new BloodTowerPass(Hero, Tables);
        pass.Data.InitPack(Enum.GetNames<PassType>());
        foreach (var (level, text) in new[] { (1, "+10"), (pass.MaxLevel - 3, "+3"), (pass.MaxLevel, null) })
        {
            pass.AddLevels(level - pass.Level);
            ShowPopupUtils.Show<UnlockBloodTowerPassPopup>(AssetPaths.UNLOCK_BLOOD_TOWER_PASS_POPUP, CameraGroup.UI_4);
            Step(0.1);
            Assert.Equal((level, text != null), (level, Part("UnlockBloodTowerPassPopup", "premium").ActiveInScene));
            if (text != null)
                Assert.EndsWith(text, Part("UnlockBloodTowerPassPopup", "premium", "lbTitle").Get<Label>()!.Text);
            Scenes.FindFirst<UnlockBloodTowerPassPopup>()!.Hide();
        }
    }
}
