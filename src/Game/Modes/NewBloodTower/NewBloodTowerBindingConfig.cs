/*
 * Wires the tower's signals, commands and views together. A signal bound to a command runs it when
 * dispatched, with the signal's arguments injected into it. Signals without a command only inform
 * views, whose mediators listen to them.
 */
namespace Vitrail.Modes;

public sealed class NewBloodTowerBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        // Sender and listener each get these signals by injection. They must share one instance,
        // or a dispatch would reach nobody.
        injectionBinder.BindSingleton<OnSelectBloodTowerFloorSignal>();
        injectionBinder.BindSingleton<OnSelectBloodTowerRoomSignal>();
        injectionBinder.BindSingleton<OnRefreshBuffSuccessSignal>();
        injectionBinder.BindSingleton<OnBuyTicketBloodTowerSuccessSignal>();

        // A signal left out here would be dispatched without its command running.
        commandBinder.Bind<ShowBloodTowerPassPopupSignal, ShowBloodTowerPassPopupCmd>();
        commandBinder.Bind<StartNewBloodTowerSignal, StartNewBloodTowerCmd>();
        commandBinder.Bind<ShowNewBloodTowerPopupSignal, ShowNewBloodTowerPopupCmd>();
        commandBinder.Bind<ShowSelectBuffBloodTowerSignal, ShowSelectBuffBloodTowerCmd>();
        commandBinder.Bind<OnBloodTowerWinSignal, OnBloodTowerWinCmd>();
        commandBinder.Bind<OnBloodTowerLoseSignal, OnBloodTowerLoseCmd>();
        commandBinder.Bind<RefreshBuffBloodTowerSignal, RefreshBuffBloodTowerCmd>();
        commandBinder.Bind<ConsumeTicketBloodTowerSignal, ConsumeTicketBloodTowerCmd>();
        commandBinder.Bind<BuyTicketBloodTowerSignal, BuyTicketBloodTowerCmd>();
        commandBinder.Bind<ShowBuyBloodTowerKeyPopupSignal, ShowBuyBloodTowerKeyPopupCmd>();
        commandBinder.Bind<AddBuffSignal, AddBuffCmd>();

        // Pairs each view with the mediator that subscribes it to signals; without
        // BuyBloodTowerTicketPopupMediator, for instance, the ticket popup would not redraw after
        // a purchase.
        mediationBinder.Bind<NewBloodTowerPopup, NewBloodTowerPopupMediator>();
        mediationBinder.Bind<SelectBuffBloodTowerPopup, SelectBuffBloodTowerPopupMediator>();
        mediationBinder.Bind<NewBloodTowerRoomView, NewBloodTowerRoomViewMediator>();
        mediationBinder.Bind<BuyBloodTowerTicketPopup, BuyBloodTowerTicketPopupMediator>();
    }
}
