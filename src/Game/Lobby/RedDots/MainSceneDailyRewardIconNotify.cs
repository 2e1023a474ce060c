namespace Vitrail.Lobby;

public sealed class MainSceneDailyRewardIconNotify : AbsServerTimeIconNotify, IDailyGift
{
    public bool IsGiftWaiting => IsNotify();

    protected override bool IsNotify() =>
        ServerTime is { } now && Utils.HasConnection() && DailyLoginUtils.CanClaim(Hero, ConfigManager, (int)now);
}
