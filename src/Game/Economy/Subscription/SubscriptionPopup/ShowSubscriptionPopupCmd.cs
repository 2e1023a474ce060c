/*
 * Opens the subscription popup on the UI_2 camera; the signal carries no data, so an empty
 * parameter is passed.
 */
namespace Vitrail.Economy;

public sealed class ShowSubscriptionPopupSignal : Signal;

public sealed class ShowSubscriptionPopupCmd : AbsShowPopupCmd
{
    public override void Execute() => GetInstance<SubscriptionPopup>()?.ShowPopup(new EmptyShowPopupParameter());

    protected override string GetAssetPath() => AssetPaths.SUBSCRIPTION_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
