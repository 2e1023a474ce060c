/*
 * Joins the mailbox popup to the signals it reacts to, so that the fetch command and the rows need
 * no reference to it.
 */
namespace Vitrail.Online;

/// <summary>A mail of the type <see cref="MailBoxItemData.CachedType"/> has ended.</summary>
public sealed class OnMailExpireSignal : Signal;

public sealed class MailBoxTabMediator : Mediator<MailBoxTabDetailInfo>
{
    [Inject]
    private FetchingMailBoxSuccessSignal FetchingMailBoxSuccessSignal { get; set; }

    [Inject]
    private OnFetchNextPageFailSignal OnFetchNextPageFailSignal { get; set; }

    [Inject]
    private OnMailExpireSignal OnMailExpireSignal { get; set; }

    /// <summary>
    /// Works only with the shared instances from MailBoxBindingConfig, as a separate instance would
    /// miss the dispatches.
    /// </summary>
    protected override void OnRegister()
    {
        Listen(FetchingMailBoxSuccessSignal, view.OnRefreshMailBoxDataCache);
        Listen(OnFetchNextPageFailSignal, view.OnFetchNextPageFail);
        Listen(OnMailExpireSignal, view.OnMailExpire);
    }
}
