/*
 * Picks a forward, backward or air dash on entry and casts it, then checks in each step for the
 * end of the dash, a jump, a ground attack, a reversed run and an air attack, in that order. A
 * jump replaces this state, while the end and a reversal go back to the one beneath. A
 * ComboAttackState that is resumed reads the two public properties here to decide whether its
 * chain may go on.
 */
namespace Vitrail.Battle;

/// <summary>Casts a dash skill, and lets a jump, an attack or a reversed run cut it short.</summary>
public sealed class DashState(StateContext context, EquippedSkill? forwardDash, EquippedSkill? airDash, EquippedSkill? backwardDash)
    : HeroState(context, StateName.DASH)
{
    private Skill? dashSkill;
    private bool isForwardDash;
    private bool isEnterFromCombo;
    private bool isJumpFallAnimationPlayed;
    private float elapsed;

    /// <summary>Seconds after which a dash in the air blends into the fall.</summary>
    private float blendStart;

    /// <summary>The current style has a dash attack.</summary>
    public bool DashAttackEnable => Context.EquippedSkills.GetDashAtksByStyle().ContainsKey(Hero.ShowCurrentComboStyle());

    /// <summary>Keeps its value until the next dash, for the combo state that is returned to.</summary>
    public bool IsLeftDueToInputInOppositeDirection { get; private set; }

    public override void Enter(bool isGoingBack, string previousState)
    {
        IsLeftDueToInputInOppositeDirection = isJumpFallAnimationPlayed = false;
        // Going back into the dash does not count as coming from a combo, so an attack then starts
        // a new one.
        isEnterFromCombo = !isGoingBack && previousState.Contains(StateName.COMBO_ATTACK);
        elapsed = 0;
        dashSkill = null;
        // Without a fitting dash the skill stays null, and the first step goes back.
        if (ChooseDash(previousState) is not { } dash)
            return;
        // A backward request that fell back on the forward dash counts as forward, which rules out
        // the backward dash attack.
        isForwardDash = dash == forwardDash;
        if (dash == airDash)
            Hero.ConsumeAirDashCharge();
        else if (!Movement.IsInTheAir())
            // No landing follows a jump that this dash cuts off before its take-off.
            Hero.RefillAirCharges();
        dashSkill = Context.Cast(dash.SkillId);
        var blendTime = (FindEvent(dash, ActionType.Dash)?.action as DashAction)?.blendTime ?? 0;
        // With 0.5 s of channeling and a blend of 0.1 s, the fall clip may start after 0.4 s.
        // Without a dash action the blend is 0, so it waits for the whole channeling.
        blendStart = dash.SkillConfig.ChannelingDuration() - blendTime;
    }

    public override void Execute(float dt, StateMachine stateMachine)
    {
        elapsed += dt;
        if (dashSkill is not { } dash)
        {
            stateMachine.GoBackToPreviousState();
            return;
        }
        BlendIntoFall();
        if (dash.IsStateBindingFinish)
        {
            if (UserInput.IsInputRun())
                Character.InterruptSkill(dash);
            stateMachine.GoBackToPreviousState();
        }
        else if (UserInput.IsInputJump() && Hero.HasEnoughJumpCharge())
        {
            stateMachine.ReplaceCurrentStateBy(StateName.JUMP_FALL);
            InterruptIfChanneling(dash);
        }
        else if (UserInput.IsInputAttack() && Character.IsOnGround)
        {
            InterruptIfChanneling(dash);
            AttackOnGround(stateMachine);
        }
        else if (UserInput.IsInputRunInOppositeDirection())
        {
            // The flag has to be set before going back, since the resumed combo waits for another
            // attack only if it finds it true.
            TurnAround();
            stateMachine.GoBackToPreviousState();
            InterruptIfChanneling(dash);
        }
        else if (Movement.IsInTheAir() && IsAirAttackRequested())
        {
            stateMachine.ReplaceCurrentStateBy(FirstAttack(StateName.JUMP_ATTACK));
            InterruptIfChanneling(dash);
        }
    }

    private EquippedSkill? ChooseDash(string previousState)
    {
        // The air dash needs both an air state before it and a character off the ground. If none
        // is equipped the result is null, with no fallback to a ground dash.
        var isFromAir = previousState is StateName.JUMP_FALL or StateName.FALL || previousState.StartsWith(StateName.JUMP_ATTACK);
        if (isFromAir && !Character.IsOnGround)
            return airDash;
        return UserInput.IsBackward() ? backwardDash ?? forwardDash : forwardDash;
    }

    private void BlendIntoFall()
    {
        if (isJumpFallAnimationPlayed || elapsed <= blendStart || !Movement.IsInTheAir())
            return;
        isJumpFallAnimationPlayed = true;
        Animation.PlayJumpFall();
    }

    private void AttackOnGround(StateMachine stateMachine)
    {
        if (!isForwardDash && Context.EquippedSkills.IsBackwardDashAtkEquipped())
            stateMachine.ReplaceCurrentStateBy(StateName.BACKWARD_DASH_ATTACK_1);
        else if (DashAttackEnable)
            stateMachine.ReplaceCurrentStateBy(FirstAttack(StateName.DASH_ATTACK));
        else if (isEnterFromCombo)
            stateMachine.GoBackToPreviousState();
        else
            stateMachine.ReplaceCurrentStateBy(FirstAttack(StateName.COMBO_ATTACK));
    }

    private void TurnAround()
    {
        IsLeftDueToInputInOppositeDirection = true;
        if (Character.FacingDirection == Direction.Right)
            Character.SetFacingDirectionToLeft();
        else
            Character.SetFacingDirectionToRight();
    }
}
