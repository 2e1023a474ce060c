/*
 * Opens the event list on the UI_2 camera; when GetInstance gives no popup, the command ends
 * without showing anything.
 */
namespace Vitrail.Events;

/// <summary>Opens the list of the running events.</summary>
public sealed class ShowEventPopupSignal : Signal;

public sealed class ShowEventPopupCmd : AbsShowPopupCmd
{
    public override void Execute() => GetInstance<EventPopup>()?.ShowPopup(new EmptyShowPopupParameter());

    protected override string GetAssetPath() => AssetPaths.ALL_EVENT_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
