/*
 * Draws a costume in an inventory cell and marks it if it is worn. The base class supplies the
 * cell and the data, which must be a CostumeCollectData, as both methods cast to it.
 */
namespace Vitrail.Collection;

/// <summary>One costume in the grid. A click opens its panel.</summary>
public sealed class CostumeInventoryItemView : AbsInventoryItemView
{
    [Child]
    private readonly SceneObject sp_equipped;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowCostumeInfoPopupSignal ShowCostumeInfoPopupSignal { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        // The data is read at the click and not when the handler is bound, so a cell that has been
        // given another costume opens the right panel.
        Get<Button>()!.Clicked += () =>
            ShowCostumeInfoPopupSignal.Dispatch(new((CostumeCollectData)collectData!, CostumeInfoPopupParameter.Slide.Right));
    }

    protected override void OnShow(ICollectData data)
    {
        var costume = (CostumeCollectData)data;
        CostumeUtils.ShowCostumeIcon(cell, costume.costumeConfigId.visualId, Hero, ConfigManager);
        sp_equipped.Active = Hero.pvePresetData.HasEquipCostume(costume, Hero, ConfigManager);
    }
}
