namespace Vitrail.Battle.AI;

/// <summary>Reacts while the target's state machine is in one state.</summary>
public abstract class TargetMoveService(string targetState) : SetStateWhenService
{
    /// <summary>The target must also be moving towards the combatant.</summary>
    public bool isCheckApproach = true;

    protected override bool HasHappened(AIAgent agent) =>
        BattleUtils.CheckTargetMove(agent.Target, agent.Self, isCheckApproach, checkIsRunLeft: false, targetState);
}

[AddServiceMenu("SetStateWhenTargetDash")]
public sealed class SetStateWhenTargetDash() : TargetMoveService(StateName.DASH);

[AddServiceMenu("SetStateWhenTargetJump")]
public sealed class SetStateWhenTargetJump() : TargetMoveService(StateName.JUMP_FALL);

[AddServiceMenu("SetStateWhenTargetRun")]
public sealed class SetStateWhenTargetRun() : TargetMoveService(StateName.RUN);
