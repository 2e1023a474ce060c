/*
 * Wires the first week's event: which command answers each request signal, and which mediator
 * serves the popup.
 */
namespace Vitrail.Events;

public sealed class Event7DayContextBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        // These four signals report results or choices and have no command here. As singletons
        // they give the sender and the listeners one shared instance.
        injectionBinder.BindSingleton<OnEvent7DayShowDaySignal>();
        injectionBinder.BindSingleton<OnClaimQuestEvent7DaySuccessSignal>();
        injectionBinder.BindSingleton<OnClaimTreasureEvent7DaySuccessSignal>();
        injectionBinder.BindSingleton<OnBuyEvent7DayHotDealSignal>();
        // Each dispatch of the signal on the left runs the command on the right.
        commandBinder.Bind<ShowEvent7DayPopupSignal, ShowEvent7DayPopupCmd>();
        commandBinder.Bind<ClaimQuestEvent7DaySignal, ClaimQuestEvent7DayCmd>();
        commandBinder.Bind<ClaimTreasureEvent7DaySignal, ClaimTreasureEvent7DayCmd>();
        commandBinder.Bind<ClaimBigTreasureEvent7DaySignal, ClaimBigTreasureEvent7DayCmd>();
        commandBinder.Bind<BuyEvent7DayHotDealSignal, BuyEvent7DayHotDealCmd>();
        mediationBinder.Bind<Event7DayPopup, Event7DayPopupMediator>();
    }
}
