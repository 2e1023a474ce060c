namespace Vitrail.Lobby;

public sealed class BattlePassIconNotify : AbsHeroIconNotify
{
    protected override bool IsNotify() =>
        Hero.battlePass is { IsRunning: true } pass
        && (BattlePassUtils.HasQuestToClaim(pass) || BattlePassUtils.HasRewardToClaim(pass, ConfigManager.GetConfig<BattlePassConfig>()));
}
