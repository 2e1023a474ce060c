/*
 * Pairs a key with a SetCooldownService that does the work for the services naming that key, so
 * they share its settings and its state.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Battle.AI;

public sealed class CooldownPreset : IPreset
{
    [JsonInclude]
    private SetCooldownService cooldownService = new();

    public CooldownPreset() { }

    public CooldownPreset(string key) => Key = key;

    [JsonPropertyName("key")]
    public string Key { get; init; }

    public SetCooldownService GetCooldownService() => cooldownService;

    public void OnAfterDeserialize(BehaviourTree tree) => cooldownService.OnAfterDeserialize(tree);
}
