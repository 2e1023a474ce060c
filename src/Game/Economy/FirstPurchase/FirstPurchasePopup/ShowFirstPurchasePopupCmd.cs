namespace Vitrail.Economy;

public sealed class ShowFirstPurchasePopupSignal : Signal<ShowFirstPurchaseParameter>;

public sealed class ShowFirstPurchaseParameter(PackCategory category, ShowFirstPurchaseParameter.Source source) : AbsShowPopupParameter
{
    public enum Source
    {
        MainScene = 0,
        Shop = 1,
    }

    public PackCategory PackCategory { get; } = category;
    public Source SourceOfOpen { get; } = source;

    /// <summary>Opens at the last bundle instead of the first.</summary>
    public bool Revere { get; init; }

    /// <summary>The bundle to open at, if it is on offer.</summary>
    public int? BundleId { get; init; }

    /// <summary>Called when the popup closes, or after the rewards of a purchase were shown.</summary>
    public Action? OnClose { get; init; }
}

public sealed class ShowFirstPurchasePopupCmd : AbsShowPopupCmd<FirstPurchasePopup, ShowFirstPurchaseParameter>
{
    protected override string GetAssetPath() => AssetPaths.FIRST_PURCHASE_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
