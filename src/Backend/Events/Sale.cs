/*
 * Offers packs that are redrawn for each calendar day and counts the purchases towards chests. The
 * handlers find a hero's Round by event id and user id, then derive packs, chests and progress
 * from it and the rules, so those are never stored themselves. GetDetails and ClaimChest go
 * through Running, which refuses outside the sale, while Purchase doesn't. Visit closes an ended
 * round by mailing the chests that were earned but not claimed.
 */
namespace Vitrail.Backend;

/// <summary>A sale in the second week of each fortnight: packs that are drawn daily, one of each, and chests for purchases.</summary>
public sealed class Sale(StateFile state, Calendar calendar, Mailbox mailbox) : IFunctionFamily, IAnnouncer, IVisited
{
    private static readonly StateSection<LatestRound> Latest = new("sale/latest");

    /// <summary>Followed by the id of the week's event.</summary>
    private static readonly StateSection<Round> Rounds = new("sale/");

    private const int SecondsPerWeek = 7 * Calendar.SecondsPerDay;

    /// <summary>A pack's id is its day times this, plus its index in the rules.</summary>
    private const int IdsPerDay = 100;

    public Dictionary<string, Handler> Functions =>
        new()
        {
            ["recurringEvent-getSaleOffEventDetails"] = GetDetails,
            ["recurringEvent-purchaseSaleOffBundle"] = Purchase,
            ["recurringEvent-claimSaleOffBonusChest"] = ClaimChest,
        };

    private static Announcement Announcement => Announcement.All["Sale"];

    public string EventIdOf(string userId) => IdOf(WeekOf(userId).Number);

    public IEnumerable<AnnouncementData> Announce(string userId)
    {
        var week = WeekOf(userId);
        return IsRunning(week) ? [Announcement.For(week, IdOf(week.Number))] : [];
    }

    public void Visit(string userId)
    {
        // Yields a number just once after a fortnight has ended, so on other visits nothing is
        // mailed.
        if (LatestRound.TakeEnded(state, Latest, userId, calendar) is not { } ended)
            return;
        var round = RoundOf(IdOf(ended), userId);
        var left = Array.FindAll(Chests(round), chest => chest is { isClaimable: true, isClaimed: false });
        round.ClaimedChests.AddRange(left.Select(chest => chest.chestId));
        mailbox.SendLeft(userId, Letter.Event, left.SelectMany(chest => chest.items));
    }

    private static string IdOf(int number) => $"sale-{number}";

    /// <summary>
    /// Moves only the start, so End and Number remain those of the fortnight: if that starts on day
    /// 14, the sale starts on day 21. The pattern always matches and merely names the value;
    /// default is never returned.
    /// </summary>
    private Period WeekOf(string userId) =>
        calendar.Of(userId, Cycle.Events) is var round ? round with { Start = round.Start + SecondsPerWeek } : default;

    private bool IsRunning(Period week) => calendar.Now >= week.Start;

    /// <summary>
    /// Copies the chests with the hero's two flags, which leaves the loaded rules unchanged. With 3
    /// packs bought, a chest that requires 3 is claimable, and it stays so after the claim;
    /// isClaimed alone tells the difference.
    /// </summary>
    private static SaleOffChestData[] Chests(Round round) =>
        Array.ConvertAll(
            SaleRules.Current.Chests,
            chest =>
                chest with
                {
                    isClaimable = round.Bought.Count >= chest.totalSaleOffBonusRequire,
                    isClaimed = round.ClaimedChests.Contains(chest.chestId),
                }
        );

    private static RecurringEventProgressServer Progress(Round round) => new() { totalSaleOffBonus = round.Bought.Count };

    private RecurringEventServerData GetDetails(FunctionCall call)
    {
        var (round, week) = (Running(call), WeekOf(call.UserId));
        // Has to be read before the next statement overwrites VisitDay. The difficulty is stored
        // there because Purchase draws the packs again without reading one from its call.
        var isNewDay = round.VisitDay != calendar.Day;
        (round.VisitDay, round.Difficulty) = (calendar.Day, call.Get<Difficulty>("difficulty"));
        return new()
        {
            eventId = IdOf(week.Number),
            name = Announcement.Title,
            details = Announcement.Description,
            startedAt = week.Start,
            endedAt = week.End,
            exchangeRewardDate = week.End,
            isNewDay = isNewDay,
            tabConfig = [SaleRules.Current.Tab],
            userData = Progress(round),
            gachaGuaranteedCount = new(),
            saleOffItems = Packs(round),
            saleOffChests = Chests(round),
            saleOffMaxBonusRequire = SaleRules.Current.Chests.Max(chest => chest.totalSaleOffBonusRequire),
        };
    }

    /// <summary>A pack is paid before it is reported, so the report is taken even after its day or its sale has ended.</summary>
    private PurchaseSaleOffItemResponseData Purchase(FunctionCall call)
    {
        var round = RoundOf(call);
        // The receipt is the key, so reporting it twice counts one purchase and keeps the first
        // item id.
        round.Bought.TryAdd(call.Get<string>("receipt"), call.Get<int>("itemId"));
        return new(Packs(round), Chests(round), Progress(round));
    }

    private ClaimSaleOffChestResponseData ClaimChest(FunctionCall call)
    {
        var (round, id) = (Running(call), call.Get<int>("chestId"));
        // An unknown id and a chest still short of purchases are refused alike, as both fail the
        // pattern.
        if (Array.Find(Chests(round), each => each.chestId == id) is not { isClaimable: true } chest)
            throw new Refusal(ErrorCode.INVALID_ITEM);
        if (chest.isClaimed)
            throw new Refusal(ErrorCode.ALREADY_CLAIM_REWARD);
        round.ClaimedChests.Add(id);
        return new(Chests(round), round.Bought.Count, Progress(round));
    }

    private RecurringEventSaleOffItemData[] Packs(Round round)
    {
        // The day is the seed, so repeated calls on one day get the same packs and discounts from
        // the same rules. One number per pack orders the shuffle and the following ones pick the
        // discounts; another call to random in between, or a longer list of packs, would change
        // the day's offers.
        var (rules, random) = (SaleRules.For(round.Difficulty), new System.Random(calendar.Day));
        var drawn = rules.Packs.Index().OrderBy(_ => random.Next()).Take(rules.PacksPerDay).OrderBy(pack => pack.Item.Tier).ToArray();
        // On day 20000 the pack at index 7 gets the id 2000007. Ids stay distinct while the rules
        // hold at most 100 packs, and Discounts must not be empty, since one of its elements is
        // read.
        return [.. drawn.Select(pack => Offer(calendar.Day * IdsPerDay + pack.Index, pack.Item, random.Next(rules.Discounts.Length)))];

        // The step counts from 0 and the sku from 1. An id contains its day, so a pack drawn again
        // on a later day can be bought again.
        RecurringEventSaleOffItemData Offer(int id, SaleRules.Pack pack, int step) =>
            new()
            {
                itemId = id,
                name = $"{pack.Item.amount.ToNumberQuantityFormat()} × {LocalizationText.GetString(pack.Name)}",
                items = [pack.Item],
                isAbsolute = true,
                tier = (int)pack.Tier,
                price = pack.Price,
                discountRate = rules.Discounts[step],
                sku = $"sale.off.{pack.Tier}.discount.{step + 1}".ToLowerInvariant(),
                buyType = RecurringEventBundleData.ForMoney,
                totalQuantity = 1,
                isPurchasable = !round.Bought.ContainsValue(id),
            };
    }

    /// <summary>
    /// Also refuses the id of an earlier sale, such as sale-11 while sale-12 runs.
    /// </summary>
    private Round Running(FunctionCall call) =>
        WeekOf(call.UserId) is var week && IsRunning(week) && call.Get<string>("eventId") == IdOf(week.Number)
            ? RoundOf(call)
            : throw new Refusal(ErrorCode.EVENT_EXPIRED);

    private Round RoundOf(FunctionCall call) => RoundOf(call.Get<string>("eventId"), call.UserId);

    private Round RoundOf(string eventId, string userId) => state.Of(Rounds.At(eventId), userId);

    private sealed class Round
    {
        public int VisitDay { get; set; }

        /// <summary>The hero's furthest.</summary>
        public Difficulty Difficulty { get; set; }

        /// <summary>The ids of the packs, by receipt.</summary>
        public Dictionary<string, int> Bought { get; set; } = [];
        public List<int> ClaimedChests { get; set; } = [];
    }
}
