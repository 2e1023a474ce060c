/*
 * Logs the message at the chosen level and succeeds in the same tick; a level other than Error or
 * Warning is logged as Info, and a null message as empty text.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Battle.AI;

[AddNodeMenu("Action/Debug")]
public sealed class DebugLog : Action
{
    [JsonPropertyName("m_level")]
    public LogLevel Level { get; set; }

    [JsonPropertyName("m_message")]
    public string? Message { get; set; }

    public override string Title => "Debug";

    protected override NodeStatus OnExecute(AIAgent agent, float dt)
    {
        if (Level == LogLevel.Error)
            Log.Error(Message ?? "");
        else if (Level == LogLevel.Warning)
            Log.Warning(Message ?? "");
        else
            Log.Info(Message ?? "");
        return NodeStatus.Success;
    }
}
