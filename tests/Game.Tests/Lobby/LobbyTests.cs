/*
 * Tests the way into the lobby and what the main screen shows there: requested screens, quick
 * paths, locked features, the hero's model and the reminders on its buttons. A test usually
 * prepares the hero first, enters through Lobbies.Enter or EnterLobby, and then steps frames until
 * the expected popup stands. Progress changed after an entry is mostly followed by another entry,
 * so that the lobby opens on the new state. AssertNoErrors at the end catches errors that were
 * only logged.
 */
using Vitrail.Backend;
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public sealed class LobbyTests : LobbyRun
{
    private static SceneObject Model => MainBackgroundView.Instance!.model!;

    [Fact]
    public void The_managers_of_the_run_reuse_the_screens_that_the_lobby_has_opened()
    {
        Lobbies.Enter(Hero, PopupKey.Inventory);
        var inventory = StepUntilShown<InventoryPopup>();

        // Leaving the mode returns to the main screen, so the quick path has to bring back an
        // inventory that is no longer in front.
        InternetManager.ExitMode();
        StepUntilShown<MainScenePopup>();
        Shared<QuickPathManager>().OpenPath(QuickPathName.Inventory);
        Assert.Same(inventory, StepUntilShown<InventoryPopup>());
        // Hidden popups are counted too, so a second copy would be found even if it were inactive.
        Assert.Single(Scenes.FindAll<InventoryPopup>(includeInactive: true));
        AssertNoErrors();
    }

    [Fact]
    public void The_requested_screen_opens_once_and_an_unknown_request_shows_the_lobby()
    {
        Lobbies.Enter(Hero, PopupKey.Inventory);
        StepUntilShown<InventoryPopup>();
        // The request is used up by opening: the stored key is back at the main screen, and a
        // later load does not open the inventory again.
        Assert.Equal(PopupKey.MainScene, Shared<GlobalData>().GetPopupShowAfterLoadMainScene());

        Lobbies.Enter(Hero, PopupKey.ChallengeMode);
        Interface.Press(StepUntilShown<ChallengeModePopup>().Owner.FindDeepChild("btn_back")!);
        Game.Step();
        Assert.NotNull(Scenes.FindFirst<MainScenePopup>());

        // One key names a screen that the lobby does not open on request, the other is a bare
        // number cast to the enum; both must end at the main screen.
        foreach (var key in new[] { PopupKey.CombatUI, (PopupKey)99 })
        {
            Lobbies.Enter(Hero, key);
            StepUntilShown<MainScenePopup>();
        }
        // After four entries only one main context may be active, so the earlier ones must have
        // been taken down.
        Assert.Single(GameContext.Active.OfType<MainContext>());
        AssertNoErrors();
    }

    [Fact]
    public void A_lost_connection_leads_from_an_online_screen_back_to_the_same_main_screen()
    {
        var main = EnterLobby();
        // The connection is cut only once the lobby stands, so the refusal comes from opening the
        // online screen and not from entering.
        LocalFunctions.Current.IsReachable = false;
        Binder.GetInstance<ShowChallengeModePopupSignal>().Dispatch();
        Step(5);

        Assert.Null(Scenes.FindFirst<ChallengeModePopup>());
        Assert.Same(main, Scenes.FindFirst<MainScenePopup>());
        Assert.Equal(LocalizationText.NO_INTERNET, Scenes.FindFirst<TooltipPopup>()!.Owner.GetInChildren<Label>()!.Text);
    }

    [Fact]
    public void Every_quick_path_opens_from_the_lobby_without_an_error()
    {
        Lobbies.SkipAnnouncements(Hero);
        Lobbies.Win(Hero, WorldMapUtils.NUM_OF_NODE_IN_MAP);
        // Listing all features as unlocked keeps their announcements from opening over the screens
        // under test.
        Hero.featureUnlockedData.featuresUnlocked.AddRange(Enum.GetValues<FeatureName>());
        EnterLobby();
        var paths = Shared<QuickPathManager>();

        foreach (var target in Enum.GetValues<QuickPathName>())
        {
            paths.OpenPath(target);
            Game.Step();
        }
        AssertNoErrors();
    }

    [Fact]
    public void A_popup_that_is_asked_for_as_the_lobby_closes_does_not_open_in_the_next_scene()
    {
        EnterLobby();
        var lobby = GameContext.Latest.view;
        // isAsked proves that the request was really made; without it the test would also pass if
        // the task had died with the scene before asking.
        var (isAsked, isOpened) = (false, false);
        // The task waits one frame first, so its request falls into the step in which the splash
        // scene replaces the lobby.
        Tasks.Run(Ask());
        Scenes.Load(PromiseSceneManager.SPLASH_SCENE).Done();
        Game.Step();
        Assert.Equal((true, false), (isAsked, lobby.IsAlive));
        Step(3);
        Assert.False(isOpened);

        IEnumerator<Wait> Ask()
        {
            yield return Wait.Frame;
            ShowPopupUtils.GetPopup<TextAnchorPopup>(AssetPaths.TUTORIAL_HOME, CameraGroup.UI_2, _ => isOpened = true);
            isAsked = true;
        }
    }

    [Fact]
    public void The_lobby_is_ready_when_the_loading_bar_has_run_its_second()
    {
        var start = Clock.Frame;
        EnterLobby();
        // The bar's second is 60 frames; the 15 above it leave room for loading and for showing
        // the screen.
        Assert.InRange(Clock.Frame - start, 60, 75);
    }

    [Fact]
    public void Locked_features_say_where_they_open_and_won_nodes_open_them()
    {
        EnterLobby();
        Assert.False(IsShown("btnShopResource") || IsShown("btnAchievement") || IsShown("btnBattlePass"));
        Press("btnChallenge");
        Assert.Null(Scenes.FindFirst<ChallengeModePopup>());
        Assert.NotNull(Scenes.FindFirst<TooltipPopup>());

        // These two calls keep the announcement popup from covering the main screen on the next
        // entry.
        Hero.UpdateLastTimeFetchingAnnouncement();
        Hero.SetNotShowAnnouncementAgain(true);
        Lobbies.Win(Hero, WorldMapUtils.NUM_OF_NODE_IN_MAP);
        Hero.featureUnlockedData.featuresUnlocked.AddRange(Enum.GetValues<FeatureName>());
        EnterLobby();
        Assert.True(IsShown("btnShopResource") && IsShown("btnAchievement") && IsShown("btnBattlePass"));
        Assert.False(IsShown("maskChallenge") || IsShown("btnShopVendor"));
        // The same button that gave only a tooltip above now opens the challenge screen, whose
        // ticket labels are read below.
        Press("btnChallenge");

        // The arena has 7 tickets and reads "Entries: 7/12"; the negative count of the boss mode
        // must give an empty label, not a negative number.
        LobbyAnnouncementsStaticData.challengeMetaData = new()
        {
            arena = new() { currentTicket = 7 },
            bossMode = new() { currentTicket = -200 },
        };
        Binder.GetInstance<UpdateChallengeModeStatusSignal>().Dispatch();
        Assert.Equal(("Entries: 7/12", ""), (Tickets("btnArena"), Tickets("btnBossMode")));

        static string Tickets(string mode) => Scenes.Find(mode)!.FindDeepChild("lb_ticket")!.Get<Label>()!.Text;
    }

    [Fact]
    public void Only_a_weapon_or_wing_rebuilds_the_model_and_a_lent_companion_is_taken_back()
    {
        var own = Hero.inventoryData.GetAllPetCollectData()[0];
        // The lent companion is equipped and marked by its collect id, so entering the lobby has
        // to find it by that id, remove it from the inventory and leave the hero's own one.
        var lent = Hero.inventoryData.AddPet(new(203, Rarity.Rare, 1));
        Hero.pvePresetData.EquipPet(lent);
        Hero.petTryOutCollectID = lent.collectId;
        EnterLobby();
        Assert.Equal([own], Hero.inventoryData.GetAllPetCollectData());
        Assert.Single(Scenes.FindAll<ModelPreview>());

        var first = Model;
        var equipped = Binder.GetInstance<OnEquipEquipmentSignal>();
        // A ring does not change the look, so the very same model object must still be there three
        // frames later.
        equipped.Dispatch(new(new(EquipmentType.Ring, Rarity.Rare, 602), 99));
        Step(3);
        Assert.Same(first, Model);

        Hero.pvePresetData.EquipPet(own);
        // Sent twice within one frame, so that a second rebuild starts before the first has had a
        // frame to finish.
        equipped.Dispatch(EquipmentUtils.GetMainWeapon(Hero)!);
        equipped.Dispatch(EquipmentUtils.GetMainWeapon(Hero)!);
        Step(5);
        Assert.False(first.IsAlive);
        // There was one preview while no companion was equipped; with the hero's own one there are
        // two. A model left over from the doubled rebuild would raise the count.
        Assert.Equal(2, Scenes.FindAll<ModelPreview>().Count());
        AssertNoErrors();
    }

    [Fact]
    public void The_bag_shows_a_dot_for_three_mergeable_pieces_an_affordable_upgrade_or_a_better_piece()
    {
        // Without blood no upgrade can be paid for, and the emptied bag leaves only the rings
        // added here to decide about the dot.
        Hero.ConsumeBlood(Hero.GetBlood(), default);
        Hero.inventoryData.equipmentCollectDatas.Clear();
        var best = AddRing(Rarity.Ultimate);
        Hero.pvePresetData = new();
        Hero.pvePresetData.EquipEquipment(best);
        EnterLobby();

        // With the ring that is worn this makes three Ultimate and two Rare pieces. Three of the
        // Ultimate rarity light no dot, so it takes the third Rare one below.
        foreach (var rarity in new[] { Rarity.Ultimate, Rarity.Ultimate, Rarity.Rare, Rarity.Rare })
            AddRing(rarity);
        Assert.False(HasDot());
        var third = AddRing(Rarity.Rare);
        Assert.True(HasDot());
        Hero.inventoryData.RemoveEquipment(third);
        Assert.False(HasDot());
        Hero.AddBlood(10_000_000, default);
        Assert.True(HasDot());
        Hero.ConsumeBlood(Hero.GetBlood(), default);
        Assert.False(HasDot());
        // The hero now wears a Common ring while better ones lie in the bag; with no blood and no
        // three alike to merge, that alone lights the dot.
        Hero.pvePresetData.EquipEquipment(AddRing(Rarity.Common));
        Assert.True(HasDot());

        EquipmentCollectData AddRing(Rarity rarity) => Hero.inventoryData.AddEquipment(new(EquipmentType.Ring, rarity, 602));

        bool HasDot()
        {
            // The lobby does not update the dot at once, so a little over a second of frames
            // passes before it is read.
            Step(65);
            return Scenes.Find("btnEquipment")!.FindDeepChild("icon_notify")!.Active;
        }
    }

    [Fact]
    public void The_inventory_reminder_shows_from_the_fifth_win_until_the_second_try_after_it()
    {
        Lobbies.Win(Hero, 4);
        Assert.False(Reminds());
        Lobbies.Win(Hero, 5);
        // The fifth win opens node 6. One try there still leaves the reminder on, the second try
        // turns it off.
        WorldMapUtils.AddTryCount(new("4_6_Normal"), Hero);
        Assert.True(Reminds());
        WorldMapUtils.AddTryCount(new("4_6_Normal"), Hero);
        Assert.False(Reminds());

        // Enters the lobby anew for each reading, so the reminder is judged from the hero's
        // present progress.
        bool Reminds() => EnterLobby().Owner.FindDeepChild("remindInventory")!.Children[0].Active;
    }
}
