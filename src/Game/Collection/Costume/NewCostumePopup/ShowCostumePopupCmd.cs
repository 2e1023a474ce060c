/*
 * Opens the costume shop, after switching the main background to its costume context, because the
 * shop dresses the hero that stands there.
 */
namespace Vitrail.Collection;

public sealed class ShowCostumePopupSignal : Signal;

public sealed class ShowCostumePopupCmd : AbsShowPopupCmd
{
    [Inject]
    private ShowMainBackgroundViewSignal ShowMainBackgroundViewSignal { get; set; }

    public override void Execute()
    {
        ShowMainBackgroundViewSignal.Dispatch(UIContext.CostumePopup);
        GetInstance<NewCostumePopup>()?.ShowPopup(new EmptyShowPopupParameter());
    }

    protected override string GetAssetPath() => AssetPaths.NEW_COSTUME_POPUP;
}
