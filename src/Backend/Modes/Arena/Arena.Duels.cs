/*
 * Runs duels from the choice of an opponent to the result. StartDuel pays with a ticket and notes
 * the opponent in OpenDuel; FinishDuel or, at the next join, CloseOpenDuel leads to Settle, which
 * books points, step, counts and history together. ReplaceOpponents draws a new list in between.
 */
using static Vitrail.Modes.ShowArenaPopupCmd;

namespace Vitrail.Backend;

public sealed partial class Arena
{
    private static bool IsPending(ArenaBot bot) => bot.Profile.resultCode == (int)ArenaResultBattle.Pending;

    /// <summary>
    /// A bot whose duel is settled isn't found any more, so it can't be fought twice.
    /// </summary>
    private static ArenaBot FindOpponent(ArenaRecord record, FunctionCall call) =>
        record.Season.Opponents.Find(bot => bot.Profile.userId == call.Get<string>("opponentId") && IsPending(bot))
        ?? throw new Refusal(ErrorCode.ARENA_NOT_FOUND_OPPONENT);

    private OpponentData ReplaceOpponents(FunctionCall call)
    {
        var record = InRunningSeason(call);
        record.Season.Opponents = ArenaBots.Draw(record, call.UserId);
        return new() { opponents = [.. record.Season.Opponents.Select(bot => bot.Profile)] };
    }

    /// <summary>A duel that is still open never began, or a join would have closed it: its ticket pays for this one.</summary>
    private StartArenaDuelCmd.DuelData StartDuel(FunctionCall call)
    {
        var record = InRunningSeason(call);
        var bot = FindOpponent(record, call);
        if (record.Season.OpenDuel == null)
            tickets.Spend(call.UserId, ItemType.ArenaTag);
        record.Season.OpenDuel = bot.Profile.userId;
        return new()
        {
            isBot = true,
            botConfig = new() { equipmentConfig = bot.Equipment },
        };
    }

    private EndDuel FinishDuel(FunctionCall call)
    {
        // Doesn't demand the running season: a duel that ends after its season still counts in the
        // stored one, until a join replaces it.
        var record = RecordOf(call);
        if (record.Season.OpenDuel == null)
            throw new Refusal(ErrorCode.ARENA_NOT_FOUND_OPPONENT);
        // Any code other than Win counts as a loss.
        var change = Settle(record, FindOpponent(record, call), isWon: call.Get<int>("code") == (int)ArenaResultBattle.Win);
        return new EndDuel { addPoint = change }.AtStep(record.Season.Step);
    }

    /// <summary>
    /// A lost reply looks like a game that was quit in the duel. The ticket is returned for the sake of the one, and the duel is
    /// lost for the sake of the other.
    /// </summary>
    private void CloseOpenDuel(ArenaRecord record, string userId)
    {
        if (record.Season.OpenDuel is not { } opponentId)
            return;
        record.Season.OpenDuel = null;
        tickets.Add(userId, ItemType.ArenaTag, 1);
        // The opponents may have been replaced since the duel began; then the ticket is returned
        // but no loss is booked.
        if (record.Season.Opponents.Find(bot => bot.Profile.userId == opponentId) is { } opponent)
            Settle(record, opponent, isWon: false);
    }

    /// <summary>Returns the change of the points.</summary>
    private static int Settle(ArenaRecord record, ArenaBot bot, bool isWon)
    {
        var (season, rules) = (record.Season, ArenaRules.Current);
        // A loss can't take the points below 0: with 5 points and LossPoints at 8, the change is
        // -5.
        var change = isWon ? bot.Profile.bonusPoint : -Math.Min(season.Points, rules.LossPoints);
        season.OpenDuel = null;
        season.Points += change;
        // The step only rises within a season, so a loss costs points but no step.
        season.Step = Math.Max(season.Step, ArenaLadder.StepOf(season.Points));
        bot.Profile.resultCode = (int)(isWon ? ArenaResultBattle.Win : ArenaResultBattle.Lose);
        var mode = NewArenaUtils.GetOpponentMode(bot.Profile.bonusPoint);
        Count(season.Results, mode, isWon);
        Count(record.Today, mode, isWon);
        // Built after the result code is set, since it copies the code.
        var duel = new DuelHistory
        {
            addPoint = change,
            resultCode = bot.Profile.resultCode,
            opponent = bot.Profile,
        };
        // Newest first; the oldest entries beyond HistoryLength drop out.
        record.History = [.. record.History.Prepend(duel).Take(rules.HistoryLength)];
        return change;
    }

    private static void Count(SeasonBattleResult results, ArenaOpponentMode mode, bool isWon)
    {
        results.winStreak = isWon ? results.winStreak + 1 : 0;
        if (mode == ArenaOpponentMode.Hard)
            Add(ref results.hardCount, ref results.hardWin, ref results.hardLose);
        else if (mode == ArenaOpponentMode.Normal)
            Add(ref results.normalCount, ref results.normalWin, ref results.normalLose);
        else
            Add(ref results.easyCount, ref results.easyWin, ref results.easyLose);

        // Takes references, so that the chosen fields of results are raised themselves and not
        // copies of them.
        void Add(ref int duels, ref int wins, ref int losses)
        {
            duels++;
            (isWon ? ref wins : ref losses)++;
        }
    }
}
