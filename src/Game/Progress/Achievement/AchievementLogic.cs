namespace Vitrail.Progress;

/// <summary>Counts what the player does towards achievements, challenges and quests. Every scene has it once a hero is chosen.</summary>
public class AchievementLogic
{
    /// <param name="value">What the metric grows by, or has reached.</param>
    public virtual void UpdateMetric(MetricName metric, int value, params Cookie[] cookies) => throw NotBuilt.Yet();
}
