/*
 * Drives the weapon switch button from press to swap. Show binds the hero and listens to its
 * casts; a press goes through Switch, which checks lock and cooldown and asks the hero's input for
 * the skill. When that skill is cast, OnSkillCast dispatches the switch signal, and OnSwitch later
 * flips the weapon in hand and rebuilds the icon and skill ids. OnFrame redraws the cooldown
 * meanwhile. A null switchSkills means locked throughout.
 */
namespace Vitrail.Battle;

/// <summary>
/// Shows the weapon that is not in hand and the switch cooldown. A press only requests the switch skill; the weapons
/// change when the hero casts it.
/// </summary>
public sealed class ButtonSwitchWeapon : View
{
    public const int IconHeight = 100;

    private const string ActiveEffect = "Effect/Effect_UI/Common/Tap";
    private const string AvailableEffect = "Effect/Effect_UI/Common/Ready";

    [Child]
    private readonly Sprite sp_icon;

    [Child]
    private readonly CooldownDial wg_cooldown;

    private Button button;
    private SceneObject? buttonSkillActiveFX;
    private SceneObject? buttonSkillAvailableFX;
    private Skills.Character? character;
    private MainCharacterData? hero;
    /// <summary>
    /// Tells which weapon is in hand; the button shows the other one. Only OnSwitch flips it.
    /// </summary>
    private bool currentIsMainWeapon = true;
    /// <summary>
    /// Whether the last frame still had cooldown left, so that OnFrame can notice the moment it
    /// ends.
    /// </summary>
    private bool isCoolingDown;

    /// <summary>The two skills that take up the other weapon; null while the button is locked.</summary>
    private (SkillId Ground, SkillId Air)? switchSkills;

    /// <summary>A press has requested the switch skill.</summary>
    public event EventHandler? OnCastSuccess;

    [Inject]
    private SwitchWeaponSignal SwitchWeaponSignal { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public void Show(Entity entity, MainCharacterData mainCharacterData)
    {
        // Drops the previous character first; otherwise showing the same one twice would dispatch
        // two switches for one cast.
        Unsubscribe();
        character = entity.GetComponent<SkillComponent>()?.Character;
        hero = mainCharacterData;
        if (character == null)
            DLog.LogError($"sc is null with entity {entity.Group}");
        else
            character.PostSkillCastEventHandler += OnSkillCast;
        UpdateData();
    }

    public void Hide() => Owner.Active = false;

    public void Lock()
    {
        // Cleared before ShowCooldown, which reads it to grey the button even at zero seconds.
        switchSkills = null;
        ShowIcon(AtlasNames.ICON_ATLAS, IconNames.ICON_LOCK);
        ShowCooldown(0, 0);
    }

    public void Switch()
    {
        if (switchSkills == null)
        {
            SoundManager.instance.PlaySfx(Sfx.ClickSwapSkillOnCooldown);
            return;
        }
        // Without a character there is no info either, so the code below can rely on one.
        if (GetCooldownInfo() is not { } cooldown)
            return;
        if (cooldown is { HasCooldown: true, RemainingPercentage: > 0 })
        {
            SoundManager.instance.PlaySfx(Sfx.ClickSwapSkillOnCooldown);
            return;
        }
        SoundManager.instance.PlaySfx(Sfx.ClickSwapSkill);
        ((DefaultUserInput)character!.UserInput).StartSkill(GetNextSkillId()!);
        OnCastSuccess?.Invoke(this, EventArgs.Empty);
    }

    public void OnSwitch(EquipmentCollectData weapon)
    {
        // Flipped before UpdateData, which uses it to find the next weapon.
        currentIsMainWeapon = !currentIsMainWeapon;
        UpdateData();
        buttonSkillActiveFX.PlayFx();
        ResetCooldownTracking();
    }

    /// <summary>
    /// The switch skill changes with the weapon. Without the reset, the next frame could take that
    /// change for a finished cooldown and play the ready effect.
    /// </summary>
    public void ResetCooldownTracking() => isCoolingDown = false;

    public EquipmentCollectData? GetNextWeapon() =>
        currentIsMainWeapon ? EquipmentUtils.GetSubWeapon(hero) : EquipmentUtils.GetMainWeapon(hero);

    /// <summary>Null while the button is locked.</summary>
    public SkillId? GetNextSkillId() => character is { IsOnGround: true } ? switchSkills?.Ground : switchSkills?.Air;

    /// <summary>Null if the hero does not have the switch skill.</summary>
    public CooldownInfo? GetCooldownInfo()
    {
        // The id depends on whether the hero stands or is in the air, so the cooldown shown can
        // change with a jump.
        if (GetNextSkillId() is not { } id || character?.GetSkillCastingRequirements(id) is not { } requirement)
            return null;
        requirement.GetCooldownInfo(out var hasCooldown, out var remainingPercentage, out var duration);
        return new(hasCooldown, remainingPercentage, duration);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        button = Get<Button>()!;
        button.Pressed += OnPressed;
        buttonSkillActiveFX = PrepareEffect(ActiveEffect);
        buttonSkillAvailableFX = PrepareEffect(AvailableEffect);
    }

    protected override void OnFrame()
    {
        if (switchSkills == null)
            return;
        // A skill that is ready or missing counts as zero seconds left.
        var cooldown = GetCooldownInfo() is { HasCooldown: true } running ? running : default;
        // A duration of 8 with 0.25 remaining gives 2 seconds.
        var seconds = cooldown.Duration * cooldown.RemainingPercentage;
        // Plays once, on the frame where the cooldown runs out; it must run before the flag is
        // overwritten below.
        if (isCoolingDown && seconds <= 0)
            buttonSkillAvailableFX.PlayFx();
        isCoolingDown = seconds > 0;
        ShowCooldown(seconds, cooldown.RemainingPercentage);
    }

    protected override void OnDestroyed()
    {
        // The character may outlive this view and would go on calling its handler.
        Unsubscribe();
        base.OnDestroyed();
    }

    private static string IconName(int style, int groupId)
    {
        var weapon = ButtonNormalAttack.WeaponKind(style);
        // Group 1 uses the bare name; group 4, for example, gets the suffix _char4.
        return groupId == 1 ? $"icon_skillSwitch_{weapon}" : $"icon_skillSwitch_{weapon}_char{groupId}";
    }

    private void OnPressed(bool isDown)
    {
        if (isDown)
            Switch();
    }

    /// <summary>The hero may have landed or jumped between the press and the cast.</summary>
    private void OnSkillCast(object? sender, SkillCastEventArgs cast)
    {
        if (switchSkills is { } skills && (cast.SkillId.Equals(skills.Ground) || cast.SkillId.Equals(skills.Air)))
            SwitchWeaponSignal.Dispatch(character!.Entity, GetNextWeapon()!);
    }

    private void Unsubscribe()
    {
        if (character != null)
            character.PostSkillCastEventHandler -= OnSkillCast;
    }

    private void UpdateData()
    {
        // The sub weapon is checked even while it is in hand and the main one is next: without a
        // pair there is nothing to switch.
        if (EquipmentUtils.GetSubWeapon(hero) == null || GetNextWeapon() is not { } weapon)
        {
            Lock();
            return;
        }
        var style = EquipmentUtils.GetWeaponStyle(weapon.equipmentConfigId, hero!.CharacterId(), ConfigManager);
        // Both ids carry the style of the weapon to be taken up, not of the one in hand, and
        // differ only in category.
        switchSkills = (new(hero!.groupId, SkillCategory.Swap, 1, style), new(hero.groupId, SkillCategory.AirSwap, 1, style));
        ShowIcon(AtlasNames.ICON_SKILL, IconName(style, hero.groupId));
    }

    private void ShowIcon(string atlas, string name)
    {
        sp_icon.Show(atlas, name);
        sp_icon.Resize(Engine.Aspect.ByHeight, IconHeight);
    }

    private void ShowCooldown(float seconds, float share)
    {
        button.IsGrey = seconds > 0 || switchSkills == null;
        wg_cooldown.Show(seconds, share);
    }

    private SceneObject? PrepareEffect(string path)
    {
        var effect = TemplateUtils.InstantiateTemplate(Owner, path);
        if (effect != null)
            InPanel.Attach(effect, offset: 1);
        // Stopped at once, so that it shows only when PlayFx is called.
        effect.StopFx();
        return effect;
    }

    /// <param name="RemainingPercentage">The fraction of the length still to run.</param>
    /// <param name="Duration">Seconds.</param>
    public readonly record struct CooldownInfo(bool HasCooldown, float RemainingPercentage, float Duration);
}
