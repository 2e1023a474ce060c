/*
 * Lets tutorials show, hide, tap and disable the battle controls by ButtonName, which ControlOf
 * maps to scene objects. Taps set the same flags as real presses, so HandleInput treats them
 * alike. Names collected in clicksToReset are wiped by ResetClicks at the end of that input phase.
 * OfferTutorials announces the tutorials on entering a dungeon and silences the pet reminders
 * outside the pet lesson.
 */
namespace Vitrail.Battle;

// What tutorials do with the controls.
public sealed partial class UserButtonInputLayout
{
    private static readonly DungeonId PetLesson = new(4, 7, Difficulty.Normal);

    private static readonly TutorialName[] ResultTutorials =
    [
        TutorialName.COMBAT_4_1_WIN,
        TutorialName.COMBAT_4_1_LOSE,
        TutorialName.COMBAT_4_2_WIN,
        TutorialName.COMBAT_4_2_LOSE,
        TutorialName.COMBAT_4_3_WIN,
        TutorialName.COMBAT_4_3_LOSE,
        TutorialName.COMBAT_4_20_LOSE,
        TutorialName.COMBAT_4_4_WIN,
        TutorialName.COMBAT_4_5_WIN,
        TutorialName.COMBAT_4_6_EXIT,
        TutorialName.COMBAT_4_4_LOSE,
        TutorialName.COMBAT_4_5_LOSE,
        TutorialName.COMBAT_4_6_LOSE,
    ];

    /// <summary>
    /// Waits until HandleInput gets through to its end; a step without an input or a movement
    /// component leaves the names here. Duplicates do no harm, as clearing a flag twice changes
    /// nothing.
    /// </summary>
    private readonly List<ButtonName> clicksToReset = [];

    /// <summary>The joystick or a movement button is in use.</summary>
    public bool IsSteered => isLeftButtonHold || isRightButtonHold || JoyStick.Position != Vector2.Zero;

    [Inject]
    private AddTutorialRequestSignal AddTutorialRequestSignal { get; set; }

    [Inject]
    private AddTutorialQueueSignal AddTutorialQueueSignal { get; set; }

    public void ShowButtonForTutorial(ButtonName name)
    {
        var control = ControlOf(name);
        control.Active = true;
        // These are the buttons that IgnoreCollider can disable, so showing one also makes it
        // pressable again.
        if (name is ButtonName.ATTACK or ButtonName.SKILL_1 or ButtonName.SKILL_2)
            control.Get<Button>()!.CanBePressed = true;
        wg_Heal.Active = wg_petSkill.Active = false;
    }

    /// <summary>Taps a button for the next input phase. The joystick and the switch button cannot be tapped.</summary>
    public void ClickButton(ButtonName name)
    {
        // Or-ing keeps a real press that is already pending. The flag is set directly, past
        // OnAttackPressed, so a tap does not cast a bound finishing move.
        isComboAttackButtonClick |= name == ButtonName.ATTACK;
        isJumpButtonClick |= name == ButtonName.JUMP;
        isDashButtonClick |= name == ButtonName.DASH;
        if (name is ButtonName.SKILL_1 or ButtonName.SKILL_2)
            clickedSkill = ControlOf(name).Get<ButtonSkillView>();
        // Limits the tap to one input phase: a jump that cannot start then is dropped. An attack
        // still counts for AttackBufferSeconds, since the buffer is not reset.
        ResetClickButton(name);
    }

    /// <summary>Forgets a press of the button after the next input phase.</summary>
    public void ResetClickButton(ButtonName name) => clicksToReset.Add(name);

    /// <summary>
    /// Only queues the names, so pending presses still reach the next input phase; ClearFlags drops
    /// them at once.
    /// </summary>
    public void ResetAllClickButton()
    {
        foreach (var name in Enum.GetValues<ButtonName>())
            ResetClickButton(name);
    }

    /// <summary>The passive buttons and the finish button stay as they are.</summary>
    public void HideAllButton() => ShowButtons(false);

    /// <summary>The heal and pet buttons stay hidden.</summary>
    public void ShowAllButton()
    {
        ShowButtons(true);
        IgnoreCollider(false);
    }

    public void SetCollider(ButtonName name, bool enabled)
    {
        // Other names throw, whether enabling or disabling.
        if (name != ButtonName.ATTACK)
            throw new NotSupportedException($"Not found button item with name: {name}");
        btn_attack.Button.CanBePressed = enabled;
    }

    public void IgnoreCollider(bool ignore)
    {
        foreach (var name in (ButtonName[])[ButtonName.ATTACK, ButtonName.SKILL_1, ButtonName.SKILL_2])
            ControlOf(name).Get<Button>()!.CanBePressed = !ignore;
    }

    /// <summary>The object that a tutorial shows or points at.</summary>
    public SceneObject ControlOf(ButtonName name) =>
        name switch
        {
            ButtonName.JOYSTICK => wg_joyStick,
            ButtonName.ATTACK => btn_attack.Owner,
            ButtonName.JUMP => btn_jump.Owner,
            ButtonName.DASH => btn_dash.Owner,
            ButtonName.SKILL_1 => buttonSkillViews[0].Owner,
            ButtonName.SKILL_2 => buttonSkillViews[1].Owner,
            _ => wg_switchWeapon,
        };

    private void OfferTutorials()
    {
        // Entering from one of these places skips everything below, so the pet reminders are left
        // as they are too.
        if (
            Driver.enterDungeonFrom
            is EnterDungeonFrom.DungeonSelector
                or EnterDungeonFrom.PvpCharacterSelection
                or EnterDungeonFrom.BossModeSelection
                or EnterDungeonFrom.BloodTowerSelection
        )
            return;
        AddTutorialRequestSignal.Dispatch(TutorialName.FIRST_TUTORIAL, new CircleTutorialShapePoint(this));
        foreach (var name in ResultTutorials)
            AddTutorialQueueSignal.Dispatch(name, _ => { });
        if (DungeonId.Equals(PetLesson))
            return;
        HidePetReminder();
        remindClickAeon?.Enabled = false;
    }

    private void ShowButtons(bool isShown)
    {
        foreach (var name in Enum.GetValues<ButtonName>())
            ControlOf(name).Active = isShown;
        // ControlOf reaches just the first two skill buttons; with three, this covers index 2.
        buttonSkillViews[^1].Owner.Active = isShown;
        // Comes last and ignores isShown, so showing the controls hides these two as well.
        wg_Heal.Active = wg_petSkill.Active = false;
    }

    private void ResetClicks()
    {
        foreach (var name in clicksToReset)
            ResetClick(name);
        clicksToReset.Clear();
    }

    private void ResetClick(ButtonName name)
    {
        // Each flag survives unless the name is its own: JUMP clears the jump flag and leaves the
        // rest. For ATTACK the hold goes too, so a finger still down must press again.
        isComboAttackButtonHold &= name != ButtonName.ATTACK;
        isComboAttackButtonClick &= name != ButtonName.ATTACK;
        isJumpButtonClick &= name != ButtonName.JUMP;
        isDashButtonClick &= name != ButtonName.DASH;
        // Matches the first two skill buttons only; a pending press on a passive, heal or pet
        // button is kept.
        if (clickedSkill?.Owner == ControlOf(name))
            clickedSkill = null;
    }
}
