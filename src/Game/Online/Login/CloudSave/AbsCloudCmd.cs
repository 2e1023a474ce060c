namespace Vitrail.Online;

/// <summary>
/// What the commands share that move, replace or delete the player's save. They take the local game from the save controller
/// and never from the <see cref="UserData"/> binding, which holds a placeholder while no game is open.
/// </summary>
public abstract class AbsCloudCmd : Command
{
    private readonly double timeStartRequest = Clock.Time;

    [Inject]
    protected SaveAndLoadController SaveAndLoadController { get; private set; }

    [Inject]
    protected WaitResponseManager WaitResponseManager { get; private set; }

    [Inject]
    protected ShowUserDataComparerPopupSignal ShowUserDataComparerPopupSignal { get; private set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected static void ShowToast(string text) =>
        GameContext.Latest.InjectionBinder.GetInstance<ShowTooltipPopupSignal>().Dispatch(new(text));

    /// <summary>Returns false, after a toast, if work on files fails.</summary>
    protected static bool TryFiles(Action work, string failureKey)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            DLog.LogException(error);
            ShowToast(LocalizationText.GetString(failureKey));
            return false;
        }
    }

    /// <summary>Returns false, after a toast, if there is a local game that can't be read.</summary>
    protected bool TryFindLocalData(out UserData? localData)
    {
        UserData? found = null;
        var isRead = TryFiles(() => found = SaveAndLoadController.FindUserData(), nameof(ErrorCode.UNSUCCESSFULLY_READ_USER_DATA));
        localData = found;
        return isRead;
    }

    protected void ReadCloud(Action<LoadResult> callback) =>
        WaitResponseManager.Await(
            WaitResponseManager.LOAD,
            answer => LoginUtils.GetLoadService().Load(StaticDataRunTime.GetUserId(), answer),
            new LoadResult(ErrorCode.TIMEOUT_G),
            callback
        );

    /// <summary>Reports the outcome of a request and toasts a failure.</summary>
    protected void Report(string kind, ErrorCode code)
    {
        AccountReports.SendResult(kind, code == ErrorCode.NONE, timeStartRequest);
        if (code == ErrorCode.NONE)
            return;
        DLog.Log(code.ToLocalize());
        ShowToast(code.ToLocalize());
    }

    /// <summary>Afterwards nothing can reach the game that was open.</summary>
    protected void UnbindPlayer() => InjectionBinder.BindPlaceholderPlayer(ConfigManager);
}
