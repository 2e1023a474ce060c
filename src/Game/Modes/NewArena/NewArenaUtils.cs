/*
 * Holds the arena's state for a run and answers what the arena asks of it: countdowns, today's
 * counts, quest progress and shop stock. Join is the main entry: it compares the reply with what
 * is held, stores it, and spreads it over the player, the opponents, the season, the tickets and
 * the daily allowances. The getters mostly derive their values on each read, so they are as fresh
 * as the last join or update. The season and the ticket balance lie in run states of their own,
 * beside State.
 */
using static Vitrail.Modes.ShowArenaPopupCmd;

namespace Vitrail.Modes;

/// <summary>What the server's last replies said. It is not saved; the first join of a run fills it.</summary>
public static partial class NewArenaUtils
{
    private static readonly RunState<State> Current = new(() => new());

    /// <summary>Of the lowest rank until the hero has joined.</summary>
    public static ArenaCharacterInfo MainCharacterInfo => Current.Value.Player;

    /// <summary>
    /// Converts the history anew on each read, so a caller that loops over it should keep the
    /// array.
    /// </summary>
    public static ArenaCharacterInfo[] HistoryInfos => [.. Joined.duelHistory.Select(duel => duel.Get())];

    public static ArenaCharacterInfo[] Opponents => Current.Value.Opponents;

    public static RankingReward[] rankingRewardsRemoteCache => Joined.seasonInfo.rankingRewardConfig;

    public static ArenaShopItem[] shopItemsRemoteCache => Joined.seasonInfo.shopItems;

    public static int NextDayAt => Joined.nextDayAt;

    /// <summary>
    /// Not clamped: it goes negative once the day has passed and stays so until a join brings a
    /// later nextDayAt.
    /// </summary>
    public static int DaySecondsLeft => NextDayAt - TimeUtils.CurrentServerTimeInSeconds();

    public static int SeasonSecondsLeft => SeasonInfo.endTime - TimeUtils.CurrentServerTimeInSeconds();

    public static ArenaRanking Ranking => Current.Value.Ranking;

    /// <summary>Null until the arena starts a duel.</summary>
    public static ArenaCharacterBattleInfo? CharacterBattleInfo
    {
        get => Current.Value.Duel;
        set => Current.Value.Duel = value;
    }

    /// <summary>
    /// The raw reply, kept whole for the getters. Before the first join it is an empty JoinData, so
    /// the lists are empty and the times 0, but nothing is null.
    /// </summary>
    private static JoinData Joined => Current.Value.Joined;

    /// <param name="userId">The reply doesn't name the player, but the leaderboard's rows do.</param>
    public static void Join(JoinData reply, string userId)
    {
        var season = reply.seasonInfo;
        // Must run before anything below is stored, as it compares the reply with the values still
        // held. If the held point is 120 and the reply says 140, the ranking is dropped; if point,
        // season and battle count are all unchanged, it is kept.
        if (reply.point != MainCharacterInfo.point || season.seasonId != SeasonInfo.seasonId || reply.totalBattles != Joined.totalBattles)
            ResetRankingData();
        Current.Value.Joined = reply;
        TimeUtils.SetServerTimeStamp(reply.currentTimestamp);
        UpdateCharacterInfo(reply.Get() with { userId = userId }, [.. reply.currentOpponents.Select(opponent => opponent.Get())]);
        SeasonInfo = new()
        {
            seasonId = season.seasonId,
            startTime = season.startTime,
            endTime = season.endTime,
            maximumTicket = season.maximumTicket,
            buyTicketPerDay = season.buyTicketPerDay,
            freeAdsPerDay = season.freeAdsPerDay,
            lossPoint = season.lossPoint,
            timeResetTicketConfig = reply.rechargeTicketCountdown,
        };
        // The reply tells when the running recharge began, while the balance needs the time when
        // it ends. A start at 1000 with 600 seconds for a ticket gives 1600; at 2300 the ticket
        // count has then grown by 1 + 700 / 600 = 2, up to the maximum.
        UpdateTicketInfo(reply.currentTicket, reply.rechargeTicketAt + reply.rechargeTicketCountdown);
        // These two are what is left today, unlike the season's fields of the same names, which
        // are the daily limits. With a limit of 5 and 3 left, the next ticket's price is entry 5 -
        // 3 + 1 = 3.
        UpdateBuyTicketInfo(reply.buyTicketPerDay, reply.freeAdsPerDay);
    }

    public static void UpdateCharacterInfo(ArenaCharacterInfo player, ArenaCharacterInfo[] opponents) =>
        (Current.Value.Player, Current.Value.Opponents) = (player, opponents);

    public static void ResetRankingData() => Current.Value.Ranking = new();

    /// <summary>Today's wins.</summary>
    public static int GetWinBattle(ArenaOpponentMode mode) => Today(mode, day => (day.easyWin, day.normalWin, day.hardWin));

    /// <summary>Today's duels.</summary>
    public static int GetTotalBattle(ArenaOpponentMode mode) => Today(mode, day => (day.easyCount, day.normalCount, day.hardCount));

    /// <summary>How much of a quest is done today; it may exceed the quest's count.</summary>
    public static int GetProgress(NewArenaConfig.ArenaQuest quest) =>
        quest.QuestType switch
        {
            ArenaQuestType.Fighting => GetTotalBattle(quest.Mode),
            ArenaQuestType.Win => GetWinBattle(quest.Mode),
            ArenaQuestType.WinStreak => MainCharacterInfo.dailyWinStreak,
            _ => 0,
        };

    public static bool CanClaimQuest(NewArenaConfig.ArenaQuest quest, MainCharacterData hero) =>
        !hero.newArenaData.HasClaimedQuest(quest.id) && GetProgress(quest) >= quest.count;

    /// <summary>
    /// Unknown goods count as not owned, so that only the number of purchases can then sell the
    /// offer out.
    /// </summary>
    public static bool IsSoldOut(ArenaShopItem offer, MainCharacterData hero, ConfigManager configManager) =>
        hero.newArenaData.GetPurchaseTime(offer.itemId) >= offer.quantity || FindGoods(offer, hero, configManager)?.IsCopy(hero) == true;

    /// <summary>Null if they are unknown.</summary>
    public static AbsRewardLogic? FindGoods(ArenaShopItem offer, MainCharacterData hero, ConfigManager configManager) =>
        offer.items is [var goods, ..] ? RecurringEventUtils.GenerateRewardLogic(configManager, hero, goods) : null;

    /// <summary>
    /// Any mode other than the three gives their sum: 2 easy, 1 normal and 0 hard make 3. The
    /// counts are those of the last join.
    /// </summary>
    private static int Today(ArenaOpponentMode mode, Func<SeasonBattleResult, (int, int, int)> countsOf)
    {
        var (easy, normal, hard) = countsOf(Joined.dailyBattleResult);
        return mode switch
        {
            ArenaOpponentMode.Easy => easy,
            ArenaOpponentMode.Normal => normal,
            ArenaOpponentMode.Hard => hard,
            _ => easy + normal + hard,
        };
    }

    private sealed class State
    {
        public JoinData Joined = new();
        public ArenaCharacterInfo Player = new();
        public ArenaCharacterInfo[] Opponents = [];
        public ArenaRanking Ranking = new();
        public ArenaCharacterBattleInfo? Duel;
        public int PurchasesLeft;
        public int VideosLeft;
    }
}
