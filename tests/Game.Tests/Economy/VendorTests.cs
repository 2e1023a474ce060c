/*
 * Tests the travelling vendor: how its stock is made, saved, renewed and sold, and how a player is
 * led to it. Open enters the lobby and shows the popup, after which tests replace entries of the
 * hero's stock with products of their choice. Stocking lends them the game's own conversion from
 * product to stock item.
 */
namespace Vitrail.Game.Tests;

public sealed class VendorTests : ShopRun
{
    private static ShopVendorData Vendor => Hero.shopVendorData;
    private static ShopVendorConfig Config => Tables.GetConfig<ShopVendorConfig>();

    [Fact]
    public void Every_product_survives_the_save_and_is_sold_once()
    {
        Open();
        foreach (var product in Config.GetAllShopVendorProductInfos().Values.SelectMany(sheet => sheet))
        {
            // The JSON round trip stands for saving and loading. The reward rebuilt from the copy
            // must keep its quantity and serialize to the same text again.
            var item = Json.Copy(Offer(product));
            Assert.True(item.IsValidForCharacter(Hero, Tables), item.rewardInfo);
            Assert.Equal((product.Quantity, item.rewardInfo), (item.Reward()!.Quantity(), ShopUtils.SerializeReward(new(item.Reward()))));
        }
        // Distinct product ids must fill all slots, so the stock may not hold a product twice.
        Assert.Equal(ShopUtils.VendorSlots, Vendor.itemDatas.DistinctBy(item => item.productInfo.ProductId).Count());

        var honey = Config
            .GetAllShopVendorProductInfos()
            .Values.SelectMany(sheet => sheet)
            .First(product => product.ItemType == ItemType.Nectar);
        // The stock is changed behind the open popup, so the popup is shown again to put the new
        // item in slot 0.
        Vendor.itemDatas[0] = Offer(honey);
        Get<ShowShopVendorPopupSignal>().Dispatch();
        var (soul, nectar) = (Hero.GetSoul(), Hero.GetNectar());
        Click("slot_0", "btnBuy");
        CloseRewards();
        // The second press meets a sold item: it must give a toast and leave price and goods
        // counted once.
        Click("slot_0", "btnBuy");

        var saved = SavedHero;
        Assert.Equal(
            (soul - honey.Price, nectar + honey.Quantity, true),
            (saved.GetSoul(), saved.GetNectar(), saved.shopVendorData.itemDatas[0].soldOut)
        );
        Assert.Equal([LocalizationText.GetString("ITEM_WAS_SOLD")], Toasts);
    }

    [Fact]
    public void The_stock_keeps_to_its_periods_and_videos_are_limited()
    {
        Open();
        var rules = Config.GetShopVendorRefreshInfo();
        var (start, tickets) = (Vendor.lastTimeAppearInSeconds, Hero.GetVantleToken());
        // Two and a half periods pass, but the start moves by two. With a period of 3,600 seconds,
        // 9,000 pass, the start moves by 7,200, and the remaining 1,800 count towards the next
        // renewal.
        PassHours(2.5 * rules.Cooldown / 3600);
        Step(0.1);
        Assert.Equal(start + 2 * rules.Cooldown, SavedHero.shopVendorData.lastTimeAppearInSeconds);

        Click("btnFreeTicket");
        CloseRewards();
        Assert.Equal((tickets + 1, false), (Hero.GetVantleToken(), Part("freeTicket", "btnFreeTicket").Active));

        // Leaves one refresh: the first video renews the stock, the second leaves it as it was and
        // the confirmation stays open.
        Vendor.refreshCount = rules.MaxShopVendorRefresh - 1;
        foreach (var isRenewed in new[] { true, false })
        {
            var stock = Vendor.itemDatas;
            Click("btnRefresh");
            Click("btnWatch");
            Assert.Equal((isRenewed, !isRenewed), (stock != Vendor.itemDatas, IsShown<ShopVendorRefreshConfirmPopup>()));
        }
    }

    [Fact]
    public void A_player_who_lacks_a_material_is_led_to_the_caravan_and_back()
    {
        Enter();
        // No hero can hold more than this amount, so the check fails and opens the list of places
        // where the material is found.
        Get<CheckAndConsumeResourcesSignal>()
            .Dispatch(new(ResourcesType.Nectar, int.MaxValue, ConsumeReason.UpgradePet, () => { }, ShouldShowLocation: true));
        Step(0.3);

        // The caravan is the last row of the table, hence the index from the end.
        Interface.Press(Part("EquipmentMaterialLocationPopup", "table").Children[^1].FindDeepChild("btn_go")!);
        Step(0.3);
        Assert.Equal((true, false), (IsShown<ShopVendorPopup>(), IsShown<EquipmentMaterialLocationPopup>()));

        Scenes.FindFirst<ShopVendorPopup>()!.BackPopup();
        Assert.True(IsShown<MainScenePopup>());
    }

    [Fact]
    public void Unknown_rewards_are_logged_and_left_out()
    {
        Open();
        var product = Json.Read<ShopVendorProductInfo>("""{ "itemType": "Moonbeam", "currency": "Soul", "price": 1 }""")!;
        Vendor.itemDatas[0] = Offer(product);
        // The text names a .NET type that is not a reward. Both broken items must be logged and
        // left out, while all 8 slots are still drawn.
        Vendor.itemDatas[1].rewardInfo = """{ "RewardLogic": { "__type__": "System.IO.FileInfo", "__value__": {} } }""";
        var soul = Hero.GetSoul();

        Get<ShowShopVendorPopupSignal>().Dispatch();
        // Sends the purchase directly, without the button. An item without a reward must cost
        // nothing.
        Get<BuyShopVendorItemSignal>().Dispatch(Vendor.itemDatas[0]);

        Assert.Equal((8, soul), (Part("grid").GetAllInChildren<ShopVendorItemView>().Count(), Hero.GetSoul()));
        Assert.Contains(Lines, line => line.Contains("is no reward"));
    }

    /// <summary>
    /// Injection supplies what the command needs for the conversion, so the command must come from
    /// the running game's binder.
    /// </summary>
    private static ShopVendorItemData Offer(ShopVendorProductInfo product) =>
        GameContext.Latest.InjectionBinder.Inject(new Stocking()).Offer(product);

    private void Open()
    {
        Enter();
        Get<ShowShopVendorPopupSignal>().Dispatch();
        Step(0.1);
    }

    private sealed class Stocking : AbsShopVendorStockCmd
    {
        /// <summary>
        /// Does nothing, because only the inherited conversion is wanted, not a renewal of the
        /// stock.
        /// </summary>
        public override void Execute() { }

        public ShopVendorItemData Offer(ShopVendorProductInfo product) => ToShopVendorItemData(product);
    }
}
