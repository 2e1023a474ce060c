namespace Vitrail.Battle;

/// <summary>One attack of the air combo, above "JumpFall" or "Fall" in the history.</summary>
/// <param name="nextState">Null when the chain ends here.</param>
public sealed class JumpAttack1State(StateContext context, string name, string? nextState, EquippedSkill attack)
    : AttackState(context, name, attack)
{
    /// <summary>A landing within so many steps does not cut the attack short.</summary>
    private const int StepsIgnoringLanding = 8;

    private int elapsedFrames;
    private bool isFallEnd;

    /// <summary>Starting the chain over takes a charge; going on within it does not.</summary>
    private bool CanChain => nextState != null && (!nextState.StartsWith(StateName.JUMP_ATTACK + "1") || Hero.HasEnoughJumpAttackCharge());

    public override void Enter(bool isGoingBack, string previousState)
    {
        elapsedFrames = 0;
        isFallEnd = false;
        if (isGoingBack)
            return;
        Movement.FallEndHandler += OnFallEnd;
        CastAttack();
        Hero.SetLastUsedAirAttack(SkillId);
    }

    public override void Execute(float dt, StateMachine stateMachine)
    {
        Elapsed += dt;
        elapsedFrames++;
        // Unlike on the ground, a press is forgotten when the input window closes.
        IsAttackInputRecognized = (IsAttackInputRecognized || UserInput.IsInputAttack()) && IsInputWindowOpen;
        IsDashInputRecognized |= UserInput.IsInputDash();
        if (Skill == null)
            stateMachine.GoBackToPreviousState();
        else if (IsAttackInputRecognized && IsChainWindowOpen && CanChain)
            Chain(stateMachine);
        else if (IsDashInputRecognized && (Hero.HasEnoughAirDashCharge() || !Movement.IsInTheAir()))
            Dash(stateMachine);
        else
            Continue(stateMachine);
    }

    public override void Exit()
    {
        Movement.FallEndHandler -= OnFallEnd;
        base.Exit();
    }

    private void Chain(StateMachine stateMachine)
    {
        if (UserInput.IsInputRun())
            FaceRunDirection();
        stateMachine.ReplaceCurrentStateBy(nextState!);
    }

    private void Dash(StateMachine stateMachine)
    {
        UserInput.OnDashInputConsumed();
        TurnAndInterrupt();
        stateMachine.ReplaceCurrentStateBy(StateName.DASH);
    }

    private void Continue(StateMachine stateMachine)
    {
        SteerIfMoveable();
        if (UserInput.IsInputJump() && Hero.HasEnoughJumpCharge())
        {
            TurnAndInterrupt();
            stateMachine.ReplaceCurrentStateBy(StateName.JUMP_FALL);
        }
        else if (IsAttackOver || isFallEnd)
        {
            stateMachine.GoBackToPreviousState();
        }
    }

    private void OnFallEnd(object? sender, FallEndEventArgs args) => isFallEnd |= elapsedFrames > StepsIgnoringLanding;
}
