/*
 * Asks BattleUtils in each tick whether the agent's own combatant accepts movement input, and
 * succeeds once it does. The two flags are passed to that check.
 */
namespace Vitrail.Battle.AI;

/// <summary>Waits until the combatant can take movement input. It never runs its child.</summary>
[AddNodeMenu("Decorator/Until Can Input")]
public sealed class UntilCanInput : Decorator
{
    public bool allowInputWhenComboAttack;
    public bool allowInputWhenDash;

    /// <summary>
    /// Only the first service shapes the title, and the node's own name isn't used.
    /// </summary>
    public override string Title =>
        Services.FirstOrDefault() switch
        {
            SetCooldownService cooldown => cooldown.Title,
            SetStateService state => $"Set State {state.stateName} {state.stateDuration}",
            SetPivotService pivot => $"Set {pivot.Title}",
            _ => "Until Can Input",
        };

    protected override NodeStatus OnExecute(AIAgent agent, float dt) =>
        RunUntil(BattleUtils.IsAvailableInputMove(agent.Self, allowInputWhenComboAttack, allowInputWhenDash));
}
