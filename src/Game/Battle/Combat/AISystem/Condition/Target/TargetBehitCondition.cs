/*
 * Stretches a hit on the target over more than one evaluation. HitFlag reports the hit, the
 * counter carries it on, and OnRecycle clears the counter so that a reused node doesn't start with
 * an old hit.
 */
namespace Vitrail.Battle.AI;

/// <summary>Passes in the two runs that follow a hit on the target.</summary>
[AddNodeMenu("Condition/TargetBehitCondition")]
public sealed class TargetBehitCondition : Condition
{
    private const int RunsAfterHit = 2;

    private readonly HitFlag hit = new(Target.Opponent);
    private int runsLeft;

    public override void OnRecycle()
    {
        base.OnRecycle();
        runsLeft = 0;
    }

    public override bool Evaluate(AIAgent agent, float dt)
    {
        // A hit gives 2, the next run without one gives 1, and the one after gives 0 and fails.
        // Another hit in between starts again at 2.
        runsLeft = hit.Take() ? RunsAfterHit : Math.Max(0, runsLeft - 1);
        return runsLeft > 0;
    }

    protected override void OnStart(AIAgent agent) => hit.Start(agent);
}
