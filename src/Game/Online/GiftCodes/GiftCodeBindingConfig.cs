/*
 * Connects the gift-code signals to their commands and the views to their mediator, and shares one
 * success signal.
 */
namespace Vitrail.Online;

public sealed class GiftCodeBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        injectionBinder.BindSharedSingleton<OnUseGiftCodeSuccessSignal>();
        commandBinder.Bind<ShowGiftCodePopupSignal, ShowGiftCodePopupCmd>();
        commandBinder.Bind<UseGiftCodeSignal, UseGiftCodeCmd>();
        commandBinder.Bind<UseGiftCodeResultSignal, UseGiftCodeResultCommand>();
        mediationBinder.Bind<GiftCodePopup, GiftCodePopupMediator>();
        // The tab uses the same mediator type as the popup, so a change to that mediator affects
        // both.
        mediationBinder.Bind<GiftCodeTabDetailInfo, GiftCodePopupMediator>();
    }
}
