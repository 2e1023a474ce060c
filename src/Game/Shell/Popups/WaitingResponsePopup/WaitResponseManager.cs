namespace Vitrail.Shell;

/// <summary>Covers the screen while requests are pending; several share one cover.</summary>
public sealed class WaitResponseManager
{
    /// <summary>Real seconds after which a request counts as lost.</summary>
    public const float TIMEOUT = 10;

    public const string GIFT_CODE = "giftCode";
    public const string LOGIN = "login";
    public const string LEADER_BOARD = "leader_board";
    public const string REQUEST = "request";
    public const string SAVE = "save";
    public const string LOAD = "load";

    private readonly Dictionary<string, WaitResponseParameter> extensionResponseSignals = [];
    private readonly List<string> queue = [];
    private readonly Dictionary<string, TaskHandle> timeoutTasks = [];

    public WaitResponseManager()
    {
        foreach (var id in new[] { LEADER_BOARD, GIFT_CODE, LOGIN, REQUEST, SAVE, LOAD })
            AddCmdID(id, new(Instantly: true));
    }

    public static string TimeOutText => $"{LocalizationText.GetString("TIME_OUT")} {LocalizationText.GetString("UNKNOWN_F")}";

    public bool AnyActive => queue.Count > 0;

    /// <summary>The last request that could time out did so.</summary>
    public bool IsTimeOut { get; set; }

    /// <summary>Makes a kind of request known; others neither show nor hide the cover.</summary>
    public void AddCmdID(string id, WaitResponseParameter? parameter = null) => extensionResponseSignals[id] = parameter ?? new();

    public void OnSendRequest(string id) => Send(id, showTimeout: false);

    /// <summary>Shows the seconds that are left and ends the request, with a call of the callback, when they are over.</summary>
    public void OnSendRequestWithTimeOut(string id, Action<bool, string> callback)
    {
        if (!Send(id, showTimeout: true))
            return;
        IsTimeOut = false;
        timeoutTasks[id] = ApplicationHandler.instance.Run(WaitForTimeOut(id, callback));
    }

    public void OnServerResponse(string id)
    {
        if (!extensionResponseSignals.ContainsKey(id))
            return;
        queue.Remove(id);
        if (!AnyActive)
            GameContext.Latest.InjectionBinder.GetInstance<HideWaitingResponsePopupSignal>().Dispatch();
    }

    public void OnServerResponseWithTimeout(string id)
    {
        OnServerResponse(id);
        StopTimeOut(id);
    }

    private void StopTimeOut(string id)
    {
        if (timeoutTasks.Remove(id, out var task))
            task.Stop();
    }

    private bool Send(string id, bool showTimeout)
    {
        if (!extensionResponseSignals.TryGetValue(id, out var parameter) || queue.Contains(id))
            return false;
        queue.Add(id);
        StopTimeOut(id);
        GameContext
            .Latest.InjectionBinder.GetInstance<ShowWaitingResponsePopupSignal>()
            .Dispatch(
                new()
                {
                    Instance = parameter.Instantly,
                    MinTimeToShow = parameter.minTimeToShow,
                    ShowTimeout = showTimeout,
                    Timeout = TIMEOUT,
                }
            );
        return true;
    }

    private IEnumerator<Wait> WaitForTimeOut(string id, Action<bool, string> callback)
    {
        yield return Wait.RealSeconds(TIMEOUT);
        timeoutTasks.Remove(id);
        IsTimeOut = true;
        OnServerResponse(id);
        callback(false, TimeOutText);
    }
}

/// <summary>How the cover is shown for a kind of request.</summary>
/// <param name="Instantly">Skips the short delay that avoids the cover for quick responses.</param>
/// <param name="minTimeToShow">Minimum seconds on screen, to avoid flicker.</param>
public sealed record WaitResponseParameter(bool Instantly = false, float minTimeToShow = 0.2f);
