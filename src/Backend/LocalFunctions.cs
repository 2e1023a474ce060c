using System.Text.Json.Nodes;
using Vitrail.Engine;
using Vitrail.Online;

namespace Vitrail.Backend;

/// <summary>Answers the game's server calls on the player's own machine.</summary>
public sealed class LocalFunctions : IServerFunctions
{
    private readonly Dictionary<string, Func<Dictionary<string, object?>, JsonNode?>> functions = new()
    {
        ["getCurrentTimestamp"] = _ => Clock.UtcNow.ToUnixTimeSeconds(),
    };

    public string ProjectId => "local";

    public bool IsReachable { get; init; } = true;

    public async Task<ServerReply?> Call(string name, Dictionary<string, object?> parameters)
    {
        await Task.Yield();
        if (!functions.TryGetValue(name, out var function))
            throw new InvalidOperationException($"The server has no function {name}");
        return new(function(parameters));
    }
}
