namespace Vitrail.Battle;

/// <summary>The button of one skill: its icon, charges and cooldown. It is grey while the skill cannot be paid for.</summary>
public sealed class ButtonSkillView(int iconSize) : Component
{
    /// <summary>The fraction of health from which the heal button calls for attention.</summary>
    private const float LowHealth = 0.2f;

    [Child]
    private readonly Sprite sp_icon;

    [Child]
    private readonly Label lb_charge;

    [Child("wg_cooldown")]
    private readonly CooldownDial wgCooldown;

    [Child("wgCharge")]
    private readonly SkillChargeView skillChargeView;

    [Child]
    private readonly SceneObject highlightVfx;

    private readonly Dictionary<EffectType, SceneObject?> effects = [];
    private IReadOnlyList<ILockSkillLogic> lockSkillLogics = [];
    private IReadOnlyList<IRequirementLogic> requirementLogics = [];
    private Skills.Character? character;
    private HealthComponent? healthComponent;
    private string? standInIcon;
    private bool isLock;
    private bool isPassive;
    private bool forceDisable;
    private int shownCharge;

    /// <summary>Seconds for which a passive button stays to show its click effect.</summary>
    private float clickEffectLeft;

    private event Action? Clicked;

    /// <summary>Null while the button has no skill.</summary>
    public SkillId? SkillId { get; private set; }

    public bool IsHeld { get; private set; }

    private Button Button => Get<Button>()!;

    private SkillCastingRequirement? Requirement => SkillId == null ? null : character!.GetSkillCastingRequirements(SkillId);

    /// <param name="showIconCharge">Shows charges as pips rather than as a number.</param>
    public void OnAttachEntity(
        Entity entity,
        SkillId skillId,
        AbsButtonSkillVisualInfo visualInfo,
        IReadOnlyList<ILockSkillLogic> locks,
        IReadOnlyList<IRequirementLogic> requirements,
        bool showIconCharge
    )
    {
        var isAutoCast = IsAutoCastSkill(entity, skillId);
        if (isAutoCast || visualInfo is ButtonEquipmentSkillVisualInfo { EquipmentSkillInfo.Level: 0 })
        {
            Lock(hide: isAutoCast);
            return;
        }
        (SkillId, lockSkillLogics, requirementLogics) = (skillId, locks, requirements);
        character = entity.GetComponent<SkillComponent>()!.Character;
        healthComponent = entity.GetComponent<HealthComponent>();
        isPassive = visualInfo.ButtonSkillType == ButtonSkillType.EquipmentSkillPassive;
        isLock = forceDisable = Button.IsGrey = false;
        shownCharge = -1;
        var charge = GetCharge();
        skillChargeView.InitCharge(charge);
        skillChargeView.Owner.Active = showIconCharge && charge >= 0;
        lb_charge.Owner.Active = !showIconCharge && charge >= 0;
        ShowIcon(visualInfo.AtlasName, visualInfo.IconName);
        UpdateDisplay();
    }

    public void Lock(bool hide) => LockUseGrayScale(hide, IconNames.ICON_LOCK, AtlasNames.ICON_ATLAS);

    public void LockUseGrayScale(bool hide, string iconName, string atlasName)
    {
        SkillId = null;
        isLock = Button.IsGrey = true;
        skillChargeView.Owner.Active = lb_charge.Owner.Active = highlightVfx.Active = false;
        wgCooldown.Show(0, 0);
        ShowIcon(atlasName, iconName);
        if (hide)
            Owner.Active = false;
    }

    /// <summary>Keeps the button grey until it is bound anew.</summary>
    public void ForceDisable() => forceDisable = true;

    public void ListenOnClick(Action listener) => Clicked += listener;

    public void ClearOnClickListener() => Clicked = null;

    /// <summary>-1 for a skill without charges.</summary>
    public int GetCharge() => Requirement?.GetCurrentCharge() ?? -1;

    /// <summary>Shows a passive button while its skill can be cast and hides it otherwise. Returns whether it can.</summary>
    public bool CheckRequirement()
    {
        if (SkillId == null)
            return false;
        if (requirementLogics.Count == 0)
            return true;
        var isMet = true;
        for (var i = 0; i < requirementLogics.Count && isMet; i++)
            isMet = requirementLogics[i].IsEnable();
        if (isMet != Owner.Active && (isMet || !IsHeld && clickEffectLeft <= 0))
            ShowAsPassive(isMet);
        return isMet;
    }

    /// <summary>Requests the skill if its requirements are met, and returns whether they are.</summary>
    public bool CastSkillKeyBoard(DefaultUserInput input)
    {
        // One that is still recovering would leave its request waiting, and hold up the dash that shares its key.
        if (!CheckRequirement() || Requirement is not { IsCastable: true })
            return false;
        input.StartSkill(SkillId!);
        return true;
    }

    protected override void OnCreated()
    {
        Button.IsSilent = true;
        Button.Pressed += OnPressed;
    }

    protected override void OnDeactivated()
    {
        IsHeld = false;
        clickEffectLeft = 0;
    }

    protected override void OnFrame()
    {
        clickEffectLeft -= Clock.Delta;
        if (SkillId == null || clickEffectLeft > 0)
            return;
        var wasGrey = Button.IsGrey;
        UpdateDisplay();
        if (wasGrey && !Button.IsGrey && !isPassive)
            Effect(EffectType.SkillButtonsAvailable).PlayFx();
    }

    private static bool IsAutoCastSkill(Entity entity, SkillId id) =>
        entity.GetComponent<EquippedSkillsComponent>()!.EquippedSkills.Find(id) is { } skill
        && skill.SkillConfig.eventCollection.SelectMany(phase => phase.events).Any(each => each.action is AutoCastAction);

    private void UpdateDisplay()
    {
        var (charge, (seconds, fraction)) = (GetCharge(), GetCooldown());
        wgCooldown.Show(charge <= 0 ? seconds : 0, fraction);
        ShowCharge(charge);
        // While something recovers, only the charges count.
        Button.IsGrey = seconds > 0 ? charge <= 0 : forceDisable || charge == 0 || IsLockedByRule();
        highlightVfx.Active =
            !Button.IsGrey
            && SkillId!.Category switch
            {
                SkillCategory.PetSummon => true,
                SkillCategory.Healing => healthComponent?.Health <= healthComponent?.MaxHealth * LowHealth,
                _ => false,
            };
    }

    /// <summary>What is left of the cooldown, or of the recharge.</summary>
    private (float Seconds, float Fraction) GetCooldown()
    {
        if (Requirement is not { } requirement)
            return default;
        requirement.GetCooldownInfo(out _, out var fraction, out var duration);
        return (duration * fraction, fraction);
    }

    private void ShowCharge(int charge)
    {
        if (charge < 0)
            return;
        skillChargeView.UpdateCurrentCharge(charge, Requirement!.GetCurrentChargeRemainingPercentage());
        if (charge != shownCharge)
            lb_charge.Text = $"[b]{shownCharge = charge}";
    }

    private bool IsLockedByRule()
    {
        for (var i = 0; i < lockSkillLogics.Count; i++)
            if (lockSkillLogics[i].IsLocked())
                return true;
        return false;
    }

    private void ShowIcon(string atlas, string name)
    {
        standInIcon ??= sp_icon.SpriteName;
        var exists = Atlas.Find(atlas)?.Contains(name) == true;
        sp_icon.ShowFitted(exists ? atlas : Kit.IconAtlas, exists ? name : standInIcon, iconSize);
    }

    private void ShowAsPassive(bool isShown)
    {
        Owner.Active = isShown;
        if (isShown)
            Effect(EffectType.QuickTimeEventRecoverySkill).PlayFx();
        else
            Effect(EffectType.QuickTimeEventEnd).PlayFx();
    }

    /// <summary>A locked button refuses a press as well as its release.</summary>
    private void OnPressed(bool isDown)
    {
        IsHeld = isDown;
        if (isLock)
            SoundManager.instance.PlaySfx(Sfx.ClickSkillOnCooldown);
        else if (isDown)
            Press();
    }

    private void Press()
    {
        Clicked?.Invoke();
        var isRecovering = GetCooldown().Seconds > 0;
        SoundManager.instance.PlaySfx(isRecovering ? Sfx.ClickSkillOnCooldown : Sfx.ClickSkill);
        if (isRecovering)
            return;
        var effect = Effect(isPassive ? EffectType.QuickTimeEventClick : EffectType.SkillButtonActive);
        effect.PlayFx();
        if (SkillId?.Category == SkillCategory.PassiveRecovery)
            clickEffectLeft = effect.GetFxDuration();
    }

    /// <summary>The effect of a vanishing button lies beside it, or it would vanish too.</summary>
    private SceneObject? Effect(EffectType type)
    {
        if (effects.TryGetValue(type, out var effect))
            return effect;
        var isBeside = type == EffectType.QuickTimeEventEnd;
        effect = type.Instantiate(isBeside ? Owner.Parent! : Owner, ActionButton.EffectDepthOffset, updateRenderqueue: true);
        effect?.Transform.Position = Transform.Position;
        return effects[type] = effect;
    }
}
