namespace Vitrail.Modes;

// The reply to a join. Times are the server's seconds since 1970.
public sealed partial class ShowArenaPopupCmd
{
    public sealed class JoinData : ArenaProfileData
    {
        public int winStreak;
        public int totalBattles;
        public int currentTicket;

        /// <summary>When the running recharge began.</summary>
        public int rechargeTicketAt;

        /// <summary>Seconds for one ticket.</summary>
        public int rechargeTicketCountdown;

        /// <summary>Still allowed today.</summary>
        public int buyTicketPerDay,
            freeAdsPerDay;

        public int currentTimestamp;
        public int nextDayAt;
        public bool isNewDay;

        /// <summary>The reward of the current tier waits to be claimed.</summary>
        public bool notifyNewRank;

        public bool havePreviousSeasonRankReward;
        public PreviousRank previousSeasonRankInfo = new();
        public SeasonData seasonInfo = new();
        public SeasonBattleResult dailyBattleResult = new();
        public SeasonBattleResult seasonBattleResult = new();
        public DuelHistory[] duelHistory = [];
        public CharacterOpponentData[] currentOpponents = [];

        public override ArenaCharacterInfo Get() =>
            base.Get() with
            {
                win = seasonBattleResult.easyWin + seasonBattleResult.normalWin + seasonBattleResult.hardWin,
                lose = seasonBattleResult.easyLose + seasonBattleResult.normalLose + seasonBattleResult.hardLose,
                winStreak = winStreak,
                dailyWinStreak = dailyBattleResult.winStreak,
                totalBattles = totalBattles,
            };
    }

    public sealed class SeasonData
    {
        public int seasonId;
        public int startTime;
        public int endTime;
        public int maximumTicket;
        public int buyTicketPerDay;
        public int freeAdsPerDay;

        /// <summary>What a lost duel costs.</summary>
        public int lossPoint;
        public RankingReward[] rankingRewardConfig = [];
        public ArenaShopItem[] shopItems = [];
    }

    /// <summary>The season's reward for a band of places.</summary>
    public sealed class RankingReward
    {
        public int id;
        public int minRank;
        public int maxRank;
        public RecurringEventRewardData[] items = [];
    }

    public sealed class ArenaShopItem
    {
        public int itemId;

        /// <summary>In arena coins.</summary>
        public int cost;

        /// <summary>How often it can be bought in a season.</summary>
        public int quantity;

        /// <summary>Only the first is sold.</summary>
        public RecurringEventRewardData[] items = [];
    }

    public sealed class SeasonBattleResult
    {
        public int easyCount,
            easyWin,
            easyLose;
        public int normalCount,
            normalWin,
            normalLose;
        public int hardCount,
            hardWin,
            hardLose;
        public int winStreak;
    }

    public sealed class DuelHistory
    {
        public int addPoint;

        /// <summary>An <see cref="ArenaResultBattle"/>.</summary>
        public int resultCode;

        public ArenaProfileData opponent = new();

        public ArenaCharacterInfo Get() => opponent.Get() with { bonusPoint = addPoint, result = (ArenaResultBattle)resultCode };
    }

    public sealed class CharacterOpponentData : ArenaProfileData
    {
        /// <summary>For a win; see <see cref="NewArenaUtils.GetOpponentMode"/>.</summary>
        public int bonusPoint;

        /// <summary>An <see cref="ArenaResultBattle"/>.</summary>
        public int resultCode;

        public override ArenaCharacterInfo Get() => base.Get() with { bonusPoint = bonusPoint, result = (ArenaResultBattle)resultCode };
    }

    public sealed class PreviousRank : ArenaRankData
    {
        /// <summary>The place on the final leaderboard.</summary>
        public int rankNum;

        public RecurringEventRewardData[] previousRankRewards = [];
    }
}
