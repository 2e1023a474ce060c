/*
 * Turns the on-screen buttons into calls on the hero's input. Drive has to run before Poll,
 * because it stores the input that Poll uses. Jump, dash, skills and attack act inside their press
 * events, while the direction buttons only set two flags, which Poll turns into running or
 * stopping.
 */
namespace Vitrail.Battle;

/// <summary>Passes the sandbox's buttons to the hero's input as they are, without the battle screen's rules.</summary>
public sealed class SandboxControls : Component
{
    [Child]
    private readonly Button LeftDpadHitbox;

    [Child]
    private readonly Button RightDpadHitbox;

    [Child]
    private readonly Button JumpButtonHitbox;

    [Child]
    private readonly Button DashButtonHitbox;

    [Child]
    private readonly Button ComboAttackButtonHitbox;

    [Child]
    private readonly List<Button> skills;

    private DefaultUserInput input;
    private bool isLeftButtonHold;
    private bool isRightButtonHold;

    /// <summary>
    /// Call it once per hero: a second call would add a second set of handlers, and one press would
    /// then act twice.
    /// </summary>
    public void Drive(DefaultUserInput heroInput, EquippedSkills loadout)
    {
        input = heroInput;
        LeftDpadHitbox.Pressed += isDown => isLeftButtonHold = isDown;
        RightDpadHitbox.Pressed += isDown => isRightButtonHold = isDown;
        ComboAttackButtonHitbox.Pressed += OnAttack;
        OnPress(JumpButtonHitbox, input.StartJump);
        OnPress(DashButtonHitbox, input.StartDash);
        // Zip stops at the shorter list, so with three buttons and two active skills the third
        // button gets no handler.
        foreach (var (button, skill) in skills.Zip(loadout.Actives.Where(skill => skill.SkillId.Category == SkillCategory.Skill)))
            OnPress(button, () => input.StartSkill(skill.SkillId));
    }

    public void Poll()
    {
        // Equal flags mean neither or both directions are held; opposite directions cancel out and
        // the hero stops.
        if (isLeftButtonHold == isRightButtonHold)
        {
            input.StopRun();
            return;
        }
        input.SetRunDirection(isLeftButtonHold ? Direction.Left : Direction.Right, isBackward: false);
        input.StartRun();
    }

    private static void OnPress(Button button, Action action) =>
        button.Pressed += isDown =>
        {
            if (isDown)
                action();
        };

    private void OnAttack(bool isDown)
    {
        if (isDown)
        {
            input.OnAttackButtonPressed();
            input.StartComboAttack();
            return;
        }
        input.OnAttackButtonReleased();
        input.StopComboAttack();
    }
}
