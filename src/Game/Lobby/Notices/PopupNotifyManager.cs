namespace Vitrail.Lobby;

/// <summary>Shows the notices that are due on a screen, each after the previous one has closed.</summary>
/// <param name="notifies">In the order in which they are shown.</param>
public sealed class PopupNotifyManager(IReadOnlyList<AbsPopupNotify> notifies)
{
    private const double PauseSeconds = 0.05;

    private TaskHandle? handle;
    private double pauseEndsAt;

    /// <summary>True in the pause before a notice, in which nothing else should come up.</summary>
    public bool IsNoticeImminent => Clock.RealTime < pauseEndsAt;

    /// <summary>The game's queue. Features are announced as the table stands at this call.</summary>
    public static PopupNotifyManager Setup(ConfigManager configManager) =>
        new([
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

    /// <summary>Drops what is left of the previous call's notices; a popup that is open stays.</summary>
    /// <param name="onFinish">Runs after the last notice or a break, and not at all if nothing is due.</param>
    public void Check(UIContext screen, Action? onFinish)
    {
        handle?.Stop();
        handle = Tasks.Run(Run(GetListNotify(screen), onFinish));
    }

    /// <summary>Some notices update their own records when they are asked.</summary>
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

    private IEnumerator<Wait> Run(List<AbsPopupNotify> due, Action? onFinish)
    {
        foreach (var notice in due)
        {
            BeginPause();
            yield return Wait.RealSeconds(PauseSeconds);
            // The announcements are drawn above every notice, which would take the back key unseen.
            var announcements = Scenes.FindFirst<LobbyAnnouncementPopup>();
            while (announcements.IfAlive() is { IsActive: true })
            {
                BeginPause();
                yield return Wait.Frame;
            }
            var (isClosed, isBroken) = (false, false);
            notice.Process(GameContext.Latest, () => Close(breaks: false), () => Close(breaks: true));
            notice.OnShow(GameContext.Latest);
            while (!isClosed)
                yield return Wait.Frame;
            if (isBroken)
                yield break;

            void Close(bool breaks)
            {
                if (isClosed)
                    return;
                (isClosed, isBroken) = (true, breaks);
                if (breaks || notice == due[^1])
                    onFinish?.Invoke();
                else
                    BeginPause();
            }
        }
    }

    /// <summary>Doubled, because the wait ends on a whole frame.</summary>
    private void BeginPause() => pauseEndsAt = Clock.RealTime + 2 * PauseSeconds;
}
