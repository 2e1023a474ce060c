/*
 * Lights the dot when an achievement reward can be claimed, tested on activation instead of by
 * polling.
 */
namespace Vitrail.Lobby;

public sealed class MainSceneAchievementIconNotify : AbsOnShowIconNotify
{
    [Inject]
    private AchievementLogic? AchievementLogic { get; set; }

    /// <summary>
    /// Without an AchievementLogic the dot stays off.
    /// </summary>
    protected override bool IsNotify() =>
        AchievementLogic is { } logic && AchievementUtils.HasAchievementCanClaimReward(Hero, logic, ConfigManager);
}
