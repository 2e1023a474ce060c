namespace Vitrail.Events;

/// <summary>Says that an event needs a newer version of the game.</summary>
public sealed class ShowUpdateNewVersionPopupSignal : Signal;

public sealed class ShowUpdateNewVersionPopupCmd : AbsShowPopupCmd
{
    public override void Execute() => GetInstance<UpdateNewVersionPopup>()?.ShowPopup(new EmptyShowPopupParameter());

    protected override string GetAssetPath() => AssetPaths.UPDATE_NEW_VERSION_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
