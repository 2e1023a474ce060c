using System.Text.Json.Nodes;

namespace Vitrail.Online;

/// <summary>The reply of a server function, which may be empty.</summary>
public sealed record ServerReply(JsonNode? Data);
