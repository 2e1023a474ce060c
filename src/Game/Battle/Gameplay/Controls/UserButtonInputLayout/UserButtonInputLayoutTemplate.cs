/*
 * Builds the scene objects of the battle controls: movement in the left corner, actions in the
 * right one, and the finishing move apart from both. The object names are a contract with
 * UserButtonInputLayout, whose child fields are looked up by them, so a rename has to be made on
 * both sides. Places and sizes come from ControlPlaces, which the preset template uses too. Skill
 * buttons are made in two steps: Action gives a button with its key, and Skill wraps it with
 * ButtonSkillViewTemplate.
 */
namespace Vitrail.Battle;

[Template(AssetPaths.USER_BUTTON_INPUT_LAYOUT)]
internal sealed class UserButtonInputLayoutTemplate : ITemplate
{
    /// <summary>
    /// Shared by the drag limit and the reach of the keys, so that a held key pushes the stick as
    /// far as a finger can.
    /// </summary>
    private const int StickRadius = 26;

    public SceneObject Build(string path) =>
        Kit.Group(nameof(UserButtonInputLayout))
            .Fill()
            .With(new Panel { AcceptsFocus = false })
            .With(new UserButtonInputLayout())
            .With(
                Corner("left", Pivot.BottomLeft).With(Movement()),
                Corner("right", Pivot.BottomRight).With(Actions()),
                FinishMove().Hidden()
            );

    /// <summary>A screen of the least size in a corner of the real one, so that the places of the preset hold at any shape.</summary>
    private static SceneObject Corner(string name, Pivot corner) => Kit.Group(name, Interface.MinWidth, Interface.MinHeight).Dock(corner);

    /// <summary>
    /// Keys and fingers both end up at the joystick: KeyStick turns the four direction keys into
    /// its movement, and the two buttons at 84 to either side only stand for those keys.
    /// </summary>
    private static SceneObject Movement() =>
        Kit.Group("wg_joyStick")
            .At(ControlPlaces.JoystickGroup)
            .With(
                MoveButton("btn_moveLeft", "arrow-left", GameControls.Left).At(-84, 0),
                MoveButton("btn_moveRight", "arrow-right", GameControls.Right).At(84, 0),
                Kit.Stick(nameof(JoyStick))
                    .With(new PressArea { DragThreshold = 0 })
                    .With(new JoyStick { ClampRadius = StickRadius })
                    .With(
                        new KeyStick
                        {
                            Left = GameControls.Left,
                            Right = GameControls.Right,
                            Up = GameControls.Up,
                            Down = GameControls.Down,
                            Reach = StickRadius,
                        }
                    )
            );

    /// <summary>For the mouse. It only names its key, which drags the joystick.</summary>
    private static SceneObject MoveButton(string name, string icon, string control) =>
        Kit.HintedButton(name, icon, control, Tone.Dark, 56).ForPointers();

    /// <summary>
    /// Jump answers to two controls, its own and Up. The skill buttons count from 1 while the index
    /// starts at 0, so index 0 becomes btn_skill1. The scale of wg_switchWeapon divides by 72f
    /// because a division by the integer 72 would cut every SmallSize below 72 down to 0.
    /// </summary>
    private static SceneObject Actions() =>
        Kit.Group("wg_input", 300, 300)
            .At(ControlPlaces.InputGroup)
            .With(
                Action("btn_attack", "sword", GameControls.Attack, Tone.Red, ControlPlaces.AttackSize)
                    .With(new ButtonNormalAttack())
                    .At(ControlPlaces.Attack),
                Action("btn_jump", "arrow-up", GameControls.Jump)
                    .Control(GameControls.Up)
                    .With(new ActionButton(EffectType.SkillButtonActive))
                    .At(ControlPlaces.Jump),
                Action("btn_dash", "arrow", GameControls.Dash).With(new ActionButton(EffectType.SkillButtonActive)).At(ControlPlaces.Dash),
                Kit.Group("wg_Skills")
                    .With(
                        ControlPlaces.Skills.Select(
                            (skill, i) => Skill($"btn_skill{i + 1}", skill.Icon, skill.Control, skill.Tone).At(skill.Place)
                        )
                    ),
                Kit.Group("wg_switchWeapon").At(ControlPlaces.Switch).Scaled(ControlPlaces.SmallSize / 72f),
                Kit.Group("wg_Heal").At(ControlPlaces.Heal).With(Heal()),
                Kit.Group("wg_petSkill")
                    .At(ControlPlaces.Pet)
                    .With(Skill("btn_pet", "paw", GameControls.Pet, Tone.Violet, ControlPlaces.SmallSize)),
                Kit.Group("wg_passiveSkills").With(Enumerable.Range(0, 3).Select(Passive)),
                Reminder(
                    "remindClickSwitchWeapon",
                    new RemindClickSwitchWeapon(),
                    ControlPlaces.Switch,
                    GameControls.Switch,
                    "Use skill to annihilate enemies"
                ),
                Reminder("remindClickAeon", new RemindClickAeon(), ControlPlaces.Pet, GameControls.Pet, "Unleash Your Aeon"),
                Reminder(
                    "remindStunBreak",
                    new RemindStunBreak(),
                    ControlPlaces.Attack,
                    GameControls.Attack,
                    "STUN_BREAK_HINT",
                    ControlPlaces.AttackSize
                )
            );

    /// <summary>A ring around a button. Its key and the text stand at the left of all buttons, below the fight.</summary>
    private static SceneObject Reminder(
        string name,
        AbsReminder reminder,
        Vector2 button,
        string control,
        string text,
        int buttonSize = ControlPlaces.SmallSize
    )
    {
        var hint = Kit.Strip("hint", Kit.Row(Kit.KeyLabel(control, TextLook.Button), Kit.Text("lb_hint", text, TextLook.Strong)).Gap(10));
        // Pinned at its right edge, so a longer text grows to the left, away from the buttons.
        hint.Get<Widget>()!.Pivot = Pivot.Right;
        // The group sits on the button, so the hint's place is given relative to it. With a button
        // at (100, 50) and Hint at (-200, 80), the hint gets (-300, 30), which lands on Hint
        // again; all reminders thus show their text in the same place. Only the inner mask starts
        // hidden, while the reminder component sits on the outer group and stays active to show
        // it.
        return Kit.Group(name, 0, 0)
            .At(button)
            .With(Kit.Group("buttonNonActiveMask", 0, 0).With(Ring("ring", buttonSize), hint.At(ControlPlaces.Hint - button)).Hidden())
            .With(reminder);
    }

    /// <summary>
    /// The ring is 14 larger than the button, which leaves 7 on each side: a button of 56 gets a
    /// ring of 70.
    /// </summary>
    private static SceneObject Ring(string name, int buttonSize) =>
        Kit.HighlightRing(name, ShapePointType.CIRCLE).Size(buttonSize + 14, buttonSize + 14);

    /// <summary>Its ring has to be noticed in the middle of a fight that is being lost.</summary>
    private static SceneObject Heal()
    {
        // One size for the button, its skill view and the ring, which have to stay concentric and
        // in proportion.
        const int size = ControlPlaces.SmallSize;
        return ButtonSkillViewTemplate.Create(
            Action("btn_heal", "potion", GameControls.Heal, Tone.Green, size),
            size,
            Ring("highlightVfx", size)
        );
    }

    /// <summary>Over the head of a beaten foe, once the hero is near enough: a skull with the key.</summary>
    private static SceneObject FinishMove()
    {
        const int size = 104,
            height = 24;
        // The icon is left empty because the skull is added as a child of its own below.
        var button = Skill("btn_finish", "", GameControls.Finish, Tone.Amber, size);
        // Moves the key label to the middle of the button. This relies on the button having a
        // child named lb_key; without one the line throws.
        var key = button.FindChild("lb_key")!.At(0, 0).Get<Label>()!;
        Look.ApplyStyle(key, TextLook.Number).Color = Look.Cream;
        // The group follows the target and swings up to a scale of 1.12, carrying the button
        // along. The skull is 104 / 2 = 52 in size and raised by 52, and the button as a whole by
        // 24. The button is hidden here in addition to the group, which Build hides;
        // ShowFinishButton switches only the button.
        return Kit.Group("wg_finish")
            .With(new UIFollowTarget { DisableIfInvisible = false, DisableAffectVisible = true })
            .Swing(0.35f, new TweenScale { To = Vector3.One * 1.12f })
            .With(button.With(Kit.Icon("skull", "skull", size / 2).At(0, size / 2)).At(0, height).Hidden());
    }

    /// <summary>
    /// The control is passed twice: HintedButton names the key on the button, and Control lets that
    /// key press it. Move and passive buttons go without the second.
    /// </summary>
    private static SceneObject Action(
        string name,
        string icon,
        string control,
        Tone tone = Tone.Blue,
        int size = ControlPlaces.ButtonSize
    ) => Kit.HintedButton(name, icon, control, tone, size).Control(control);

    /// <summary>
    /// The same size goes to the button and to its skill view, so that what the view lays over the
    /// button fits it.
    /// </summary>
    private static SceneObject Skill(string name, string icon, string control, Tone tone, int size = ControlPlaces.ButtonSize) =>
        ButtonSkillViewTemplate.Create(Action(name, icon, control, tone, size), size);

    /// <summary>The dash key casts whichever of them is shown.</summary>
    private static SceneObject Passive(int index) =>
        ButtonSkillViewTemplate
            .Create(
                Kit.HintedButton($"btn_passive{index + 1}", "wing", GameControls.Dash, Tone.Blue, ControlPlaces.ButtonSize),
                ControlPlaces.ButtonSize
            )
            .At(ControlPlaces.Passive(index))
            .Hidden();
}
