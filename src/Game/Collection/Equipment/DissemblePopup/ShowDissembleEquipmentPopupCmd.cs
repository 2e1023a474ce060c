/*
 * Opens the dismantle screen: the signal carries the popup to return to, and the command supplies
 * the asset path and camera.
 */
namespace Vitrail.Collection;

public sealed class ShowDissembleEquipmentPopupSignal : Signal<ShowDissembleEquipmentParameter>;

/// <param name="source">Is shown again when the dismantle screen closes.</param>
public sealed class ShowDissembleEquipmentParameter(AbsPopup source) : AbsShowPopupParameter
{
    public AbsPopup Source { get; } = source;
}

public sealed class ShowDissembleEquipmentPopupCmd : AbsShowPopupCmd<DissembleEquipmentPopup, ShowDissembleEquipmentParameter>
{
    /// <summary>
    /// Must stay the path in the Template attribute of DissembleEquipmentPopupTemplate, which
    /// builds this popup.
    /// </summary>
    protected override string GetAssetPath() => AssetPaths.RECYCLE_EQUIPMENT_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
