using System.Text.Json.Nodes;

namespace Vitrail.Online;

/// <summary>What a server function answered; a function may answer nothing.</summary>
public sealed record ServerReply(JsonNode? Data);
