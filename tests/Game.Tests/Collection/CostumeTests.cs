/*
 * Checks how costumes are bought, granted, worn and tried. Each test calls Enter first and then
 * either clicks through the shop that OpenShop shows or dispatches the game's signals directly.
 * Results are read from the active state, text and colour of interface parts and from the
 * inventory; purchases are checked on SavedHero, to prove that they reached the save.
 */
namespace Vitrail.Game.Tests;

public sealed class CostumeTests : ShopRun
{
    private const int Body = 24,
        Head = 25;

    /// <summary>
    /// Keeps the order of the inventory, so tests can compare the sequence as well as the content.
    /// </summary>
    private static IEnumerable<int> Owned(MainCharacterData hero) =>
        hero.inventoryData.GetAllCostume().Select(costume => costume.costumeConfigId.visualId);

    private static string Text(string label) => Part("RewardPopup", label).Get<Label>()!.Text;

    private static Color SetBonusColor() => Part("stat_2", "lbValue").Get<Label>()!.Color;

    /// <summary>
    /// Puts a costume straight into the inventory without the shop. The id must have an entry in
    /// the tables.
    /// </summary>
    private static CostumeCollectData Grant(int id) =>
        Hero.inventoryData.AddCostume(CostumeUtils.GenerateCostumeConfigId(id, Hero, Tables)!);

    [Fact]
    public void A_set_is_granted_whole_and_saved_before_its_reveal_or_not_at_all()
    {
        Enter();
        OpenShop();
        var greyBonus = SetBonusColor();
        Click("btnSet");
        // Backing out of the purchase must leave the inventory empty.
        Shared<PopupManager>().GetLastShowPopup().ExecuteBack();
        Step(0.3);
        Assert.Empty(Owned(Hero));

        Click("btnSet");
        Click("btn_purchase");
        Assert.True(IsShown<RewardPopup>());
        // Asked while the reward popup is still open: both pieces are in the save before the
        // player has seen them.
        Assert.Equal([Head, Body], Owned(SavedHero));

        CloseRewards();
        Assert.NotEqual(greyBonus, SetBonusColor());
        // The offer makes way for the equip button once the set is complete.
        Assert.Equal((false, true), (Part("setOffer").Active, Part("productsView", "btnEquip").Active));
    }

    [Fact]
    public void A_single_piece_ends_the_set_offer()
    {
        Enter();
        OpenShop();
        Click("pack_1");
        Click("product_14", "btnBuy");
        Click("btn_purchase");
        Assert.Equal("HARLEQUIN COAT", Text("lb_desc"));
        Assert.StartsWith("Sewn from the panes", Text("lb_story"));
        CloseRewards();

        Assert.Equal([14], Owned(SavedHero));
        // The pack has two pieces and one is owned now.
        Assert.Equal("1/2", Part("pack_1", "lbCount").Get<Label>()!.Text);
        Click("pack_1");
        // The owned piece has lost its buy button, the other can still be bought alone, and the
        // set is no longer offered.
        Assert.Equal(
            (false, true, false),
            (Part("product_14", "btnBuy").Active, Part("product_15", "btnBuy").Active, Part("setOffer").Active)
        );
    }

    [Fact]
    public void A_pack_that_the_remote_settings_list_is_not_for_sale()
    {
        Enter(""" "enable_buy_costume": "1_62" """);
        OpenShop();
        Assert.False(Part("eventNotifyContainer").Active);
        Click("pack_1");
        // The notice was hidden before the pack was opened; now it shows, and neither the set nor
        // the single piece can be bought.
        Assert.Equal(
            (true, false, false),
            (Part("eventNotifyContainer").Active, Part("setOffer").Active, Part("product_15", "btnBuy").Active)
        );
    }

    [Fact]
    public void The_inventory_lists_worn_costumes_first_and_a_slot_holds_one()
    {
        Enter();
        var costumes = new[] { 11, 14, 34, Body, 15, 13 }.Select(Grant).ToArray();
        Get<EquipCostumeSignal>().Dispatch(costumes[0]);
        // Only 11 is worn at this point, so it leads the list although it was granted first.
        Assert.Equal([11, 15, Body, 34, 14, 13], List(CostumeTabType.All));
        Assert.Equal([13], List(CostumeTabType.Weapon_III));
        Assert.Empty(List(CostumeTabType.Set));

        Get<EquipCostumeSignal>().Dispatch(costumes[1]);
        Get<EquipCostumeSignal>().Dispatch(costumes[2]);
        // 14 was put on and then 34 in the same slot, so 34 leads and 14 is back among those not
        // worn.
        Assert.Equal([34, Body, 14], List(CostumeTabType.Armor));
        Get<UnEquipCostumeSignal>().Dispatch(costumes[1]);
        // Taking off 14 empties the body slot, although 34 had replaced it there.
        Assert.Equal(0, Hero.pvePresetData.GetCostume(CostumeType.Body));

        static IEnumerable<int> List(CostumeTabType tab) =>
            Hero
                .inventoryData.FilterCostumes(new CostumeCollectDataComparer(Hero, Tables), new GetCostumeByTypeRule(tab))
                .Select(costume => costume.costumeConfigId.visualId);
    }

    [Fact]
    public void A_costume_outside_every_set_shows_no_bonus_of_the_one_before()
    {
        Enter();
        // Pieces with and without a set alternate, so a bonus panel left over from the previous
        // costume would be noticed.
        foreach (var (id, hasSet) in new[] { (Head, true), (2027, false), (Body, true), (21, false) })
        {
            Get<ShowCostumeInfoPopupSignal>().Dispatch(new(Grant(id), CostumeInfoPopupParameter.Slide.Right));
            Step(0.05);
            // The id stands on both sides so that a failure names the costume.
            Assert.Equal((id, hasSet), (id, Part("CostumeInfoPopup", "right", "containerBonus").Active));
        }
    }

    [Fact]
    public void Trial_weapons_have_the_style_that_is_tried()
    {
        Enter();
        foreach (var hero in Enum.GetValues<Character>())
        foreach (var style in Enum.GetValues<PlayStyle>())
        foreach (var id in new[] { TrialEquipment.GetHeroWeapon(hero, style), TrialEquipment.GetCostumeWeapon(hero, style) })
        {
            var weapon = new EquipmentConfigId(EquipmentType.Weapon, Rarity.Legendary, id);
            // The style number from the tables is the enum value plus one. Hero and id are
            // repeated on both sides to show which combination failed.
            Assert.Equal((hero, id, (int)style + 1), (hero, id, EquipmentUtils.GetWeaponStyle(weapon, new(hero.ToInt(), 1), Tables)));
        }
    }

    [Fact]
    public void A_weapon_skin_is_tried_on_a_lent_weapon_of_its_style_by_a_temporary_hero()
    {
        Enter();
        // Kept to show at the end that the trial put nothing into the player's own inventory.
        var own = Hero;
        Get<TryCostumeSignal>().Dispatch([new(CostumeType.Weapon3, 13), new(CostumeType.Weapon2, 12)]);

        // The temporary hero is found under the name that is bound for entering a dungeon, apart
        // from the player's own.
        var trial = Service
            .Get<EntryContext>()!
            .InjectionBinder.GetInstance<MainCharacterData>(EntryContextInjectionName.MainCharacterDataEnterDungeon);
        Assert.Equal(111, EquipmentUtils.GetMainWeapon(trial)!.equipmentConfigId.visualId);
        Assert.NotEqual(0, trial.pvePresetData.GetCostume(CostumeType.Weapon2));
        Assert.Empty(Owned(own));
    }

    private void OpenShop()
    {
        Get<ShowCostumePopupSignal>().Dispatch();
        // The popup gets 0.3 seconds before a test reads it or clicks in it.
        Step(0.3);
    }
}
