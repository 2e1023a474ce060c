namespace Vitrail.Battle.AI;

/// <summary>Fails when the target runs, jumps or dashes in and is inside the box, and then begins a timed state on exit.</summary>
[AddConstraintMenu("TargetNotApproachConstraint")]
public sealed class TargetNotApproachConstraint : AttackRangeConstraint
{
    public string stateName = BlackboardKey.DEFAULT;
    public float stateDuration;

    private Entity? target;

    /// <summary>Kept between runs; false before the first check, so an exit without any check begins the state too.</summary>
    private bool heldLastTime;

    public override void OnRecycle() => heldLastTime = false;

    public override void OnEnter(AIAgent agent, AINode node)
    {
        base.OnEnter(agent, node);
        target = agent.Target;
    }

    public override void OnExit(AIAgent agent, AINode node)
    {
        if (!heldLastTime)
            agent.SetState(stateName, stateDuration);
    }

    protected override bool Evaluate(AIAgent agent, AINode node, float dt)
    {
        if (target == null)
            return false;
        var isApproaching = IsApproachingIn(StateName.RUN) || IsApproachingIn(StateName.JUMP_FALL) || IsApproachingIn(StateName.DASH);
        return heldLastTime = !isApproaching || !_attackRangeInfo.Contains(agent.Self, target, checkInFrontOf: false, VerticalType.All);

        bool IsApproachingIn(string state) =>
            BattleUtils.CheckTargetMove(target, agent.Self, checkIsApproach: true, checkIsRunLeft: false, state);
    }
}
