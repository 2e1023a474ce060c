/*
 * Plays the battle pass against the local server functions, where opening the pass is what fetches
 * and applies the season. Tests start online, turn the clock or set a fault, open the pass again
 * and read the hero's season data. Claims and purchases go through signals, and refusals are read
 * back from the toasts in the order they appeared. After moving the clock a test has to open the
 * pass before it reads the season.
 */
using Vitrail.Backend;

namespace Vitrail.Game.Tests;

public sealed class BattlePassTests : OnlineGame
{
    private const string Join = "battlePass-joinSeason";
    private const string Version = "battlePass-getVersion";

    private static BattlePassData Season => Hero.battlePass;
    private static BattlePassConfig Table => Shared<ConfigManager>().GetConfig<BattlePassConfig>();

    [Fact]
    public void Quests_reset_by_day_and_week_and_only_a_new_season_takes_the_premium_track()
    {
        StartAndOpen();
        // Turns to the end of the running season, so that the next opening starts a new one and
        // the days below count from its first.
        TurnClock(TimeSpan.FromSeconds(Server.Calendar.Of(UserId, Cycle.BattlePass).End - Server.Calendar.Now));
        Open();
        Season.SetUnlockPremium();

        var day = 0;
        // Each case gives a day of the season and the daily and weekly progress expected then.
        // Progress is set to 3 before the clock turns: from day 0 to 6 only the daily quest
        // resets, from 6 to 9 a new week resets both, and from 9 to 13 the week stays the same.
        foreach (var (next, daily, weekly) in new[] { (0, 3, 3), (6, 0, 3), (9, 0, 0), (13, 0, 3), (27, 0, 0) })
        {
            Season.GetAllQuests().ForEach(quest => quest.SetProgressValue(3));
            TurnClock(TimeSpan.FromDays(next - day));
            day = next;
            Open();
            Assert.Equal(
                (day, daily, weekly),
                (day, Season.GetDailyQuests()[0].GetProgressValue(), Season.GetWeeklyQuests()[0].GetProgressValue())
            );
        }
        Assert.True(Season.IsUnlockPremium);
        // This makes 28 days since the start, where the next season begins and the premium track
        // is lost.
        TurnClock(TimeSpan.FromDays(1));
        Open();
        Assert.False(Season.IsUnlockPremium);
    }

    [Fact]
    public void A_season_that_began_on_a_wrong_date_gives_way_to_the_right_one()
    {
        StartAndOpen();
        var right = Season.SeasonId;
        TurnClock(TimeSpan.FromDays(365));
        Open();
        Assert.True(Season.SeasonId > right);
        // One day after the true start. The stored season has a higher id than the right one, yet
        // must be replaced by it.
        TurnClock(TimeSpan.FromDays(-364));
        Open();
        Assert.Equal((right, true), (Season.SeasonId, Season.IsRunning));
    }

    [Fact]
    public void Experience_comes_once_from_finished_quests_and_from_levels_within_the_table()
    {
        StartAndOpen();
        var quest = Season.GetDailyQuests()[0];
        var claim = Latest<ClaimBattlePassQuestSignal>();
        // The quest is unfinished here, so the claim gives nothing. After it is finished, two
        // claims give its experience once.
        claim.Dispatch(quest.PropertyId);
        Assert.Equal(0, Season.Exp);
        quest.SetProgressValue(quest.MaxValue);
        claim.Dispatch(quest.PropertyId);
        claim.Dispatch(quest.PropertyId);
        Assert.Equal(Table.FindItemWithId(quest.PropertyId)!.Exp, Season.Exp);

        Latest<AddRewardFromItemInfoSignal>().Dispatch(new(new SoulRewardLogic(9000), () => { }, showPopup: false, AddReason.Developer));
        var soul = Hero.GetSoul();
        // Buying the full number of levels from level 1 would pass the end of the table, so the
        // whole order is refused and costs nothing.
        Latest<BuyBattlePassLevelSignal>().Dispatch(Table.MaxLevel);
        Latest<BuyBattlePassLevelSignal>().Dispatch(3);
        // Three levels from level 1 land exactly on the threshold of level 4; the quest's
        // experience is not added on top. From there MaxLevel - 4 is the largest order that still
        // fits.
        Assert.Equal((Table.FindExp(4), soul - 3 * BattlePassUtils.BUY_LEVEL_PRICE), (Season.Exp, Hero.GetSoul()));
        Latest<BuyBattlePassLevelSignal>().Dispatch(Table.MaxLevel - 4);
        Assert.Equal(Table.FindExp(Table.MaxLevel), Season.Exp);
    }

    [Fact]
    public void Each_reached_level_pays_once_on_each_unlocked_track()
    {
        StartAndOpen();
        Season.AddExp(Table.FindExp(3));
        List<AbsRewardLogic> granted = [];
        Latest<AddRewardFromItemInfoSignal>().AddListener(grant => granted.AddRange(grant.ItemInfos));
        // At level 3 the cases are in turn: premium track locked, level not reached, paid, already
        // claimed, paid. The three refusals give the three toasts.
        foreach (var (level, isPremium) in new[] { (1, true), (4, false), (1, false), (1, false), (3, false) })
            Latest<ClaimBattlePassRewardSignal>().Dispatch(level, isPremium);
        Assert.Equal(
            [Text("UNLOCK_BATTLE_PASS_PREMIUM"), Text("BATTLE_PASS_NOT_ENOUGH_LEVEL"), Text("BATTLE_PASS_CLAIMED_REWARD")],
            Toasts
        );

        Season.SetUnlockPremium();
        // Pays what is left by level, free before premium, passing over levels 1 and 3 of the free
        // track. The second call must add nothing.
        Latest<ClaimAllBattlePassRewardSignal>().Dispatch();
        Latest<ClaimAllBattlePassRewardSignal>().Dispatch();
        (int Level, bool IsPremium)[] paid = [(1, false), (3, false), (1, true), (2, false), (2, true), (3, true)];
        Assert.Equal(
            paid.SelectMany(cell => BattlePassUtils.FindReward(Table, cell.Level, cell.IsPremium)!.GetAllDatas())
                .Select(good => good.Quantity),
            granted.Select(reward => reward.Quantity())
        );
    }

    [Fact]
    public void A_failed_or_late_opening_ends_in_a_toast_and_shows_no_pass()
    {
        StartOnline();
        // Three openings fail in a row: on the version, on a refused join, and on a season whose
        // end equals the current time of 8. None of them may store a season.
        Server.Faults.Answer(Version, "\"99.0\"");
        Open();
        Server.Faults.Refuse(Join, ErrorCode.BANNED_EVENT);
        Open();
        Server.Faults.Answer(Join, """{"seasonId": 9, "startSeasonTime": 5, "endSeasonTime": 8, "currentTime": 8}""");
        Open();
        Assert.Equal(0, Season.SeasonId);
        // The reply comes after the wait has timed out. Its season is still taken over, but the
        // pass must not pop up so long after the request.
        Server.Faults.Delay(Join, 12);
        Open();
        Pass(13);

        Assert.Equal(
            [Text("BATTLE_PASS_NEEDS_UPDATE"), Text(ErrorCode.BANNED_EVENT), "The season is over", WaitResponseManager.TimeOutText],
            Toasts
        );
        Assert.True(Season.IsRunning);
        Assert.Null(Scenes.FindFirst<PanelBattlePassPopup>());
        Assert.False(IsWaiting);
    }

    private void StartAndOpen()
    {
        StartOnline();
        Open();
    }

    /// <summary>
    /// The passed time leaves room for the replies and the popup before a test reads anything.
    /// </summary>
    private void Open()
    {
        Latest<ShowBattlePassPopupSignal>().Dispatch();
        Pass(0.6);
    }
}
