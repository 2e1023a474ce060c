namespace Vitrail.Economy;

public sealed class AdsBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        injectionBinder.BindSingleton<ShowAdsRewardSignal>();
        injectionBinder.BindSingleton<ShowAdsInterstitialSignal>();
    }
}
