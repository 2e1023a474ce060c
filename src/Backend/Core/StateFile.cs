using System.Text.Json;
using System.Text.Json.Nodes;

namespace Vitrail.Backend;

/// <summary>
/// What the backend remembers, in "state.json" and a twin. It is captured and written with the player's save, so a killed game
/// loses a claim and its reward together.
/// </summary>
public sealed class StateFile : ISaveCompanion
{
    private const string LostAtKey = "lostAt";

    private static readonly string[] FileNames = ["state.json", "state.twin.json"];

    /// <summary>The records that were used in this run. The others stay in <see cref="Stored"/> as they were read.</summary>
    private readonly Dictionary<string, object> records = [];

    private JsonObject? stored;

    private JsonObject Stored => stored ??= Open();

    /// <summary>When both files were last found damaged, in UTC seconds since 1970; 0 if they never were.</summary>
    public long LostAt => Stored[LostAtKey] is JsonValue value && value.TryGetValue(out long time) ? time : 0;

    /// <summary>Calls with a "userId" do this by themselves.</summary>
    public static void RequestSave() => Service.Get<SaveAndLoadController>()?.Save();

    /// <summary>A family's record for one hero, or without a hero for all; new at first. Changes to it are saved.</summary>
    public T Of<T>(StateSection<T> section, string? userId = null)
        where T : class, new()
    {
        var key = userId == null ? section.Name : $"{section.Name}/{userId}";
        if (!records.TryGetValue(key, out var record))
            records[key] = record = Read<T>(key) ?? new();
        return (T)record;
    }

    /// <summary>Whether the hero was played before the last save.</summary>
    public bool Knows(string userId) => Stored.Any(entry => IsOf(userId, entry.Key));

    public FileCopies? Capture()
    {
        if (stored == null)
            return null;
        StoreRecords();
        return FileCopies.Of(stored.ToJsonString(), Array.ConvertAll(FileNames, LocalServices.RelativePathOf));
    }

    public string CaptureHeroes(IEnumerable<string> userIds)
    {
        StoreRecords();
        return Json.Write(userIds.ToDictionary(userId => userId, userId => Stored.Where(entry => IsOf(userId, entry.Key)).ToDictionary()));
    }

    public void PutBack(string heroes)
    {
        StoreRecords();
        foreach (var (userId, sections) in Json.Read<Dictionary<string, Dictionary<string, JsonNode?>>>(heroes)!)
        {
            foreach (var key in Stored.Select(entry => entry.Key).Where(key => IsOf(userId, key)).ToArray())
            {
                Stored.Remove(key);
                records.Remove(key);
            }
            foreach (var (key, record) in sections)
                Stored[key] = record;
        }
    }

    private static bool IsOf(string userId, string key) => key.EndsWith($"/{userId}", StringComparison.Ordinal);

    private void StoreRecords()
    {
        foreach (var (key, record) in records)
            Stored[key] = Json.Parse(Json.Write(record, record.GetType()));
    }

    private T? Read<T>(string key)
        where T : class
    {
        try
        {
            return Stored[key] is { } node ? ServerRequest.Parse<T>(node.ToJsonString()) : null;
        }
        catch (Exception error) when (error is JsonException or InvalidDataException)
        {
            Log.Error($"The backend's record {key} is damaged and starts anew", error);
            return null;
        }
    }

    /// <summary>A file that is only locked fails the call instead, so that it is not replaced by an empty state.</summary>
    private JsonObject Open()
    {
        var paths = FileNames.Select(LocalServices.PathOf).Where(File.Exists).ToList();
        var found = paths.Select(ReadOrSetAside).FirstOrDefault(state => state != null);
        if (found == null && paths.Count > 0)
            found = new() { [LostAtKey] = Clock.UtcNow.ToUnixTimeSeconds() };
        return found ?? [];
    }

    private static JsonObject? ReadOrSetAside(string path)
    {
        try
        {
            return Json.ParseSettings(File.ReadAllText(path));
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException)
        {
            LocalServices.SetAside(path, error);
            return null;
        }
    }
}
