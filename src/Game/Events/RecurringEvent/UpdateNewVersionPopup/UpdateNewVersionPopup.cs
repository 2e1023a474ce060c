/*
 * Asks the player to update the game: one button dispatches UpdateNewVersionSignal, the other
 * closes the popup.
 */
namespace Vitrail.Events;

public sealed class UpdateNewVersionPopup : AbsPopup<EmptyShowPopupParameter>
{
    [Child]
    private readonly Button btn_update;

    [Child]
    private readonly Button btn_close;

    [Inject]
    private UpdateNewVersionSignal UpdateNewVersionSignal { get; set; }

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        btn_update.Clicked += () => UpdateNewVersionSignal.Dispatch();
    }

    /// <summary>
    /// Checked at each showing; without an address to open, the button is hidden.
    /// </summary>
    protected override void OnShowPopup(EmptyShowPopupParameter parameter) => btn_update.Owner.Active = Utils.AppUrl() != "";
}
