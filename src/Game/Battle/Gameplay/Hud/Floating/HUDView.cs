/*
 * Shows damage numbers, effect texts and a health bar for one fighter, built from pooled objects.
 * Initialization has to run first, because the other methods use both text stacks without a null
 * check. ChangeHp, NotifyEffect and NotifyImmune reveal the display, and OnFrame hides it once its
 * time is up and no text is in flight. Release ends its use, either at once or through OnFrame
 * after the last text.
 */
namespace Vitrail.Battle;

/// <summary>One fighter's health bar and two stacks of floating texts. Hidden until something happens to the fighter.</summary>
public sealed class HUDView : Component
{
    private const float VISIBLE_TIME = 5;

    private static readonly Vector3 TraitPosition = new(0, 55);

    private HUDText damageText;
    private HUDText effectText;
    private ProgressBar? healthBarSlider;
    private BossTraitModifierView? bossTraitModifierView;
    private HUDType hudType;
    private bool showDamage;
    private bool isVisible;
    private bool isReleased;
    private float visibleTime;

    private bool HasTexts => damageText.IsVisible || effectText.IsVisible;

    public void Initialization(Entity entity, float healthFraction, bool showDamage)
    {
        this.showDamage = showDamage;
        healthBarSlider = HUDPool.Spawn(AssetPaths.HP_BAR_TEMPLATE, Owner).Get<ProgressBar>()!;
        healthBarSlider.Value = healthFraction;
        healthBarSlider.bar!.Get<Shape>()!.Form = new BarForm(Look.Bright(entity.Group == EntityGroup.GROUP_A ? Tone.Green : Tone.Red));
        effectText = HUDPool.Spawn(AssetPaths.EFFECT_TEXT_TEMPLATE, Owner).Get<HUDText>()!;
        damageText = HUDPool.Spawn(AssetPaths.DAMAGE_TEXT_TEMPLATE, Owner).Get<HUDText>()!;
        SpawnBossTrait(entity);
        // Needs both text stacks, so it comes after they are spawned.
        SetVisible(false);
    }

    public void SetHudType(HUDType type) => hudType = type;

    public void ChangeHp(in ChangeHpParameter change)
    {
        Reveal();
        // Cutting the fraction here keeps the text format from rounding up: a change of -12.7
        // becomes -12 and is shown as 12, not 13.
        NotifyDamage(change with { HealthChangeAmount = MathF.Truncate(change.HealthChangeAmount) });
        // After RemoveHealthBar the numbers still appear, only the bar is skipped.
        if (healthBarSlider == null)
            return;

        healthBarSlider.Owner.Active = hudType == HUDType.All;
        healthBarSlider.Value = change.CurHp / change.MaxHp;
    }

    public void NotifyImmune()
    {
        var (text, style) = (LocalizationText.GetString("IMMUNE"), HUDTextType.Immune.HudTextInfo()!);
        NotifyEffect(text, style);
        // Added directly, so the word appears in both stacks even when showDamage is off.
        damageText.Add(text, style);
    }

    public void NotifyEffect(string text, HUDTextInfo style)
    {
        Reveal();
        effectText.Add(text, style);
    }

    public void RemoveHealthBar()
    {
        HUDPool.Recycle(healthBarSlider?.Owner);
        healthBarSlider = null;
    }

    /// <summary>The fighter is gone. The number of the killing blow finishes its flight, then the display returns to the pool.</summary>
    public void Release()
    {
        isReleased = true;
        RemoveHealthBar();
        bossTraitModifierView?.Owner.Destroy();
        bossTraitModifierView = null;
        // Without a target the follower stays where it is while the texts finish; OnFrame then
        // sees isReleased and cleans up.
        if (HasTexts)
            Get<UIFollowTarget>()!.Target = null;
        else
            RemoveAll();
    }

    protected override void OnFrame()
    {
        // Runs before the visibility check, so the trait is processed even while the rest is
        // hidden.
        bossTraitModifierView?.Process();
        if (!isVisible)
            return;

        // Texts in flight finish first, so that the bar does not blink in the middle of a combo.
        visibleTime -= Clock.Delta;
        if (HasTexts)
            return;
        if (isReleased)
            RemoveAll();
        else if (visibleTime <= 0)
            SetVisible(false);
    }

    private void RemoveAll()
    {
        // Cleared so that OnFrame does not recycle the same objects again.
        isVisible = isReleased = false;
        HUDPool.Recycle(effectText.Owner);
        HUDPool.Recycle(damageText.Owner);
        HUDPool.Recycle(Owner);
    }

    private void Reveal()
    {
        if (isVisible)
            return;

        SetVisible(true);
        // Set only when the display was hidden. A second hit after 4 seconds does not extend the
        // 5; only texts in flight can delay the hiding.
        visibleTime = VISIBLE_TIME;
    }

    private void SetVisible(bool value)
    {
        isVisible = damageText.Owner.Active = effectText.Owner.Active = value;
        // Showing the bar is left to ChangeHp, so an effect text alone brings up no bar.
        if (!value)
            healthBarSlider?.Owner.Active = false;
    }

    private void NotifyDamage(in ChangeHpParameter change)
    {
        if (!showDamage)
            return;

        // The first match wins: a critical heal is styled as a heal, and a critical hit on the
        // main character as DmgOnChar.
        var type = change switch
        {
            { IsHeal: true } => HUDTextType.HealDamage,
            { IsMainChar: true } => HUDTextType.DmgOnChar,
            { IsCritical: true } => HUDTextType.CriticalDamage,
            _ => HUDTextType.NORMAL_DAMAGE,
        };
        damageText.Add($"{MathF.Abs(change.HealthChangeAmount):0}", type.HudTextInfo()!);
        damageText.AddParameter(change);
    }

    private void SpawnBossTrait(Entity entity)
    {
        if (entity.GetComponent<EntityTagComponent>() is not { IsMainCharacter: true })
            return;

        bossTraitModifierView = BossTraitModifierView.Create(Owner, isOnStatusBar: false);
        bossTraitModifierView.Transform.LocalPosition = TraitPosition;
        bossTraitModifierView.OnAttachMainCharacter(entity);
    }
}
