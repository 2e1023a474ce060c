namespace Vitrail.Battle.AI;

/// <summary>Passes in the run that follows a hit on the combatant.</summary>
[AddNodeMenu("Condition/BehitCondition")]
public sealed class BehitCondition : Condition
{
    private readonly HitFlag hit = new();

    public override bool Evaluate(AIAgent agent, float dt) => hit.Take();

    protected override void OnStart(AIAgent agent) => hit.Start(agent);
}
