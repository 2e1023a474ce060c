/*
 * Follows a hero who has joined a season and then leaves the pass closed while days go by. Joining
 * opens the pass once and returns to the main scene, after which time passes in whole days, each
 * time with a server request at the end. The season and its experience must then move on by
 * themselves, without a connection and despite wrong dates.
 */
using Vitrail.Backend;

namespace Vitrail.Game.Tests;

/// <summary>Seasons of the battle pass that turn while the hero doesn't look at it.</summary>
public sealed class NextSeasonTests : SavedGameRun
{
    private static BattlePassData Season => Hero.battlePass;
    private static LocalFunctions Server => LocalFunctions.Current;

    [Fact]
    public void A_joined_hero_is_in_the_next_season_without_a_look_or_a_connection()
    {
        Join();
        var first = Season.SeasonId;
        Server.IsReachable = false;
        // Twenty-eight days is a full season, so the hero lands in the next one with the server
        // out of reach.
        PassDays(28);
        Assert.Equal((first + 1, true), (Season.SeasonId, Season.IsRunning));
        FinishQuests();
        PassDays(1);
        var table = Tables.GetConfig<BattlePassConfig>();
        var earned = table.GetAllDailyQuest().Sum(id => table.FindItemWithId(id)!.Exp);
        // The day's change pays finished daily quests by itself, while finished weekly quests wait
        // to be claimed. Opening the pass online afterwards must neither pay again nor change the
        // season.
        Assert.Equal((earned, true), (Season.Exp, Season.GetWeeklyQuests().TrueForAll(quest => quest.CanClaim)));

        Server.IsReachable = true;
        Get<ShowBattlePassPopupSignal>().Dispatch();
        Step(0.5);
        Assert.True(IsShown<PanelBattlePassPopup>());
        Assert.Equal((first + 1, earned), (Season.SeasonId, Season.Exp));
    }

    [Fact]
    public void A_wrong_date_takes_nothing_from_the_season()
    {
        Join();
        Season.SetUnlockPremium();
        FinishQuests();
        PassDays(1);
        var (season, earned) = (Season.SeasonId, Season.Exp);
        // Each trip goes to a wrong date, finishes the quests there and comes back by the same
        // number of days. The day count is part of the assertion only to name the failing trip.
        foreach (var days in new[] { 365, -9000, 60 })
        {
            PassDays(days);
            FinishQuests();
            PassDays(-days);
            Assert.Equal((days, season, true, true), (days, Season.SeasonId, Season.IsRunning, Season.IsUnlockPremium));
        }
        // Trips may add experience from quests finished on the way, so only a loss would be wrong.
        Assert.True(Season.Exp >= earned);
    }

    private static void FinishQuests() => Season.GetAllQuests().ForEach(quest => quest.SetProgressValue(quest.MaxValue));

    private void Join()
    {
        Enter();
        Get<ShowBattlePassPopupSignal>().Dispatch();
        Step(0.5);
        Get<ShowMainScenePopupSignal>().Dispatch();
        Step(0.5);
    }

    private void PassDays(int days)
    {
        PassHours(days * 24);
        // A clock that was turned back is noticed with the next reply.
        Get<GetChallengeMetaDataSignal>().Dispatch();
        Step(1.2);
    }
}
