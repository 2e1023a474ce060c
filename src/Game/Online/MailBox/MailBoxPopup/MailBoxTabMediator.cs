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

    protected override void OnRegister()
    {
        FetchingMailBoxSuccessSignal.AddListener(view.OnRefreshMailBoxDataCache);
        OnFetchNextPageFailSignal.AddListener(view.OnFetchNextPageFail);
        OnMailExpireSignal.AddListener(view.OnMailExpire);
    }

    protected override void OnRemove()
    {
        FetchingMailBoxSuccessSignal.RemoveListener(view.OnRefreshMailBoxDataCache);
        OnFetchNextPageFailSignal.RemoveListener(view.OnFetchNextPageFail);
        OnMailExpireSignal.RemoveListener(view.OnMailExpire);
    }
}
