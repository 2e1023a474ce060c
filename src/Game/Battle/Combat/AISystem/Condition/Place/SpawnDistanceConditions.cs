/*
 * Measures how far the combatant is from where it spawned and compares that with a limit drawn on
 * entry. The sealed classes only choose whether nearer or farther passes.
 */
namespace Vitrail.Battle.AI;

/// <summary>Compares the horizontal distance from the spawn position with a limit.</summary>
public abstract class SpawnDistanceCondition(PositionYComparerType comparer) : Condition
{
    public RandomValue distance = new();

    /// <summary>
    /// The absolute value drops the side: with a spawn at 10, positions 7 and 13 both give 3.
    /// Height plays no part.
    /// </summary>
    public override bool Evaluate(AIAgent agent, float dt) =>
        comparer.Holds(MathF.Abs(agent.SpawnPosition.X - agent.Movement.Position.X), distance.GetValue());

    protected override void OnEnter(AIAgent agent) => distance.GenerateValue();
}

[AddNodeMenu("Condition/NearSpawnPosition")]
public sealed class NearSpawnPosition() : SpawnDistanceCondition(PositionYComparerType.Lower);

[AddNodeMenu("Condition/FarAwayFromSpawnCondition")]
public sealed class FarAwayFromSpawnCondition() : SpawnDistanceCondition(PositionYComparerType.Higher);
