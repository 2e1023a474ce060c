/*
 * Tests the queue of notices that open by themselves in the lobby, and the rules that make a
 * notice due. The queue's own order is tested with small Notice objects whose callbacks the test
 * calls by hand; the other tests use the game's shared PopupNotifyManager and real popups. Check
 * starts a run for one screen, a notice continues or breaks it, and the callback given to Check
 * reports the end. Whether something is still due is read from GetListNotify.
 */
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public sealed class NoticeTests : LobbyRun
{
    /// <summary>
    /// Collects shown notices and finished runs in one list, so their order can be compared. xUnit
    /// creates the class anew for each test, so it starts empty.
    /// </summary>
    private readonly List<string> events = [];

    [Fact]
    public void A_level_up_shows_the_health_that_the_hero_has_on_all_other_screens()
    {
        EnterLobby();
        var tables = Shared<ConfigManager>();
        // The wings add health that does not come from the level, so a popup that counted the
        // level alone would show another number.
        var wingsThatRaiseHealth = Hero.inventoryData.AddEquipment(new(EquipmentType.Wing, Rarity.Rare, 705));
        Hero.pvePresetData.EquipEquipment(wingsThatRaiseHealth);
        // The popup does not raise the level itself here; the hero must already have it when the
        // signal is sent.
        Hero.level = 3;
        Binder.GetInstance<ShowLevelUpPopupSignal>().Dispatch(new(2, 3, () => { }));
        Step(90);
        Assert.Equal(Numbers.ToInt(StatUtils.GetFinalHp(Hero, tables)).ToNumberQuantityFormat(), TextOf("lb_hpAfter"));
    }

    [Fact]
    public void Notices_wait_for_each_other_until_a_break_or_a_new_check()
    {
        Notice[] notices = [new("a", events), new("b", events), new("c", events)];
        var queue = new PopupNotifyManager(notices);
        // The second check follows before a frame has passed and replaces this one. Only "a" is
        // expected below, so the replaced run may not report its end.
        Check(UIContext.WorldMap);
        Check(UIContext.Main);
        Expect("a");
        notices[0].Continue!();
        Expect("b");
        // A break ends the whole run: "finished" follows directly and "c" is never shown.
        notices[1].Break!();
        Expect("finished");

        Check(UIContext.Main);
        Expect("a");
        // Kept from the run that the next check replaces. Calling it must not push the new run on
        // to "b", so "a" is still the only event.
        var stale = notices[0].Continue!;
        Check(UIContext.Main);
        stale();
        Expect("a");
        notices[0].Continue!();
        Expect("b");
        notices[1].Continue!();
        Expect("c");
        notices[2].Continue!();
        Expect("finished");

        void Check(UIContext screen) => queue.Check(screen, () => events.Add("finished"));

        void Expect(string only)
        {
            // The whole list must equal the one expected event, so an extra or repeated one fails
            // too. Clearing it afterwards lets the next call see only what is new.
            Step(20);
            Assert.Equal([only], events);
            events.Clear();
        }
    }

    [Fact]
    public void Features_are_announced_once_and_the_boss_trial_last()
    {
        EnterLobby();
        var queue = Shared<PopupNotifyManager>();
        Lobbies.Win(Hero, 3);
        Assert.Empty(Due());
        Lobbies.Win(Hero, 20);
        Assert.Contains(FeatureName.Achievement, Due());
        Assert.Contains(FeatureName.Arena, Due());

        var due = Due();
        // Only the two ends of the order are fixed: the shop first, the boss trial last.
        Assert.Equal((FeatureName.ShopResources, FeatureName.BossMode), (due[0], due[^1]));

        queue.Check(UIContext.Main, null);
        var popup = StepUntilShown<FeatureUnlockPopup>();
        var close = popup.Owner.FindDeepChild("btn_close")!.Get<Button>()!;
        // The popup cannot be closed at first, so the test waits for its button before going back.
        Assert.False(close.CanBePressed);
        StepUntil(() => close.CanBePressed);
        popup.ExecuteBack();
        StepUntilShown<FeatureUnlockPopup>();
        // Two features are gone from the list: the one closed and the one now open. Showing a
        // feature is enough to count it as announced.
        Assert.Equal(due[2..], Due());
        AssertNoErrors();

        List<FeatureName> Due() => [.. queue.GetListNotify(UIContext.Main).OfType<FeatureUnlockNotify>().Select(each => each.FeatureName)];
    }

    [Fact]
    public void Notices_and_announcements_wait_until_the_lobby_can_be_seen()
    {
        Lobbies.Win(Hero, 8);
        Lobbies.Enter(Hero, PopupKey.Inventory);
        var inventory = StepUntilShown<InventoryPopup>();
        // Plenty of frames for a notice to open by mistake over the inventory, though more than
        // one is due.
        Step(120);
        var due = Announced();
        Assert.True(due > 1 && Scenes.FindFirst<FeatureUnlockPopup>() == null && Scenes.FindFirst<LobbyAnnouncementPopup>() == null);

        inventory.BackPopup();
        // Back in the lobby the announcement comes first, and the feature notice opens only after
        // it is hidden. One feature has then been shown, so one fewer is due.
        StepUntilShown<LobbyAnnouncementPopup>().Hide();
        StepUntilShown<FeatureUnlockPopup>();
        Assert.Equal(due - 1, Announced());
        AssertNoErrors();

        int Announced() => Shared<PopupNotifyManager>().GetListNotify(UIContext.Main).OfType<FeatureUnlockNotify>().Count();
    }

    [Fact]
    public void A_new_difficulty_and_the_feature_that_opens_it_are_each_announced_once()
    {
        EnterLobby();
        Lobbies.Advance(Hero, 4 * WorldMapUtils.NUM_OF_NODE_IN_MAP);
        // Taking the feature off the list makes its notice due again, next to that of the new
        // difficulty set below.
        Hero.featureUnlockedData.featuresUnlocked.Remove(FeatureName.HardHellMode);
        Hero.newDungeonUnlocked = new(WorldMapUtils.MAP_START, 1, Difficulty.Hard);
        Shared<PopupNotifyManager>().Check(UIContext.Main, () => events.Add("finished"));
        StepUntilShown<UnlockNewDifficultyPopup>().Hide();
        var feature = StepUntilShown<FeatureUnlockPopup>();
        // The first popup is closed, but the run may not report its end while the second is still
        // open.
        Assert.Empty(events);
        StepUntil(() => feature.Owner.FindDeepChild("btn_close")!.Get<Button>()!.CanBePressed);
        feature.ExecuteBack();
        StepUntil(() => events.Count > 0);
        Assert.DoesNotContain(
            Shared<PopupNotifyManager>().GetListNotify(UIContext.Main),
            notice => notice is UnlockNewDifficultyPopupNotify or FeatureUnlockNotify
        );
    }

    [Fact]
    public void The_lobby_tells_the_ending_that_a_closed_game_has_cut_off()
    {
        Lobbies.Advance(Hero, 4 * WorldMapUtils.NUM_OF_NODE_IN_MAP);
        // Empty story data after four maps of progress stands for a game that was closed before
        // the ending was told.
        Hero.storyboardData = new();
        EnterLobby();
        var story = StepUntilShown<StoryboardPopup>();
        story.Hide();
        // Once told, the story must not come back with a new check.
        Shared<PopupNotifyManager>().Check(UIContext.Main, null);
        Step(60);
        Assert.Null(Scenes.FindFirst<StoryboardPopup>());
        AssertNoErrors();
    }

    [Fact]
    public void Feedback_is_due_after_play_or_a_boss_until_answered()
    {
        var trigger = new AskForFeedbackTriggerLogic();
        // Play time and progress count together: 900 with seven nodes won is not enough, with
        // eight it is. After the reset 899 falls just short, yet a won boss makes feedback due
        // without the time. The stored switch overrules them all.
        trigger.OnSimTime(900);
        Lobbies.Win(Hero, 7);
        Assert.False(trigger.IsTrigger(Hero));
        Lobbies.Win(Hero, 8);
        Assert.True(trigger.IsTrigger(Hero));
        trigger.Reset();
        trigger.OnSimTime(899);
        Assert.False(trigger.IsTrigger(Hero));
        trigger.SetWinBoss();
        Assert.True(trigger.IsTrigger(Hero));
        PlayerPrefsX.SetBool(PlayerPrefsX.AUTO_NOTIFY_FEEDBACK_POPUP, false);
        Assert.False(trigger.IsTrigger(Hero));
    }

    [Fact]
    public void Feedback_is_asked_only_with_a_link_and_an_answer_opens_it()
    {
        EnterLobby();
        Lobbies.Win(Hero, 8);
        Hero.featureUnlockedData.featuresUnlocked = [.. Enum.GetValues<FeatureName>()];
        Shared<AskForFeedbackTriggerLogic>().SetWinBoss();
        // The trigger is set, but without a link in the constants the notice stays out of the
        // queue.
        Assert.DoesNotContain(Shared<PopupNotifyManager>().GetListNotify(UIContext.Main), notice => notice is AskForFeedbackPopupNotify);

        // Takes the link in place of a browser and returns true to report it as opened.
        Application.OpenLinksWith(link =>
        {
            events.Add(link.Host);
            return true;
        });
        Shared<ConfigManager>().GetConfig<GameConfigConstant>().constant.FeedbackUrl = "https://vitrail.example/feedback";
        Shared<PopupNotifyManager>().Check(UIContext.Main, () => events.Add("finished"));
        StepUntilShown<AskForFeedBackPopup>();
        Step(40);
        Assert.True(IsShown("btn_5"));
        Press("btn_1_4");
        StepUntil(() => events.Count == 2);
        Assert.Equal(["vitrail.example", "finished"], events);
        // The default is true, so false shows that the answer has really been stored.
        Assert.False(PlayerPrefsX.GetBool(PlayerPrefsX.AUTO_NOTIFY_FEEDBACK_POPUP, true));
    }

    /// <summary>
    /// A notice that is always due on the main screen and closes nothing by itself. It keeps the
    /// callbacks of the latest Process call, so the test decides when the queue goes on.
    /// </summary>
    private sealed class Notice(string name, List<string> events) : AbsPopupNotify
    {
        public Action? Continue { get; private set; }
        public Action? Break { get; private set; }

        public override UIContext[] SceneActive => [UIContext.Main];

        public override bool IsNotify(GameContext context, UIContext screen) => true;

        public override void Process(GameContext context, Action onContinue, Action onBreak) => (Continue, Break) = (onContinue, onBreak);

        public override void OnShow(GameContext context) => events.Add(name);
    }
}
