/*
 * Fills the label from the parameter on show, then waits for the confirm button, which runs the
 * callback and hides the popup.
 */
namespace Vitrail.Lobby;

/// <summary>Shows a message that the player must confirm.</summary>
public sealed class SimpleMessagePopup : AbsPopup<ShowSimpleMessagePopupParameter>
{
    [Child]
    private readonly Label lb_content;

    [Child]
    private readonly Button btn_confirm;

    private ShowSimpleMessagePopupParameter p;

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        // Subscribed on creation rather than on show, so showing the same popup again adds no
        // second handler.
        btn_confirm.Clicked += OnHide;
    }

    protected override void OnShowPopup(ShowSimpleMessagePopupParameter parameter)
    {
        p = parameter;
        lb_content.Text = parameter.Content;
        Focus.Enter(btn_confirm.Owner);
    }

    private void OnHide()
    {
        // The callback runs first, while the popup is still open; if it throws, Hide is not
        // reached.
        p.Callback?.Invoke();
        Hide();
    }
}
