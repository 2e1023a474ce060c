/*
 * Plays through the resource shop, the passes and the character packs with real clicks and reads
 * the outcome from the hero, the saved hero and the messages. Open brings up a tab by signal, as
 * other screens do, while Click presses a tab or button, and some results depend on which of the
 * two was used. Listed reads the offers from the screen in their order, so its first entry can
 * change after each purchase. Most tests compare a sum taken before an action with the one after
 * it.
 */
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public sealed class ResourceShopTests : ShopRun
{
    /// <summary>
    /// Read anew from the grid at each use; an offer kept from before a purchase may no longer be
    /// the first.
    /// </summary>
    private static List<ShopMappingData> Listed => [.. Part("grid").GetAllInChildren<BaseShopItemView>().Select(view => view.Offer)];

    [Fact]
    public void Each_day_gives_a_gift_and_then_the_next_step_of_the_video_ladder()
    {
        Enter();
        Open(ShopTabType.Blood);
        List<int> gains = [];
        for (var day = 0; day < 4; day++)
        {
            Assert.Equal(ShopItemType.Free, Listed[0].ShopItemType);
            Assert.DoesNotContain(Listed, offer => offer.ShopItemType == ShopItemType.Ad);
            // The first call takes the gift. The video offer then moves to the front, and the
            // second call takes that.
            ClaimFirst();
            ClaimFirst();
            // The window that promises a higher step appears while there is one: after 5000 and
            // after 10,000, but not after 20,000.
            Assert.Equal(day < 2, IsShown<ConfirmViewAdPopup>());
            Scenes.FindFirst<ConfirmViewAdPopup>()?.Hide();
            CloseRewards();
            Assert.False(Part($"offer_{Listed[0].Bundle.Id}", "btnBuy").Active);
            PassHours(24);
            Step(0.1);
        }
        // Two gains a day, the gift of 3000 and the video. The ladder climbs 5000, 10,000, 20,000
        // and then stays on its last step.
        Assert.Equal([3000, 5000, 3000, 10_000, 3000, 20_000, 3000, 20_000], gains);

        // Back on a day whose gift was taken: turning the clock must not make it free again.
        PassHours(-48);
        Open(ShopTabType.Blood);
        Assert.False(ShopUtils.HasFreeOffer(ShopTabType.Blood, Hero, Tables));
        Assert.False(Part($"offer_{Listed[0].Bundle.Id}", "btnBuy").Active);

        void ClaimFirst()
        {
            var before = Hero.GetBlood();
            Click($"offer_{Listed[0].Bundle.Id}", "btnBuy");
            // The difference to the saved hero, so a gain that was not written counts as 0.
            gains.Add(SavedHero.GetBlood() - before);
            CloseRewards();
        }
    }

    [Fact]
    public void The_gift_returns_at_midnight_while_the_shop_stays_open_and_the_video_waits()
    {
        Enter();
        Open(ShopTabType.Blood);
        Click($"offer_{Listed[0].Bundle.Id}", "btnBuy");
        CloseRewards();
        Assert.Equal(ShopItemType.Ad, Listed[0].ShopItemType);
        PassHours(14);
        // The shop is not opened again here; the list on the screen has to change by itself.
        Step(1.2);
        Assert.Equal(ShopItemType.Free, Listed[0].ShopItemType);
    }

    [Fact]
    public void A_purchase_is_saved_with_its_price_or_changes_nothing()
    {
        Enter();
        Lobbies.Win(Hero, 4);
        Open(ShopTabType.Arcana);
        var tickets = Listed.First(offer => offer.ShopItemType == ShopItemType.Soul).Bundle;
        // With no Sapphires the first purchase must fail and leave the tickets as they were.
        Hero.ConsumeSoul(Hero.GetSoul(), ConsumeReason.BuyShop);
        var held = Hero.GetVantleToken();
        Buy(tickets);
        Assert.Equal(held, Hero.GetVantleToken());

        Hero.AddSoul(2 * (int)tickets.Price, AddReason.Developer);
        // One purchase brings 5 tickets. The first fits under the limit of 7 more, the second
        // would make 10 and is refused, which leaves the price of one purchase unspent.
        Hero.vantleTicketData.SetupConfigMaxKey(held + 7);
        Buy(tickets);
        Buy(tickets);
        Assert.Equal(((int)tickets.Price, held + 5), (SavedHero.GetSoul(), SavedHero.GetVantleToken()));
        Assert.Equal([LocalizationText.GetString("NOT_ENOUGH_SOUL"), LocalizationText.GetString("ARCANA_OVER_CAN_BUY")], Toasts);

        Open(ShopTabType.Essence);
        var limited = Listed.Single(offer => offer.ShopItemType == ShopItemType.Blood);
        // Records all purchases but the last. With a limit of 3 it adds two, and the real purchase
        // below is the third that removes the offer.
        for (var bought = 1; bought < limited.Bundle.Limit; bought++)
            Hero.firstBundleData.AddLogBuyFirstBundle(limited.Bundle.Id);
        Buy(limited.Bundle);
        Assert.DoesNotContain(limited, Listed);

        void Buy(BundleProductInfo bundle)
        {
            Click($"offer_{bundle.Id}", "btnBuy");
            Click("btn_right");
            CloseRewards();
        }
    }

    [Fact]
    public void Only_a_click_folds_a_list_and_the_first_look_at_the_pass_pays_once()
    {
        Enter();
        Open(ShopTabType.Pack);
        // Opening the same tab again by signal must not fold its list, as the later click on it
        // does.
        Open(ShopTabType.Pack);
        Assert.Equal(ShopTabType.Potion, Listed[0].ShopTabType);
        Click("tab_Essence");
        Assert.Equal(ShopTabType.Essence, Listed[0].ShopTabType);
        Click("tab_Pack");
        Assert.Equal((ShopTabType.Potion, false), (Listed[0].ShopTabType, Part("tabs", "tab_Essence").Active));

        var soul = Hero.GetSoul();
        Open(ShopTabType.Pass);
        Open(ShopTabType.LevelPass1);
        // Two visits to the passes, but the 2 Sapphires of the first look are paid once.
        Assert.Equal((soul + 2, false), (Hero.GetSoul(), Part("tabs", "tab_LevelPass2").Active));
    }

    [Fact]
    public void The_level_pass_pays_reached_levels_of_a_bought_track_once()
    {
        Enter();
        (Hero.level, Hero.levelPass.FirstUnlockFeature) = (32, true);
        Open(ShopTabType.LevelPass2);
        var soul = Hero.GetSoul();
        Click("btnNormal");
        Click("btn_purchase");
        // The purchase belongs to the second pass, and the same track of the first stays closed.
        Assert.Equal((true, false), (SavedHero.levelPass.HasPurchase(1, true), SavedHero.levelPass.HasPurchase(0, true)));

        // Level 31 is on the track not bought, 32 is bought and reached, and 33 lies above the
        // hero's level. Just the middle one may pay.
        foreach (var (level, track) in new[] { (31, "premium"), (32, "normal"), (33, "normal") })
        {
            Click($"level_{level}", track, "item");
            CloseRewards();
        }
        // Sent past the screen with a reward of its own: none of these 99 Sapphires may reach the
        // hero.
        Get<ClaimRewardLevelPassSignal>().Dispatch(new(32, true, new SoulRewardLogic(99), () => { }));

        Assert.Equal(soul + Tables.GetConfig<GrowthPassConfig>().GetRewardNormal(32).quantity, Hero.GetSoul());
        Assert.Equal([LocalizationText.GetString("BUY_PROGRESS_PACK")], Toasts);
    }

    [Fact]
    public void The_pass_is_announced_once_for_the_highest_tier_reached()
    {
        Enter();
        var (notice, continued) = (new LevelPassPopupNotify(), 0);
        Hero.level = 70;
        // The hero's level alone does not bring the notice; it takes the progress on the map as
        // well.
        Assert.False(notice.IsNotify(GameContext.Latest, UIContext.Main));
        Showroom.Lobbies.Win(Hero, 8);
        // An earlier notice for a low level must not hold back the one for level 70.
        Hero.levelPass.LevelNotify = 10;
        Assert.True(notice.IsNotify(GameContext.Latest, UIContext.Main));
        notice.Process(GameContext.Latest, () => continued++, () => { });
        Assert.False(notice.IsNotify(GameContext.Latest, UIContext.Main));
        Shared<PopupManager>().GetLastShowPopup().ExecuteBack();

        // Processed again to try the other way out: the first window was left with back, this one
        // leads to the pass at level 61. The count of 2 covers both.
        notice.Process(GameContext.Latest, () => continued++, () => { });
        Click("UnlockLevelPassPopup", "btnGo");
        Assert.Equal((2, true), (continued, Part("level_61").ActiveInScene));
    }

    [Fact]
    public void A_pack_unlocks_its_heroes_only_after_the_store_and_leaves_the_offer()
    {
        Enter();
        var packs = Tables.GetConfig<ShopResourceConfig>();
        var all = packs.GetCharacterPacksFromConfig(Player, Tables)[0];
        // Opened without the right to buy and then declined, so the hero has to be locked still.
        Get<BuyPackItemSignal>().Dispatch(new(all, EnableBuy: false));
        Step(0.3);
        Click("btn_decline");
        Assert.False(Utils.IsCharacterUnlocked(Character.Dazave, Player, Tables));

        Click("btnUnlockChar");
        // Forward and back again, which returns to the pack that was shown first.
        Click("btnNext");
        Click("btnPrevious");
        Click("CharactersBundlePopup", "btnBuy");
        Click("btn_purchase");

        // Saves are queued, and the file must be written before it is loaded on the next line.
        FileWriteQueue.Flush();
        Assert.Empty(packs.GetCharacterPacksFromConfig(Shared<SaveAndLoadController>().LoadUserData(), Tables));
        Assert.False(IsShown<CharactersBundlePopup>() || Part("missionButtonContainer", "btnUnlockChar").Active);
    }

    [Fact]
    public void A_hero_bought_in_the_selection_can_be_created_at_once()
    {
        Enter();
        Get<LoadCharacterSelectionSceneSignal>().Dispatch();
        StepUntilShown<CharacterSelectionPopup>();
        // The last tab is a hero that has yet to be unlocked.
        Interface.Press(Scenes.FindAll<TabCharacterView>().Last().Owner);
        Click("btn_unlock");
        Click("btn_purchase");

        Assert.True(IsShown<RewardPopup>());
        Assert.Equal(
            (true, false),
            (Part("CharacterSelectionPopup", "btn_create").Active, Part("CharacterSelectionPopup", "btn_unlock").Active)
        );
    }

    [Fact]
    public void Fragments_of_all_groups_but_wings_convert_to_soul()
    {
        Enter();
        var soul = Hero.GetSoul();
        // With no fragments held, nothing is converted and no reward window opens.
        Get<ConvertResourcesToSoulSignal>().Dispatch(new(ResourcesType.EquipmentFragment, 0, true));
        Assert.False(IsShown<RewardPopup>());
        foreach (
            var type in Enum.GetValues<EquipmentType>()
                .Where(type =>
                    type is EquipmentType.Weapon or EquipmentType.Helmet or EquipmentType.Pant or EquipmentType.Ring or EquipmentType.Wing
                )
        )
            Get<AddEquipmentFragmentSignal>().Dispatch(new(type, Rarity.Common), 3, AddReason.Developer);

        Get<ConvertResourcesToSoulSignal>().Dispatch(new(ResourcesType.EquipmentFragment, 0, true));
        // The second conversion finds nothing left and must not pay again.
        Get<ConvertResourcesToSoulSignal>().Dispatch(new(ResourcesType.EquipmentFragment, 0, true));

        // Three fragments of each of the five types were added. Four types convert, which is 12
        // fragments at 25 each, or 300, and the 3 for wings stay.
        Assert.Equal(
            (soul + 12 * 25, 3),
            (Hero.GetSoul(), Hero.inventoryData.GetCountEquipmentFragmentCollectDataWithType(EquipmentType.Wing))
        );
    }

    private void Open(ShopTabType tab)
    {
        Get<ShowShopResourceSignal>().Dispatch(new(tab, TriggerReason.LOBBY));
        Step(0.1);
        // Opening a tab can pay something at once, as the first look at the pass does, and that
        // window would cover the shop.
        CloseRewards();
    }
}
