namespace Vitrail.Battle.AI;

/// <summary>Holds the attack button for a while, which a state machine with a charge attack turns into one.</summary>
[AddNodeMenu("Action/ChargeAttack")]
public sealed class ChargeAttack : Action
{
    /// <summary>Seconds.</summary>
    [EditorLabel("Interrupt Time")]
    public RandomValue releaseTime = new();

    private float time;

    protected override void OnEnter(AIAgent agent)
    {
        releaseTime.GenerateValue();
        time = 0;
    }

    protected override NodeStatus OnExecute(AIAgent agent, float dt)
    {
        if ((time += dt) > releaseTime.GetValue())
            return NodeStatus.Success;
        agent.Input.StartComboAttack();
        return NodeStatus.Running;
    }

    protected override void OnExit(AIAgent agent) => agent.Input.StopComboAttack();
}
