/*
 * Dispatching the signal with a price text and an answer callback runs the command, which names
 * the StorePopup asset and the UI_4 camera for the popup to open with.
 */
namespace Vitrail.Economy;

public sealed class ShowStorePopupSignal : Signal<StorePopupParameter>;

/// <param name="onAnswer">Called exactly once, with whether the player confirmed.</param>
public sealed class StorePopupParameter(string price, Action<bool> onAnswer) : AbsShowPopupParameter
{
    public string Price { get; } = price;
    public Action<bool> OnAnswer { get; } = onAnswer;
}

public sealed class ShowStorePopupCmd : AbsShowPopupCmd<StorePopup, StorePopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.STORE_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_4;
}
