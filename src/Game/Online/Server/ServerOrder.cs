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

    /// <summary>The member of the reply that lists further goods; empty if there is none.</summary>
    public string goodsIn = "";
    public AddReason reason;

    /// <summary>As in <see cref="EventRewards.Grant"/>.</summary>
    public string? source;

    public ServerOrder() { }

    public ServerOrder(string function, Dictionary<string, object?> parameters) =>
        (this.function, this.parameters) = (function, Json.Write(parameters));

    private static MainCharacterData HeroInPlay => Get<MainCharacterData>();

    /// <summary>A shortage of Soul is reported like any other, and counts as a refusal.</summary>
    /// <param name="onBooked">Runs before the goods are shown. It does not run for an order that a later run settles.</param>
    /// <param name="showsSources">On a shortage, shows where Soul is found instead of only that it is missing.</param>
    public void Place<T>(Action<T> onBooked, Action? onRefused = null, bool showsSources = false)
        where T : class =>
        Place(text => ServerRequest.Parse<T>(text), text => onBooked(ServerRequest.Parse<T>(text)), onRefused, showsSources);

    /// <summary>For a reply that is not read.</summary>
    /// <param name="check">Throws if the reply declines the order.</param>
    public void Place(Action onBooked, Action<string>? check = null, bool showsSources = false) =>
        Place(check ?? (_ => { }), _ => onBooked(), null, showsSources);

    /// <summary>Sends the open orders of the hero in play again.</summary>
    public static void RepeatAll()
    {
        var hero = HeroInPlay;
        foreach (var order in hero.openOrders.ToArray())
            order.Repeat(hero);
    }

    private static T Get<T>() => GameContext.Latest.InjectionBinder.GetInstance<T>();

    private void Place(Action<string> check, Action<string> onBooked, Action? onRefused, bool showsSources)
    {
        var hero = HeroInPlay;
        if (soul < 0 || hero.GetSoul() < soul)
        {
            Charge(showsSources);
            onRefused?.Invoke();
            return;
        }
        hero.openOrders.Add(this);
        Listeners.Value[id] = new(onBooked, onRefused);
        Send(hero, ServerRequest.Claim with { OnTimeout = () => Repeat(hero), OnError = OnError }, check);

        void OnError(ErrorCode code)
        {
            ServerRequest.ShowError(code);
            if (code == ErrorCode.ERROR_PARSE_DATA)
                Repeat(hero);
            else
                Refuse(hero);
        }
    }

    private void Repeat(MainCharacterData hero)
    {
        Send(hero, ServerRequest.Background with { OnError = OnError }, _ => { });

        void OnError(ErrorCode code)
        {
            // These tell nothing: the first call may have been booked.
            if (code is not (ErrorCode.NO_INTERNET or ErrorCode.ERROR_PARSE_DATA))
                Refuse(hero);
        }
    }

    /// <param name="check">Throws if it can't read the reply, which is an object.</param>
    private void Send(MainCharacterData hero, ServerRequest request, Action<string> check) =>
        request.Send(
            PurchaseReport.SuspendCalendarWatch(Call(hero)),
            reply =>
            {
                _ = Json.Parse(reply)!.AsObject();
                check(reply);
                return reply;
            },
            reply => ClaimDelivery.Deliver(hero, () => Confirm(reply))
        );

    internal Task<string> Call(MainCharacterData hero)
    {
        var values = Json.Parse(parameters)!.AsObject().ToDictionary(pair => pair.Key, pair => (object?)pair.Value);
        values[IdKey] = id;
        return ServerAPI.APISend(hero, values, function);
    }

    private void Confirm(string reply)
    {
        if (!TryClose(out var listener))
            return;
        Charge(showsSources: false);
        try
        {
            listener?.OnBooked(reply);
        }
        finally
        {
            EventRewards.Grant([.. goods, .. GoodsIn(reply)], reason, source);
            Get<SaveAndLoadController>().ForceSave();
        }
    }

    private RecurringEventRewardData[] GoodsIn(string reply) =>
        goodsIn == "" ? [] : Json.Read<RecurringEventRewardData[]>($"{Json.Parse(reply)![goodsIn]}") ?? [];

    private void Refuse(MainCharacterData hero) =>
        ClaimDelivery.Deliver(
            hero,
            () =>
            {
                if (TryClose(out var listener))
                    listener?.OnRefused?.Invoke();
            }
        );

    /// <summary>False if another answer was faster. The hero may have been loaded anew, with a copy of the order.</summary>
    private bool TryClose(out Listener? listener)
    {
        Listeners.Value.Remove(id, out listener);
        return HeroInPlay.openOrders.RemoveAll(open => open.id == id) > 0;
    }

    private void Charge(bool showsSources)
    {
        if (soul != 0)
            Get<CheckAndConsumeResourcesSignal>().Dispatch(new(ResourcesType.Soul, soul, paidFor, () => { }, showsSources));
    }

    private sealed record Listener(Action<string> OnBooked, Action? OnRefused);
}
