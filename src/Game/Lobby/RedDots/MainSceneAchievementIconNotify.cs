namespace Vitrail.Lobby;

/// <summary>Windows over the lobby, such as free gifts, complete achievements too.</summary>
public sealed class MainSceneAchievementIconNotify : AbsHeroIconNotify
{
    [Inject]
    private AchievementLogic? AchievementLogic { get; set; }

    protected override bool IsNotify() =>
        AchievementLogic is { } logic && AchievementUtils.HasAchievementCanClaimReward(Hero, logic, ConfigManager);

    protected override void OnActivated() => this.WaitUntilFinshRegister(CheckIconNotify);
}
