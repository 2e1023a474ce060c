namespace Vitrail.Lobby;

/// <summary>
/// Shows the notices that are due on a screen, each after the previous one has closed. They wait while anything covers that screen.
/// </summary>
/// <param name="notifies">In the order in which they are shown.</param>
public sealed class PopupNotifyManager(IReadOnlyList<AbsPopupNotify> notifies)
{
    private const double PauseSeconds = 0.05;

    private TaskHandle? handle;
    private AbsPopup? screenOnShow;
    private int runs;
    private bool isWaiting;

    /// <summary>True in the pause before a notice, in which nothing else should come up.</summary>
    public bool IsNoticeImminent => isWaiting && IsInFront(screenOnShow);

    /// <summary>The game's queue. Features are announced as the table stands at this call.</summary>
    public static PopupNotifyManager Setup(ConfigManager configManager) =>
        new([
            new UntoldStoryNotify(),
            new LevelUpPopupNotify(),
            new LevelPassPopupNotify(),
            new RemoveAdsPackPopupNotify(),
            new SettledRewardsNotify(),
            new DailyLoginNotify(),
            new UnlockNewDifficultyPopupNotify(),
            new AskForFeedbackPopupNotify(),
            new FirstPurchasePopupNotify(),
            new OfferPackPopupNotify(),
            .. AnnouncedFeatures(configManager).Select(feature => new FeatureUnlockNotify(feature)),
        ]);

    /// <summary>Whether the player sees a screen without a popup, another screen or a loading screen over it.</summary>
    /// <param name="screen">Null in scenes without a screen.</param>
    public static bool IsInFront(AbsPopup? screen)
    {
        var binder = GameContext.Latest.InjectionBinder;
        var popups = binder.GetInstance<PopupManager>();
        var top = popups.HasPopupShow ? popups.GetLastShowPopup() : null;
        return (top == screen || top is TutorialPopup && screen is { IsActive: true }) && !binder.GetInstance<SceneLoader>().IsLoading;
    }

    /// <summary>
    /// For a screen that has just been shown. Drops what is left of the previous call's notices; a popup that is open stays.
    /// </summary>
    /// <param name="onFinish">Runs after the last notice or a break, and not at all if nothing is due.</param>
    public void Check(UIContext screen, Action? onFinish)
    {
        handle?.Stop();
        screenOnShow = GameContext.Latest.InjectionBinder.GetInstance<PopupManager>().FindScreen();
        isWaiting = false;
        handle = Tasks.Run(Run(screen, onFinish, ++runs));
    }

    public List<AbsPopupNotify> GetListNotify(UIContext screen) =>
        [.. notifies.Where(notice => notice.SceneActive.Contains(screen) && notice.IsNotify(GameContext.Latest, screen))];

    /// <summary>The boss trial comes last, because its tutorial follows its notice.</summary>
    private static List<FeatureName> AnnouncedFeatures(ConfigManager configManager)
    {
        var config = configManager.GetConfig<FeatureUnlockConfig>();
        var features = Enum.GetValues<FeatureName>().Where(each => config.GetFeatureUnlockInfo(each) is { enableNotify: true }).ToList();
        if (features.IndexOf(FeatureName.BossMode) is >= 0 and var boss)
            (features[boss], features[^1]) = (features[^1], features[boss]);
        return features;
    }

    private IEnumerator<Wait> Run(UIContext screen, Action? onFinish, int run)
    {
        var due = GetListNotify(screen);
        if (due.Count == 0)
            yield break;
        foreach (var notice in due)
        {
            isWaiting = true;
            do
            {
                yield return Wait.Until(() => IsInFront(screenOnShow));
                yield return Wait.RealSeconds(PauseSeconds);
            } while (!IsInFront(screenOnShow));
            isWaiting = false;
            // One offer opens by itself a day, and an earlier notice may have been it.
            if (!notice.IsNotify(GameContext.Latest, screen))
                continue;
            var (isClosed, isBroken) = (false, false);
            notice.Process(GameContext.Latest, () => Close(breaks: false), () => Close(breaks: true));
            notice.OnShow(GameContext.Latest);
            GameContext.Latest.InjectionBinder.GetInstance<SaveAndLoadController>().Save();
            while (!isClosed)
                yield return Wait.Frame;
            if (isBroken)
                break;

            void Close(bool breaks)
            {
                if (isClosed)
                    return;
                (isClosed, isBroken) = (true, breaks);
                if (run == runs)
                    isWaiting = !breaks && notice != due[^1];
            }
        }
        onFinish?.Invoke();
    }
}
