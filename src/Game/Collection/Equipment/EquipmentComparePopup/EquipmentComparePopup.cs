/*
 * Throws NotBuilt.Yet when it is shown with its parameter; back is enabled.
 */
namespace Vitrail.Collection;

public sealed class EquipmentComparePopup : AbsPopup<EquipmentCompareParameter>
{
    protected override bool EnableBack => true;

    protected override void OnShowPopup(EquipmentCompareParameter parameter) => throw NotBuilt.Yet();
}
