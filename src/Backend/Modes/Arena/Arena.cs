/*
 * Joins heroes to arena seasons and keeps their points, rewards and tickets. Join is the entry: it
 * settles a duel left open, turns the season and the day if they changed, draws opponents if none
 * is left and returns the whole state. The other handlers work on the same ArenaRecord; those that
 * go through InRunningSeason refuse until the hero has joined the current season. Rewards not
 * claimed in time go to the mailbox.
 */
using static Vitrail.Modes.ShowArenaPopupCmd;

namespace Vitrail.Backend;

/// <summary>Seasons of duels against bots. Only a join turns a hero's day or season, so a duel counts where it began.</summary>
public sealed partial class Arena(StateFile state, Calendar calendar, Tickets tickets, Mailbox mailbox) : IFunctionFamily
{
    private static readonly StateSection<ArenaRecord> Section = new("arena");

    public Dictionary<string, Handler> Functions =>
        new()
        {
            ["newArena-joinSeason"] = Join,
            ["newArena-getOpponents"] = ReplaceOpponents,
            ["newArena-startDuel"] = StartDuel,
            ["newArena-endDuel"] = FinishDuel,
            ["newArena-getLeaderboard"] = ListLeaderboard,
            ["newArena-claimReward"] = ClaimReward,
            ["newArena-buyTicket"] = BuyTicket,
        };

    /// <summary>
    /// Gives the stored record even if its season is over; handlers that need the running one use
    /// InRunningSeason.
    /// </summary>
    private ArenaRecord RecordOf(FunctionCall call) => state.Of(Section, call.UserId);

    private ArenaRecord InRunningSeason(FunctionCall call) =>
        RecordOf(call) is var record && record.Season.Number == calendar.Of(call.UserId, Cycle.Arena).Number
            ? record
            : throw new Refusal(ErrorCode.ARENA_CLOSE_SEASON);

    private JoinData Join(FunctionCall call)
    {
        var (record, season) = (RecordOf(call), calendar.Begin(call.UserId, Cycle.Arena));
        record.Profile = ReadProfile(call);
        // Comes before the season and the day turn, so that the loss is booked where the duel
        // began; TurnSeason would drop OpenDuel, and the ticket would not be returned.
        CloseOpenDuel(record, call.UserId);
        if (record.Season.Number != season.Number)
            TurnSeason(record, call.UserId, season.Number);
        var isNewDay = record.Day != calendar.Day;
        if (isNewDay)
            (record.Day, record.Today) = (calendar.Day, new());
        // Holds for an empty list as well as for one whose opponents have all been fought.
        if (!record.Season.Opponents.Exists(IsPending))
            record.Season.Opponents = ArenaBots.Draw(record, call.UserId);
        return Describe(record, season, tickets.Of(call.UserId, ItemType.ArenaTag), isNewDay);
    }

    /// <summary>
    /// The country arrives as JSON that was compressed and then escaped for a URL, so the steps are
    /// undone in reverse.
    /// </summary>
    private static ArenaContentRanking.CharacterInfo ReadProfile(FunctionCall call) =>
        new()
        {
            userId = call.UserId,
            displayName = call.Get<string>("displayName"),
            characterGroupId = call.Get<int>("groupId"),
            characterLevel = call.Get<int>("level"),
            characterPower = call.Get<int>("power"),
            countryInfo = Json.Read<CountryInfo>(GZip.Decompress(Uri.UnescapeDataString(call.Get<string>("countryInfo")))),
        };

    private void TurnSeason(ArenaRecord record, string userId, int number)
    {
        // Number is 0 before a hero's first season, when there is nothing to pay. Otherwise one
        // mail is sent for the step reached, if it is above the one last claimed.
        if (record.Season.Number > 0 && record.Season.PaidStep < record.Season.Step)
            MailReward(userId, ArenaRewardType.Tier, new PreviousRank().AtStep(record.Season.Step));
        // A season without a duel leaves no ranking reward, and an older unclaimed one stays as it
        // is.
        if (DuelsOf(record.Season) > 0)
        {
            // UnclaimedSeason holds a single season, so an older reward is mailed before it is
            // overwritten.
            if (record.UnclaimedSeason is { } older)
                MailReward(userId, ArenaRewardType.Season, older);
            // Takes the full length of the season, so the final place doesn't depend on how late
            // the hero joins again.
            var place = PlaceOf(record, RivalsOf(record.Season.Number, Calendar.DaysPerSeason));
            // Both bounds are inclusive; a place in no band leaves the rewards empty.
            var band = Array.Find(ArenaRules.Current.RankingRewards, each => each.minRank <= place && place <= each.maxRank);
            record.UnclaimedSeason = new PreviousRank { rankNum = place, previousRankRewards = band?.items ?? [] }.AtStep(
                record.Season.Step
            );
        }
        // Points, steps and results start afresh, while History stays, as it belongs to the
        // record.
        record.Season = new() { Number = number };
    }

    /// <summary>The next season's rewards would replace it.</summary>
    private void MailReward(string userId, ArenaRewardType type, ArenaRankData rank)
    {
        // Rewards stored with the place take precedence; a rank without them, such as a tier's,
        // gets its rewards from the tables.
        var rewards = rank is PreviousRank { previousRankRewards: { Length: > 0 } placed }
            ? placed
            : NewArenaUtils.DescribeRewards(type, rank, BackendContent.Tables);
        mailbox.SendLeft(userId, Letter.Event, rewards);
    }

    private static int DuelsOf(ArenaSeasonRecord season) =>
        season.Results.easyCount + season.Results.normalCount + season.Results.hardCount;

    /// <summary>
    /// The condition for notifyNewRank is the one on which ClaimReward accepts a tier claim, so the
    /// two have to change together.
    /// </summary>
    private JoinData Describe(ArenaRecord record, Period season, TicketBalance balance, bool isNewDay) =>
        new JoinData
        {
            displayName = record.Profile.displayName,
            characterGroupId = record.Profile.characterGroupId,
            characterLevel = record.Profile.characterLevel,
            characterPower = record.Profile.characterPower,
            point = record.Season.Points,
            winStreak = record.Season.Results.winStreak,
            totalBattles = DuelsOf(record.Season),
            currentTicket = balance.Count,
            rechargeTicketAt = balance.RechargeAt,
            rechargeTicketCountdown = TicketRules.Of(ItemType.ArenaTag).RechargeSeconds,
            buyTicketPerDay = balance.PurchasesLeft,
            freeAdsPerDay = balance.VideosLeft,
            currentTimestamp = calendar.Now,
            nextDayAt = calendar.NextDayAt,
            isNewDay = isNewDay,
            seasonInfo = Describe(season),
            dailyBattleResult = record.Today,
            seasonBattleResult = record.Season.Results,
            duelHistory = [.. record.History],
            currentOpponents = [.. record.Season.Opponents.Select(bot => bot.Profile)],
            notifyNewRank = record.Season.Step > record.Season.PaidStep,
            havePreviousSeasonRankReward = record.UnclaimedSeason != null,
            previousSeasonRankInfo = record.UnclaimedSeason ?? new(),
        }.AtStep(record.Season.Step);

    private static SeasonData Describe(Period season)
    {
        var rules = TicketRules.Of(ItemType.ArenaTag);
        var table = BackendContent.Table<NewArenaConfig>();
        return new()
        {
            seasonId = season.Number,
            startTime = season.Start,
            endTime = season.End,
            maximumTicket = rules.Free,
            buyTicketPerDay = rules.PurchasesPerDay,
            freeAdsPerDay = rules.VideosPerDay,
            lossPoint = ArenaRules.Current.LossPoints,
            rankingRewardConfig = ArenaRules.Current.RankingRewards,
            shopItems = [.. table.TotalItems().Select(item => DescribeOffer(item, table.GetReward(item.reward)))],
        };
    }

    private static ArenaShopItem DescribeOffer(NewArenaConfig.ArenaItem item, NewArenaConfig.ArenaBasicReward goods) =>
        new()
        {
            itemId = item.id,
            cost = item.cost,
            quantity = item.limit,
            items = [NewArenaUtils.Describe(goods)],
        };

    /// <summary>
    /// Only marks the reward as claimed; the reply carries no goods. A tier claim settles the steps
    /// up to the current one at once: with PaidStep 2 and Step 5, one claim sets PaidStep to 5. A
    /// season reward that never existed is refused like one already claimed.
    /// </summary>
    private object ClaimReward(FunctionCall call)
    {
        var record = RecordOf(call);
        var isSeason = call.Get<int>("rewardType") == NewArenaAPI.SeasonRewardType;
        if (isSeason ? record.UnclaimedSeason == null : record.Season.PaidStep >= record.Season.Step)
            throw new Refusal(ErrorCode.ALREADY_CLAIM_REWARD);
        if (isSeason)
            record.UnclaimedSeason = null;
        else
            record.Season.PaidStep = record.Season.Step;
        return new { };
    }

    private BuyArena BuyTicket(FunctionCall call)
    {
        tickets.Buy(call.UserId, ItemType.ArenaTag, call.Get<int>("amount"), isForVideo: call.Get<string>("type") == TicketPayment.Video);
        // Read after the purchase, so the reply shows the new counts.
        var balance = tickets.Of(call.UserId, ItemType.ArenaTag);
        return new()
        {
            currentTicket = balance.Count,
            buyTicketPerDay = balance.PurchasesLeft,
            freeAdsPerDay = balance.VideosLeft,
        };
    }
}
