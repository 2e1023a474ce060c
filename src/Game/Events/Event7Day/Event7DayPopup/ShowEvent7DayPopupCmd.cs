namespace Vitrail.Events;

/// <summary>The action receives the progress if it comes after the time-out; passed in next time, it opens without a call.</summary>
public sealed class ShowEvent7DayPopupSignal : Signal<ShowEvent7DayPopupParameter, Action<ShowEvent7DayPopupParameter>>;

/// <summary>Fetches the first week, brings its quests up to date with the hero's play and shows it.</summary>
public sealed class ShowEvent7DayPopupCmd : AbsShowPopupCmd
{
    private bool hasTimeout;

    [Inject]
    private ShowEvent7DayPopupParameter CacheOfParameter { get; set; }

    [Inject]
    private Action<ShowEvent7DayPopupParameter> Callback { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public override void Execute()
    {
        if (CacheOfParameter is { HasInit: true, Active: false })
            Show(CacheOfParameter);
        else
            (ServerRequest.Claim with { OnTimeout = () => hasTimeout = true }).Send(Event7DayAPI.GetProgress(Hero), Parse, OnProgress);
    }

    protected override string GetAssetPath() => AssetPaths.EVENT_7_DAY_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;

    private static Event7DayProgressServer Parse(string reply) =>
        ServerRequest.Parse<Event7DayProgressServer>(reply) is { totalDaysLoggedIn: > 0 } progress
            ? progress
            : throw new InvalidDataException("No day is open");

    private void OnProgress(Event7DayProgressServer progress)
    {
        if (hasTimeout)
            Callback(new(progress));
        else
            Show(new(progress));
    }

    private void Show(ShowEvent7DayPopupParameter parameter)
    {
        Event7DayQuestProgress.Report(parameter.ProgressServer, Hero, ConfigManager);
        parameter.Active = true;
        GetInstance<Event7DayPopup>()?.ShowPopup(parameter);
    }
}
