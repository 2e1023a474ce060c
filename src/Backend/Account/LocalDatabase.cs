/*
 * Reads the whole file anew for each call and holds no nodes in memory between calls.
 */
using System.Text.Json.Nodes;

namespace Vitrail.Backend;

/// <summary>The realtime database as one file, keyed by node path.</summary>
public sealed class LocalDatabase : IRealtimeDatabase
{
    private static string FilePath => LocalServices.PathOf("database.json");

    public Task<string?> ReadRawJson(string node) => Deferred.Resolve(() => Read()[node]?.ToJsonString()).AsTask();

    public async Task SetValue(string node, string value)
    {
        await Task.Yield();
        var nodes = Read();
        // Stored as a JSON string, not parsed, so ReadRawJson returns it quoted and escaped.
        nodes[node] = value;
        AtomicFile.Write(FilePath, nodes.ToJsonString());
    }

    private static JsonObject Read() => File.Exists(FilePath) ? Json.ParseSettings(File.ReadAllText(FilePath)) : [];
}
