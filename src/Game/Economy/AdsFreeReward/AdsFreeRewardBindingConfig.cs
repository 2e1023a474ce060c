/*
 * Ties the board's signals to the commands that they run, and its popup to the mediator that
 * listens for claims.
 */
namespace Vitrail.Economy;

public sealed class AdsFreeRewardBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        // No command runs on this signal. Sender and mediator must share one instance, or the
        // popup would miss the claim.
        injectionBinder.BindSingleton<OnClaimFreeAdRewardSuccessSignal>();
        commandBinder.Bind<GetFreeRewardsFromWatchingAdsSignal, GetFreeRewarsFromWatchingAdsCmd>();
        commandBinder.Bind<AddMilestoneRewardSignal, AddMilestoneRewardCmd>();
        commandBinder.Bind<ShowAdsFreeRewardPopupSignal, ShowAdsFreeRewardPopupCmd>();
        commandBinder.Bind<ShowAdsFreeRewardTierRatePopupSignal, ShowAdsFreeRewardTierRatePopupCmd>();
        commandBinder.Bind<ShowAdsFreeRewardLevelUpPopupSignal, ShowAdsFreeRewardLevelUpPopupCmd>();
        mediationBinder.Bind<AdsFreeRewardPopup, AdsFreeRewardPopupMediator>();
    }
}
