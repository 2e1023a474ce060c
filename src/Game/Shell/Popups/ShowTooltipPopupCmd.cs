/*
 * Shows a tooltip on the UI_4 camera when the signal is dispatched; the inherited Execute passes
 * its parameter on.
 */
namespace Vitrail.Shell;

/// <summary>Shows the player a short message.</summary>
public sealed class ShowTooltipPopupSignal : Signal<ShowTooltipParameter>;

public sealed class ShowTooltipPopupCmd : AbsShowPopupCmd<TooltipPopup, ShowTooltipParameter>
{
    protected override string GetAssetPath() => AssetPaths.TOOLTIP_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_4;
}
