namespace Vitrail.Shell;

/// <summary>Shows the player a short message.</summary>
public sealed class ShowTooltipPopupSignal : Signal<ShowTooltipParameter>;

/// <summary>A short message for the player.</summary>
/// <param name="text">Translated already.</param>
/// <param name="isBottom">Near the lower edge instead of the middle.</param>
public sealed class ShowTooltipParameter(string text, bool isBottom = false) : AbsShowPopupParameter
{
    public string text { get; } = text;
    public bool isBottom { get; } = isBottom;
    public Sfx Sfx { get; private set; } = Sfx.ShowPopup;
    public CameraGroup CameraGroup { get; init; } = CameraGroup.UI_4;

    /// <summary>Another sound, or none.</summary>
    public ShowTooltipParameter SetSfx(Sfx sfx)
    {
        Sfx = sfx;
        return this;
    }
}

public sealed class ShowTooltipPopupCmd : AbsShowPopupCmd<TooltipPopup, ShowTooltipParameter>
{
    protected override string GetAssetPath() => AssetPaths.TOOLTIP_POPUP;

    protected override CameraGroup GetCamera() => parameter.CameraGroup;
}
