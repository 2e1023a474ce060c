namespace Vitrail.Progress;

/// <summary>Marks the achievements that a report has completed and queues a notice for each.</summary>
public sealed class AchievementUnlockListener(
    AchievementConfig config,
    AchievementData data,
    AchievementLogic logic,
    AchievementUnlockNotify notify
)
{
    public void OnUpdateMetricProgress(int metricId)
    {
        foreach (var item in config.GetListAchievementWithMetric(metricId))
        {
            var state = data.GetAchievementItemData(item.Id);
            if (state.isUnlock || !AchievementUtils.IsUnlockAchievement(item, logic))
                continue;
            state.isUnlock = true;
            notify.AddToQueue(new ShowAchievementUnlockParameter(item));
        }
    }
}
