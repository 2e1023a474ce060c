namespace Vitrail.Lobby;

public sealed class MainSceneDailyRewardIconNotify : AbsServerTimeIconNotify
{
    protected override bool IsNotify() =>
        ServerTime is { } now
        && Utils.HasConnection()
        && !Hero.dailyLoginData2.hasClaimTodayReward
        && Hero.dailyLoginData2.IsCheckLastTimeClaim((int)now);
}
