namespace Vitrail.Game.Tests;

/// <summary>Binds a real achievement logic for the bound hero and records what is reported to it.</summary>
public sealed class ReportedMetrics
{
    public ReportedMetrics(InjectionBinder binder)
    {
        if (!binder.Has<FirebaseRemoteConfigServices>())
            _ = new FirebaseRemoteConfigServices(binder, null, null);
        binder.Inject(new InitAchievementLogicCommand()).Execute();
        binder
            .GetInstance<AchievementLogic>()
            .ListenOnUpdateProgressMetric((metric, _, cookies) => Received.Add($"{(MetricName)metric} {string.Join(" ", cookies)}"));
    }

    /// <summary>As in "REACH_SOUL Number:7"; a report arrives one frame after it was made.</summary>
    public List<string> Received { get; } = [];
}
