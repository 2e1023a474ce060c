namespace Vitrail.Shell;

/// <summary>
/// Turns saving on and writes the validated data. It follows every command that can fail on a bad save, so that such
/// a save never overwrites its good copies.
/// </summary>
public sealed class StartSavingCmd : Command
{
    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private PopupManager PopupManager { get; set; }

    [Inject]
    private ShowSimpleMessagePopupSignal ShowSimpleMessagePopupSignal { get; set; }

    public override void Execute()
    {
        SaveAndLoadController.ConfirmLoaded(UserData);
        SaveAndLoadController.ForceSave();
        SaveOnPauseAndQuit();
        if (!SaveAndLoadController.IsFromOlderCopy)
            return;
        Retain();
        ApplicationHandler.instance.Run(ReportOlderCopy());
    }

    /// <summary>Subscribes once, however often a game is opened in one run.</summary>
    private void SaveOnPauseAndQuit()
    {
        var application = ApplicationHandler.instance;
        application.UnListenOnQuit(SaveAndLoadController.ForceSave);
        application.UnListenOnPause(SaveAndLoadController.ForceSave);
        application.ListenOnQuit(SaveAndLoadController.ForceSave);
        application.ListenOnPause(SaveAndLoadController.ForceSave);
    }

    private IEnumerator<Wait> ReportOlderCopy()
    {
        ShowSimpleMessagePopupSignal.Dispatch(new(LocalizationText.GetString("GAME_FROM_OLDER_COPY")));
        yield return Wait.Until(() => !PopupManager.IsShowPopup<SimpleMessagePopup>());
        Release();
    }
}
