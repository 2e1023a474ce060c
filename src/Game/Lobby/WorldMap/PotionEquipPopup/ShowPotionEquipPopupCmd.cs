/*
 * Declares the signal, the parameter with the potion type, and the command that opens the potion
 * popup.
 */
namespace Vitrail.Lobby;

public sealed class ShowPotionEquipPopupSignal : Signal<ShowPotionEquipPopupParameter>;

public sealed class ShowPotionEquipPopupParameter(PotionType potionType) : AbsShowPopupParameter
{
    public PotionType PotionType { get; } = potionType;
}

public sealed class ShowPotionEquipPopupCmd : AbsShowPopupCmd<PotionEquipPopup, ShowPotionEquipPopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.POTION_EQUIP_POPUP;

    /// <summary>
    /// The node popup, from which this one is opened, uses UI_2.
    /// </summary>
    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
