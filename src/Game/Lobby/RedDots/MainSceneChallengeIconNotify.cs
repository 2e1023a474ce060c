namespace Vitrail.Lobby;

/// <summary>The tower's pass or a finished sweep has something to claim, or the arena has its daily reward.</summary>
public sealed class MainSceneChallengeIconNotify : AbsHeroIconNotify
{
    /// <summary>Those that the dot speaks for.</summary>
    public FeatureName[] Modes { get; init; } = [FeatureName.BloodTower, FeatureName.Arena];

    protected override bool IsNotify() => Array.Exists(Modes, mode => mode == FeatureName.Arena ? HasArenaReward() : HasTowerReward());

    private bool HasTowerReward() =>
        new BloodTowerPass(Hero, ConfigManager).HasNews || NewBloodTowerUtils.CanClaimSweep(TimeUtils.CurrentServerTimeInSeconds(), Hero);

    private bool HasArenaReward() =>
        FeatureUtils.IsUnlockFeature(FeatureName.Arena, Hero, ConfigManager)
        && Hero.newArenaData.IsRewardWaiting(TimeUtils.CurrentServerTimeInSeconds());
}
