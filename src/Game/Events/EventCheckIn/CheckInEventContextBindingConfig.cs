/*
 * Wires the check-in event, so that dispatching a signal runs its bound command and the popup gets
 * its mediator.
 */
namespace Vitrail.Events;

public sealed class CheckInEventContextBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        // One shared instance, because the claim commands dispatch on it and the popup's mediator
        // listens to it.
        injectionBinder.BindSingleton<ClaimCheckInEventSuccessSignal>();
        mediationBinder.Bind<CheckInEventPopup, CheckInEventPopupMediator>();
        commandBinder.Bind<ShowCheckInEventPopupSignal, ShowCheckInEventPopupCmd>();
        commandBinder.Bind<ClaimCheckInEventRewardSignal, ClaimCheckInEventRewardCmd>();
        commandBinder.Bind<ClaimPassDayRewardSignal, ClaimPassDayRewardCmd>();
        commandBinder.Bind<NextDayCheckInEventPopupSignal, NextDayCheckInEventPopupCmd>();
    }
}
