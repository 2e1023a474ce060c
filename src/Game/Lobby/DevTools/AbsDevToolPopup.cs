/*
 * Handles the navigation shared by the developer popups, by switching objects active and inactive.
 * Showing the popup resets it to the grid; Open hides the grid and gives the page a callback that
 * brings it back. Subclasses attach their actions to the grid's buttons through OnClick.
 */
namespace Vitrail.Lobby;

/// <summary>A grid of buttons, "wgButton", that gives way to one of the popup's pages at a time.</summary>
public abstract class AbsDevToolPopup : AbsPopup<EmptyShowPopupParameter>
{
    [Child]
    private readonly SceneObject wgButton;

    [Child]
    private readonly Button btn_close;

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
    }

    protected override void OnShowPopup(EmptyShowPopupParameter parameter)
    {
        wgButton.Active = true;
        // Pages left open earlier are deactivated directly, so their close callbacks do not run.
        foreach (var page in Owner.GetAllInChildren<AbsDevToolPage>())
            page.Owner.Active = false;
    }

    /// <summary>
    /// The name must match a Button somewhere below wgButton in the popup's template.
    /// </summary>
    protected void OnClick(string button, Action action) => wgButton.FindDeepChild(button)!.Get<Button>()!.Clicked += action;

    protected void Open(AbsDevToolPage page)
    {
        wgButton.Active = false;
        page.Show(() => wgButton.Active = true);
    }
}
