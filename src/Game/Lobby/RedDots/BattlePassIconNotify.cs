namespace Vitrail.Lobby;

public sealed class BattlePassIconNotify : AbsHeroIconNotify
{
    protected override bool IsNotify()
    {
        var pass = Hero.battlePass;
        if (!pass.IsRunning)
            return false;
        var levels = Enumerable.Range(1, ConfigManager.GetConfig<BattlePassConfig>().FindLevel(pass.Exp));
        return pass.GetDailyQuests()
                .Concat(pass.GetWeeklyQuests())
                .Any(quest => !quest.IsClaimed && quest.GetProgressValue() >= quest.MaxValue)
            || levels.Any(level => !pass.IsClaimedFree(level) || pass.IsUnlockPremium && !pass.IsClaimedPremium(level));
    }
}
