/*
 * Opens the help popup for the injected PopupKey. The parameter is empty, so the key reaches the
 * popup through a separate call to SetHelpText after it is shown.
 */
namespace Vitrail.Lobby;

/// <summary>Carries the screen to explain.</summary>
public sealed class ShowHelpPopupSignal : Signal<PopupKey>;

public sealed class ShowHelpPopupParameter : AbsShowPopupParameter;

public sealed class ShowHelpPopupCmd : AbsShowPopupCmd
{
    [Inject]
    private PopupKey PopupKey { get; set; }

    public override void Execute()
    {
        var popup = GetInstance<HelpPopup>();
        // Without an instance both calls are skipped and no popup appears.
        popup?.ShowPopup(new ShowHelpPopupParameter());
        popup?.SetHelpText(PopupKey);
    }

    protected override string GetAssetPath() => AssetPaths.HELP_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
