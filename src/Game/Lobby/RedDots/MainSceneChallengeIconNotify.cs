namespace Vitrail.Lobby;

/// <summary>The tower's pass or a finished sweep has something to claim.</summary>
public sealed class MainSceneChallengeIconNotify : AbsServerTimeIconNotify
{
    protected override bool IsNotify() =>
        new BloodTowerPass(Hero, ConfigManager).HasNews || ServerTime is { } now && NewBloodTowerUtils.CanClaimSweep(now, Hero);
}
