namespace Vitrail.Lobby;

/// <summary>The tower's pass or a finished sweep has something to claim.</summary>
public sealed class MainSceneChallengeIconNotify : AbsServerTimeIconNotify
{
    protected override bool IsNotify() =>
        CanClaimFrom(Hero.bloodTowerPass) || ServerTime is { } now && NewBloodTowerUtils.CanClaimSweep(now, Hero);

    private bool CanClaimFrom(PassData pass)
    {
        if (!pass.IsExist)
            return false;
        var levels = Enumerable.Range(1, ConfigManager.GetConfig<BloodTowerPassConfig>().GetLevel(pass.Point));
        return HasUnclaimed(nameof(PassType.Normal))
            || pass.IsUnlockedPack(nameof(PassType.Premium)) && HasUnclaimed(nameof(PassType.Premium))
            || pass.GetAllQuests().Exists(quest => quest.progress >= quest.count && !quest.isClaimed);

        bool HasUnclaimed(string track) => levels.Any(level => !pass.IsReceivedReward(track, level));
    }
}
