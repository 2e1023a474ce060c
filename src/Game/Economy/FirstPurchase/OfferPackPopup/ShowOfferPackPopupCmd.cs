/*
 * Carries a request for the offer popup: the signal takes the parameter, and the command names the
 * asset and camera to show the popup with.
 */
namespace Vitrail.Economy;

public sealed class ShowOfferPackPopupSignal : Signal<ShowOfferPackPopupParameter>;

/// <param name="packContainer">Supplies the bundles to page through.</param>
/// <param name="source"><see cref="Notify"/> or <see cref="ClickIcon"/>.</param>
public sealed class ShowOfferPackPopupParameter(
    BundleProductInfo productInfo,
    OfferPackContainer packContainer,
    string source,
    Action? onContinue
) : AbsShowPopupParameter
{
    /// <summary>
    /// OfferPackPopup compares the source with ClickIcon to decide whether to mark the pack's
    /// group, and hands it on to BundleView.
    /// </summary>
    public const string Notify = "NOTIFY",
        ClickIcon = "CLICK_ICON";

    public BundleProductInfo ProductInfo { get; } = productInfo;
    public OfferPackContainer PackContainer { get; } = packContainer;
    public string Source { get; } = source;
    /// <summary>
    /// Runs on closing, after the lobby refresh was dispatched; null when nothing waits, as with a
    /// click on a banner.
    /// </summary>
    public Action? OnContinue { get; } = onContinue;
}

public sealed class ShowOfferPackPopupCmd : AbsShowPopupCmd<OfferPackPopup, ShowOfferPackPopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.OFFER_PURCHASE_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
