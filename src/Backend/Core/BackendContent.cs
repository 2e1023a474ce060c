using System.Text.Json.Nodes;

namespace Vitrail.Backend;

/// <summary>The numbers and prizes that the backend works with.</summary>
public static class BackendContent
{
    private static readonly RunState<Dictionary<string, object>> Loaded = new(() => []);

    /// <summary>The game's own.</summary>
    public static ConfigManager Tables => GameContext.First.InjectionBinder.GetInstance<ConfigManager>();

    public static T Table<T>()
        where T : class, Config => Tables.GetConfig<T>();

    /// <summary>A file of content/Backend, read once in a run.</summary>
    public static T Load<T>(string name)
        where T : class => LoadOnce(name, () => Resources.Load<T>($"Backend/{name}"));

    /// <summary>The prizes for a hero who has come so far. The file tells how much Blood they hold in Normal.</summary>
    public static T Load<T>(string name, Difficulty furthest)
        where T : class =>
        furthest == Difficulty.Normal
            ? Load<T>(name)
            : LoadOnce(
                $"{name} {furthest}",
                () =>
                {
                    var content = Json.Parse(Resources.Text($"Backend/{name}")!);
                    MultiplyBlood(content, Numbers.Round(BloodOfLantern(furthest) / BloodOfLantern(Difficulty.Normal)));
                    return Json.Read<T>(content!.ToJsonString());
                }
            );

    private static T LoadOnce<T>(string key, Func<T?> load)
        where T : class
    {
        if (!Loaded.Value.TryGetValue(key, out var content))
            Loaded.Value[key] = content = load() ?? throw new InvalidDataException($"There is no Backend/{key}");
        return (T)content;
    }

    /// <summary>In the middle of a difficulty.</summary>
    private static float BloodOfLantern(Difficulty difficulty)
    {
        var node = Table<DungeonConfig>().FindNode(WorldMapUtils.MAP_START + 1, WorldMapUtils.NUM_OF_NODE_IN_MAP, difficulty);
        return (float)node.blood / node.costStamina;
    }

    private static void MultiplyBlood(JsonNode? node, int factor)
    {
        if (node is JsonArray list)
            foreach (var entry in list)
                MultiplyBlood(entry, factor);
        if (node is not JsonObject record)
            return;
        foreach (var (type, amount) in new[] { ("type", "amount"), ("itemType", "exchangeAmount") })
            if ((string?)record[type] == nameof(ItemType.Blood))
                record[amount] = (int)record[amount]! * factor;
        foreach (var (_, part) in record)
            MultiplyBlood(part, factor);
    }
}
