using System.Text.Json.Serialization;

namespace Vitrail.Battle.AI;

/// <summary>A range, both ends included, and the value last drawn from it with the battle's generator.</summary>
[WritableMembersOnly]
public sealed class RandomValue
{
    private float? value;

    public RandomValue() { }

    public RandomValue(float min, float max) => (MinValue, MaxValue) = (min, max);

    [JsonPropertyName("minValue")]
    public float MinValue { get; init; }

    [JsonPropertyName("maxValue")]
    public float MaxValue { get; init; } = 1;

    public static implicit operator RandomValue(float value) => new(value, value);

    public float GenerateValue() => (value = BattleUtils.RandomRange(MinValue, MaxValue)).Value;

    /// <summary>Draws only if nothing was drawn yet.</summary>
    public float GetValue() => value ?? GenerateValue();

    public bool Contains(float number) => number >= MinValue && number <= MaxValue;
}
