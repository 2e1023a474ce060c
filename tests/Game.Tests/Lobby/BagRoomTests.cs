namespace Vitrail.Game.Tests;

public sealed class BagRoomTests : RewardRun
{
    [Fact]
    public void More_room_is_bought_step_by_step()
    {
        Hero.ConsumeSoul(Hero.GetSoul(), ConsumeReason.BuyShop);
        Grant(AddReason.GiftCode, new SoulRewardLogic(50));
        var room = Hero.inventoryData.EquipmentSlot;

        Assert.False(Ask("btn_left"));
        Assert.Null(Ask("btn_close"));
        Assert.True(Ask("btn_right"));
        Assert.Equal(
            (30, room + 10, 1),
            (Hero.GetSoul(), Hero.inventoryData.EquipmentSlot, InventoryUtils.GetCountBuy(SlotInventoryType.Equipment, Hero))
        );
        // The next step costs 40.
        Assert.False(Ask("btn_right"));
        Assert.Equal((30, room + 10), (Hero.GetSoul(), Hero.inventoryData.EquipmentSlot));

        bool? Ask(string button)
        {
            bool? answer = null;
            Binder.GetInstance<ShowBuySlotInventorySignal>().Dispatch(SlotInventoryType.Equipment, bought => answer = bought);
            Interface.Press(Scenes.Find(button)!);
            Run.Step();
            return answer;
        }
    }
}
