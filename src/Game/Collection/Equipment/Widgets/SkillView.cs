/*
 * Shows one skill or one buff and opens its tooltip on a click. Show fills skillInfo and
 * ShowBuffIcon fills buff, each clearing the other, and ShowSKilInfo picks the signal to dispatch
 * by whichever is set. A clickSkillAction takes the place of that choice.
 */
namespace Vitrail.Collection;

/// <summary>The icon and level of a skill or buff. On a bare sprite it shows only the icon and takes no clicks.</summary>
public sealed class SkillView : View
{
    private static readonly RunState<bool> RarityShown = new(() => false);

    [Child]
    private readonly Sprite? sp_icon;

    [Child]
    private readonly Label? lb_level;

    [Child]
    private readonly Label? lb_skillLevelUp;

    [Child]
    private readonly SceneObject? wg_skillLevel;

    [Child]
    private readonly SceneObject? wgSkillLevelUp;

    /// <summary>
    /// Kept from Show so that a later click can pass it to the tooltip signal.
    /// </summary>
    private CharacterId characterId;
    private bool isUnLock;
    /// <summary>
    /// At most one of buff and skillInfo is set; after ShowEmpty both are null.
    /// </summary>
    private SkillId? buff;

    /// <summary>For developers: colours each skill's plate by the rarity that prices its level.</summary>
    public static bool ShowsRarity
    {
        get => RarityShown.Value;
        // Redraws nothing by itself; a view picks up the new value at its next Show.
        set => RarityShown.Value = value;
    }

    public ISkillVisualInfo? skillInfo { get; private set; }

    /// <summary>Replaces the tooltip.</summary>
    public Action<SceneObject>? clickSkillAction { get; set; }

    [Inject]
    private ShowSkillTooltipPopupSignal ShowSkillTooltipPopupSignal { get; set; }

    [Inject]
    private ShowBuffToolTipPopUpSignal ShowBuffToolTipPopUpSignal { get; set; }

    /// <summary>
    /// Without an sp_icon child the view draws on its own object's sprite, as with the icons of
    /// Kit.CellSkills.
    /// </summary>
    private Sprite Icon => sp_icon ?? Get<Sprite>()!;

    /// <summary>A skill of level 0 hides the view.</summary>
    public void Show(
        ISkillVisualInfo info,
        bool isUnlock,
        CharacterId characterId,
        ConfigManager configManager,
        bool enableSkill = true,
        bool showSkillLevel = false,
        bool showSkillLevelUp = false,
        bool highlightLevel = false
    )
    {
        // A hidden view returns before anything else changes, so skillInfo and buff keep their
        // earlier values.
        Owner.Active = enableSkill && info.Level() > 0;
        if (!Owner.Active)
            return;
        (skillInfo, isUnLock, this.characterId, buff) = (info, isUnlock, characterId, null);
        EquipmentUtils.UpdateSkillIcon(Icon, info, characterId, configManager);
        // The level doubles as the rarity number. An object without a Shape skips the assignment.
        Get<Shape>()?.Form = new KnobForm(ShowsRarity ? Look.Rarity(info.Level()) : Look.Plate);
        wg_skillLevel?.Active = showSkillLevel;
        wgSkillLevelUp?.Active = showSkillLevelUp;
        lb_level?.Text = $"Lv.{info.Level()}";
        lb_level?.Color = EquipmentUtils.ColorOf(highlightLevel ? HUDTextType.TextStatStronger : HUDTextType.TextDefaultColor);
        // The level that would come next: at level 3 the labels read "Lv.3" and "4".
        lb_skillLevelUp?.Text = $"{info.Level() + 1}";
    }

    /// <summary>Shows a buff that takes no clicks.</summary>
    public void ShowBuff(SkillId skillId, ConfigManager configManager)
    {
        ShowBuffIcon(skillId, configManager);
        // Neither Show nor ShowBuffIcon enables the button again, so a view reused for something
        // clickable needs EnableClick.
        DisableClick();
    }

    /// <summary>Shows a buff that opens its tooltip.</summary>
    public void ShowBuffIcon(SkillId skillId, ConfigManager configManager)
    {
        (skillInfo, buff, Owner.Active) = (null, skillId, true);
        wg_skillLevel?.Active = false;
        BuffUtils.LoadIconBuff(Icon, skillId, configManager);
    }

    public void Hide() => Owner.Active = false;

    /// <summary>
    /// Unlike Hide, leaves the view active; with both values cleared, ShowSKilInfo dispatches
    /// nothing.
    /// </summary>
    public void ShowEmpty()
    {
        (skillInfo, buff, Icon.SpriteName) = (null, null, "");
        wg_skillLevel?.Active = false;
    }

    public void DisableClick() => Get<Button>()?.CanBePressed = false;

    public void EnableClick() => Get<Button>()?.CanBePressed = true;

    public void ChangeAlpha(float alpha) => Get<Widget>()!.Alpha = alpha;

    protected override void OnCreated()
    {
        base.OnCreated();
        // The action is looked up at each click, so clickSkillAction may be set or cleared after
        // creation.
        Get<Button>()?.Clicked.Add(() => (clickSkillAction ?? ShowSKilInfo)(Owner));
    }

    private void ShowSKilInfo(SceneObject clicked)
    {
        if (skillInfo != null)
            ShowSkillTooltipPopupSignal.Dispatch(new(clicked, skillInfo, isUnLock, characterId));
        if (buff is { } id)
            ShowBuffToolTipPopUpSignal.Dispatch(new(clicked, id, isUnLock, characterId));
    }
}
