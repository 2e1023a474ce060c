/*
 * Registers the claimed-gift signal as one shared instance, and ties the signals for claiming a
 * gift, opening the calendar, the claim popup and the reward item to their commands, and the
 * calendar popup to its mediator.
 */
namespace Vitrail.Events;

public sealed class DailyLoginBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        injectionBinder.BindSingleton<OnClaimRewardSignal>();
        commandBinder.Bind<ClaimRewardSignal, ClaimRewardCmd>();
        commandBinder.Bind<ShowDailyLoginPopupSignal, ShowDailyLoginPopupCmd>();
        commandBinder.Bind<ShowDailyLoginClaimRewardSignal, ShowDailyLoginClaimRewardCmd>();
        commandBinder.Bind<ShowDailyLoginRewardItemSignal, ShowDailyLoginRewardItemCmd>();
        mediationBinder.Bind<DailyLoginPopup, DailyLoginPopupMediator>();
    }
}
