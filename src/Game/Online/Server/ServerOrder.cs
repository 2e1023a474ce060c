using System.Text.Json.Nodes;

namespace Vitrail.Online;

/// <summary>
/// A purchase or a claim that the server books. From its placing until it is settled it stays in the hero's save and keeps its
/// price aside, so nothing else can spend it. A refusal gives the price back; a confirmation takes it and grants the goods.
/// </summary>
/// <remarks>
/// The server books an order once, however often it is sent. So one without an answer is sent again after the time-out and
/// whenever the lobby opens, also in a later run.
/// </remarks>
/// <example>
/// <code>
/// (NewArenaAPI.BuyTicket(1, TicketPayment.Soul) with { soul = price, paidFor = ConsumeReason.BuyArenaTag }).Place&lt;BuyArena&gt;(Update);
/// </code>
/// </example>
public sealed record ServerOrder
{
    /// <summary>The parameter that carries <see cref="id"/>.</summary>
    public const string IdKey = "orderId";

    /// <summary>For <see cref="goodsIn"/>.</summary>
    public const string Reply = ".";

    /// <summary>What waits for an answer in this run, by id.</summary>
    private static readonly RunState<Dictionary<string, Listener>> Listeners = new(() => []);

    public string id = $"{Guid.NewGuid():N}";
    public string function = "";

    /// <summary>A JSON object.</summary>
    public string parameters = "{}";

    /// <summary>The price; 0 for a claim and if something else has paid.</summary>
    public int soul;
    public ConsumeReason paidFor;
    public RecurringEventRewardData[] goods = [];

    /// <summary>The member of the reply that lists further goods; empty if there is none, and <see cref="Reply"/> if it is the reply itself.</summary>
    public string goodsIn = "";
    public AddReason reason;

    /// <summary>As in <see cref="EventRewards.Grant"/>.</summary>
    public string? source;

    /// <summary>
    /// What is paid for begins on the spot, such as a battle. If it has not come to that, the order waits for the player's next try, which
    /// then costs nothing more.
    /// </summary>
    public bool waitsForPlayer;

    /// <summary>The kind of battle that is paid for, if any. The order stays open until such a battle has begun, not only until it is booked.</summary>
    public DungeonMode? battle;

    public ServerOrder() { }

    public ServerOrder(string function, Dictionary<string, object?> parameters) =>
        (this.function, this.parameters) = (function, Json.Write(parameters));

    private static MainCharacterData HeroInPlay => Get<MainCharacterData>();

    /// <summary>A shortage of Soul is reported like any other, and counts as a refusal.</summary>
    /// <param name="onBooked">Runs before the goods are shown. It does not run for an order that a later run settles.</param>
    /// <param name="showsSources">On a shortage, shows where Soul is found instead of only that it is missing.</param>
    public void Place<T>(Action<T> onBooked, Action? onRefused = null, bool showsSources = false)
        where T : class =>
        Place(
            ServerRequest.Claim,
            text => ServerRequest.Parse<T>(text),
            new(text => onBooked(ServerRequest.Parse<T>(text)), onRefused),
            showsSources
        );

    /// <summary>For a reply that is not read.</summary>
    /// <param name="check">Throws if the reply declines the order.</param>
    public void Place(Action onBooked, Action<string>? check = null, bool showsSources = false) =>
        Place(ServerRequest.Claim, check ?? (_ => { }), new(_ => onBooked()), showsSources);

    /// <summary>For a screen that hands out what it has ordered in its own way. Only a later run grants the order's goods.</summary>
    /// <param name="parse">Throws if it can't read the reply.</param>
    public void Place<T>(ServerRequest request, Func<string, T> parse, Action<T> deliver) =>
        Place(request, text => parse(text), new(text => deliver(parse(text))) { GrantsGoods = true }, showsSources: false);

    /// <summary>For a report that the player doesn't wait for. Without a connection, the lobby sends it later.</summary>
    public void Keep(MainCharacterData hero)
    {
        hero.openOrders.Add(this);
        Repeat(hero);
    }

    /// <summary>Sends the open orders of the hero in play again.</summary>
    public static void RepeatAll()
    {
        var hero = HeroInPlay;
        foreach (var order in hero.openOrders.Where(order => !order.waitsForPlayer).ToArray())
            order.Repeat(hero);
    }

    /// <summary>Whether the hero in play has paid for something that has not begun.</summary>
    public static bool IsPaid(string function) => HeroInPlay.openOrders.Exists(order => order.waitsForPlayer && order.function == function);

    /// <summary>Call when a battle has begun, or when the player gives up what he has paid for.</summary>
    public static void CloseForBattle(MainCharacterData hero, DungeonMode battle) =>
        hero.openOrders.RemoveAll(order => order.battle == battle);

    private static T Get<T>() => GameContext.Latest.InjectionBinder.GetInstance<T>();

    private void Place(ServerRequest request, Action<string> check, Listener listener, bool showsSources)
    {
        var hero = HeroInPlay;
        if (soul < 0 || hero.GetSoul() < soul)
        {
            Charge(showsSources);
            listener.OnRefused?.Invoke();
            return;
        }
        var earlier = waitsForPlayer ? hero.openOrders.Find(IsSame) : null;
        // Saves of earlier versions don't name the battle.
        if (earlier != null)
            (id, earlier.battle) = (earlier.id, battle);
        else
            hero.openOrders.Add(this);
        Get<SaveAndLoadController>().SaveFrame();
        Listeners.Value[id] = listener;
        Send(hero, request with { OnTimeout = OnTimeout, OnError = OnError }, check);

        void OnTimeout()
        {
            request.OnTimeout?.Invoke();
            RepeatUnlessLeft();
        }

        void OnError(ErrorCode code)
        {
            request.OnError(code);
            if (code == ErrorCode.ERROR_PARSE_DATA)
                RepeatUnlessLeft();
            else if (earlier == null || !SaysNothing(code))
                Refuse(hero);
        }

        void RepeatUnlessLeft()
        {
            if (!request.DropsLateReply)
                Repeat(hero);
        }
    }

    private bool IsSame(ServerOrder order) => (order.function, order.parameters) == (function, parameters);

    private void Repeat(MainCharacterData hero)
    {
        Send(hero, ServerRequest.Background with { OnError = OnError }, _ => { });

        void OnError(ErrorCode code)
        {
            if (!SaysNothing(code))
                Refuse(hero);
        }
    }

    /// <summary>For a repeated call: the first one may have been booked.</summary>
    private static bool SaysNothing(ErrorCode code) => code is ErrorCode.NO_INTERNET or ErrorCode.ERROR_PARSE_DATA;

    /// <param name="check">Throws if it can't read the reply, which is an object or a list.</param>
    private void Send(MainCharacterData hero, ServerRequest request, Action<string> check) =>
        request.Send(
            PurchaseReport.SuspendCalendarWatch(Call(hero)),
            reply =>
            {
                if (Json.Parse(reply) is not (JsonObject or JsonArray))
                    throw new InvalidDataException($"{function} replied {reply}");
                check(reply);
                return reply;
            },
            reply => ClaimDelivery.Deliver(hero, () => Confirm(reply))
        );

    /// <summary>Only the call: nothing is paid, kept or granted.</summary>
    public Task<string> Call(MainCharacterData hero)
    {
        var values = Json.Parse(parameters)!.AsObject().ToDictionary(pair => pair.Key, pair => (object?)pair.Value);
        values[IdKey] = id;
        return ServerAPI.APISend(hero, values, function);
    }

    private void Confirm(string reply)
    {
        if (!TryClose(isConfirmed: true, out var listener))
            return;
        Charge(showsSources: false);
        try
        {
            listener?.OnBooked(reply);
        }
        finally
        {
            if (listener is not { GrantsGoods: true })
                GrantGoods(reply);
            Get<SaveAndLoadController>().SaveFrame();
        }
    }

    private void GrantGoods(string reply)
    {
        var sent = GoodsIn(reply).ToLookup(line => line.type == nameof(ItemType.Subscription));
        foreach (var time in sent[true])
            HeroInPlay.TakeAdFreeTime(time.newValue);
        EventRewards.Grant([.. goods, .. sent[false]], reason, source);
    }

    private RecurringEventRewardData[] GoodsIn(string reply)
    {
        if (goodsIn == "")
            return [];
        var lines = Json.Read<RecurringEventRewardData[]>(goodsIn == Reply ? reply : $"{Json.Parse(reply)![goodsIn]}") ?? [];
        var sent = Array.ConvertAll(lines, line => line.FromReply());
        return Json.Parse(parameters)!["eventId"] is { } eventId
            ? HeroInPlay.GetRecurringEventLocalData().WithEventIcons($"{eventId}", sent)
            : sent;
    }

    private void Refuse(MainCharacterData hero) =>
        ClaimDelivery.Deliver(
            hero,
            () =>
            {
                if (TryClose(isConfirmed: false, out var listener))
                    listener?.OnRefused?.Invoke();
            }
        );

    /// <summary>False if another answer was faster. The hero may have been loaded anew, with a copy of the order.</summary>
    private bool TryClose(bool isConfirmed, out Listener? listener)
    {
        Listeners.Value.Remove(id, out listener);
        var orders = HeroInPlay.openOrders;
        if (orders.Find(open => open.id == id) is not { } order)
            return false;
        if (!isConfirmed || battle == null)
            orders.Remove(order);
        return true;
    }

    private void Charge(bool showsSources)
    {
        if (soul != 0)
            Get<CheckAndConsumeResourcesSignal>().Dispatch(new(ResourcesType.Soul, soul, paidFor, () => { }, showsSources));
    }

    private sealed record Listener(Action<string> OnBooked, Action? OnRefused = null)
    {
        public bool GrantsGoods { get; init; }
    }
}
