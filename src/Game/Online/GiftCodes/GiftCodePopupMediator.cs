namespace Vitrail.Online;

/// <summary>Closes the popup in which a code is typed once it has paid out: the gift-code popup, or the settings around the tab.</summary>
public sealed class GiftCodePopupMediator : Mediator<View>
{
    [Inject]
    private OnUseGiftCodeSuccessSignal OnUseGiftCodeSuccessSignal { get; set; }

    protected override void OnRegister() => Listen(OnUseGiftCodeSuccessSignal, Close);

    private void Close()
    {
        if (Owner.ActiveInScene)
            Owner.GetInParents<AbsPopup>()?.Hide();
    }
}
