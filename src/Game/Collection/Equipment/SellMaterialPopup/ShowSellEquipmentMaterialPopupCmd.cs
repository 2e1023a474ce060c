/*
 * Defines how the material popup is requested and shown: the signal carries the material's logic,
 * and the command names the asset and the camera group.
 */
namespace Vitrail.Collection;

public sealed class ShowSellEquipmentMaterialPopupSignal : Signal<ShowSellEquipmentMaterialPopupParameter>;

public sealed class ShowSellEquipmentMaterialPopupParameter(AbsItemLogic itemLogic) : AbsShowPopupParameter
{
    public AbsItemLogic ItemLogic { get; } = itemLogic;
}

public sealed class ShowSellEquipmentMaterialPopupCmd : AbsShowPopupCmd<SellEquipmentMaterialPopup, ShowSellEquipmentMaterialPopupParameter>
{
    /// <summary>
    /// Has to equal the path in the template's attribute.
    /// </summary>
    protected override string GetAssetPath() => AssetPaths.SELL_EQUIPMENT_MATERIAL_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
