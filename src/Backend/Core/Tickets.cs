namespace Vitrail.Backend;

/// <summary>Books the tickets of arena, tower and boss trial, whatever pays them. A kind is named by its <see cref="ItemType"/>.</summary>
public sealed class Tickets(StateFile state, Calendar calendar)
{
    private static readonly StateSection<Record> Section = new("tickets");

    private static readonly ItemType[] Kinds = [ItemType.ArenaTag, ItemType.BloodTowerTicket, ItemType.BossEntryKey];

    /// <summary>The balance as of now.</summary>
    public TicketBalance Of(string userId, ItemType ticket) => CatchUp(userId).Balances[$"{ticket}"];

    /// <summary>Counts today as a day that the hero played. Every other operation does so too.</summary>
    public void Visit(string userId) => CatchUp(userId);

    /// <summary>Returns the new total, which may be above the free amount.</summary>
    public int Add(string userId, ItemType ticket, int amount) => Of(userId, ticket).Count += amount;

    /// <summary>Books a reward that is given by the name of its type. Returns the new total, or null if it is no ticket.</summary>
    public int? AddIfTicket(string userId, string? type, int amount) =>
        Enum.TryParse<ItemType>(type, out var kind) && Kinds.Contains(kind) ? Add(userId, kind, amount) : null;

    public void Spend(string userId, ItemType ticket, int amount = 1)
    {
        var balance = Of(userId, ticket);
        if (amount < 1)
            throw new Refusal(ErrorCode.ERROR_POST_DATA);
        if (amount > balance.Count)
            throw new Refusal(ErrorCode.INSUFFICIENT_KEYS);
        balance.Count -= amount;
    }

    /// <summary>Adds tickets out of the day's allowance. The game takes the price.</summary>
    public void Buy(string userId, ItemType ticket, int amount, bool isForVideo)
    {
        var balance = Of(userId, ticket);
        if (amount < 1 || amount > (isForVideo ? balance.VideosLeft : balance.PurchasesLeft))
            throw new Refusal(ErrorCode.INVALID_ITEM);
        if (isForVideo)
            balance.VideosLeft -= amount;
        else
            balance.PurchasesLeft -= amount;
        balance.Count += amount;
    }

    /// <summary>For the store: the subscription's keys come on each day played, from today on.</summary>
    public void Subscribe(string userId, SubscriptionItemProduct product)
    {
        var record = CatchUp(userId);
        var subscription = record.Subscriptions.Find(running => running.ProductId == product.Id);
        if (subscription == null)
            record.Subscriptions.Add(subscription = new() { ProductId = product.Id });
        subscription.EndDay = calendar.Day + product.GetExpiryTime();
        CatchUp(userId);
    }

    private Record CatchUp(string userId)
    {
        var record = state.Of(Section, userId);
        var now = calendar.Now;
        var today = now / Calendar.SecondsPerDay;
        foreach (var ticket in Kinds)
        {
            var rules = TicketRules.Of(ticket);
            record.Balances.TryAdd($"{ticket}", new() { Count = rules.Free });
            var balance = record.Balances[$"{ticket}"];
            if (balance.Day != today)
                BeginDay(balance, rules, today);
            if (rules.RechargeSeconds > 0)
                Recharge(balance, rules, now);
        }
        // Ended ones are kept: a date that was wrong may be set right.
        foreach (var subscription in record.Subscriptions.Where(each => each.EndDay > today && each.PaidDay != today))
            Pay(record, subscription, today);
        return record;
    }

    private static void BeginDay(TicketBalance balance, TicketRules rules, int today)
    {
        (balance.Day, balance.PurchasesLeft, balance.VideosLeft) = (today, rules.PurchasesPerDay, rules.VideosPerDay);
        if (rules.RechargeSeconds == 0)
            balance.Count = Math.Max(balance.Count, rules.Free);
    }

    private static void Recharge(TicketBalance balance, TicketRules rules, int now)
    {
        var gained = Math.Clamp((now - balance.RechargeAt) / rules.RechargeSeconds, 0, Math.Max(0, rules.Free - balance.Count));
        balance.Count += gained;
        balance.RechargeAt = balance.Count >= rules.Free ? now : Math.Min(now, balance.RechargeAt + gained * rules.RechargeSeconds);
    }

    private static void Pay(Record record, Subscription subscription, int today)
    {
        subscription.PaidDay = today;
        var products = BackendContent.Table<ShopResourceConfig>().GetAllSubscriptionItemProducts();
        if (products.Find(product => product.Id == subscription.ProductId) is not { } product)
            return;
        // One that was bought on a wrong date would last until then.
        subscription.EndDay = Math.Min(subscription.EndDay, today + product.GetExpiryTime());
        foreach (var reward in product.RewardReceiveEachDay())
        {
            if (reward is BossEntryKeyRewardLogic)
                record.Balances[nameof(ItemType.BossEntryKey)].Count += reward.Quantity();
            else if (reward is BloodTowerKeyRewardLogic)
                record.Balances[nameof(ItemType.BloodTowerTicket)].Count += reward.Quantity();
        }
    }

    private sealed class Record
    {
        public Dictionary<string, TicketBalance> Balances { get; set; } = [];
        public List<Subscription> Subscriptions { get; set; } = [];
    }

    private sealed class Subscription
    {
        public int ProductId { get; set; }

        /// <summary>The first day without keys.</summary>
        public int EndDay { get; set; }
        public int PaidDay { get; set; }
    }
}
