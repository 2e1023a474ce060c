namespace Vitrail.Online;

/// <summary>Closes the popup in which a code is typed once it has paid out: the gift-code popup, or the settings around the tab.</summary>
public sealed class GiftCodePopupMediator : Mediator<View>
{
    [Inject]
    private OnUseGiftCodeSuccessSignal OnUseGiftCodeSuccessSignal { get; set; }

    protected override void OnRegister() => OnUseGiftCodeSuccessSignal.AddListener(Close);

    protected override void OnRemove() => OnUseGiftCodeSuccessSignal.RemoveListener(Close);

    private void Close()
    {
        if (Owner.ActiveInScene)
            Owner.GetInParents<AbsPopup>()?.Hide();
    }
}
