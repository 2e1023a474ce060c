/*
 * Registers the two success signals as shared instances, so that the commands dispatch the same
 * objects the mediator listens to, and ties the show, buy and claim signals to their commands and
 * SubscriptionPopup to its mediator.
 */
namespace Vitrail.Economy;

public sealed class SubscriptionCrossContextBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        injectionBinder.BindSingleton<OnBuySubscriptionSuccessSignal>();
        injectionBinder.BindSingleton<OnClaimSubscriptionSuccessSignal>();
        commandBinder.Bind<ShowSubscriptionPopupSignal, ShowSubscriptionPopupCmd>();
        commandBinder.Bind<BuySubscriptionSignal, BuySubscriptionCmd>();
        commandBinder.Bind<ClaimSubscriptionRewardSignal, ClaimSubscriptionRewardCmd>();
        mediationBinder.Bind<SubscriptionPopup, SubscriptionPopupMediator>();
    }
}
