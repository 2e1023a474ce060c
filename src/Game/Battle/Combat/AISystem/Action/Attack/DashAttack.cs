/*
 * Each tick first drives the dash button and then the attack button, so an attack can be pressed
 * while dash is still held. The dash counter and the two flags carry progress between ticks and
 * are cleared on entry, together with a newly drawn delay and the current target. Without a target
 * the node fails before pressing anything.
 */
namespace Vitrail.Battle.AI;

/// <summary>Dashes ahead, attacks when the target comes into range, and succeeds when the dash attack is over.</summary>
[AddNodeMenu("Action/DashAttack")]
public class DashAttack : Action
{
    private const int DashHeldTicks = 2;

    /// <summary>Seconds before the attack may come.</summary>
    public RandomValue delayAtk = 0.3f;
    public AttackRangeInfo _attackRangeInfo = new();

    private Entity? target;
    private float time;
    private int ticksSinceDash;
    private bool hasPressedAttack;
    private bool hasSeenDashAttack;

    protected bool HasSeenDash => ticksSinceDash > 0;

    /// <summary>Whether the node succeeds as soon as the combatant is idle.</summary>
    protected virtual bool IsDone => hasSeenDashAttack;

    protected override void OnEnter(AIAgent agent)
    {
        _attackRangeInfo.OnEnter(agent);
        delayAtk.GenerateValue();
        target = agent.Target;
        time = ticksSinceDash = 0;
        hasPressedAttack = hasSeenDashAttack = false;
    }

    protected override NodeStatus OnExecute(AIAgent agent, float dt)
    {
        if (target == null)
            return NodeStatus.Failure;
        Dash(agent);
        Attack(agent, dt);
        // Being idle isn't enough by itself, since the combatant may still be idle on the first
        // ticks, before the dash state shows.
        return RunUntil(IsDone && agent.StateName == StateName.IDLE);
    }

    protected override void OnExit(AIAgent agent)
    {
        agent.Input.StopDash();
        agent.Input.StopComboAttack();
    }

    private void Dash(AIAgent agent)
    {
        if (!HasSeenDash)
        {
            agent.AlignMovementWithFacing();
            agent.Input.StartDash();
        }
        // Counting starts on the tick that shows a dash state and goes on whatever the state is
        // later: ticks 1 and 2 keep the button, 3 releases it.
        if ((HasSeenDash || agent.StateName.Contains(StateName.DASH)) && ++ticksSinceDash > DashHeldTicks)
            agent.Input.StopDash();
    }

    private void Attack(AIAgent agent, float dt)
    {
        time += dt;
        if (
            !hasPressedAttack
            && time >= delayAtk.GetValue()
            && _attackRangeInfo.Contains(agent.Self, target, checkInFrontOf: true, VerticalType.Up)
        )
        {
            agent.Input.StartComboAttack();
            hasPressedAttack = true;
        }
        // Latched, because the dash attack state is over by the time the state is idle.
        hasSeenDashAttack |= hasPressedAttack && agent.StateName.Contains(StateName.DASH_ATTACK);
    }
}
