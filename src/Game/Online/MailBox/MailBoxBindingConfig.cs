/*
 * Wires the mailbox together: signals that are shared between sender and listener, signals that
 * run a command, and the mediator of the popup.
 */
namespace Vitrail.Online;

public sealed class MailBoxBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        // Shared, so that the instance a command or a row dispatches is the one that
        // MailBoxTabMediator listens to.
        injectionBinder.BindSharedSingleton<FetchingMailBoxSuccessSignal>();
        injectionBinder.BindSharedSingleton<OnFetchNextPageFailSignal>();
        injectionBinder.BindSharedSingleton<ShowDetailMailBoxSignal>();
        injectionBinder.BindSharedSingleton<OnMailExpireSignal>();
        // A dispatch of one of these signals runs its command, which gets the signal's parameter
        // by injection.
        commandBinder.Bind<ShowMailBoxPopupSignal, ShowMailBoxPopupCmd>();
        commandBinder.Bind<FetchingListMailBoxSignal, FetchingListMailBoxCmd>();
        commandBinder.Bind<ClaimMailRewardSignal, ClaimMailRewardCmd>();
        commandBinder.Bind<ClaimAllMailRewardSignal, ClaimAllMailRewardCmd>();
        commandBinder.Bind<OnCacheSuccessSignal, OnCacheSuccessCmd>();
        mediationBinder.Bind<MailBoxTabDetailInfo, MailBoxTabMediator>();
    }
}
