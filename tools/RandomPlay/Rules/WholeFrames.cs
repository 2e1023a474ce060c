using System.Text.Json.Nodes;
using Vitrail.Backend;

namespace Vitrail.RandomPlay;

/// <summary>
/// A killed game comes back as it was after one of the frames since its last save: heroes and server together. So what is undone is undone
/// as a whole.
/// </summary>
internal sealed class WholeFrames
{
    private const int MostDifferences = 8;

    /// <summary>Times and counts that are saved with whatever comes next, or asked of the server again.</summary>
    private static readonly string[] Unsaved =
    [
        "playTime",
        "lastTimePlayed",
        "lastTimeCheckNewDay",
        "lastTimeOpenInventory",
        "lastTimeOpenAeonPopup",
        "lastTimeFetching",
        "lastTimeRecovery",
        "metricData",
        "requestCount",
        "ticket",
    ];

    /// <summary>The rest of such a record has its first values until something happens to it.</summary>
    private static readonly string[] NamesOfRecords = ["achievementId", "propertyId", "dungeonId", "essenceId", "catalystId", "fragmentId"];

    private static readonly string?[] FirstValues = [null, "", "0", "-1", "false"];

    private readonly List<(string Player, string Server)> frames = [];

    private static string StateFile => Path.Combine(Application.DataFolder, "services", "state.json");

    /// <summary>Call when all is saved, and after each frame from then on.</summary>
    public void Remember()
    {
        if (Service.Get<SaveAndLoadController>()!.target is not { } player)
            return;
        GrowLanterns(player);
        frames.Add((Json.Write(player), LocalFunctions.Current.State.Capture()?.Text ?? "{}"));
    }

    /// <summary>Call at the title of the next run.</summary>
    public string? FindFault(UserData loaded)
    {
        GrowLanterns(loaded);
        var found = Describe(Json.Write(loaded), File.Exists(StateFile) ? File.ReadAllText(StateFile) : "{}");
        List<string>? wrong = null;
        foreach (var frame in frames.Distinct())
        {
            var expected = Describe(frame.Player, frame.Server);
            var keys = expected.Keys.Union(found.Keys).Where(key => !IsSame(expected.GetValueOrDefault(key), found.GetValueOrDefault(key)));
            var differences = keys.Select(key => $"{key} {found.GetValueOrDefault(key)}, not {expected.GetValueOrDefault(key)}").ToList();
            if (differences.Count == 0)
                return null;
            if (wrong == null || differences.Count < wrong.Count)
                wrong = differences;
        }
        return wrong == null ? null : $"A killed game came back with {string.Join('\n', wrong.Take(MostDifferences))}";
    }

    private static bool IsSame(string? one, string? other) => one == other || FirstValues.Contains(one) && FirstValues.Contains(other);

    private static void GrowLanterns(UserData player) => player.mainCharacterDatas.ForEach(hero => hero.StaminaKeyData.CurrentKeyNow());

    private static Dictionary<string, string> Describe(string player, string server)
    {
        var values = new Dictionary<string, string>();
        Add("", Json.Parse(player));
        var state = Json.Parse(server)!.AsObject();
        state.Remove("calendar");
        Add("server", state);
        return values;

        void Add(string path, JsonNode? node)
        {
            if (node is JsonObject record)
            {
                foreach (var (key, value) in record)
                    if (!Unsaved.Contains(key) && !NamesOfRecords.Contains(key))
                        Add($"{path}.{key}", value);
            }
            else if (node is JsonArray list)
            {
                foreach (var (index, value) in list.Index())
                    Add($"{path}[{index}]", value);
            }
            else
                values[path] = $"{node}";
        }
    }
}
