/*
 * Binds the labels, icon and skill cells that info panel heads share, and leaves it to subclasses
 * to fill them in Show. OnCreated attaches the upgrade effect to the icon, so PlayVfx may be
 * called only after that.
 */
namespace Vitrail.Collection;

/// <summary>The head of an info panel: icon, name, main stat and skills of a piece or a companion.</summary>
public abstract class AbsStatView : View
{
    [Child]
    protected readonly Label lbName;

    [Child]
    protected readonly Label lbType;

    [Child]
    protected readonly Label lbStatType;

    [Child]
    protected readonly Label lbStatValue;

    [Child("icon")]
    protected readonly EquipmentView EquipmentView;

    [Child("gridSkill")]
    protected readonly List<SkillView> SkillViews;

    [Child]
    private readonly Flow gridSkill;

    private OneShotEffect upgradeEffect;

    /// <summary>
    /// Read once, in OnCreated; an override must have its answer ready by then.
    /// </summary>
    protected virtual string VfxPath => OneShotEffect.UpgradeSuccessful;

    public abstract void Show(ICollectData data, StatInfoParameter parameter);

    public void PlayVfx() => upgradeEffect.Play();

    public void Reposition() => gridSkill.Reposition();

    protected override void OnCreated()
    {
        base.OnCreated();
        upgradeEffect = EquipmentView.Owner.Add(new OneShotEffect(VfxPath, scale: 0.6f));
    }
}
