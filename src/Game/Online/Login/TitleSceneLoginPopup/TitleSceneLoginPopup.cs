/*
 * Wraps the shared account tab in a popup and forces the tab to refresh at each showing, since the
 * popup itself holds no account data.
 */
namespace Vitrail.Online;

/// <summary>The account panel before a game is open.</summary>
public sealed class TitleSceneLoginPopup : AbsPopup<EmptyShowPopupParameter>
{
    [Child]
    private readonly Button btn_close;

    [Child]
    private readonly UserDataTabDetailInfo accountTab;

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
    }

    protected override void OnShowPopup(EmptyShowPopupParameter parameter) => accountTab.ForceOnShow();
}
