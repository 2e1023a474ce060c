/*
 * Drives the achievement popup and the small unlock notices through the running lobby, pressing
 * named nodes and reading labels as a player would see them. Each test enters the lobby first,
 * then changes progress through shared services or the hero's data and steps the game so that the
 * interface can catch up. The notice is looked up in the scene at each use, so a helper that reads
 * it needs one on screen at that moment.
 */
namespace Vitrail.Game.Tests;

public class AchievementScreenTests : LobbyRun
{
    private static AchivementUnlockNotifyPopup? Notice => Scenes.FindFirst<AchivementUnlockNotifyPopup>();

    [Fact]
    public void The_chest_and_claim_all_follow_the_quests_of_the_shown_tab_into_the_next_day()
    {
        EnterLobby();
        var config = Shared<ConfigManager>();
        var quests = AchievementUtils.GetAllAchievement(config, AchievementTabType.DailyQuest);
        Binder.GetInstance<ShowAchievementPopupSignal>().Dispatch();
        var popup = StepUntilShown<AchievementPopup>();
        Assert.Equal((AchievementTabType.DailyQuest, $"0/{quests.Count}"), (popup.curTab, TextOf("lb_slider")));
        Assert.False(IsShown("btn_claimAll") || IsShown("btnClaim"));

        MetricName[] metrics =
        [
            MetricName.CLEAR_A_DUNGEON,
            MetricName.KILL_A_MONSTER,
            MetricName.UPGRADE_AN_EQUIPMENT,
            MetricName.OPEN_A_SHOPCARD,
            MetricName.CONSUME_STAMINA,
        ];
        // A report of 100 is enough for the quests behind the chest, as btnClaim shows once the
        // daily tab is back.
        foreach (var metric in metrics)
            Shared<AchievementLogic>().UpdateMetric(metric, 100);
        Press("tab_Challenge");
        Assert.False(IsShown("bigQuestView") || IsShown("btn_claimAll"));
        Press("tab_DailyQuest");
        Assert.True(IsShown("btnClaim"));

        // Marking the quests claimed by hand leaves the chest as the only thing due, so claim-all
        // must stay while the tab highlight goes out. The flags are put back below, or claim-all
        // would have no quests left to pay.
        quests.ForEach(quest => Hero.achievementData.GetAchievementItemData(quest.Id).isClaimed = true);
        popup.UpdateData();
        Assert.True(IsShown("btnClaim") && IsShown("btn_claimAll"));
        Assert.False(Scenes.Find("tab_DailyQuest")!.FindDeepChild("wg_highlight")!.Active);
        quests.ForEach(quest => Hero.achievementData.GetAchievementItemData(quest.Id).isClaimed = false);

        var soul = Hero.GetSoul();
        Press("btn_claimAll");
        popup.UpdateData();
        Assert.True(Hero.GetSoul() > soul);
        Assert.All(quests, quest => Assert.True(AchievementUtils.HasClaim(quest, Hero)));
        Assert.False(IsShown("btn_claimAll") || IsShown("btnClaim") || IsShown("btn_claim"));

        Assert.Equal($"{quests.Count}/{quests.Count}", TextOf("lb_slider"));
        ((TourClock)EngineRun.Settings.TimeProvider).Advance(TimeSpan.FromDays(1));
        // Nothing calls UpdateData here: the open popup has to notice the new day by itself and
        // fall from a full count to zero.
        Step(80);
        Assert.Equal($"0/{quests.Count}", TextOf("lb_slider"));
        AssertNoErrors();
    }

    [Fact]
    public void Notices_follow_one_another_until_one_is_closed_from_outside()
    {
        EnterLobby();
        var queue = Shared<AchievementUnlockNotify>();
        for (var amount = 1; amount <= 3; amount++)
            queue.AddToQueue(new SoulRewardLogic(amount));
        Assert.Equal("1", ShownAmount());
        StepUntil(() => ShownAmount() == "2");

        // Amount 3 is still queued at this point. Closing the notice from outside drops it, so
        // nothing follows, and the next reward added shows 4 rather than 3.
        Notice!.Hide();
        Step(2);
        Assert.Null(Notice);
        queue.AddToQueue(new SoulRewardLogic(4));
        Assert.Equal("4", ShownAmount());
        AssertNoErrors();
    }

    [Fact]
    public void A_notice_covers_no_text_or_button_of_the_screen_that_it_finds()
    {
        EnterLobby();
        Announce();
        AssertThatNothingIsCovered();
        Binder.GetInstance<ShowAchievementPopupSignal>().Dispatch();
        StepUntilShown<AchievementPopup>();
        Step(30);
        AssertThatNothingIsCovered();
        Binder.GetInstance<ShowInventoryPopupSignal>().Dispatch(new(InventoryTab.Equipment));
        StepUntilShown<InventoryPopup>();
        Step(30);
        // The first notice served the lobby and the achievement popup; the inventory check gets a
        // fresh one.
        Announce();
        AssertThatNothingIsCovered();

        void Announce()
        {
            Shared<AchievementUnlockNotify>().AddToQueue(new SoulRewardLogic(1));
            Step(3);
        }

        static void AssertThatNothingIsCovered()
        {
            var place = Notice!.Owner.FindNearest("wg")!.Get<Widget>()!.RectIn(null);
            var covered =
                from part in Scenes.FindAll<Widget>()
                where part is Label { Text: not "" } || part.Get<Button>() != null
                where part.Owner.GetInParents<AchivementUnlockNotifyPopup>() == null && part.Owner.GetInParents<AbsReminder>() == null
                where Interface.IsOnScreen(part.Owner) && !Interface.IsCovered(part.Owner, ignoring: Notice!.Owner)
                where (part is Label text ? text.TextRectIn(null) : part.RectIn(null)).Overlaps(place)
                select part.Owner.ToString();
            Assert.Empty(covered);
        }
    }

    private static string ShownAmount() => Notice!.Owner.GetInChildren<ItemView>()!.lb_quantity.Text;
}
