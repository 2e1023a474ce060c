using Vitrail.Backend;
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

/// <summary>Nothing is sold that does nothing.</summary>
public sealed class UsefulGoodsTests : ShopRun
{
    [Fact]
    public void A_companion_that_the_hero_owns_is_sold_nowhere()
    {
        Enter();
        Lobbies.Win(Hero, 30);
        Get<ShowArenaPopupSignal>().Dispatch();
        Step(0.5);
        var companions = (
            from pet in Tables.GetConfig<PetConfig>().GetAllPets()
            from rarity in Enum.GetValues<Rarity>()
            select new PetConfigId(pet.GroupId, rarity, pet.SubId)
        ).ToList();
        Assert.All([OfferedByShop(), OfferedByArena(), OfferedByFestival()], offers => Assert.NotEmpty(offers));

        var last = companions.FindLast(pet => pet.rarity == Rarity.Uncommon)!;
        foreach (var pet in companions.Where(pet => pet != last && !PetUtils.HasPetWithPetConfigId(Hero, pet)))
            Hero.inventoryData.AddPet(pet);
        var certain = Assert.IsType<PetRewardLogic>(Assert.Single(OfferedByShop()));
        Assert.True(PetUtils.ComparePet(last, certain.petConfigId));

        Hero.inventoryData.AddPet(last);
        Assert.All([OfferedByShop(), OfferedByArena(), OfferedByFestival()], offers => Assert.Empty(offers));
    }

    [Fact]
    public void Nothing_is_sold_before_it_can_be_used()
    {
        Enter();
        (int Nodes, string[] Sold)[] steps =
        [
            (3, []),
            (4, [nameof(VantleTicketRewardLogic), nameof(GoldenCardRewardLogic)]),
            (6, [nameof(NectarRewardLogic), nameof(AeonOculusRewardLogic), .. Enumerable.Repeat(nameof(RandomPetRewardLogic), 3)]),
            (30, [nameof(WingTokenRewardLogic)]),
        ];
        foreach (var (index, (nodes, _)) in steps.Index())
        {
            Lobbies.Win(Hero, nodes);
            var sold =
                from tab in new[] { ShopTabType.Arcana, ShopTabType.Aeon }
                from offer in ShopUtils.GetShownOffers(tab, Hero, Tables)
                where offer.ShopItemType == ShopItemType.Soul
                select ShopUtils.GetRewards(offer.Bundle, Hero, Tables).Single().GetType().Name;
            Get<ShowBuyArcanaTokenPopupSignal>().Dispatch(new(ResourcesType.WingToken, quantity: 1));

            Assert.Equal(steps.Take(index + 1).SelectMany(step => step.Sold).Order(), sold.Order());
            Assert.Equal((nodes, nodes == 30), (nodes, IsShown<BuyArcanaTokenScrollPopup>()));
        }
    }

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
    public void The_towers_pass_names_the_levels_that_it_can_still_add_or_else_its_gifts()
    {
        Enter();
        var pass = new BloodTowerPass(Hero, Tables);
        pass.Data.InitPack(Enum.GetNames<PassType>());
        foreach (
            var (level, text) in new[]
            {
                (1, "+10"),
                (pass.MaxLevel - 3, "+3"),
                (pass.MaxLevel, LocalizationText.GetString("BLOODTOWER_PASS_WITH_GIFTS")),
            }
        )
        {
            pass.AddLevels(level - pass.Level);
            ShowPopupUtils.Show<UnlockBloodTowerPassPopup>(AssetPaths.UNLOCK_BLOOD_TOWER_PASS_POPUP, CameraGroup.UI_4);
            Step(0.1);
            Assert.EndsWith(text, Part("UnlockBloodTowerPassPopup", "premium", "lbTitle").Get<Label>()!.Text);
            if (level < pass.MaxLevel)
                Scenes.FindFirst<UnlockBloodTowerPassPopup>()!.Hide();
        }

        var soul = Hero.GetSoul();
        Click("UnlockBloodTowerPassPopup", "btnPremium");
        Click("btn_purchase");
        Assert.Equal((pass.MaxLevel, soul + 100), (pass.Level, Hero.GetSoul()));
    }

    private static List<AbsRewardLogic> OfferedByShop() =>
        [
            .. from tab in Enum.GetValues<ShopTabType>()
            from offer in ShopUtils.GetShownOffers(tab, Hero, Tables)
            from reward in ShopUtils.GetRewards(offer.Bundle, Hero, Tables)
            where reward is PetRewardLogic or RandomPetRewardLogic
            select reward,
        ];

    private static List<AbsRewardLogic> OfferedByArena() =>
        [
            .. NewArenaUtils
                .shopItemsRemoteCache.Where(offer => !NewArenaUtils.IsSoldOut(offer, Hero, Tables))
                .Select(offer => NewArenaUtils.FindGoods(offer, Hero, Tables))
                .OfType<PetRewardLogic>(),
        ];

    /// <summary>By its stall, its wheel and its chests.</summary>
    private List<AbsRewardLogic> OfferedByFestival()
    {
        var reply = RecurringEventAPI.GetEventDetailsData(
            Hero,
            Player,
            LocalFunctions.Current.Family<Festival>().EventIdOf(ServerAPI.UserId(Hero))
        );
        StepUntil(() => reply.IsCompleted);
        var festival = ServerRequest.Parse<RecurringEventServerData>(reply.Result);
        var goods = festival
            .shopItems.Where(item => item.currentProgress < item.totalQuantity)
            .Select(item => new RecurringEventRewardData
            {
                type = item.itemType,
                variant = item.itemVariant,
                amount = item.exchangeAmount,
            });
        var prizes = festival
            .gachaRewards.SelectMany(slot => slot.items)
            .Concat(festival.challengeChests.Concat(festival.gachaChests).SelectMany(chest => chest.items));
        return [.. RecurringEventUtils.GenerateListRewardLogic(Tables, Hero, goods.Concat(prizes)).OfType<PetRewardLogic>()];
    }
}
