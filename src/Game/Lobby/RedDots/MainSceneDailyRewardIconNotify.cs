namespace Vitrail.Lobby;

/// <summary>Today's gift can be claimed, which needs the server.</summary>
public sealed class MainSceneDailyRewardIconNotify : AbsServerTimeIconNotify
{
    protected override bool IsNotify() =>
        ServerTime is { } now && Utils.HasConnection() && DailyLoginUtils.CanClaim(Hero, ConfigManager, (int)now);
}
