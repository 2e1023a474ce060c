namespace Vitrail.Collection;

/// <summary>The panel of an owned costume, over the left or the right column of the inventory.</summary>
public sealed class CostumeInfoPopup : AbsPopup<CostumeInfoPopupParameter>
{
    [Child]
    private readonly CostumeInfoView left;

    [Child]
    private readonly CostumeInfoView right;

    public CostumeCollectData? Costume => (parameter as CostumeInfoPopupParameter)?.CostumeCollectData;

    protected override bool EnableBack => true;

    protected override void OnShowPopup(CostumeInfoPopupParameter parameter)
    {
        PopupManager.GetPopupShow<EquipmentComparePopup>()?.Hide();
        var (shown, hidden) = parameter.SlideView == CostumeInfoPopupParameter.Slide.Left ? (left, right) : (right, left);
        (shown.Owner.Active, hidden.Owner.Active) = (true, false);
        shown.Show(parameter.CostumeCollectData);
    }
}
