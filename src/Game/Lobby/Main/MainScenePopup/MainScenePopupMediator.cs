/*
 * Connects the lobby's main screen to five injected signals, so that a change refreshes just the
 * part of the view that shows it. OnRegister makes the connections. Three signals call the view
 * directly, while pack purchases and gift codes end in RefreshHeroOffer, which queues its work on
 * the main thread and skips a view that is gone by then.
 */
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
        Listen(OnBuyPackItemSuccessSignal, OnBuyPack);
        Listen(OnClaimRewardSignal, view.RefreshBtnDailyLogin);
        Listen(RefreshPackMainScenePopupSignal, view.RefreshIconOfferStatus);
        Listen(OnUseGiftCodeSuccessSignal, RefreshHeroOffer);
        Listen(OnBuyFirstBundleSuccessSignal, view.RefreshTablePackContainer);
    }

    /// <summary>
    /// Bought packs of other types leave the hero offer as it is.
    /// </summary>
    private void OnBuyPack(PackItemProductInfo pack)
    {
        if (pack.GetPackType() == PackItemProductInfo.PackType.AllCharacter)
            RefreshHeroOffer();
    }

    /// <summary>Deferred, because listeners run before the command that grants the heroes.</summary>
    private void RefreshHeroOffer() => MainThread.Enqueue(() => view.IfAlive()?.RefreshBtnUnlockChar());
}
