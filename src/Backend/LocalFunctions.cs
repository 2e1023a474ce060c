/*
 * Registers the families at construction and then answers calls by function name. Call wraps
 * Answer in Faults.Run; Answer looks up the handler, runs it directly or, if the call carries an
 * order id, through the hero's BookedOrders, and turns the reply into JSON without null
 * properties. The families share the StateFile, Calendar and Tickets they are given.
 */
using System.Text.Json.Nodes;

namespace Vitrail.Backend;

/// <summary>Routes the game's server calls to the families that answer them on the player's own machine.</summary>
public sealed class LocalFunctions : IServerFunctions
{
    private readonly Dictionary<string, Handler> handlers = [];
    private readonly List<IFunctionFamily> families = [];

    public LocalFunctions()
    {
        // The order matters: Calendar and Tickets must exist before they are passed on, and Family
        // throws until the family it asks for has been added.
        Add(new CloudSaves());
        Calendar = Add(new Calendar(State));
        Tickets = new(State, Calendar);
        Add(new Store(Tickets));
        Add(new AdFreeTime(State, Calendar));
        Add(new BossTrial(Calendar, Tickets));
        Add(new BattlePass(State, Calendar));
        // OfType runs only when enumerated, so the sequences also cover families added further
        // down, such as Sale, as long as LobbyInfo doesn't enumerate them in its constructor.
        Add(new LobbyInfo(Calendar, Tickets, families.OfType<IAnnouncer>(), families.OfType<IVisited>()));
        Add(new GiftCodes(State, Tickets, Family<AdFreeTime>()));
        Add(new Mailbox(State, Calendar, Tickets, families.OfType<IVisited>()));
        Add(new EventList(families.OfType<IListedEvent>()));
        Add(new Festival(State, Calendar, Tickets, Family<Mailbox>()));
        Add(new Sale(State, Calendar, Family<Mailbox>()));
        Add(new CheckIn(State, Calendar, Family<Mailbox>()));
        Add(new Community(Calendar));
        Add(new FirstWeek(State, Calendar, Family<Mailbox>()));
        Add(new Tower(State, Calendar, Tickets));
        Add(new Arena(State, Calendar, Tickets, Family<Mailbox>()));
    }

    /// <summary>The backend of the running game.</summary>
    public static LocalFunctions Current => (LocalFunctions)Service.Get<IServerFunctions>()!;

    public string ProjectId => "local";
    public bool IsReachable { get; set; } = true;

    public StateFile State { get; } = new();
    public ISaveCompanion Memory => State;
    public Faults Faults { get; } = new();
    public Calendar Calendar { get; }
    public Tickets Tickets { get; }

    public IEnumerable<string> FunctionNames => handlers.Keys;

    public T Family<T>()
        where T : IFunctionFamily => families.OfType<T>().Single();

    public async Task<ServerReply?> Call(string name, Dictionary<string, object?> parameters)
    {
        var call = new FunctionCall(parameters);
        return new(await Faults.Run(name, () => Answer(name, call))) { Time = Calendar.Now };
    }

    private T Add<T>(T family)
        where T : IFunctionFamily
    {
        families.Add(family);
        // Adding a name that is already taken throws, so no two families can answer the same
        // function.
        foreach (var (name, handler) in family.Functions)
            handlers.Add(name, handler);
        return family;
    }

    private JsonNode? Answer(string name, FunctionCall call)
    {
        if (!handlers.TryGetValue(name, out var handler))
            throw new InvalidOperationException($"The server has no function {name}");
        if (!call.Has(ServerOrder.IdKey))
            return Run();
        var kind = call.Has("sku") ? $"{name} {call.Get<string>("sku")}" : name;
        // The handler is passed as a delegate and its reply as text, which is parsed again here.
        return Json.Parse(State.Of(BookedOrders.Section, call.UserId).Book(call.Get<string>(ServerOrder.IdKey), kind, () => $"{Run()}"));

        JsonNode? Run()
        {
            var reply = handler(call);
            // Not reached if the handler throws, so a refusal requests no save.
            if (call.Has("userId"))
                StateFile.RequestSave();
            // The runtime type is given so that a reply declared as object is written with its own
            // properties.
            return WithoutNulls(Json.Parse(Json.Write(reply, reply.GetType())));
        }
    }

    /// <summary>Some callers take the letters "null" anywhere in a reply for a refusal.</summary>
    private static JsonNode? WithoutNulls(JsonNode? node)
    {
        if (node is JsonArray list)
            foreach (var element in list)
                WithoutNulls(element);
        // The loop runs over a copy, as removing from the record while enumerating it would throw.
        if (node is JsonObject record)
            foreach (var (key, value) in record.ToArray())
                if (WithoutNulls(value) == null)
                    record.Remove(key);
        return node;
    }
}
