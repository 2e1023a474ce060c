namespace Vitrail.Lobby;

/// <summary>Today's gift can be claimed, which needs the server.</summary>
public sealed class MainSceneDailyRewardIconNotify : AbsHeroIconNotify
{
    protected override bool IsNotify() =>
        Utils.HasConnection() && DailyLoginUtils.CanClaim(Hero, ConfigManager, TimeUtils.CurrentServerTimeInSeconds());
}
