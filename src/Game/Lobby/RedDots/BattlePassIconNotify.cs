namespace Vitrail.Lobby;

/// <summary>The running season has a finished quest or a reached reward to claim.</summary>
public sealed class BattlePassIconNotify : AbsHeroIconNotify
{
    protected override bool IsNotify() =>
        Hero.battlePass is { IsRunning: true } pass
        && (BattlePassUtils.HasQuestToClaim(pass) || BattlePassUtils.HasRewardToClaim(pass, ConfigManager.GetConfig<BattlePassConfig>()));
}
