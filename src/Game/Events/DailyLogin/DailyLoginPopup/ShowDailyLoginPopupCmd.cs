/*
 * Opens the calendar popup unless the remote config has switched it off. OnClose runs on both
 * paths: here at once when nothing opens, or from the popup's CloseAction.
 */
namespace Vitrail.Events;

public sealed class ShowDailyLoginPopupSignal : Signal<ShowDailyLoginParameter>;

/// <param name="onClose">Runs at once if the calendar is switched off.</param>
public sealed class ShowDailyLoginParameter(Action onClose) : AbsShowPopupParameter
{
    public Action OnClose { get; } = onClose;
}

public sealed class ShowDailyLoginPopupCmd : AbsShowPopupCmd<DailyLoginPopup, ShowDailyLoginParameter>
{
    [Inject]
    private FirebaseRemoteConfigServices RemoteConfig { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    public override void Execute()
    {
        if (!RemoteConfig.GetDailyLoginRemoteConfig())
        {
            // No popup will exist to run the callback later, so it must run before leaving.
            parameter.OnClose();
            return;
        }
        base.Execute();
        // Reached only when the calendar is switched on.
        Metrics.Event.SendClick(Hero, ConfigManager);
    }

    protected override string GetAssetPath() => AssetPaths.NEW_DAILY_LOGIN_SEPARTE_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
