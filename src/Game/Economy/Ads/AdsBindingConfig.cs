/*
 * Connects the signals of the ads feature to the commands that handle them, so that features only
 * dispatch a signal and needn't know the command. A signal of this feature that isn't bound here
 * gets no handler from this configuration.
 */
namespace Vitrail.Economy;

public sealed class AdsBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        commandBinder.Bind<ShowAdsRewardSignal, ShowAdsRewardCmd>();
        commandBinder.Bind<WatchVideoSignal, WatchVideoCmd>();
        commandBinder.Bind<ShowAdBreakPopupSignal, ShowAdBreakPopupCmd>();
        commandBinder.Bind<ShowAdsInterstitialSignal, ShowAdsInterstitialCmd>();
        commandBinder.Bind<ShowAdsInterSettingSignal, ShowAdsInterstitialSettingPopupCmd>();
        commandBinder.Bind<ShowRemoveAdsPopupSignal, ShowRemoveAdsPopupCmd>();
        commandBinder.Bind<BuyRemoveAdsPackSignal, BuyRemoveAdsPackCmd>();
        commandBinder.Bind<GetRemoveAdsPackSubSignal, GetRemoveAdsPackSubCmd>();
    }
}
