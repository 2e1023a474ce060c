/*
 * Shows one shop product with its own bonus and the bonus of the set it belongs to. The parameter
 * carries both the product and its pack, because the two lines are filled from different records.
 */
namespace Vitrail.Collection;

/// <summary>Explains a product of the costume shop.</summary>
public sealed class CostumeTooltipPopup : AbsPopup<CostumeTooltipParameter>
{
    [Child]
    private readonly PressArea mask;

    [Child]
    private readonly Button btn_close;

    [Child]
    private readonly ItemView itemView;

    [Child]
    private readonly Label lbName;

    [Child]
    private readonly CostumeStatView itemStat;

    [Child]
    private readonly CostumeStatView setStat;

    protected override bool EnableBack => true;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        // A press on the mask closes the popup just as the close button does.
        mask.Clicked += () => Hide(mask.Owner);
    }

    protected override void OnShowPopup(CostumeTooltipParameter parameter)
    {
        // The slot of a visual depends on the hero's character, so the product's ID must first be
        // turned into a CostumeConfigId.
        if (CostumeUtils.GenerateCostumeConfigId(parameter.CostumeInfo.ID, Hero, ConfigManager) is { } costume)
            CostumeUtils.ShowCostume(itemView, lbName, costume, Hero, ConfigManager);
        itemStat.Set(parameter.CostumeInfo);
        // Hidden if the set has no bonus; otherwise its colour shows whether the hero owns the
        // whole pack.
        setStat.SetBonusOf(parameter.PackCostumeInfo, Hero, ConfigManager);
    }
}
