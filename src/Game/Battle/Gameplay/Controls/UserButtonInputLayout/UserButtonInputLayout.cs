/*
 * Ties the battle controls to the entity that the player controls. OnCreated builds the weapon
 * switch button, places the buttons and starts listening to input, and OnStarted then hooks the
 * view into the driver's loop. From there, each change of the controlled entity goes through
 * OnControlEntityChanged, which moves the cast handler to the new character and sets up the skill
 * buttons again. That method uses btn_switch, so it must not run before OnCreated has.
 */
namespace Vitrail.Battle;

/// <summary>
/// Skill slots counted from 0, unlike ButtonName, where the first skill is 4.
/// </summary>
public enum ButtonInputType
{
    ActiveSkill1 = 0,
    ActiveSkill2 = 1,
    ActiveSkill3 = 2,
}

/// <summary>
/// The controls of a battle. A press only sets a flag; the input phase of the battle loop turns the flags into requests on
/// the hero's input, and the phase after the world step releases them.
/// </summary>
public sealed partial class UserButtonInputLayout : View, PlayerControlListener
{
    /// <summary>
    /// Set at the end of OnCreated and not reset in OnDestroyed; readers go through instance, which
    /// filters the value with IfAlive.
    /// </summary>
    private static readonly RunState<UserButtonInputLayout?> Current = new(() => null);

    [Child]
    public readonly SceneObject wg_Heal;

    [Child]
    public readonly SceneObject wg_petSkill;

    [Child]
    private readonly SceneObject wg_joyStick;

    [Child]
    private readonly SceneObject wg_input;

    [Child]
    private readonly SceneObject wg_switchWeapon;

    [Child]
    private readonly JoyStick JoyStick;

    [Child]
    private readonly Button btn_moveLeft;

    [Child]
    private readonly Button btn_moveRight;

    [Child]
    private readonly ButtonNormalAttack btn_attack;

    [Child]
    private readonly ActionButton btn_jump;

    [Child]
    private readonly ActionButton btn_dash;

    /// <summary>
    /// Follows the order in which the template fills wg_Skills, so the first entry is btn_skill1.
    /// </summary>
    [Child("wg_Skills")]
    private readonly List<ButtonSkillView> buttonSkillViews;

    [Child("wg_passiveSkills")]
    private readonly List<ButtonSkillView> buttonPassiveSkillViews;

    [Child]
    private readonly ButtonSkillView btn_heal;

    [Child]
    private readonly ButtonSkillView btn_pet;

    [Child]
    private readonly UIFollowTarget wg_finish;

    [Child]
    private readonly ButtonSkillView btn_finish;

    [Child]
    private readonly RemindClickAeon? remindClickAeon;

    [Child]
    private readonly RemindClickSwitchWeapon remindClickSwitchWeapon;

    /// <summary>
    /// Not a child of the template like the fields above: it is null until OnCreated instantiates
    /// it under wg_switchWeapon.
    /// </summary>
    private ButtonSwitchWeapon btn_switch;
    private Entity? entityToControl;
    /// <summary>
    /// Remembered apart from the entity, so that Unsubscribe can still reach the previous character
    /// when the entity changes.
    /// </summary>
    private Skills.Character? character;

    /// <summary>The controls that tutorials point at.</summary>
    public enum ButtonName
    {
        JOYSTICK = 0,
        ATTACK = 1,
        JUMP = 2,
        DASH = 3,
        SKILL_1 = 4,
        SKILL_2 = 5,
        SWITCH_WEAPON = 6,
    }

    /// <summary>The controls of the running battle.</summary>
    public static UserButtonInputLayout? instance => Current.Value.IfAlive();

    /// <summary>The hero who fights; in a trial or the first tutorial it is not the saved one.</summary>
    [Inject(EntryContextInjectionName.MainCharacterDataEnterDungeon)]
    private MainCharacterData MainCharacterData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private DungeonId DungeonId { get; set; }

    [Inject]
    private DungeonLogicBehaviour Driver { get; set; }

    [Inject]
    private OnSummonPetSignal OnSummonPetSignal { get; set; }

    [Inject]
    private HealingSignal HealingSignal { get; set; }

    /// <summary>Null until the hero has been created.</summary>
    public DefaultUserInput? GetPlayer1Input() => entityToControl?.GetComponent<HeroStateMachineComponent>()?.UserInput as DefaultUserInput;

    public void OnControlEntityChanged(Entity entity)
    {
        // Has to come before character is overwritten, or the handler would stay on the old
        // character. It also keeps a repeated call with the same entity from subscribing twice.
        Unsubscribe();
        entityToControl = entity;
        // The entity must already have a SkillComponent with a Character. The ! marks check
        // nothing at run time, so a missing one throws within these two lines.
        character = entity.GetComponent<SkillComponent>()!.Character!;
        character.PostSkillCastEventHandler += OnSkillCast;
        InitSkill(entity);
        btn_switch.Show(entity, MainCharacterData);
    }

    public void HidePetReminder() => remindClickAeon?.ForceActive(false);

    /// <summary>
    /// Switches the button alone, not the wg_finish group around it that follows the target.
    /// </summary>
    public void ShowFinishButton(bool isShown) => btn_finish.Owner.Active = isShown;

    protected override void OnCreated()
    {
        base.OnCreated();
        btn_switch = TemplateUtils.InstantiateTemplate(wg_switchWeapon, AssetPaths.BUTTON_SWTICH_WEAPON)!.Get<ButtonSwitchWeapon>()!;
        // Stays locked until there is a hero to show weapons for; OnControlEntityChanged then
        // calls Show.
        btn_switch.Lock();
        remindClickSwitchWeapon.Button = btn_switch.Get<Button>();
        // In layouts without this reminder the whole assignment is skipped, including the lookup
        // on btn_pet.
        remindClickAeon?.Button = btn_pet.Get<Button>();
        BattleUtils.ApplyInputLayoutPreset(btn_dash.Owner, btn_jump.Owner, wg_joyStick, wg_input);
        ListenInput();
        // Published last, so that whoever reads instance gets a view whose switch button and
        // layout are ready.
        Current.Value = this;
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        Driver.ListenAfterUpdateWorld(ResetValues);
        Driver.ListenInputPolling(HandleInput);
        Driver.player1Controller.ListenToControlEntityChangedEvent(this);
        // The hero may exist before this view listens. His change event would then be missed, so
        // the handler is called by hand.
        if (Driver.EntityToControl is { } hero)
            OnControlEntityChanged(hero);
        OfferTutorials();
    }

    protected override void OnFrame()
    {
        foreach (var passive in buttonPassiveSkillViews)
            passive.CheckRequirement();
        UpdateHealButton();
    }

    /// <summary>
    /// Keeps a press made just before the deactivation from being acted on afterwards.
    /// </summary>
    protected override void OnDeactivated() => ClearFlags();

    protected override void OnDestroyed()
    {
        // The character can outlive this view and would otherwise go on calling OnSkillCast on it.
        Unsubscribe();
        base.OnDestroyed();
    }

    private void Unsubscribe()
    {
        // Null until the first entity arrives. Removing a handler that is not attached does
        // nothing, so repeated calls do no harm.
        if (character != null)
            character.PostSkillCastEventHandler -= OnSkillCast;
    }
}
