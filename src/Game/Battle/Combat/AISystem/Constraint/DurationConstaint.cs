/*
 * Holds until the time summed over its evaluations reaches a limit. Each entry draws a new limit
 * and restarts the sum.
 */
namespace Vitrail.Battle.AI;

/// <summary>A time limit. Stored trees spell its name this way.</summary>
[AddConstraintMenu("DurationConstaint")]
public sealed class DurationConstaint : Constraint
{
    /// <summary>Seconds.</summary>
    [EditorLabel("Duration")]
    public RandomValue durationValue = new();

    private float time;

    public override void OnEnter(AIAgent agent, AINode node)
    {
        base.OnEnter(agent, node);
        durationValue.GenerateValue();
        time = 0;
    }

    /// <summary>
    /// The step is added before the comparison: with a limit of 1 and steps of 0.5, the first
    /// evaluation holds and the second fails.
    /// </summary>
    protected override bool Evaluate(AIAgent agent, AINode node, float dt) => (time += dt) < durationValue.GetValue();
}
