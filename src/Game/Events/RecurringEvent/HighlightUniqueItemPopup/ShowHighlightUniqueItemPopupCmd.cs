/*
 * Opens the celebration popup, which needs no data. The command names the asset and the camera,
 * and shows nothing when GetInstance yields null.
 */
namespace Vitrail.Events;

/// <summary>Celebrates a hero who was among the rewards.</summary>
public sealed class ShowHighlightUniqueItemPopupSignal : Signal;

public sealed class ShowHighlightUniqueItemPopupCmd : AbsShowPopupCmd
{
    public override void Execute() => GetInstance<HighlightUniqueItemPopup>()?.ShowPopup(new EmptyShowPopupParameter());

    protected override string GetAssetPath() => AssetPaths.HIGHLIGHT_UNIQUE_ITEM_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
