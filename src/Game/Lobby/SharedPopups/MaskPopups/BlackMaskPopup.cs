/*
 * Fades a dark mask in when shown and keeps it up until HideBlackMaskPopupSignal reaches the
 * mediator, which hides the view.
 */
namespace Vitrail.Lobby;

/// <summary>Stays while other popups come and go over it.</summary>
[StaysOverScreens]
public sealed class BlackMaskPopup : AbsMaskPopup
{
    /// <summary>
    /// The first 0.2 is the duration, the second the opacity at the start. The mask ends at full
    /// opacity and stays active.
    /// </summary>
    protected override void OnShowPopup(AbsShowPopupParameter parameter) => Show(0.2f, 0.2f, 1, disableWhenFinish: false);
}

public sealed class BlackMaskPopupMediator : Mediator<BlackMaskPopup>
{
    [Inject]
    private HideBlackMaskPopupSignal HideBlackMaskPopupSignal { get; set; }

    protected override void OnRegister() => Listen(HideBlackMaskPopupSignal, view.Hide);
}
