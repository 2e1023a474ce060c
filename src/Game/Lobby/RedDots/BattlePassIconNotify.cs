namespace Vitrail.Lobby;

/// <summary>A new season begins with the first look at it, which opens its first level.</summary>
public sealed class BattlePassIconNotify : AbsHeroIconNotify
{
    protected override bool IsNotify() =>
        Hero.battlePass is not { IsRunning: true } pass
        || BattlePassUtils.HasQuestToClaim(pass)
        || BattlePassUtils.HasRewardToClaim(pass, ConfigManager.GetConfig<BattlePassConfig>());
}
