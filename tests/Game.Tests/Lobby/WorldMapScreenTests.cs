/*
 * Plays through the world map as the player sees it: opening nodes, paying stamina, changing
 * regions, claiming chests, clearing instantly and choosing potions. Lobbies.Win prepares progress
 * by the number of nodes won in order, OpenMap and OpenNode bring up the popups, and the tests
 * then press, click or dispatch signals. Four maps of 20 nodes make 80 per difficulty, so 81 wins
 * end with the first node of Hard. Popups appear only after some steps, which is why the helpers
 * wait for them.
 */
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public class WorldMapScreenTests : LobbyRun
{
    /// <summary>
    /// Reads the present amount each time, so a value to compare with must be stored before the
    /// action.
    /// </summary>
    private int Stamina => Numbers.ToInt(Hero.StaminaKeyData.CurrentKeyNow());

    [Fact]
    public void A_node_is_paid_once_and_its_win_returns_to_the_map_with_the_next_node_open()
    {
        // High enough that the win brings no level-up notice over the map.
        Hero.level = 10;
        Lobbies.Win(Hero, 1);
        OpenMap();
        // Node 3 is still locked after one win, so the press must not reach its clickable object.
        Assert.NotEqual("objectClick", Interface.Press(Scenes.Find("node3")!)?.Name);
        var (popup, stamina) = (OpenNode(2), Stamina);

        // Entering twice stands for a double click; the stamina check below allows for the cost of
        // one entry.
        popup.EnterDungeon();
        popup.EnterDungeon();
        StepUntil(() => Logic.instance?.EntityToControl != null && !Shared<SceneLoader>().IsLoading);
        Assert.Equal(stamina - CostOf("4_2_Normal"), Stamina);
        Binder.GetInstance<OnAdventureWinSignal>().Dispatch();
        StepUntilShown<DungeonWinPopup>().Exit();

        StepUntilShown<WorldmapPopup>();
        // The current node is the one just played, while the highest is the one that its win
        // opened.
        Assert.Equal(new("4_2_Normal"), Target(ShowWorldMapType.CurrentNode));
        Assert.Equal(new("4_3_Normal"), Target(ShowWorldMapType.HighestNode));
        OpenNode(3);
        AssertNoErrors();
    }

    [Fact]
    public void The_adventure_button_names_and_opens_the_node_played_last_and_after_its_first_win_the_next_one()
    {
        Lobbies.Win(Hero, 13);
        EnterLobby();
        Assert.EndsWith("4-14", TextOf("lb_currentNode"));
        // 4_13_Normal is the newest win, so the button moves on to its successor. 4_1_Normal was
        // won long ago and is named itself.
        foreach (var (played, named) in new[] { ("4_13_Normal", "4-14"), ("4_1_Normal", "4-1") })
        {
            Binder.BindShared(new DungeonId(played));
            Binder.GetInstance<ShowMainScenePopupSignal>().Dispatch();
            Assert.EndsWith($" {named}", TextOf("lb_currentNode"));
        }

        Press("btnAdventure");
        StepUntilShown<WorldmapPopup>();
        Assert.EndsWith("4-1", NodeOfTheConfirmKey());
    }

    /// <summary>
    /// The win counts are multiples of 80, so the node played is the last of its difficulty and its
    /// successor lies in another one. The button must stay with the node played, in its own region.
    /// </summary>
    [Theory]
    [InlineData(80, "7_20_Normal", "7-20")]
    [InlineData(160, "7_20_Hard", "7-20 (Hard)")]
    [InlineData(320, "7_20_Nightmare", "7-20 (Nightmare)")]
    public void After_the_last_node_of_a_difficulty_the_adventure_button_names_the_one_that_it_opens(int won, string played, string named)
    {
        Lobbies.Win(Hero, won);
        Binder.BindShared(new DungeonId(played));
        var lobby = EnterLobby();
        Assert.EndsWith($" {named}", TextOf("lb_currentNode"));

        // A notice of the new difficulty covers it.
        lobby.btnAdventure.Clicked.Raise(lobby.btnAdventure.Owner);
        Assert.Equal(Region.Of(new(played)), StepUntilShown<WorldmapPopup>().Region);
    }

    [Fact]
    public void The_confirm_key_leads_over_the_arrow_to_the_first_node_of_a_new_chapter()
    {
        // Ten wins make 4-11 the next node, which lies in the second chapter, while the node
        // played last keeps the map on the first. One press of the confirm key therefore turns the
        // page, and the second opens the node.
        Lobbies.Win(Hero, 10);
        Binder.BindShared(new DungeonId("4_10_Normal"));
        var map = OpenMap();
        Assert.Equal(1, map.Region.Chapter);
        PressConfirmKey();
        Assert.EndsWith("4-11", NodeOfTheConfirmKey());
    }

    [Fact]
    public void A_chosen_difficulty_leads_to_its_last_node_even_if_the_next_difficulty_waits()
    {
        // All of Normal is won, so the highest node is already in Hard. Choosing Normal must still
        // lead to its own last node rather than back to Hard.
        Lobbies.Win(Hero, 80);
        OpenMap();
        Click("btn_Normal");
        Assert.EndsWith("7-20", NodeOfTheConfirmKey());
    }

    [Fact]
    public void The_frame_stays_on_the_map_when_the_control_that_it_pressed_vanishes()
    {
        Lobbies.Win(Hero, 81);
        var map = OpenMap();
        // One press to the right reaches the last region of this difficulty. The right arrow
        // disappears with it, and the focus has to find the left one.
        map.UpdateData(new(7, 1, Difficulty.Hard));
        PressFocused("btn_right");
        Assert.Equal((false, "btn_left"), (IsShown("btn_right"), Focus.Current?.Owner.Name));
        foreach (var difficulty in new[] { Difficulty.Hard, Difficulty.Hell })
        {
            PressFocused("btn_select");
            PressFocused($"btn_{difficulty}");
            // The difficulty stands on both sides only so that a failure names it; what is checked
            // is that the focus returns to the button that opened the list.
            Assert.Equal((difficulty, "btn_select"), (difficulty, Focus.Current?.Owner.Name));
        }

        // Uses the focus and the confirm key rather than a click, because a click would not show
        // where the frame goes.
        void PressFocused(string control)
        {
            Focus.Set(Scenes.Find(control)!);
            PressConfirmKey();
            Step(2);
        }
    }

    [Fact]
    public void A_chest_pays_once_from_its_stars_on_and_is_recorded_before_its_popup_closes()
    {
        Lobbies.Win(Hero, 4);
        OpenMap();
        var soul = Hero.GetSoul();

        // The stars do not suffice for the second chest: it explains its content in a tooltip, and
        // nothing is recorded as claimed.
        Click("chest1");
        Assert.NotNull(Scenes.FindFirst<ItemTooltipPopup>());
        Assert.False(Hero.FindByKey("4_1_Normal_1", out _));

        Click("chest0");
        // Checked while the reward popup may still be open, so closing the game at that moment
        // cannot bring the chest back. The next click must not pay again.
        Assert.True(Hero.FindByKey("4_1_Normal_0", out _));
        Click("chest0");
        var chests = Shared<ConfigManager>().GetConfig<RewardStarProgressConfig>().GetReward(4, 1, Difficulty.Normal)!;
        Assert.Equal(soul + chests.Create(0, Shared<ConfigManager>())!.Quantity(), Hero.GetSoul());
        // Each call must build a new reward, so that changing one cannot affect another.
        Assert.NotSame(chests.Create(2, Shared<ConfigManager>()), chests.Create(2, Shared<ConfigManager>()));
    }

    [Fact]
    public void The_map_opens_on_the_highest_node_and_follows_arrows_difficulties_and_links()
    {
        Lobbies.Win(Hero, 81);
        var map = OpenMap();
        // With 81 wins the highest node is 4_2_Hard, hence chapter 1 of map 4. Two steps right
        // pass chapter 2 and arrive at map 5.
        Assert.Equal(new(4, 1, Difficulty.Hard), map.Region);
        Press("btn_right");
        Press("btn_right");
        Assert.Equal(new(5, 1, Difficulty.Hard), map.Region);

        // Hell is not open yet, so the region must not change. Normal is complete and leads to its
        // last region.
        Click("btn_Hell");
        Assert.Equal(new(5, 1, Difficulty.Hard), map.Region);
        Click("btn_Normal");
        Assert.Equal(new(7, 2, Difficulty.Normal), map.Region);

        Click("btn_select");
        Step(2);
        Assert.True(IsShown("btn_Hard"));
        // Clicking elsewhere closes the list of difficulties.
        Click("btn_left");
        Step(2);
        Assert.False(IsShown("btn_Hard"));

        // A link to 5_11_Normal has to change difficulty and chapter on the open map, and show the
        // node's popup as well.
        Binder.GetInstance<ShowWorldMapPopupSignal>().Dispatch(new(ShowWorldMapType.SpecificNode, true, Binder, new("5_11_Normal")));
        Assert.Equal(new(5, 2, Difficulty.Normal), map.Region);
        Assert.True(IsShown("NodeInfoPopup"));
        AssertNoErrors();
    }

    [Fact]
    public void An_instant_clear_needs_three_stars_and_a_watched_video_and_starts_the_cooldown()
    {
        Lobbies.Win(Hero, 1);
        OpenMap();
        var videos = new List<AdsRewardParameter>();
        // No video is played: the listener collects the requests, and the test answers them
        // through their callbacks.
        Binder.GetInstance<ShowAdsRewardSignal>().AddListener(videos.Add);
        var popup = OpenNode(2);
        Click("btn_instantClear");
        // Node 2 has not been won, so it has no stars and may not even ask for a video.
        Assert.Empty(videos);

        popup.Hide();
        OpenNode(1);
        var (stamina, blood) = (Stamina, Hero.GetBlood());
        Click("btn_instantClear");
        // A video that was broken off costs neither stamina nor one of the ten clears.
        videos[0].Callback(false, "");
        Assert.Equal((stamina, "(10/10)"), (Stamina, TextOf("lb_instantClearCount")));

        Hero.level = 30;
        Click("btn_instantClear");
        videos[1].Callback(true, "");
        Assert.Equal((stamina - CostOf("4_1_Normal"), "(9/10)"), (Stamina, TextOf("lb_instantClearCount")));
        Assert.True(Hero.GetBlood() > blood);
        Assert.StartsWith("00:00:", TextOf("lb_instantClearCountdown"));
        // During the cooldown the button asks for no third video, so the count stays at 2.
        Click("btn_instantClear");
        Assert.Equal(2, videos.Count);

        // A time that is one second past ends the cooldown without waiting for it. The next step
        // must enable the button and reset the stored entry to 0.
        Preferences.Set("LastRaidTime", TimeUtils.CurrentUtcTimeInSecond() - 1);
        Step(1);
        Assert.False(Scenes.Find("btn_instantClear")!.Get<Button>()!.IsGrey);
        Assert.Equal(0, Preferences.GetInt("LastRaidTime"));
    }

    [Fact]
    public void The_potion_slot_shows_at_most_two_of_the_chosen_potion()
    {
        var potion = new PotionConfigId(PotionType.Health, 2);
        Hero.potionData.AddPotion(potion, 5);
        Hero.potionData.SetPotionEquip((int)PotionType.Health, potion);
        OpenMap();
        OpenNode(1);
        var slot = Scenes.Find("slot_Health")!.Get<ItemView>()!;

        // The potion is equipped at the start, so choosing it again takes it off, and the second
        // round puts it back. Of the five owned, the slot then shows 2.
        foreach (var (equipped, quantity) in new[] { (null, ""), (potion, "2") })
        {
            Click("slot_Health");
            Click(Scenes.Find("itemGird")!.Children[^1].Name);
            Click("btnChange");
            Assert.Equal((equipped, quantity), (Hero.potionData.GetPotionEquipped(PotionType.Health).Id, slot.lb_quantity.Text));
        }
    }

    /// <summary>Whatever lies over the control.</summary>
    private static void Click(string name) =>
        Scenes.FindAll<PressArea>(includeInactive: true).Single(area => area.Owner.Name == name).Click();

    /// <summary>The title of the node that it opens.</summary>
    private string NodeOfTheConfirmKey()
    {
        PressConfirmKey();
        return StepUntilShown<NodeInfoPopup>().Owner.FindNearest("lb_title")!.Get<Label>()!.Text;
    }

    /// <summary>
    /// Holds the key for two steps and then releases it, so that a following press counts as a new
    /// one.
    /// </summary>
    private void PressConfirmKey()
    {
        Input.Feed(Key.Enter, isDown: true);
        Step(2);
        Input.Feed(Key.Enter, isDown: false);
        Step(1);
    }

    private static int CostOf(string id) => Shared<ConfigManager>().GetConfig<DungeonConfig>().FindNode(new(id)).costStamina;

    /// <summary>
    /// Builds the same parameter that opens the map and returns the node it would aim at, without
    /// opening anything.
    /// </summary>
    private static DungeonId Target(ShowWorldMapType type) => new ShowWorldmapShowPopupParameter(type, false, Binder).GetNodeTarget();

    private WorldmapPopup OpenMap()
    {
        Lobbies.Enter(Hero, PopupKey.Adventure);
        return StepUntilShown<WorldmapPopup>();
    }

    /// <summary>
    /// Presses on the screen rather than calling the node, so a node that is covered or locked does
    /// not open and the wait fails.
    /// </summary>
    private NodeInfoPopup OpenNode(int number)
    {
        Interface.Press(Scenes.Find($"node{number}")!);
        return StepUntilShown<NodeInfoPopup>();
    }
}
