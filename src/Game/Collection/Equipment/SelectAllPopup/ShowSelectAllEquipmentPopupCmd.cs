/*
 * Defines how the sell-all popup is requested and shown: the signal carries the callback for the
 * chosen pieces, and the command names the asset and the camera group.
 */
namespace Vitrail.Collection;

public sealed class ShowSelectAllEquipmentPopupSignal : Signal<ShowSelectAllEquipmentPopupParameter>;

public sealed class ShowSelectAllEquipmentPopupParameter(Action<List<EquipmentCollectData>> onSelect) : AbsShowPopupParameter
{
    public Action<List<EquipmentCollectData>> OnSelect { get; } = onSelect;
}

public sealed class ShowSelectAllEquipmentPopupCmd : AbsShowPopupCmd<SelectAllEquipmentPopup, ShowSelectAllEquipmentPopupParameter>
{
    /// <summary>
    /// The template is registered under the same path, so both have to change together.
    /// </summary>
    protected override string GetAssetPath() => AssetPaths.SELECT_ALL_EQUIPMENT_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
