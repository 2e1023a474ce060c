/*
 * Takes a feature and an optional callback from the signal to the unlock popup, with the command
 * naming its asset and camera.
 */
namespace Vitrail.Lobby;

public sealed class ShowFeatureUnlockPopupSignal : Signal<ShowFeatureUnlockPopupParameter>;

public sealed class ShowFeatureUnlockPopupParameter(FeatureName featureName, Action? onClose) : AbsShowPopupParameter
{
    public FeatureName FeatureName { get; } = featureName;
    /// <summary>
    /// May be null; the popup runs it on closing, before it records the feature.
    /// </summary>
    public Action? OnClose { get; } = onClose;
}

public sealed class ShowFeatureUnlockPopupCmd : AbsShowPopupCmd<FeatureUnlockPopup, ShowFeatureUnlockPopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.FEATURE_UNLOCK_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
