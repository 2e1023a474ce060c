/*
 * Opens NewsEventPopup on the tab that the signal's parameter carries. The command sets the seen
 * flag first and leaves the showing to its base class, which uses the path and camera given here.
 */
namespace Vitrail.Online;

public sealed class ShowNewsEventPopupSignal : Signal<ShowNewsEventPopupParameter>;

public sealed class ShowNewsEventPopupParameter(ResourceNewsEventTabType tabType) : AbsShowPopupParameter
{
    public ResourceNewsEventTabType TabType { get; } = tabType;
}

public sealed class ShowNewsEventPopupCmd : AbsShowPopupCmd<NewsEventPopup, ShowNewsEventPopupParameter>
{
    public override void Execute()
    {
        PlayerPrefsX.SetBool(PlayerPrefsX.HAS_SHOW_NEWS_EVENT_POPUP, true);
        base.Execute();
    }

    protected override string GetAssetPath() => AssetPaths.NEWS_EVENT_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
