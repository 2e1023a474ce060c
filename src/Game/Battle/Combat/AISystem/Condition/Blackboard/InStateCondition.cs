/*
 * Compares the agent's clock with the stored end time, so an end of 5 still passes at 5, while 0,
 * never set, fails.
 */
namespace Vitrail.Battle.AI;

/// <summary>Passes while a timed state lasts.</summary>
[AddNodeMenu("Condition/InStateCondition")]
public sealed class InStateCondition : Condition
{
    public string stateName = BlackboardKey.DEFAULT;

    public override string Title => string.IsNullOrEmpty(stateName) ? base.Title : $"In {stateName}";

    public override bool Evaluate(AIAgent agent, float dt) =>
        !string.IsNullOrEmpty(stateName) && agent.EndTimeOf(stateName) is not 0 and var end && agent.LifeTime <= end;
}
