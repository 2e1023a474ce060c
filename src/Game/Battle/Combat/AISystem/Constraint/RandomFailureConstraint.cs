namespace Vitrail.Battle.AI;

/// <summary>After a delay, rolls at intervals whether to give up.</summary>
[AddConstraintMenu("RandomFailureConstraint")]
public sealed class RandomFailureConstraint : Constraint
{
    /// <summary>Seconds.</summary>
    public RandomValue delayEnableAfterEnter = new();

    /// <summary>The percentage of rolls that fail; at 0 they all do.</summary>
    public float rate = 100;

    /// <summary>Seconds between two rolls.</summary>
    public float intervalResetRate = 0.02f;

    private float elapsed;
    private float untilNextRoll;

    public override void OnEnter(AIAgent agent, AINode node)
    {
        base.OnEnter(agent, node);
        delayEnableAfterEnter.GenerateValue();
        elapsed = untilNextRoll = 0;
    }

    protected override bool Evaluate(AIAgent agent, AINode node, float dt)
    {
        if ((elapsed += dt) < delayEnableAfterEnter.GetValue() || (untilNextRoll -= dt) > 0)
            return true;
        untilNextRoll = intervalResetRate;
        return BattleUtils.RandomRange(0, 100) > rate && rate != 0;
    }
}
