/*
 * Pairs a key with a RateCondition, which is saved with the preset and receives the tree when the
 * preset does.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Battle.AI;

public sealed class RatePreset : IPreset
{
    /// <summary>
    /// The attribute is needed because the serializer skips private fields.
    /// </summary>
    [JsonInclude]
    private RateCondition rateCondition = new();

    public RatePreset() { }

    public RatePreset(string key) => Key = key;

    [JsonPropertyName("key")]
    public string Key { get; init; }

    public RateCondition GetRateCondition() => rateCondition;

    public void OnAfterDeserialize(BehaviourTree tree) => rateCondition.OnAfterDeserialize(tree);
}
