namespace Vitrail.Shell;

/// <summary>Covers the screen while features wait for server functions, and ends each wait at its reply or its time-out.</summary>
/// <example>
/// <code>
/// var request = WaitResponseController.OnSendRequest(RequestName.Request);
/// try { reply = await ...; }
/// finally { WaitResponseController.OnServerResponse(request); }
/// if (request.HasTimedOut) ...
/// </code>
/// </example>
public sealed class WaitResponseController : Component
{
    private const string PRE = "WAIT_RESPONE_";

    private readonly List<Parameter> requestOnGoings = [];

    private static InjectionBinder Binder => GameContext.Latest.InjectionBinder;

    /// <summary>Returns the pending request; requests of one name may overlap.</summary>
    /// <param name="timeOut">Seconds of game time.</param>
    /// <param name="idRequest">If given, a time-out leaves a mark with this id in the hero's save.</param>
    public Parameter OnSendRequest(
        RequestName requestName,
        bool isTimeout = true,
        float timeOut = WaitResponseManager.TIMEOUT,
        string? idRequest = null
    )
    {
        var request = new Parameter(requestName, isTimeout, idRequest == null ? null : PRE + idRequest) { Timer = timeOut };
        requestOnGoings.Add(request);
        Binder
            .GetInstance<ShowWaitingResponsePopupSignal>()
            .Dispatch(
                new()
                {
                    Instance = true,
                    ShowTimeout = isTimeout,
                    Timeout = timeOut,
                }
            );
        return request;
    }

    /// <summary>The callback is dropped with the request when that is answered in time.</summary>
    public void OnListenResponseTimeout(Parameter request, Action onInterruptResponse) => request.OnTimeout += onInterruptResponse;

    /// <summary>Call it whatever the outcome, also after a time-out.</summary>
    public void OnServerResponse(Parameter request)
    {
        if (requestOnGoings.Remove(request))
            HideWaitingIfIdle();
    }

    protected override void OnFrame()
    {
        foreach (var request in requestOnGoings)
            request.Timer -= Clock.Delta;
    }

    /// <summary>At most one request times out in a frame.</summary>
    protected override void OnLateFrame()
    {
        if (requestOnGoings.Find(request => request is { IsTimeout: true, Timer: <= 0 }) is { } expired)
            OnServerResponseWithTimeout(expired);
    }

    private void OnServerResponseWithTimeout(Parameter request)
    {
        Log.Info($"Timeout of request {request.Name}");
        request.HasTimedOut = true;
        requestOnGoings.Remove(request);
        if (request.Key != null)
            Binder.GetInstance<MainCharacterData>().SetKeyValue(new(request.Key, false));
        Binder.GetInstance<ShowTooltipPopupSignal>().Dispatch(new(WaitResponseManager.TimeOutText));
        try
        {
            request.OnTimeout?.Invoke();
        }
        finally
        {
            HideWaitingIfIdle();
        }
    }

    private void HideWaitingIfIdle()
    {
        if (requestOnGoings.Count == 0)
            Binder.GetInstance<HideWaitingResponsePopupSignal>().Dispatch();
    }

    /// <summary>One request.</summary>
    public sealed class Parameter(RequestName name, bool isTimeout, string? key)
    {
        public RequestName Name { get; } = name;
        public bool HasTimedOut { get; internal set; }
        internal bool IsTimeout { get; } = isTimeout;
        internal string? Key { get; } = key;
        internal float Timer { get; set; }
        internal Action? OnTimeout { get; set; }
    }
}
