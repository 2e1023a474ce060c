/*
 * Checks that offers in the shop, the arena and the festival are of use to the hero who sees them.
 * The OfferedBy methods gather the companions on sale in each place, and the tests change what the
 * hero owns and gather again. Further tests buy goods whose feature is still locked, a sapphire
 * pack and the tower's pass, and compare what the screens say with what is paid out.
 */
using Vitrail.Backend;
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

/// <summary>Nothing is sold that does nothing.</summary>
public sealed class UsefulGoodsTests : ShopRun
{
    [Fact]
    public void A_companion_that_the_hero_owns_at_least_as_rare_is_sold_nowhere()
    {
        Enter();
        Lobbies.Win(Hero, 30);
        // OfferedByArena reads a cache and asks for nothing itself, so the arena is opened before
        // the offers are gathered.
        Get<ShowArenaPopupSignal>().Dispatch();
        Step(0.5);
        // Without this check, the empty lists at the end would prove nothing, since a place might
        // never have offered a companion.
        Assert.All([OfferedByShop(), OfferedByArena(), OfferedByFestival()], offers => Assert.NotEmpty(offers));

        var companions = Tables.GetConfig<PetConfig>().GetAllPets();
        var last = companions[^1];
        // Leaves one gap: the hero owns all companions as Legendary except the last, which is only
        // Magic. The shop must then offer exactly that one, as Rare, and no random companion
        // beside it.
        foreach (var pet in companions)
            Hero.inventoryData.AddPet(new(pet.GroupId, pet == last ? Rarity.Magic : Rarity.Legendary, pet.SubId));
        var better = Assert.IsType<PetRewardLogic>(Assert.Single(OfferedByShop())).petConfigId;
        Assert.Equal((last.GroupId, last.SubId, Rarity.Rare), (better.groupId, better.subId, better.rarity));

        // Owning the last companion as Legendary closes the gap, so the Rare one has no use left
        // and all three places fall empty.
        Hero.inventoryData.AddPet(new(last.GroupId, Rarity.Legendary, last.SubId));
        Assert.All([OfferedByShop(), OfferedByArena(), OfferedByFestival()], offers => Assert.Empty(offers));
    }

    [Fact]
    public void Goods_are_sold_before_their_feature_opens_and_wait_for_it()
    {
        Enter();
        Lobbies.Win(Hero, 3);
        Assert.DoesNotContain(
            new[] { FeatureName.ShopCard, FeatureName.Pet, FeatureName.Wing },
            feature => FeatureUtils.IsUnlockFeature(feature, Hero, Tables)
        );
        // Equal counts mean that no sapphire offer of these tabs is hidden, although the features
        // checked above are still locked.
        foreach (var tab in new[] { ShopTabType.Arcana, ShopTabType.Aeon })
            Assert.Equal(
                ShopUtils.GenerateMapping(tab, Tables).Count(IsForSapphires),
                ShopUtils.GetShownOffers(tab, Hero, Tables).Count(IsForSapphires)
            );
        var feathers = Hero.GetWingToken();
        // Gives enough sapphires for the price, so a failed purchase cannot be blamed on a lack of
        // them.
        Hero.AddSoul(10_000, AddReason.Developer);
        Get<BuyArcanaTokenSignal>().Dispatch(new(ResourcesType.WingToken, quantity: 1));
        Assert.Equal(feathers + 1, Hero.GetWingToken());

        static bool IsForSapphires(ShopMappingData offer) => offer.ShopItemType == ShopItemType.Soul;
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
        // The promise is the smaller of 10 and the levels still missing: at level 1 it is +10,
        // three below the maximum it is +3, and at the maximum the gifts are named instead.
        foreach (
            var (level, text) in new[]
            {
                (1, "+10"),
                (pass.MaxLevel - 3, "+3"),
                (pass.MaxLevel, LocalizationText.GetString("BLOODTOWER_PASS_WITH_GIFTS")),
            }
        )
        {
            // AddLevels takes a difference, so the pass's present level is subtracted from the
            // wanted one.
            pass.AddLevels(level - pass.Level);
            ShowPopupUtils.Show<UnlockBloodTowerPassPopup>(AssetPaths.UNLOCK_BLOOD_TOWER_PASS_POPUP, CameraGroup.UI_4);
            Step(0.1);
            Assert.EndsWith(text, Part("UnlockBloodTowerPassPopup", "premium", "lbTitle").Get<Label>()!.Text);
            // The popup of the last row stays open, because the purchase below presses its button.
            if (level < pass.MaxLevel)
                Scenes.FindFirst<UnlockBloodTowerPassPopup>()!.Hide();
        }

        var soul = Hero.GetSoul();
        Click("UnlockBloodTowerPassPopup", "btnPremium");
        Click("btn_purchase");
        // At the maximum no level can be added, so the purchase pays 10 sapphires and the level
        // stays.
        Assert.Equal((pass.MaxLevel, soul + 10), (pass.Level, Hero.GetSoul()));
    }

    /// <summary>
    /// Counts random companions as well, since a random one would also be an offer. GetShownOffers
    /// drops what this hero is not shown.
    /// </summary>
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
        // Runs frames until the reply is there, so reading Result afterwards does not block the
        // thread that has to produce it.
        StepUntil(() => reply.IsCompleted);
        var festival = ServerRequest.Parse<RecurringEventServerData>(reply.Result);
        // Goods of the stall that are used up are left out. The rest take the same form as the
        // prizes, so that one call can turn both into rewards for this hero.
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
