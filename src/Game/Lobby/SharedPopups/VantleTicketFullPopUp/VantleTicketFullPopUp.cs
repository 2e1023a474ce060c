/*
 * Shows the text it is given until the player closes it, by the button or by back; neither way
 * reports anything to the caller.
 */
namespace Vitrail.Lobby;

public sealed class VantleTicketFullPopUp : AbsPopup<ShowInfoPanelPopupParameter>
{
    [Child]
    private readonly Label lb_Description;

    [Child]
    private readonly Button btn_close;

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
    }

    protected override void OnShowPopup(ShowInfoPanelPopupParameter parameter) => lb_Description.Text = parameter.text;
}
