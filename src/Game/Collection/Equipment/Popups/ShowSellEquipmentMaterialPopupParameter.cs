/*
 * Carries a request for the popup that sells one material, together with that material's logic.
 */
namespace Vitrail.Collection;

public sealed class ShowSellEquipmentMaterialPopupSignal : Signal<ShowSellEquipmentMaterialPopupParameter>;

public sealed class ShowSellEquipmentMaterialPopupParameter(AbsItemLogic itemLogic) : AbsShowPopupParameter
{
    public AbsItemLogic ItemLogic { get; } = itemLogic;
}
