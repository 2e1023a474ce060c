/*
 * Closes the settings popup on HideSettingPopupSignal, and does nothing while the popup is not
 * active.
 */
namespace Vitrail.Lobby;

public sealed class SettingPopupMediator : Mediator<SettingPopup>
{
    [Inject]
    private HideSettingPopupSignal HideSettingPopupSignal { get; set; }

    protected override void OnRegister() => Listen(HideSettingPopupSignal, Hide);

    private void Hide()
    {
        if (view.IsActive)
            view.Hide();
    }
}
