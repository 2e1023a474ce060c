/*
 * Turns a FetchingListMailBoxSignal into a server request for one page of mail and reports the
 * outcome by signal. MailBoxTabMediator hands both outcomes, a page or the end of the list, to the
 * mailbox popup.
 */
namespace Vitrail.Online;

public sealed class FetchingListMailBoxSignal : Signal<FetchMailBoxParameter>;

public sealed class FetchingMailBoxSuccessSignal : Signal<MailBoxData>;

/// <summary>The server has no such page.</summary>
public sealed class OnFetchNextPageFailSignal : Signal;

public sealed record FetchMailBoxParameter(
    int page,
    int limit,
    int lastTime,
    int lastTimestamp,
    int lastPTime,
    int lastPTimestamp,
    string[]? cacheIds
);

public sealed class FetchingListMailBoxCmd : HeroCmd
{
    [Inject]
    private FetchMailBoxParameter Parameter { get; set; }

    [Inject]
    private FetchingMailBoxSuccessSignal FetchingMailBoxSuccessSignal { get; set; }

    [Inject]
    private OnFetchNextPageFailSignal OnFetchNextPageFailSignal { get; set; }

    /// <summary>
    /// The with expression makes a copy, so the error handler belongs to this request alone and
    /// ServerRequest.Query keeps its own.
    /// </summary>
    public override void Execute() =>
        (ServerRequest.Query with { OnError = OnError }).Send<MailBoxData>(
            MailBoxAPI.GetMailBoxData(Hero, Parameter),
            FetchingMailBoxSuccessSignal.Dispatch
        );

    private void OnError(ErrorCode code)
    {
        // This code is an expected answer when paging, so it goes to the popup and not to the
        // error display.
        if (code == ErrorCode.FETCH_NEW_MAIL_FAIL)
            OnFetchNextPageFailSignal.Dispatch();
        else
            ServerRequest.ShowError(code);
    }
}
