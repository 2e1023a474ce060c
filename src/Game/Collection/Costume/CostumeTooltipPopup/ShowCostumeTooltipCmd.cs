/*
 * Opens the tooltip of a shop product from a parameter that holds the product and its pack.
 */
namespace Vitrail.Collection;

public sealed class ShowCostumeTooltipSignal : Signal<CostumeTooltipParameter>;

public sealed class CostumeTooltipParameter(PackCostumeInfo pack, CostumeInfo product) : AbsShowPopupParameter
{
    public PackCostumeInfo PackCostumeInfo { get; } = pack;
    public CostumeInfo CostumeInfo { get; } = product;
}

public sealed class ShowCostumeTooltipCmd : AbsShowPopupCmd<CostumeTooltipPopup, CostumeTooltipParameter>
{
    protected override string GetAssetPath() => AssetPaths.COSTUME_TOOLTIP_POPUP;

    /// <summary>
    /// Replaces the inherited camera group, which ShowCostumeInfoPopupCmd leaves as it is.
    /// </summary>
    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
