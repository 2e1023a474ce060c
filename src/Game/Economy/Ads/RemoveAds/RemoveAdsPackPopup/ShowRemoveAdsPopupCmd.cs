/*
 * Opens the popup of ad-free packs, with an optional callback for its closing.
 */
namespace Vitrail.Economy;

/// <summary>Offers time without ads.</summary>
public sealed class ShowRemoveAdsPopupSignal : Signal<ShowRemoveAdsPopupParameter>;

public sealed class ShowRemoveAdsPopupParameter(Action? onClose = null) : AbsShowPopupParameter
{
    public Action? onClose { get; } = onClose;
}

public sealed class ShowRemoveAdsPopupCmd : AbsShowPopupCmd<RemoveAdsPackPopup, ShowRemoveAdsPopupParameter>
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    public override void Execute()
    {
        // Recorded for each opening that goes through this command, so the automatic offer counts
        // just like a click by the player.
        AdsInterstitialUtils.AddTimeClickNotifyRemoveAdsPack(Hero);
        base.Execute();
    }

    protected override string GetAssetPath() => AssetPaths.REMOVE_ADS_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
