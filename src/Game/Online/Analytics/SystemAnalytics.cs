/*
 * Reports start-up, scene loading and frame rates. These events take no hero or configuration, so
 * they carry none of the default parameters, and their data is built from the arguments before
 * Metrics is called.
 */
namespace Vitrail.Online.Analytics;

/// <summary>Events about the program itself.</summary>
public sealed class SystemAnalytics(Metrics metrics)
{
    /// <summary>
    /// Starts the key of every event in this group, so a change here renames them all for the
    /// receivers.
    /// </summary>
    private const string Prefix = "system_";

    public void SendTapToPlay() => metrics.SendMetric(Prefix + "tap_to_play", new Data());

    public void SendLoadingStart(string previousScene, string currentScene) =>
        metrics.SendMetric(Prefix + "loading_start", Scenes(previousScene, currentScene));

    /// <param name="loadingTime">Seconds.</param>
    public void SendLoadingFinish(string previousScene, string currentScene, double loadingTime) =>
        metrics.SendMetric(Prefix + "loading_complete", Scenes(previousScene, currentScene).Add("loading_time", loadingTime));

    /// <param name="startupTime">Real seconds since the program began.</param>
    public void SendTimeSinceStart(string trackingName, double startupTime) =>
        metrics.SendMetric(Prefix + "time_since_start", new Data().Add("tracking_name", trackingName).Add("startup_time", startupTime));

    public void SendEndGameStatistics(string gameMode, int minFps, int maxFps, int avgFps) =>
        metrics.SendMetric(
            Prefix + "gameplay_performance",
            new Data().Add("game_mod", gameMode).Add("min_fps", minFps).Add("max_fps", maxFps).Add("avg_fps", avgFps)
        );

    /// <summary>
    /// Returns new data on each call, which lets SendLoadingFinish append the loading time without
    /// touching the data of another event.
    /// </summary>
    private static Data Scenes(string previous, string current) => new Data().Add("previous_scene", previous).Add("current_scene", current);
}
