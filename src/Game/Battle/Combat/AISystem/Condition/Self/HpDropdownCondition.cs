/*
 * Passes while the combatant's share of health is no higher than a limit drawn on entry.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Condition/HpDropdownCondition")]
public sealed class HpDropdownCondition : Condition
{
    /// <summary>A fraction of the maximum health; reaching it is enough.</summary>
    public RandomValue dropUnderValue = 1;

    public override bool Evaluate(AIAgent agent, float dt)
    {
        var health = agent.Self.GetComponent<HealthComponent>()!;
        // The cast makes this a floating-point division, so 30 of 100 gives 0.3. With a limit of
        // 1, full health passes too.
        return (float)health.Health / health.MaxHealth <= dropUnderValue.GetValue();
    }

    protected override void OnEnter(AIAgent agent) => dropUnderValue.GenerateValue();
}
