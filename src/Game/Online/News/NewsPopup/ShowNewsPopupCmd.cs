/*
 * Opens the news carousel, on top of NewsEventPopup if that one is showing.
 */
namespace Vitrail.Online;

public sealed class ShowNewsPopupSignal : Signal<ShowNewsPopupParameter>;

public sealed class ShowNewsPopupParameter(Action onClose) : AbsShowPopupParameter
{
    public Action OnClose { get; } = onClose;
}

public sealed class ShowNewsPopupCmd : AbsShowPopupCmd<NewsPopup, ShowNewsPopupParameter>
{
    [Inject]
    private PopupManager PopupManager { get; set; }

    public override void Execute()
    {
        // NewsPopupNotify reads this flag and is no longer due once it is set, even if no popup
        // instance is obtained below.
        PlayerPrefsX.SetBool(PlayerPrefsX.HAS_SHOW_NEWS_POPUP, true);
        if (GetInstance<NewsPopup>() is not { } popup)
            return;
        popup.ShowPopup(parameter);
        // Registers the carousel with the tabs' popup after it is shown; without that popup it
        // stands alone.
        PopupManager.GetPopupShow<NewsEventPopup>()?.AddPopup(popup);
    }

    protected override string GetAssetPath() => AssetPaths.NEWS_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
