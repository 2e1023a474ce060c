namespace Vitrail.Battle;

// From presses to requests on the hero's input.
public sealed partial class UserButtonInputLayout
{
    /// <summary>A pointer turns the hero when it has moved this fraction of the joystick's radius.</summary>
    private const float JoyStickThreshold = 0.1f;

    /// <summary>A gamepad's stick must lean this far to a side.</summary>
    private const float StickDeadZone = 0.25f;

    /// <summary>Seconds for which a tap that comes too early still counts.</summary>
    private const float AttackBufferSeconds = 0.15f,
        SkillBufferSeconds = 0.25f;

    private const float HealIntervalSeconds = 1;

    private bool isLeftButtonHold;
    private bool isRightButtonHold;
    private bool isComboAttackButtonHold;
    private bool isComboAttackButtonClick;
    private bool isDashButtonClick;
    private bool isJumpButtonClick;
    private bool isAttackRequested;
    private float attackBufferLeft;

    /// <summary>Where the pointer last turned the hero; 0 at rest.</summary>
    private float joyStickPrepost;

    /// <summary>The skill button whose press has not been handed on yet.</summary>
    private ButtonSkillView? clickedSkill;

    /// <summary>The skill button whose request waits in the hero's input.</summary>
    private ButtonSkillView? requestedSkill;
    private float skillBufferLeft;
    private double lastTimeClickHealing = double.NegativeInfinity;

    /// <summary>Null outside the finish window.</summary>
    private Action? castFinishMove;

    /// <summary>Forgets the presses that the hero has not acted on.</summary>
    public void ClearFlags()
    {
        isComboAttackButtonHold = isComboAttackButtonClick = isDashButtonClick = isJumpButtonClick = false;
        attackBufferLeft = 0;
        clickedSkill = null;
    }

    /// <summary>From now on the finish, attack, skill and switch buttons cast the finishing move; jump and dash do nothing.</summary>
    /// <param name="head">Of the beaten combatant; the finish button appears over it.</param>
    public void BindFinishMove(Action cast, SceneObject? head)
    {
        ClearFlags();
        castFinishMove = cast;
        if (head == null)
            return;
        wg_finish.Target = head;
        wg_finish.Owner.Active = true;
        ShowFinishButton(false);
    }

    public void UnlistenJoyStick() => JoyStick.Dragged -= OnJoyStickDragged;

    private void ListenInput()
    {
        foreach (var skill in buttonSkillViews)
            skill.ListenOnClick(() => OnActiveSkillClicked(skill));
        foreach (var passive in buttonPassiveSkillViews)
            passive.ListenOnClick(() => clickedSkill = passive);
        btn_heal.ListenOnClick(OnHealClicked);
        btn_pet.ListenOnClick(OnPetClicked);
        btn_finish.ListenOnClick(() => castFinishMove?.Invoke());
        btn_switch.OnCastSuccess += (_, _) => castFinishMove?.Invoke();
        btn_switch.Get<Button>()!.Pressed += _ => remindClickSwitchWeapon.ForceActive(false);
        btn_attack.Button.Pressed += OnAttackPressed;
        btn_jump.Button.Pressed += isDown => OnEvadePressed(isDown, ref isJumpButtonClick);
        btn_dash.Button.Pressed += isDown => OnEvadePressed(isDown, ref isDashButtonClick);
        btn_moveLeft.Pressed += isDown => Hold(ref isLeftButtonHold, isDown);
        btn_moveRight.Pressed += isDown => Hold(ref isRightButtonHold, isDown);
        JoyStick.Dragged += OnJoyStickDragged;
        JoyStick.Finished += () => Steer(0, joyStickPrepost = 0);
    }

    private void OnActiveSkillClicked(ButtonSkillView skill)
    {
        if (castFinishMove != null)
            castFinishMove();
        else
            clickedSkill = skill;
    }

    private void OnHealClicked()
    {
        if (Clock.Time >= lastTimeClickHealing + HealIntervalSeconds)
            clickedSkill = btn_heal;
    }

    private void OnPetClicked()
    {
        clickedSkill = btn_pet;
        HidePetReminder();
    }

    private void OnAttackPressed(bool isDown)
    {
        isComboAttackButtonHold = isDown && castFinishMove == null;
        isComboAttackButtonClick |= isComboAttackButtonHold;
        if (isDown)
            castFinishMove?.Invoke();
    }

    private void OnEvadePressed(bool isDown, ref bool isClicked)
    {
        if (!isDown || castFinishMove != null)
            return;
        isClicked = true;
        // An earlier tap must not turn the evasion into an attack.
        attackBufferLeft = 0;
    }

    /// <summary>A pointer turns the hero as soon as it moves back; a stick that is only eased off must not.</summary>
    private void OnJoyStickDragged(Vector2 position)
    {
        if (JoyStick.IsMovedByKeys)
            Steer(MathF.Abs(position.X) < StickDeadZone ? 0 : position.X, position.X);
        else if (MathF.Abs(position.X - joyStickPrepost) >= JoyStickThreshold)
            Steer(position.X - joyStickPrepost, position.X);
    }

    /// <param name="side">Negative runs left, positive right, 0 stops.</param>
    private void Steer(float side, float knobX)
    {
        joyStickPrepost = knobX;
        Hold(ref isLeftButtonHold, side < 0);
        Hold(ref isRightButtonHold, side > 0);
    }

    private void Hold(ref bool isHeld, bool isDown)
    {
        if (isDown && !isHeld)
            GetPlayer1Input()?.OnJoyStickDirectionJustChanged();
        isHeld = isDown;
    }

    private void HandleInput(float dt)
    {
        if (GetPlayer1Input() is not { } input || entityToControl!.GetComponent<MovementComponent>() is not { } movement)
            return;
        RequestRun(input, movement);
        RequestAttack(input, dt);
        ExpireSkillRequest(input, dt);
        if (RequestDash(input) && RequestJump(input))
            RequestSkill(input);
        ResetClicks();
    }

    private void RequestRun(DefaultUserInput input, MovementComponent movement)
    {
        if (!isLeftButtonHold && !isRightButtonHold)
        {
            input.StopRun();
            // A dash ends at once when the last direction asked for is against the facing, which a hit or a skill may have turned.
            input.SetRunDirection(movement.FacingDirection, isBackward: false);
            return;
        }
        var flip = entityToControl!.GetComponent<StatsComponent>()!.CharacterStats.FindStats(StatsType.InputDirectionFlipFactor);
        var isFlipped = flip is { BakedIntValue: < 0 };
        input.StartRun();
        input.SetRunDirection(isRightButtonHold != isFlipped ? Direction.Right : Direction.Left, isBackward: false);
    }

    private void RequestAttack(DefaultUserInput input, float dt)
    {
        attackBufferLeft = isComboAttackButtonClick ? AttackBufferSeconds : attackBufferLeft - dt;
        // Two taps need a step without input between them, or mashing would count as holding and charge an attack.
        isAttackRequested = isComboAttackButtonClick ? !isAttackRequested : isComboAttackButtonHold || attackBufferLeft > 0;
        isComboAttackButtonClick = false;
        if (isAttackRequested)
            input.StartComboAttack();
    }

    /// <summary>False while the press has to wait; the later presses then wait too.</summary>
    private bool RequestDash(DefaultUserInput input)
    {
        if (!isDashButtonClick)
            return true;
        foreach (var passive in buttonPassiveSkillViews)
            if (passive.CastSkillKeyBoard(input))
                return false;
        if (!BattleUtils.IsAvailableInputMove(entityToControl!, allowInputWhenComboAttack: true, allowInputWhenDash: false))
            return false;
        isDashButtonClick = false;
        input.StartDash();
        return true;
    }

    /// <summary>False while the press has to wait.</summary>
    private bool RequestJump(DefaultUserInput input)
    {
        if (!isJumpButtonClick)
            return true;
        if (!BattleUtils.IsAvailableInputMove(entityToControl!, allowInputWhenComboAttack: true, allowInputWhenDash: true))
            return false;
        isJumpButtonClick = false;
        input.StartJump();
        return true;
    }

    private void RequestSkill(DefaultUserInput input)
    {
        if (clickedSkill?.SkillId is not { } id)
            return;
        (requestedSkill, clickedSkill, skillBufferLeft) = (clickedSkill, null, SkillBufferSeconds);
        input.StartSkill(id);
    }

    /// <summary>
    /// A request lasts while its button is held, and a moment after a tap; it must not fire when a cooldown ends much later.
    /// </summary>
    private void ExpireSkillRequest(DefaultUserInput input, float dt)
    {
        skillBufferLeft -= dt;
        if (requestedSkill is not { IsHeld: false } || skillBufferLeft > 0)
            return;
        if (input.SkillId()?.Category is not (SkillCategory.Swap or SkillCategory.AirSwap or SkillCategory.FinishMove))
            input.StopSkill();
        requestedSkill = null;
    }

    private void ResetValues()
    {
        if (GetPlayer1Input() is not { } input)
            return;
        input.StopComboAttack();
        input.StopRun();
        input.SetBackward(false);
        input.PostWorldUpdate();
        UpdateLinkSkill();
    }

    private void OnSkillCast(object? sender, SkillCastEventArgs cast)
    {
        switch (cast.SkillId.Category)
        {
            case SkillCategory.NormalAttack or SkillCategory.AirAttack or SkillCategory.DashAttack:
                attackBufferLeft = 0;
                break;
            case SkillCategory.Healing:
                OnHealingCast(cast.SkillId);
                break;
            case SkillCategory.PetSummon when PetUtils.GetPetEquipped(MainCharacterData) is { } pet:
                OnSummonPetSignal.Dispatch(pet);
                break;
        }
    }
}
