/*
 * A dialog without data that closes by its one button or by going back, and gives that button the
 * focus whenever it is shown.
 */
namespace Vitrail.Events;

public sealed class HighlightUniqueItemPopup : AbsPopup<EmptyShowPopupParameter>
{
    [Child]
    private readonly Button btnClose;

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btnClose);
    }

    protected override void OnShowPopup(EmptyShowPopupParameter parameter) => Focus.Enter(btnClose.Owner);
}
