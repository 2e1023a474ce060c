/*
 * Services that read an integer from the agent's blackboard, change it and write it back under the
 * same key. PhasedService picks the moment and calls Apply, and the subclasses supply only the
 * arithmetic.
 */
namespace Vitrail.Battle.AI;

/// <summary>Changes an integer on the agent's blackboard.</summary>
public abstract class CounterService : PhasedService
{
    public string key = BlackboardKey.DEFAULT;
    public int value = 1;

    public void SetValue(AIAgent agent) => agent.AiBlackboard.SetValue(Change(agent.AiBlackboard.GetValue<int>(key)), key);

    protected sealed override void Apply(AIAgent agent) => SetValue(agent);

    protected abstract int Change(int counter);
}

[AddServiceMenu("SetValueIntService")]
public sealed class SetValueIntService : CounterService
{
    /// <summary>
    /// The old number is ignored.
    /// </summary>
    protected override int Change(int counter) => value;
}

[AddServiceMenu("IncreaseValueIntService")]
public sealed class IncreaseValueIntService : CounterService
{
    protected override int Change(int counter) => counter + value;
}

[AddServiceMenu("DecreaseValueIntService")]
public sealed class DecreaseValueIntService : CounterService
{
    /// <summary>
    /// There is no floor: 0 less a value of 1 gives -1.
    /// </summary>
    protected override int Change(int counter) => counter - value;
}
