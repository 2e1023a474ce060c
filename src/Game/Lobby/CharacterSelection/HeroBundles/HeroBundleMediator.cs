namespace Vitrail.Lobby;

/// <summary>Closes a bundle popup when a pack of several heroes has been bought.</summary>
public sealed class HeroBundleMediator : Mediator<AbsPopup>
{
    [Inject]
    private OnBuyPackItemSuccessSignal OnBuyPackItemSuccessSignal { get; set; }

    protected override void OnRegister() => Listen(OnBuyPackItemSuccessSignal, OnBought);

    private void OnBought(PackItemProductInfo pack)
    {
        if (pack.GetPackType() == PackItemProductInfo.PackType.AllCharacter)
            view.Hide();
    }
}
