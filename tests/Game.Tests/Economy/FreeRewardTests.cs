/*
 * Claims rewards on the board of free rewards by signal and checks intervals, points, milestones
 * and names. EnterBoard starts a game, hooks a listener that records the reason of each grant, and
 * opens the board; Claim then asks for one step and closes the windows that follow. The clock is
 * moved by hand, so a test must let the game step before it looks at a timer's result.
 */
namespace Vitrail.Game.Tests;

public sealed class FreeRewardTests : SavedGameRun
{
    /// <summary>
    /// Belongs to the test and not to the game, so the counts run on when a test enters a second
    /// time.
    /// </summary>
    private readonly List<AddReason> grants = [];

    private static IaaData Board => Hero.iaaData;
    private static IAAConfig Config => Tables.GetConfig<IAAConfig>();

    [Fact]
    public void A_step_pays_once_until_its_interval_has_passed()
    {
        EnterBoard();
        Claim(1);
        Claim(1);
        // Dispatched without Claim so that the ad break is still open and can be hidden: an ad
        // broken off gives no grant and no point.
        Get<GetFreeRewardsFromWatchingAdsSignal>().Dispatch(2);
        Scenes.FindFirst<AdBreakPopup>()!.Hide();
        Assert.Equal((1, 1, false), (grants.Count, Board.currentPoint, Board.GetLogIaa("2")!.hasClaimed));

        Claim(2);
        Assert.Equal("01:00:00", Scenes.Find("step_2")!.FindNearest("lb_timer")!.Get<Label>()!.Text);
        // Just past the hour that the timer of step 2 showed. Step 1 waits longer and must still
        // be claimed.
        PassHours(1.01);
        Step(0.1);
        Assert.Equal((true, false), (Board.GetLogIaa("1")!.hasClaimed, Board.GetLogIaa("2")!.hasClaimed));
        Claim(2);
        Assert.Equal((3, 3), (grants.Count, Board.currentPoint));
    }

    [Fact]
    public void A_reward_that_is_free_on_the_board_stays_free_when_the_clock_goes_back()
    {
        EnterBoard();
        Claim(1);
        PassHours(4.1);
        Step(0.1);
        // Step 1 became free after 4.1 hours. Two hours back puts the clock inside the interval
        // again, which must not take the reward away.
        PassHours(-2);
        Step(0.1);
        Assert.NotNull(Scenes.Find("step_1")!.FindNearest("btn_free"));
    }

    [Fact]
    public void Each_level_pays_its_milestone_once_even_if_the_game_ends_during_the_level_up()
    {
        EnterBoard();
        CompleteLevel(1, step: 1);
        // The level has risen and the points are back at 0, but the milestone is paid when the
        // level-up window closes.
        Assert.Equal((2, 0, 0), (Board.currentLevelPool, Board.currentPoint, Milestones()));
        Scenes.FindFirst<AdsFreeRewardLevelUpPopup>()!.ExecuteBack();
        Assert.Equal(1, Milestones());
        CloseRewards();

        CompleteLevel(2, step: 2);
        // Enters again with the level-up window still open; the milestone of that level must
        // arrive all the same, and once.
        EnterBoard();
        Assert.Equal(2, Milestones());
        CloseRewards();

        var last = Config.GetMaxLevelPool();
        CompleteLevel(last - 1, step: 3);
        CompleteLevel(last, step: 4);
        Claim(5);
        // At the last level a full bar pays a fourth milestone without raising the level, and the
        // claim of step 5 adds no fifth.
        Assert.Equal((last, 4, false), (Board.currentLevelPool, Milestones(), IsShown<AdsFreeRewardLevelUpPopup>()));
        Assert.Equal("MAX", Scenes.Find("lbl_currentProgress")!.Get<Label>()!.Text);

        int Milestones() => grants.Count(reason => reason == AddReason.AdsFreeRewardsMilestone);

        // Sets the points one short of the next level, so that the single point of the claim fills
        // it.
        void CompleteLevel(int level, int step)
        {
            (Board.currentLevelPool, Board.currentPoint) = (level, Config.GetRewardPool(level).PointToNextLevel - 1);
            Claim(step);
        }
    }

    [Fact]
    public void Every_reward_of_the_table_shows_with_a_name()
    {
        EnterBoard();
        foreach (var id in Enumerable.Range(1, IaaUtils.NUM_TIER).SelectMany(Config.GetRewardIdsOfTier))
        {
            Board.GetLogIaa("1")!.currentRewardId = id;
            Scenes.FindFirst<AdsFreeRewardPopup>()!.ReShow();
            Assert.NotEmpty(Scenes.Find("step_1")!.FindNearest("lb_itemDesc")!.Get<Label>()!.Text);
        }
    }

    private void EnterBoard()
    {
        Enter();
        Get<AddRewardFromItemInfoSignal>().AddListener(grant => grants.Add(grant.rewardReason));
        Press("btnFreeDailyAds");
    }

    private void Claim(int step)
    {
        Get<GetFreeRewardsFromWatchingAdsSignal>().Dispatch(step);
        Step(0.1);
        CloseRewards();
    }
}
