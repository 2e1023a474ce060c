/*
 * Hides the lock screen on HideLockScreenSignal, so whoever ends the wait needs no reference to
 * the popup.
 */
namespace Vitrail.Events;

public sealed class HideLockScreenSignal : Signal;

public sealed class LockScreenPopupMediator : Mediator<LockScreenPopup>
{
    [Inject]
    private HideLockScreenSignal HideLockScreenSignal { get; set; }

    protected override void OnRegister() => Listen(HideLockScreenSignal, view.Hide);
}
