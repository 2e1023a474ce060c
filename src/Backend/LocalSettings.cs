using System.Text.Json;
using System.Text.Json.Nodes;

namespace Vitrail.Backend;

/// <summary>Reads the file "settings.json", an object of keys and values, when there is one.</summary>
public sealed class LocalSettings : IRemoteSettings
{
    private JsonObject values = [];

    public Promise Fetch() => Deferred.Resolve(() => values = Read());

    public string? Find(string key) => values[key]?.ToString();

    private static JsonObject Read()
    {
        var path = LocalServices.PathOf("settings.json");
        try
        {
            return File.Exists(path) ? Json.ParseSettings(File.ReadAllText(path)) : [];
        }
        catch (JsonException error)
        {
            throw new InvalidDataException($"{path} can't be read", error);
        }
    }
}
