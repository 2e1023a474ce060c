namespace Vitrail.Progress;

/// <summary>Counts what the player does towards achievements, challenges and quests.</summary>
public abstract class AchievementLogic
{
    /// <param name="value">What the metric grows by, or has reached.</param>
    public abstract void UpdateMetric(MetricName metric, int value, params Cookie[] cookies);
}
