/*
 * Draws a duration on entry and adds up dt until it is reached. A duration of 0 succeeds on the
 * first tick; a negative one fails the first test, so time isn't even counted.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Action/Wait")]
public sealed class Wait : Action
{
    /// <summary>Seconds; a negative one never ends.</summary>
    public RandomValue duration = new();

    private float elapsed;

    public override string Title => $"Wait {duration.MinValue}s ~ {duration.MaxValue}s";

    protected override void OnEnter(AIAgent agent)
    {
        duration.GenerateValue();
        elapsed = 0;
    }

    protected override NodeStatus OnExecute(AIAgent agent, float dt) =>
        RunUntil(duration.GetValue() >= 0 && (elapsed += dt) >= duration.GetValue());
}
