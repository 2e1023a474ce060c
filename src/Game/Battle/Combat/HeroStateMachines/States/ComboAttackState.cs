namespace Vitrail.Battle;

/// <summary>
/// One attack of the ground combo. A dash or a skill is pushed above it; in a style without dash attacks the combo may
/// go on when it is resumed after them.
/// </summary>
public sealed class ComboAttackState(
    StateContext context,
    string name,
    string nextState,
    EquippedSkill attack,
    DashState dashState,
    ChargeAttackState? chargeAttackState
) : AttackState(context, name, attack), SkillDecorator.SkillInputListener
{
    /// <summary>Seconds that the combo waits for an attack after a dash that the player reversed.</summary>
    private const float RechainingDuration = 0.1f;

    private bool isResumed;
    private bool isWaitingToRechain;
    private bool isChainingTime;
    private bool isRunInputRecognized;
    private bool isTurnRecognized;

    /// <summary>The attack input has been held since the state was entered.</summary>
    private bool isCharging;

    /// <summary>The attack was cut off before its first step, so a resumed combo repeats it. Survives the exit.</summary>
    private bool isRecastable;

    private bool IsRechainingEnable => !dashState.DashAttackEnable;

    public override void Enter(bool isGoingBack, string previousState)
    {
        isCharging = true;
        isWaitingToRechain = isChainingTime = isRunInputRecognized = isTurnRecognized = false;
        isResumed = isGoingBack;
        if (!isGoingBack)
            CastAttack();
        else if (previousState is not (StateName.DASH or StateName.SKILL))
            Context.Machine.GoBackToPreviousState();
    }

    public override void Execute(float dt, StateMachine stateMachine)
    {
        Elapsed += dt;
        ReadMovementInput();
        ReadAttackInput();
        SteerIfMoveable();
        if (IsAttackInputRecognized && isChainingTime)
            Chain(stateMachine);
        else if (IsJumpInputRecognized)
            Jump(stateMachine);
        else if (IsDashInputRecognized)
            Dash(stateMachine);
        else if (isResumed)
            WaitToRechain(stateMachine);
        else if (isCharging && chargeAttackState != null && chargeAttackState.AcceptsAttackAt(Elapsed))
            stateMachine.ReplaceCurrentStateBy(chargeAttackState.Name);
        else if (IsAttackOver)
            stateMachine.GoBackToPreviousState();
    }

    public void OnSkillInputRecognized()
    {
        if (IsRechainingEnable)
            isRecastable = Elapsed == 0;
    }

    private void ReadMovementInput()
    {
        isRunInputRecognized |= UserInput.IsInputRun();
        isTurnRecognized |= isRunInputRecognized && UserInput.IsInputRunInOppositeDirection();
        IsJumpInputRecognized |= UserInput.IsInputJump();
        IsDashInputRecognized |= UserInput.IsInputDash();
    }

    private void ReadAttackInput()
    {
        var isPressed = UserInput.IsInputAttack();
        isCharging &= isPressed;
        var isAccepted = isPressed && IsInputWindowOpen && !(isCharging && chargeAttackState != null);
        var isRechaining = isResumed && IsRechainingEnable;
        IsAttackInputRecognized |= isAccepted || isRechaining && isPressed;
        isChainingTime = isAccepted && isChainingTime || IsChainWindowOpen || isRechaining;
    }

    private void Chain(StateMachine stateMachine)
    {
        if (isTurnRecognized)
            Hero.FaceOppositeDirection();
        var next = isRecastable && isResumed ? Name : nextState;
        isRecastable = false;
        stateMachine.ReplaceCurrentStateBy(next);
    }

    private void Jump(StateMachine stateMachine)
    {
        TurnAndInterrupt();
        stateMachine.ChangeStateWithHistory(StateName.JUMP_FALL);
    }

    private void Dash(StateMachine stateMachine)
    {
        isRecastable = false;
        UserInput.OnDashInputConsumed();
        TurnAndInterrupt();
        stateMachine.ChangeStateWithHistory(StateName.DASH);
    }

    private void WaitToRechain(StateMachine stateMachine)
    {
        if (!IsRechainingEnable || !dashState.IsLeftDueToInputInOppositeDirection || Elapsed > RechainingDuration)
        {
            stateMachine.GoBackToPreviousState();
            return;
        }
        if (isWaitingToRechain)
            return;
        isWaitingToRechain = true;
        DLog.Log("Waiting for chaining (after resuming from Dash/Skill)");
        // The idle clip fades in at once after the run clip, but would wait for the end of the dash clip.
        Animation.PlayRun();
        Animation.PlayIdle();
    }
}
