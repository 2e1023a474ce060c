/*
 * Opens the sale's chest popup. The parameter carries the chests and both progress numbers, and
 * the command only names the asset and the camera group for its base class.
 */
namespace Vitrail.Events;

public sealed class ShowSaleOffBonusPopupSignal : Signal<ShowSaleOffBonusPopupParameter>;

public sealed class ShowSaleOffBonusPopupParameter(SaleOffChestData[] listSaleOffChestData, int totalSaleOffBonus, int maxSaleOffBonus)
    : AbsShowPopupParameter
{
    /// <summary>
    /// May be in any order, as the popup sorts the chests itself.
    /// </summary>
    public SaleOffChestData[] listSaleOffChestData { get; } = listSaleOffChestData;
    public int totalSaleOffBonus { get; } = totalSaleOffBonus;
    /// <summary>
    /// The popup divides by it to fill its bar, so it must be above zero.
    /// </summary>
    public int maxSaleOffBonus { get; } = maxSaleOffBonus;
}

public sealed class ShowSaleOffBonusPopupCmd : AbsShowPopupCmd<SaleOffBonusPopup, ShowSaleOffBonusPopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.SALE_OFF_BONUS_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
