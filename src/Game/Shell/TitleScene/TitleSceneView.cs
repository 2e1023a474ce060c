/*
 * Shows one start button, depending on whether a save exists, and pulses the label on it.
 * OnCreated wires the buttons, OnShowPopup fills the view through UpdateData and starts the music,
 * and OnFrame animates the label that UpdateData chose. A press goes to Play, which dispatches the
 * start signal and handles whatever its commands throw, by retrying or by a message.
 */
namespace Vitrail.Shell;

/// <summary>The game's name, and the way into it.</summary>
public sealed class TitleSceneView : AbsPopup<EmptyShowPopupParameter>
{
    /// <summary>How faint the text of the button gets, and how many seconds it takes to come back.</summary>
    private const float minAlpha = 0.25f,
        period = 2;

    [Child]
    private readonly Button btn_newGame;

    [Child]
    private readonly Button btn_continue;

    [Child]
    private readonly Button btn_setting;

    [Child]
    private readonly Button btn_Link;

    [Child]
    private readonly Label labelNewGame;

    [Child]
    private readonly Label labelContinue;

    [Child]
    private readonly Label lb_version;

    [Child]
    private readonly Label lb_configVersion;

    [Child]
    private readonly Label lb_dBversion;

    /// <summary>
    /// Set by UpdateData, which has to run before OnFrame uses it.
    /// </summary>
    private Label highlightLabel = null!;
    private float elapsed;

    [Inject]
    private CreateNewGameSignal CreateNewGameSignal { get; set; }

    [Inject]
    private ContinueGameSignal ContinueGameSignal { get; set; }

    [Inject]
    private ShowSettingPopupSignal ShowSettingPopupSignal { get; set; }

    [Inject]
    private ShowTitleSceneLoginSignal ShowTitleSceneLoginSignal { get; set; }

    [Inject]
    private ShowConfirmPopupSignal ShowConfirmPopupSignal { get; set; }

    [Inject]
    private ShowSimpleMessagePopupSignal ShowSimpleMessagePopupSignal { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    protected override bool EnableBack => true;

    /// <summary>The title is the first screen, so going back quits after a confirmation.</summary>
    public override void ExecuteBack() => ShowConfirmPopupSignal.Dispatch(ShowConfirmPopupParameter.Quit());

    /// <summary>Offers a new game only where there is none to go on with.</summary>
    public void UpdateData()
    {
        var hasGame = SaveAndLoadController.HasUserData();
        // Exactly one of the two is active. Both signals run the same commands, so this choice
        // affects only what the player sees.
        btn_newGame.Owner.Active = !hasGame;
        btn_continue.Owner.Active = hasGame;
        highlightLabel = hasGame ? labelContinue : labelNewGame;
        lb_version.Text = $"{LocalizationText.GetString("VERSION")}: {Application.Version}";
        lb_configVersion.Text = $"{LocalizationText.GetString("CONFIG_VERSION")}: {Application.Version}.0";
        lb_dBversion.Text = LoginUtils.GetDBVersionProvider();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btn_Link.Owner.Active = false;
        btn_Link.Clicked += () => ShowTitleSceneLoginSignal.Dispatch();
        btn_newGame.Clicked += () => Play(CreateNewGameSignal);
        btn_continue.Clicked += () => Play(ContinueGameSignal);
        btn_setting.Clicked += () => ShowSettingPopupSignal.Dispatch(SettingPopupTabType.Languages);
    }

    protected override void OnShowPopup(EmptyShowPopupParameter parameter)
    {
        UpdateData();
        // Must follow UpdateData: the label's parent is the button just made active.
        Focus.Set(highlightLabel.Owner.Parent!);
        DLog.Log($"Title Scene | realtimeSinceStartup = {Clock.RealTime}");
        // With a fade of 0 the track is at full volume at once, unless it was already playing.
        SoundManager.instance.PlayBgm(Bgm.SplashScene, 0);
        Metrics.System.SendTimeSinceStart("ShowTitleScene", Clock.RealTime);
    }

    protected override void OnFrame()
    {
        elapsed = (elapsed + Clock.Delta) % period;
        // The shift of 1.57, about a quarter turn, starts the cycle at its faintest: at 0 s wave
        // is 2 and alpha 0.25, at 1 s wave is 0 and alpha 1, at 2 s it is faint again.
        var wave = (float)Math.Sin(Math.Tau * elapsed / period + 1.57) + 1;
        highlightLabel.Alpha = 1 - 0.5f * wave * (1 - minAlpha);
    }

    /// <summary>Tries each copy of the save in turn. If the game starts with none of them, the player stays here.</summary>
    private void Play(Signal start)
    {
        try
        {
            start.Dispatch();
        }
        catch (Exception error)
        {
            DLog.LogException(error);
            // Tables are checked first, because a broken one is not the save's fault and must not
            // get a copy rejected. Otherwise the loaded copy is rejected and the same signal
            // dispatched again, until a start succeeds or RejectLoaded returns false.
            if (ConfigManager.FailedTables.Count > 0)
                ShowFailure(string.Format(LocalizationText.GetString("LOADING_TABLES_BROKEN"), ConfigManager.FailedTables.Keys.First()));
            else if (SaveAndLoadController.RejectLoaded())
                Play(start);
            else
                ShowFailure(LocalizationText.GetString("GAME_CANT_OPEN"));
        }
    }

    private void ShowFailure(string message)
    {
        // The failed attempt can have rejected or written a save, so the buttons are chosen anew
        // before the message appears.
        UpdateData();
        ShowSimpleMessagePopupSignal.Dispatch(new(message));
    }
}
