/*
 * Opens the achievement popup on request. The command first switches the main background to the
 * popup's context, then shows the popup without parameters; if GetInstance returns null, only the
 * background changes.
 */
namespace Vitrail.Progress;

public sealed class ShowAchievementPopupSignal : Signal;

public sealed class ShowAchievementPopupCmd : AbsShowPopupCmd
{
    [Inject]
    private ShowMainBackgroundViewSignal ShowMainBackgroundViewSignal { get; set; }

    public override void Execute()
    {
        ShowMainBackgroundViewSignal.Dispatch(UIContext.AchievementPopup);
        GetInstance<AchievementPopup>()?.ShowPopup(new EmptyShowPopupParameter());
    }

    protected override string GetAssetPath() => AssetPaths.ACHIEVEMENT_POPUP;
}
