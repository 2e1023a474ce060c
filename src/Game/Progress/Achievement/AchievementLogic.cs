namespace Vitrail.Progress;

/// <summary>Counts what the player does towards achievements, challenges and quests.</summary>
public abstract class AchievementLogic
{
    /// <summary>Never throws: an error in counting must not stop the action that is counted.</summary>
    /// <param name="value">What the metric grows by, or has reached.</param>
    public void UpdateMetric(MetricName metric, int value, params Cookie[] cookies)
    {
        try
        {
            OnMetric(metric, value, cookies);
        }
        catch (Exception error)
        {
            DLog.LogException(error);
        }
    }

    protected abstract void OnMetric(MetricName metric, int value, Cookie[] cookies);
}
