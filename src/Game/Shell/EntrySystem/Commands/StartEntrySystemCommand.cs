/*
 * Holds the start-up sequence with Retain until Finish releases it. Control goes from LoadTables
 * through StartServices and WaitFor to Finish, and a stage that fails calls Ask, whose buttons
 * repeat a stage, skip ahead or quit. The stages share configManager, which a reload replaces, and
 * the loading view, which may be gone by the time it is needed.
 */
using Vitrail.Online.Analytics;

namespace Vitrail.Shell;

/// <summary>
/// Loads the tables and initializes the services, then opens the title. On a failure or time-out the player can retry; services can also be
/// skipped.
/// </summary>
public sealed class StartEntrySystemCommand : Command
{
    /// <summary>Real seconds that the services together have to respond.</summary>
    public const float TimeoutSeconds = 3;

    private const int NamesShown = 4;

    /// <summary>What the tables take of the bar.</summary>
    private const float TablesShare = 0.5f;

    private ConfigManager configManager;
    private LoadingSceneView? screen;
    /// <summary>
    /// The title's preparation runs alongside the loading of the tables; WaitFor waits for it
    /// before it sets the deadline for the services.
    /// </summary>
    private TaskHandle title;

    /// <summary>Destroyed if another scene was opened meanwhile; that scene then stays.</summary>
    private LoadingSceneView? Screen => screen.IfAlive();

    public override void Execute()
    {
        Retain();
        BattleUtils.InitSeed();
        screen = Scenes.FindFirst<LoadingSceneView>();
        screen?.Active();
        title = ApplicationHandler.instance.Run(TitleStage.Prepare());
        // A ConfigManager that is already registered as a service is used again; only without one
        // is a new one made.
        LoadTables(Service.Get<ConfigManager>() ?? new());
    }

    private void LoadTables(ConfigManager tables)
    {
        // Stored before Init, so that both handlers look at the failures of this attempt and not
        // of the one before.
        configManager = tables;
        configManager.Init(ResourceContext.Dungeon, ResourceLoadMode.Async).Then(CheckTables, ShowTablesError).Done();
    }

    /// <summary>A broken table may never be needed, so the player may continue.</summary>
    private void CheckTables()
    {
        // Init can succeed although single tables have failed, so success alone does not prove
        // that the tables are complete.
        if (configManager.FailedTables.Count == 0)
            StartServices();
        else
            Ask("LOADING_TABLES_BROKEN", configManager.FailedTables.Keys, ReloadTables, ("BTN_CONTINUE", StartServices));
    }

    private void ShowTablesError(Exception reason)
    {
        DLog.LogException(reason);
        // When no single table is to blame, the message of the exception takes the place of the
        // names.
        var names = configManager.FailedTables.Count > 0 ? configManager.FailedTables.Keys : [reason.Message];
        Ask(
            reason is FileNotFoundException ? "LOADING_TABLES_MISSING" : "LOADING_TABLES_BROKEN",
            names,
            ReloadTables,
            ("QUIT_GAME", Application.Quit)
        );
    }

    private void ReloadTables()
    {
        // The cache is cleared and the files are scanned again before a new manager loads, or the
        // retry could meet the old results.
        ResourceLoaderPromise.ClearCache(ResourceContext.Dungeon);
        Resources.Rescan();
        LoadTables(new());
    }

    private void StartServices()
    {
        Screen?.UpdateProgressBar(TablesShare);
        Start(CreateServices());
    }

    /// <summary>
    /// Runs once, after the tables are accepted. A retry passes these same instances to Start, so
    /// the shared binding is not repeated.
    /// </summary>
    private PlatformDependentService[] CreateServices()
    {
        // Null when no platform is registered; the services then receive null parts, and the ads
        // controller gets an empty list.
        var platform = Service.Get<PlatformServices>();
        var firebaseAvailability = new FirebaseAvailability(platform?.Backend);
        InjectionBinder.BindShared(firebaseAvailability);
        var metrics = new MetricsPlatformDependentService(InjectionBinder, firebaseAvailability, platform?.Events);
        return
        [
            firebaseAvailability,
            metrics,
            new Appsflyer(metrics, platform?.Events),
            new FacebookService(InjectionBinder, platform?.SocialNetwork),
            new GoogleService(InjectionBinder),
            new PlayGamesService(InjectionBinder, platform?.PlayGames),
            new AdsController(InjectionBinder, platform?.AdConsent, platform == null ? [] : [platform.Ads]),
            new FirebaseRemoteConfigServices(InjectionBinder, platform?.Backend, platform?.Settings),
        ];
    }

    private void Start(PlatformDependentService[] services)
    {
        var hasPlatform = Service.IsSet<PlatformServices>();
        // ConvertAll calls every start right away, so all services work side by side before the
        // wait begins.
        var starts = Array.ConvertAll(
            services,
            service => (Service: service, Done: Guarded(hasPlatform ? service.InitForAndroidOrIos : service.InitForEditor))
        );
        ApplicationHandler.instance.Run(WaitFor(starts));
    }

    private IEnumerator<Wait> WaitFor((PlatformDependentService Service, Promise Done)[] starts)
    {
        // The services have already started, but their 3 seconds count only from here, so a slow
        // title does not use them up.
        yield return Wait.For(title);
        var end = Clock.ActiveTime + TimeoutSeconds;
        // A rejected promise is no longer pending, so failures end the wait early too. If seven
        // services resolve and one rejects after 1 second, the wait ends then, with one service
        // missing.
        yield return Wait.Until(() => Clock.ActiveTime > end || Array.TrueForAll(starts, start => !start.Done.IsPending));

        // Covers both the services that failed and those that are still silent.
        var missing = (from start in starts where !start.Done.IsResolved select start.Service).ToArray();
        if (missing.Length == 0)
        {
            Finish();
            yield break;
        }
        DLog.LogWarning($"No answer from {string.Join(", ", missing.Select(service => service.GetType().Name))}");
        // Only the missing services start again, with a new time limit; those that have answered
        // are left alone.
        Ask("LOADING_SERVICES_SILENT", [], () => Start(missing), ("BTN_CONTINUE", Finish));
    }

    private void Finish()
    {
        DLog.Log($"Config Manager Init Done | realtimeSinceStartup = {Clock.RealTime}");
        // Must come before Release, because the commands that follow, such as
        // InitConfigOverrideCommand, inject the ConfigManager.
        InjectionBinder.BindShared(configManager);
        InitShopAdsConfig();
        try
        {
            Release();
            // The splash scene is opened only by the full bar of a living view. With 0.5 reached,
            // the remaining 0.5 is passed.
            if (Screen is { } shown)
                shown.UpdateProgressBar(1 - shown.Progress, onFinish: GoToSplashScene);
        }
        catch (Exception error)
        {
            ShowTitleError(error);
        }
    }

    private void InitShopAdsConfig()
    {
        InjectionBinder.BindShared(new AdsCounter());
        DLog.Log("Adcounter binding completed!");
    }

    /// <summary>
    /// The empty success handler only makes room for the failure handler.
    /// </summary>
    private void GoToSplashScene() => Scenes.Load(PromiseSceneManager.SPLASH_SCENE).Then(() => { }, ShowTitleError).Done();

    private void ShowTitleError(Exception reason)
    {
        DLog.LogException(reason);
        Ask("LOADING_SCENE_FAILED", [], GoToSplashScene, ("QUIT_GAME", Application.Quit));
    }

    /// <param name="names">Of the files that the message is about; the log has them all.</param>
    private void Ask(string message, IEnumerable<string> names, Action retry, (string Key, Action Action) other)
    {
        // Five names a to e become "a, b, c, d …", while four are listed without the ellipsis.
        var list = string.Join(", ", names.Take(NamesShown)) + (names.Count() > NamesShown ? " …" : "");
        Screen?.ShowProblem(string.Format(LocalizationText.GetString(message), list), ("RETRY", retry), other);
    }

    /// <summary>
    /// Turns an exception thrown by the call itself into a rejected promise, so that one broken
    /// service neither stops the others from starting nor escapes WaitFor's count.
    /// </summary>
    private static Promise Guarded(Func<Promise> start)
    {
        try
        {
            return start();
        }
        catch (Exception error)
        {
            return Promise.Rejected(error);
        }
    }
}
