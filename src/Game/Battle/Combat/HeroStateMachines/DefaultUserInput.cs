/*
 * Records controller actions as flags that can be polled until they are consumed, stopped or
 * expired. The Start methods raise a flag only while input is enabled, and the On...Consumed
 * methods lower it once it has been acted on. Update must receive the elapsed seconds to age jumps
 * and dashes; attacks, skills and runs do not expire. PostWorldUpdate belongs after the readers of
 * a frame, because it ends the just-pressed state.
 */
namespace Vitrail.Battle;

/// <summary>
/// Buffers a controller's input until a state consumes it. A jump or a dash pressed a moment too early still counts for a while.
/// </summary>
/// <param name="inputJumpLifetime">Seconds for which a jump is remembered.</param>
/// <param name="inputDashLifetime">The same for a dash.</param>
public sealed class DefaultUserInput(
    MovementComponent movementComponent,
    float inputJumpLifetime,
    float inputDashLifetime,
    Direction runDirection
) : UserInput
{
    private bool isInputSkill;
    private bool isInputRun;
    private bool isInputDash;
    private bool isInputJump;
    private bool isInputAttack;
    private bool isBackWard;
    private float inputJumpElapsed;
    private float inputDashElapsed;
    private SkillId? skillId;
    private Direction runDirection = runDirection;
    private bool enableInput = true;
    private int attackButtonPressCounter;

    /// <summary>The press count at the last press; later frames use it to detect that the press is old.</summary>
    private int recognizedAttackButtonPressCounter;
    private bool isJoyStickDirectionJustChanged;
    private bool disableInputIgnoreMove;

    public bool EnableInput
    {
        get => enableInput;
        set
        {
            enableInput = value;
            // Enabling input is what lifts DisableInputIgnoreMove; disabling it leaves that flag
            // as it was.
            if (value)
                disableInputIgnoreMove = false;
        }
    }

    public bool EnableLog { get; set; }

    /// <summary>
    /// Guards dash, jump, attack and skill. StartRun and SetRunDirection check enableInput alone,
    /// so movement still works after DisableInputIgnoreMove.
    /// </summary>
    private bool TakesActions => enableInput && !disableInputIgnoreMove;

    public bool IsInputRun() => isInputRun;

    public bool IsInputDash() => isInputDash;

    public bool IsInputJump() => isInputJump;

    public bool IsInputAttack() => isInputAttack;

    public bool IsInputSkill() => isInputSkill;

    public SkillId? SkillId() => skillId;

    public bool IsInputRunInOppositeDirection() => runDirection != movementComponent.FacingDirection;

    public Direction RunDirection() => runDirection;

    public bool IsBackward() => isBackWard;

    /// <summary>
    /// A first press sets both counters to 1, which gives true; PostWorldUpdate leaves 1 and 0,
    /// which gives false. Without the test for at least 1, two counters at 0 would pass as a press.
    /// </summary>
    public bool IsAttackJustPressed() => attackButtonPressCounter >= 1 && attackButtonPressCounter == recognizedAttackButtonPressCounter;

    public bool IsJoyStickDirectionJustChanged() => isJoyStickDirectionJustChanged;

    public void DisableInputIgnoreMove() => disableInputIgnoreMove = true;

    public void OnSkillCastingRequestConsumed() => StopSkill();

    /// <summary>
    /// The elapsed time can stay, since StartDash resets it.
    /// </summary>
    public void OnDashInputConsumed() => isInputDash = false;

    public void OnJumpInputConsumed()
    {
        isInputJump = false;
        inputJumpElapsed = 0;
    }

    public void ReleaseAllInput()
    {
        isInputSkill = isInputDash = isInputJump = isInputAttack = isBackWard = false;
        StopRun();
    }

    public void StartRun()
    {
        if (enableInput)
            isInputRun = true;
    }

    public void StopRun()
    {
        // After DisableInputIgnoreMove a run under way goes on, even through ReleaseAllInput.
        if (!disableInputIgnoreMove)
            isInputRun = false;
    }

    public void SetRunDirection(Direction direction, bool isBackward)
    {
        if (!enableInput)
            return;
        runDirection = direction;
        isBackWard = isBackward;
    }

    public void SetBackward(bool enable) => isBackWard = enable;

    public void StartDash()
    {
        if (!TakesActions)
            return;
        isInputDash = true;
        // Pressing again before the dash expires gives it the full lifetime anew.
        inputDashElapsed = 0;
    }

    public void StopDash() => isInputDash = false;

    public void StartJump()
    {
        if (!TakesActions)
            return;
        isInputJump = true;
        inputJumpElapsed = 0;
    }

    /// <summary>Releasing has no effect: a jump is either consumed or expires.</summary>
    public void StopJump() { }

    public void StartComboAttack()
    {
        if (TakesActions)
            isInputAttack = true;
    }

    public void StopComboAttack() => isInputAttack = false;

    public void StartSkill(SkillId skill)
    {
        // Checked before the guard, so a null skill throws even while input is disabled.
        if (skill == null)
            throw new ArgumentNullException(nameof(skill), "Null skill id");
        if (!TakesActions)
            return;
        // Replaces a skill that is still waiting; only the latest is kept.
        skillId = skill;
        isInputSkill = true;
    }

    public void StopSkill()
    {
        skillId = null;
        isInputSkill = false;
    }

    /// <summary>
    /// Works while input is disabled too, so presses and releases stay paired.
    /// </summary>
    public void OnAttackButtonPressed() => recognizedAttackButtonPressCounter = ++attackButtonPressCounter;

    public void OnAttackButtonReleased()
    {
        attackButtonPressCounter = Math.Max(0, attackButtonPressCounter - 1);
        // With two presses held, one release leaves 1 and 0, so the press still held does not
        // count as new.
        recognizedAttackButtonPressCounter = 0;
    }

    public void OnJoyStickDirectionJustChanged() => isJoyStickDirectionJustChanged = true;

    /// <summary>Expires a jump or dash that was not consumed in time.</summary>
    public void Update(float dt)
    {
        Age(ref isInputJump, ref inputJumpElapsed, inputJumpLifetime, dt);
        Age(ref isInputDash, ref inputDashElapsed, inputDashLifetime, dt);
    }

    /// <summary>Ends the frame and clears the just-pressed flags.</summary>
    public void PostWorldUpdate()
    {
        // One step down is enough to break the equality that IsAttackJustPressed tests.
        recognizedAttackButtonPressCounter = Math.Max(0, recognizedAttackButtonPressCounter - 1);
        isJoyStickDirectionJustChanged = false;
    }

    private static void Age(ref bool isInput, ref float elapsed, float lifetime, float dt)
    {
        if (!isInput)
            return;
        elapsed += dt;
        // With a lifetime of 0.5 and steps of 0.25, the input survives the first update and ends
        // on the second. A lifetime of 0 ends it on the first.
        if (elapsed < lifetime)
            return;
        isInput = false;
        elapsed = 0;
    }
}
