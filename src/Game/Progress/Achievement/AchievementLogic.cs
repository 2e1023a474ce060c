/*
 * Connects the hero's stored progress with an unlockables engine. The constructor defines a
 * property for each configured item, backed by a progress record, then the metrics that feed the
 * properties and the entities they unlock. After that, UpdateMetric is the way in: it raises
 * running maxima, lets the engine apply the value, collects what was unlocked and tells two groups
 * of listeners. GetProgress and GetRequirement give the reached and the required value of an item.
 */
using System.Globalization;
using Vitrail.Progress.Unlockables;

namespace Vitrail.Progress;

/// <summary>
/// Turns what the player does into one hero's progress in achievements, challenges and quests. Constructing it adds
/// the missing progress records to the hero's data.
/// </summary>
public sealed class AchievementLogic
{
    /// <summary>These metrics keep the highest value ever reported instead of a sum. The cookie carries value and target.</summary>
    private static readonly Dictionary<MetricName, CookieName> cookieThatContainsRequirement = new()
    {
        [MetricName.REACH_ATK_LEVEL] = CookieName.StatValue,
        [MetricName.REACH_HP_LEVEL] = CookieName.StatValue,
        [MetricName.REACH_DEF_LEVEL] = CookieName.StatValue,
        [MetricName.REACH_SOUL] = CookieName.Number,
        [MetricName.REACH_BLOOD] = CookieName.Number,
        [MetricName.REACH_HERO_LEVEL] = CookieName.Number,
        [MetricName.CLEAR_A_DUNGEON_COMBO] = CookieName.Count,
    };

    private readonly AchievementData achievementData;
    private readonly FirebaseRemoteConfigServices remoteConfig;
    /// <summary>
    /// Finds the properties whose maximum a report raises. The engine matches its own updates with
    /// the GenericCookiesMatcher set below.
    /// </summary>
    private readonly NameCookiesMatcher nameCookiesMatcher = new();
    private readonly UnlockableSystem unlockableSystem = new(logger: _ => { }) { CookiesMatcher = new GenericCookiesMatcher() };
    private Action<int>? actionUpdateMetric;
    private Action<int, int, Cookie[]>? actionUpdateProgressMetric;

    /// <summary>
    /// Properties are defined first, since metrics and entities refer to them by id. The three
    /// quest switches are read once here, so a later change of the remote config neither locks nor
    /// opens a period in this instance.
    /// </summary>
    public AchievementLogic(AchievementConfig config, AchievementData achievementData, FirebaseRemoteConfigServices remoteConfig)
    {
        (this.achievementData, this.remoteConfig) = (achievementData, remoteConfig);
        DefineProperties(config.ListAllPropertiesAchievementsAndChallenges(), achievementData.progresses, isLocked: false);
        DefineProperties(config.ListAllPropertiesDaily(), achievementData.dailyProgress, IsLockDailyQuest());
        DefineProperties(config.ListAllPropertiesWeekly(), achievementData.weeklyProgress, IsLockWeeklyQuest());
        DefineProperties(config.ListAllPropertiesMonthly(), achievementData.monthlyProgress, IsLockMonthlyQuest());
        foreach (var metric in config.ListAllMetrics())
            unlockableSystem.DefineMetric(metric.Id, metric.PropertyIds, tags: []);
        foreach (var item in config.ListAllAchievements())
            unlockableSystem.DefineEntity(item.Id, item.PropertyIds, unlocked: false);
        // Entities start as not unlocked, so those that the saved progress already satisfies are
        // taken here and the result is dropped. Without this call the first report would return
        // them as new.
        unlockableSystem.UnlockReached();
    }

    public bool IsLockDailyQuest() => !remoteConfig.IsDailyQuestEnable();

    public bool IsLockWeeklyQuest() => !remoteConfig.IsWeeklyQuestEnable();

    public bool IsLockMonthlyQuest() => !remoteConfig.IsMonthlyQuestEnable();

    public CookiesMatcher GetCookiesMatcher() => unlockableSystem.CookiesMatcher;

    /// <summary>The listener gets the metric id inside <see cref="UpdateMetric"/>, after the progress has changed.</summary>
    public void ListenOnUpdateMetric(Action<int> listener) => actionUpdateMetric += listener;

    /// <summary>
    /// Delegates are compared by target and method, so pass the method that was added; a fresh
    /// lambda removes nothing.
    /// </summary>
    public void RemoveListenOnUpdateMetric(Action<int> listener) => actionUpdateMetric -= listener;

    /// <summary>The listener gets metric id, value and cookies of every report in the next frame, in order.</summary>
    public void ListenOnUpdateProgressMetric(Action<int, int, Cookie[]> listener) => actionUpdateProgressMetric += listener;

    public void RemoveListenOnUpdateProgressMetric(Action<int, int, Cookie[]> listener) => actionUpdateProgressMetric -= listener;

    /// <summary>Never throws: an error in counting must not stop the action that is counted.</summary>
    /// <param name="value">Added to every matching achievement.</param>
    /// <returns>The achievements that the engine unlocked with this report.</returns>
    public Unlockables.Entity[] UpdateMetric(MetricName metric, int value, params Cookie[] cookies)
    {
        try
        {
            // Runs before the listeners are called, so that GetProgress already gives them the new
            // maximum.
            RaiseMaxima(metric, cookies);
            unlockableSystem.UpdateMetric((int)metric, value, cookies);
            var unlocked = unlockableSystem.UnlockReached();
            actionUpdateMetric?.Invoke((int)metric);
            // The listener field is read when the queued action runs, so those added or removed in
            // the meantime count. An exception in such a listener is outside the catch below.
            MainThread.Enqueue(() => actionUpdateProgressMetric?.Invoke((int)metric, value, cookies));
            return unlocked;
        }
        catch (Exception error)
        {
            // An exception from a listener called above ends here too. The progress has changed by
            // then, but the caller gets an empty array and nothing is queued for the next frame.
            DLog.LogError(error);
            return [];
        }
    }

    /// <summary>The sum of the reports or, for a reach metric, the highest reported value.</summary>
    public int GetProgress(AchievementItem item) =>
        item.PropertyIds is [var id, ..] && achievementData.FindProgress(id, out var progress) ? progress.GetProgressValue() : 0;

    /// <summary>
    /// Looks at the first property only. An item without properties needs 1, a summed metric needs
    /// its activationValue but at least 1, and a reach metric needs the number in its cookie. An
    /// activationValue of 0 thus becomes 1, which keeps the result usable as a divisor.
    /// </summary>
    public int GetRequirement(AchievementItem item)
    {
        if (item.PropertyItems is not [var property, ..])
            return 1;
        var metric = (MetricName)property.metricId;
        if (!IsIncremental(metric))
            return Math.Max(1, property.activationValue);
        // The target of a reach metric is in a cookie, so an empty list is a configuration error.
        if (property.cookies is [])
            throw new InvalidOperationException($"Property of metric {metric} is not configured with any cookies with id: {item.Id}");
        return ReadRequirementCookie(metric, property.cookies);
    }

    private static bool IsIncremental(MetricName metric) => cookieThatContainsRequirement.ContainsKey(metric);

    /// <summary>
    /// Serves both the configured target and the reported value, as both use the cookie that the
    /// table names for the metric. For REACH_SOUL, a Number cookie of "500" gives 500. The metric
    /// must be in the table; a missing cookie or a text that is not a whole number throws.
    /// </summary>
    private static int ReadRequirementCookie(MetricName metric, Cookie[] cookies)
    {
        foreach (var cookie in cookies)
            if (cookie.name == cookieThatContainsRequirement[metric])
                return int.Parse(cookie.value, CultureInfo.InvariantCulture);
        throw new InvalidOperationException($"Missing cookieThatContainsRequirement for metric of name {metric}");
    }

    /// <summary>
    /// Takes the new value from the report's cookie, not from the value argument of UpdateMetric.
    /// Metrics that are summed leave at once.
    /// </summary>
    private void RaiseMaxima(MetricName metric, Cookie[] cookies)
    {
        if (!IsIncremental(metric))
            return;
        // The cookie is read inside the loop, so a report that matches no property does not have
        // it parsed.
        foreach (var property in unlockableSystem.FindPropertiesByMetricId((int)metric, cookies, nameCookiesMatcher))
            achievementData.FindIncrementalProgress(property.Id)?.Set(ReadRequirementCookie(metric, cookies));
    }

    /// <summary>
    /// Gives each configured property a saved record and makes it known to the engine. Stored
    /// records whose id is no longer configured stay in the list.
    /// </summary>
    private void DefineProperties(IEnumerable<AchievementConfig.PropertyItem> items, List<Progress> stored, bool isLocked)
    {
        var storedIds = stored.Select(progress => progress.PropertyId).ToHashSet();
        foreach (var item in items)
        {
            // The new record is marked as not ready, which tells DefineProperty to give it the
            // configured initial value.
            if (!storedIds.Contains(item.id))
                stored.Add(Progress.NotReadyProgress(item.id));
            // Has to come before DefineProperty, whose FindProgress call must already find the
            // maximum.
            if (IsIncremental((MetricName)item.metricId) && achievementData.FindIncrementalProgress(item.id) == null)
                achievementData.incProgresses.Add(new(item.id));
            DefineProperty(item, isLocked);
        }
    }

    private void DefineProperty(AchievementConfig.PropertyItem item, bool isLocked)
    {
        // Only gt can be translated into the engine's rule, so another rule in the tables stops
        // the construction.
        if (item.ActivationRule != AchievementConfig.ActRule.gt)
            throw new InvalidOperationException($"Cannot init rule for property item of id {item.id}");
        // For a running maximum this yields a detached copy. What the engine adds to it stays in
        // this instance, and the saved maximum is left to RaiseMaxima.
        if (!achievementData.FindProgress(item.id, out var progress))
            throw new InvalidOperationException($"Cannot find progress of id {item.id}");
        // Only a record without a value takes the initial one; saved progress must survive a new
        // start.
        if (!progress.IsReadyToUse)
            progress.SetProgressValue(item.initValue);

        // The tables' "gt" means "at least".
        var (value, rule) = (new DefaultValue(progress, isLocked), new ActiveIfGreaterThanOrEqual());
        // With an activationValue of 5, a progress of 4 is not yet active and 5 is.
        unlockableSystem.DefineSyncedValueProperty(item.id, value, rule, item.activationValue, item.initValue, tags: [], item.cookies);
    }

    /// <param name="isLocked">The quests of this period are switched off, so writes are dropped.</param>
    private sealed class DefaultValue(Progress progress, bool isLocked) : SyncedValueProperty.Value
    {
        public int Get() => progress.GetProgressValue();

        public void Set(int value)
        {
            if (!isLocked)
                progress.SetProgressValue(value);
        }
    }
}
