namespace Vitrail.Lobby;

public sealed class MainScenePopupMediator : Mediator<MainScenePopup>
{
    [Inject]
    private OnBuyPackItemSuccessSignal OnBuyPackItemSuccessSignal { get; set; }

    [Inject]
    private OnClaimRewardSignal OnClaimRewardSignal { get; set; }

    [Inject]
    private RefreshPackMainScenePopupSignal RefreshPackMainScenePopupSignal { get; set; }

    [Inject]
    private OnUseGiftCodeSuccessSignal OnUseGiftCodeSuccessSignal { get; set; }

    [Inject]
    private OnBuyFirstBundleSuccessSignal OnBuyFirstBundleSuccessSignal { get; set; }

    protected override void OnRegister()
    {
        OnBuyPackItemSuccessSignal.AddListener(OnBuyPack);
        OnClaimRewardSignal.AddListener(view.RefreshBtnDailyLogin);
        RefreshPackMainScenePopupSignal.AddListener(view.RefreshIconOfferStatus);
        OnUseGiftCodeSuccessSignal.AddListener(RefreshHeroOffer);
        OnBuyFirstBundleSuccessSignal.AddListener(view.RefreshTablePackContainer);
    }

    protected override void OnRemove()
    {
        OnBuyPackItemSuccessSignal.RemoveListener(OnBuyPack);
        OnClaimRewardSignal.RemoveListener(view.RefreshBtnDailyLogin);
        RefreshPackMainScenePopupSignal.RemoveListener(view.RefreshIconOfferStatus);
        OnUseGiftCodeSuccessSignal.RemoveListener(RefreshHeroOffer);
        OnBuyFirstBundleSuccessSignal.RemoveListener(view.RefreshTablePackContainer);
    }

    private void OnBuyPack(PackItemProductInfo pack)
    {
        if (pack.GetPackType() == PackItemProductInfo.PackType.AllCharacter)
            RefreshHeroOffer();
    }

    /// <summary>Deferred, because listeners run before the command that grants the heroes.</summary>
    private void RefreshHeroOffer() => MainThread.Enqueue(() => view.IfAlive()?.RefreshBtnUnlockChar());
}
