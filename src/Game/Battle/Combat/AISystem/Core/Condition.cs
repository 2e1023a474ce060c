namespace Vitrail.Battle.AI;

/// <summary>A leaf that tests something; it is never running.</summary>
public abstract class Condition : AINode
{
    public abstract bool Evaluate(AIAgent agent, float dt);

    protected override NodeStatus OnExecute(AIAgent agent, float dt) => SuccessIf(Evaluate(agent, dt));

    protected override NodeStatus StatusOnDisable() => NodeStatus.Success;
}
