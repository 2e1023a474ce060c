using System.Text.Json.Nodes;

namespace Vitrail.Online;

/// <summary>The reply of a server function, which may be empty.</summary>
public sealed record ServerReply(JsonNode? Data)
{
    /// <summary>The server's clock when it answered, in UTC seconds since 1970; null if it doesn't tell.</summary>
    public long? Time { get; init; }
}
