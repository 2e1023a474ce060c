/*
 * Opens the ad-free packs on the main screen when an offer is due, and passes onContinue as the
 * close callback, so the flow resumes once the popup is closed.
 */
namespace Vitrail.Economy;

/// <summary>Offers time without ads after a day's first two interstitials.</summary>
public sealed class RemoveAdsPackPopupNotify : AbsPopupNotify
{
    public override UIContext[] SceneActive => [UIContext.Main];

    public override bool IsNotify(GameContext context, UIContext screen) =>
        AdsInterstitialUtils.ShouldOfferRemoveAdsPack(context.InjectionBinder.GetInstance<MainCharacterData>());

    public override void Process(GameContext context, Action onContinue, Action onBreak)
    {
        // Counted when offered, whether or not the player buys.
        AdsInterstitialUtils.AddTimeOfferRemoveAdsPack(context.InjectionBinder.GetInstance<MainCharacterData>());
        context.InjectionBinder.GetInstance<ShowRemoveAdsPopupSignal>().Dispatch(new(onContinue));
    }
}
