/*
 * Applies the state switches of StateNameCondition to the agent's target, with dash and air
 * attacks recognised up to MaxStyle, and adds a switch for idling.
 */
namespace Vitrail.Battle.AI;

[AddNodeMenu("Condition/TargetInStateCondition")]
public sealed class TargetInStateCondition() : StateNameCondition(MaxStyle)
{
    public bool checkInIdle;

    protected override Entity? Observe(AIAgent agent) => agent.Target;

    protected override void OnStart(AIAgent agent)
    {
        base.OnStart(agent);
        // The base class adds only the numbered dash attacks; this makes the same switch match the
        // bare state name too.
        Add(checkInDashAttack, StateName.DASH_ATTACK, isMoving: true);
        Add(checkInIdle, StateName.IDLE, isMoving: false);
    }
}
