namespace Vitrail.Battle.AI;

/// <summary>The chance that replaces a <see cref="RateCondition"/>'s own while a timed state lasts.</summary>
public sealed class RateInState
{
    public string stateName = BlackboardKey.DEFAULT;
    public float rate = 1;

    [PropertyInfluency(nameof(rate))]
    public AggressiveConfig aggressiveConfig = new();

    public bool IsAvailable(AIAgent agent) => agent.LifeTime <= agent.EndTimeOf(stateName);

    public float GetRate(AINode node) => rate + aggressiveConfig.GetInfluencyValue(node.GetAggressiveValue());
}
